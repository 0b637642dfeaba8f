import { useEffect, useRef, useState } from 'react';
import type { PagedList } from '#/components/pagedList/usePagedList';
import { extractKey } from '#/domain/activities/list/listEntries';

type Keyed = { __typename: string; id: string };

/** What was shown below the last of the fresh records. */
function getTail<Item extends Keyed>(shown: readonly Item[], fresh: readonly Item[]): readonly Item[] {
  const keys = fresh.map(extractKey);
  const last = shown.findIndex((item, index) => extractKey(item, index) === keys.at(-1));
  const known = new Set(keys);
  return last < 0 ? [] : shown.slice(last + 1).filter((item, index) => !known.has(extractKey(item, index)));
}

/**
 * When money moves, a list is read again from its first page. The rows below that page stay until their own pages
 * have come back, so the customer keeps her place.
 */
export function useSteadyItems<Item extends Keyed>(list: PagedList<Item>) {
  const { items: fresh, hasNextPage, isFetchingMore, onEndReached } = list;
  const [shown, setShown] = useState({ fresh, items: fresh });
  // An empty list is a new array at every render.
  if (shown.fresh !== fresh && shown.fresh.length + fresh.length > 0) {
    setShown({ fresh, items: hasNextPage ? [...fresh, ...getTail(shown.items, fresh)] : fresh });
  }
  const { items } = shown;

  // A list reports its end once for each length, so a report that comes during a refresh is remembered.
  const reached = useRef(0);
  useEffect(() => {
    if (!isFetchingMore && (fresh.length < items.length || fresh.length <= reached.current)) onEndReached?.();
  }, [fresh, items, isFetchingMore, onEndReached]);

  function reportEnd() {
    reached.current = Math.max(reached.current, items.length);
    onEndReached?.();
  }
  return { items, onEndReached: reportEnd };
}
