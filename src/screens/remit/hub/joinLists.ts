import { combineQueries, type QueryState } from '#/core/graphql/useQueryState';

/** Two lists that show together. While one that has failed is read again, the other stays on the screen. */
export function joinLists<First, Second>(first: QueryState<readonly First[]>, second: QueryState<readonly Second[]>) {
  const { hasError, refetch } = combineQueries(first, second);
  const items = [...(first.data ?? []), ...(second.data ?? [])];
  const isReadAgain = Boolean(first.error || second.error) && items.length > 0;
  const areBothKnown = first.data !== undefined && second.data !== undefined;
  return { items, isSettled: areBothKnown || hasError || isReadAgain, hasError, refetch };
}
