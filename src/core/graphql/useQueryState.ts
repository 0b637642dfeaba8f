import { useState } from 'react';
import { isKnown, type Question } from './knownAnswers';

/** What every hook that reads from the bank gives beside its data. */
export type QueryStatus = {
  /** The first answer is on its way, or a new try after a failure. A refresh of what is shown does not count. */
  isLoading: boolean;
  /** The last reading failed. `data` may still hold the one before. */
  hasError: boolean;
  /** Rejects when the reading fails, but nobody has to catch that: it serves a button as it is. */
  refetch: () => Promise<void>;
};

export type QueryState<Value> = QueryStatus & { data: Value | undefined; error: unknown };

/** What a generated query hook returns, as far as it matters here. */
export type QueryResult<Data> = {
  data: Data | undefined;
  loading: boolean;
  error?: unknown;
  refetch(): Promise<unknown>;
  observable: Question & { options: { fetchPolicy?: string; initialFetchPolicy?: string } };
};

/** For work that a button starts, which fails on the screen. */
export function needsNoCatch(work: Promise<unknown>): Promise<void> {
  const done = work.then(() => undefined);
  done.catch(() => undefined);
  return done;
}

/** `useQueryState(useMainAccountQuery(), (data) => data.customer?.mainAccount)` */
export function useQueryState<Data, Value>(
  query: QueryResult<Data>,
  select: (data: Data) => Value | null | undefined,
): QueryState<Value> {
  const [isRetrying, setIsRetrying] = useState(false);
  const { data, error, loading, observable, refetch } = query;
  // Decided on arrival: a change that is made on the page must not take away what it shows.
  const [knownVariables] = useState(() =>
    observable.options.initialFetchPolicy === 'cache-and-network' && isKnown(observable)
      ? observable.variables
      : undefined,
  );

  async function readAgain() {
    // The client would send a skipped query all the same.
    if (observable.options.fetchPolicy === 'standby') return;
    if (!error) return refetch();
    setIsRetrying(true);
    return refetch().finally(() => setIsRetrying(false));
  }

  const value = data === undefined ? undefined : (select(data) ?? undefined);
  // The client calls that loading too. What was missing may have come since, and is waited for.
  const isRefreshing = value !== undefined && knownVariables !== undefined && knownVariables === observable.variables;
  const isRetryingFailure = isRetrying && Boolean(error);
  return {
    data: value,
    error,
    isLoading: (loading && !isRefreshing) || isRetryingFailure,
    hasError: Boolean(error) && !isRetryingFailure,
    refetch: () => needsNoCatch(readAgain()),
  };
}

/** The status of several queries that one view needs together. */
export function combineQueries(...queries: readonly QueryStatus[]): QueryStatus {
  return {
    isLoading: queries.some(({ isLoading }) => isLoading),
    hasError: queries.some(({ hasError }) => hasError),
    refetch: () => needsNoCatch(Promise.all(queries.map(({ refetch }) => refetch()))),
  };
}
