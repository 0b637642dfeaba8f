import { usePagedList } from '#/components/pagedList/usePagedList';
import { useActivitiesQuery } from '../records/activities.generated';
import type { ActivityListFilter } from './ActivityListFilter';

const PAGE_SIZE = 30;

type MaxCount = number | 'all';

type Options = {
  filter: ActivityListFilter | undefined;
  maxCount: MaxCount;
  isShowingPendingActivities?: boolean;
  skip?: boolean;
};

/** The newest records that pass the filter; with "all", page by page. A short list shows its open orders in one row. */
export function useActivities({ filter, maxCount, isShowingPendingActivities = false, skip }: Options) {
  const first = maxCount === 'all' ? PAGE_SIZE : maxCount;
  const includePending = isShowingPendingActivities;
  const openOrdersAsOne = includePending && maxCount !== 'all';
  const query = useActivitiesQuery({
    variables: { filter, includePending, first, openOrdersAsOne },
    skip,
    // Asked again on the way back from a record, a long list would lose all its pages but the first.
    ...(maxCount === 'all' && { fetchPolicy: 'cache-and-network', nextFetchPolicy: 'cache-first' }),
  });

  return usePagedList(query, {
    getItems: ({ customer }) => customer.activities.items,
    getNextPage({ customer }) {
      const { hasNextPage, endCursor } = customer.activities.pageInfo;
      return hasNextPage ? { after: endCursor } : undefined;
    },
  });
}

export type ActivitiesData = ReturnType<typeof useActivities>;
