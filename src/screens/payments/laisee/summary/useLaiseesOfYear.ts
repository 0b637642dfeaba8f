/*
 * Collects the counted laisees from 1 January up to today. It keeps asking for pages until none is
 * left, and hands out the list once it is complete and free of errors.
 */
import { useEffect } from 'react';
import type { Day } from '#/components/dates/hongKongTime';
import { ActivityType } from '#/core/graphql/schema.generated';
import { getPeriodFilter } from '#/domain/activities/list/ActivityListFilter';
import { useActivities } from '#/domain/activities/list/useActivities';
import { getCountedLaisees } from '../laiseeRecords';

const PAYMENTS = [ActivityType.InternalPaymentTransaction, ActivityType.FpsPaymentTransaction];

/** Nothing until every page is there: a sum over some of them would be wrong. */
export function useLaiseesOfYear(today: Day) {
  const firstDay = `${today.slice(0, 4)}-01-01`;
  const filter = { ...getPeriodFilter(firstDay, today, 'day'), activityTypes: PAYMENTS };
  const list = useActivities({ filter, maxCount: 'all' });
  const { items, hasNextPage, loadMore, hasError, hasNextPageFailed, isFetchingMore } = list;

  // Each page that arrives changes these flags and runs the effect again, which fetches the next.
  // A failed page stops the chain; otherwise it would be requested over and over.
  useEffect(() => {
    if (hasNextPage && !isFetchingMore && !hasNextPageFailed) void loadMore();
  }, [hasNextPage, isFetchingMore, hasNextPageFailed, loadMore]);

  // After a failed page, `refetch` asks for that page again and the pages already loaded are kept.
  // Any other error reloads the list.
  return {
    laisees: !hasNextPage && !list.isLoading && !hasError ? getCountedLaisees(items) : undefined,
    hasError: hasError || hasNextPageFailed,
    refetch: hasNextPageFailed ? loadMore : list.refetch,
  };
}
