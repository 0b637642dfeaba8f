import { combineQueries, type QueryState } from './useQueryState';

type List = QueryState<readonly unknown[]>;
type ItemOf<Lists extends readonly List[]> = NonNullable<Lists[number]['data']>[number];

/** Lists that show together. While one that has failed is read again, the others stay on the screen. */
export function joinLists<Lists extends readonly List[]>(...lists: Lists) {
  const status = combineQueries(...lists);
  const error = lists.find((list) => list.error)?.error;
  const items = lists.flatMap(({ data = [] }) => data) as ItemOf<Lists>[];
  const isIncomplete = lists.some(({ data }) => data === undefined);
  const isAnswered = lists.every(({ data, error }) => data !== undefined || Boolean(error));
  const isSettled = isAnswered && (status.hasError || !isIncomplete || items.length > 0);
  return { ...status, error, items, isSettled, isIncomplete };
}
