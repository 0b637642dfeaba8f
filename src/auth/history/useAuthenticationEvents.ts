import { useState } from 'react';
import type { EventsFilter } from './filter/AuthenticationEventsFilterContext';
import { useAuthenticationEventsQuery } from './history.generated';

const PAGE_SIZE = 20;

/** The customer's events, newest first, page by page. */
export function useAuthenticationEvents({ from, to, eventType, status }: EventsFilter) {
  const [nextPage, setNextPage] = useState<'idle' | 'loading' | 'failed'>('idle');
  const { data, error, loading, refetch, fetchMore } = useAuthenticationEventsQuery({
    variables: {
      filter: { from, to, eventTypes: eventType && [eventType], statuses: status && [status] },
      first: PAGE_SIZE,
    },
    fetchPolicy: 'no-cache',
  });
  const after = data?.authenticationEvents.nextCursor;

  function loadMore() {
    if (!after || nextPage === 'loading') return;
    setNextPage('loading');
    fetchMore({
      variables: { after },
      updateQuery: ({ authenticationEvents: shown }, { fetchMoreResult: { authenticationEvents: page } }) => ({
        authenticationEvents: { ...page, items: [...shown.items, ...page.items] },
      }),
    }).then(
      () => setNextPage('idle'),
      () => setNextPage('failed'),
    );
  }

  return {
    events: data?.authenticationEvents.items ?? [],
    isLoading: loading,
    hasError: Boolean(error) && !data,
    hasNextPage: Boolean(after),
    isFetchingMore: nextPage === 'loading',
    hasNextPageFailed: nextPage === 'failed',
    loadMore,
    retry: () => refetch(),
  };
}
