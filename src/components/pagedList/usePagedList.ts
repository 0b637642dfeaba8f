import type { ApolloClient, ObservableQuery, OperationVariables } from '@apollo/client';
import { useRef, useState } from 'react';
import { type QueryResult, type QueryStatus, useQueryState } from '#/core/graphql/useQueryState';

type PagedQuery<Data, Variables extends OperationVariables> = QueryResult<NoInfer<Data>> & {
  variables: unknown;
  client: ApolloClient;
  observable: ObservableQuery<Data, Variables>;
};

type Paging<Data, Variables, Item> = {
  getItems(data: Data): readonly Item[] | null | undefined;
  /** The variables that ask for the page after `data`, a cursor or an offset. Nothing after the last page. */
  getNextPage(data: Data): Partial<Variables> | undefined;
  /** Left out where the cache joins the pages, which spares it the whole list at each of them. */
  append?(shown: Data, page: Data): Data;
};

export type PagedList<Item> = QueryStatus & {
  items: readonly Item[];
  hasNextPage: boolean;
  isFetchingMore: boolean;
  hasNextPageFailed: boolean;
  loadMore: () => void;
  /** For the list. After a failure it is absent: the customer then decides when to try again. */
  onEndReached: (() => void) | undefined;
};

/** A list that the bank gives page by page. `hasError` is about the first page; `PagedListFooter` shows the rest. */
export function usePagedList<Data, Variables extends OperationVariables, Item>(
  query: PagedQuery<Data, Variables>,
  { getItems, getNextPage, append }: Paging<Data, NoInfer<Variables>, Item>,
): PagedList<Item> {
  const { data, isLoading, hasError, refetch } = useQueryState(query, (whole: Data) => whole);
  const [attempt, setAttempt] = useState<{ page: string; hasFailed: boolean }>();
  const pageUnderWay = useRef<string>(undefined);

  const nextPage = data && getNextPage(data);
  const page = JSON.stringify([query.variables, nextPage]);

  function loadMore() {
    if (!nextPage || pageUnderWay.current === page) return;
    pageUnderWay.current = page;
    setAttempt({ page, hasFailed: false });

    // The client keeps a page to itself that comes while it waits for another answer.
    function showCached() {
      const { options, query: document, variables } = query.observable;
      const cached = options.fetchPolicy === 'no-cache' ? null : query.client.readQuery({ query: document, variables });
      const shown = query.observable.getCurrentResult().data as Data | undefined;
      if (!cached || JSON.stringify(getNextPage(cached)) === JSON.stringify(shown && getNextPage(shown))) return;
      void query.observable.reobserve({ fetchPolicy: 'cache-first' });
    }

    function finish(hasFailed: boolean) {
      showCached();
      if (pageUnderWay.current !== page) return;
      pageUnderWay.current = undefined;
      setAttempt(hasFailed ? { page, hasFailed } : undefined);
    }

    query.observable
      .fetchMore({
        variables: nextPage,
        updateQuery:
          append &&
          ((shown, { fetchMoreResult }) => {
            const { query: document, variables, options } = query.observable;
            const isCached = options.fetchPolicy !== 'no-cache';
            // A refresh has taken the list out of the cache, and its answer is on the way.
            if (data && isCached && !query.client.readQuery({ query: document, variables })) return data;
            // A page that comes after a refresh or a change of filter no longer follows what is shown.
            return JSON.stringify([variables, getNextPage(shown)]) === page ? append(shown, fetchMoreResult) : shown;
          }),
      })
      .then(
        () => finish(false),
        () => finish(true),
      );
  }

  const hasNextPageFailed = attempt?.page === page && attempt.hasFailed;
  return {
    items: (data && getItems(data)) ?? [],
    isLoading: isLoading && !data,
    hasError: hasError && !data,
    refetch,
    hasNextPage: Boolean(nextPage),
    isFetchingMore: attempt?.page === page && !attempt.hasFailed,
    hasNextPageFailed,
    loadMore,
    onEndReached: hasNextPageFailed ? undefined : loadMore,
  };
}
