/*
 * Feeds the filtered query into the paged list, which grows a single result as later pages arrive.
 */
import { usePagedList } from '#/components/pagedList/usePagedList';
import type { EventsFilter } from './filter/AuthenticationEventsFilterContext';
import { useAuthenticationEventsQuery } from './history.generated';

const PAGE_SIZE = 20;

/** The customer's events, newest first, page by page. */
export function useAuthenticationEvents({ from, to, eventType, status }: EventsFilter) {
  const query = useAuthenticationEventsQuery({
    variables: {
      filter: { from, to, eventTypes: eventType && [eventType], statuses: status && [status] },
      first: PAGE_SIZE,
    },
    fetchPolicy: 'no-cache',
  });

  return usePagedList(query, {
    getItems: (data) => data.authenticationEvents.items,
    // A null or empty cursor becomes undefined, which marks the last page.
    getNextPage: ({ authenticationEvents: { nextCursor } }) => (nextCursor ? { after: nextCursor } : undefined),
    // The new page is spread first, so its cursor replaces the used one, while its items go after
    // those shown.
    append: ({ authenticationEvents: shown }, { authenticationEvents: page }) => ({
      authenticationEvents: { ...page, items: [...shown.items, ...page.items] },
    }),
  });
}
