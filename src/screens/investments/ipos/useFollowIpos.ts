import { useEffect } from 'react';
import { isFuture } from '#/components/dates/comparisons';
import { useNow } from '#/components/dates/useNow';
import { InvestmentIpoStatus } from '#/core/graphql/schema.generated';
import { usePollWhileShown } from '#/core/graphql/usePollWhileShown';
import { useRefetchOnReturn } from '#/core/navigation/useRefetchOnReturn';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { type IpoExpectation, removeOrderProcessingIpoId } from '../state/investmentsSlice';
import { type IpoItem, isCompletedByStatus } from './ipoStatuses';

export function showsExpected(item: IpoItem, expected: { ipoId: string } & IpoExpectation): boolean {
  if (item.ipo.id !== expected.ipoId) return false;
  if ('expectedStatus' in expected) return isCompletedByStatus(item.status, expected.expectedStatus);
  return item.application?.numberOfLotsApplied === expected.expectedAppliedLots;
}

const STATUSES_BEFORE_THE_DEADLINE: readonly InvestmentIpoStatus[] = [
  InvestmentIpoStatus.Available,
  InvestmentIpoStatus.Applied,
];

/** How often the bank is asked for what has to change soon: a new application, or an offering that has closed. */
const PROCESSING_INTERVAL = 3000;

/** Keeps offerings up to date, and takes the mark off one as soon as the bank shows what the customer submitted. */
export function useFollowIpos(shown: IpoItem | readonly IpoItem[] | undefined, refetch: () => unknown): void {
  const dispatch = useTypedDispatch();
  const processing = useTypedSelector((state) => state.investments.orderProcessingIpoIds);
  const offerings = [shown ?? []].flat();
  const now = useNow(...offerings.map(({ ipo }) => ipo.deadlineDatetime));
  const isOutdated = offerings.some(
    ({ isProcessing, status, ipo }) =>
      isProcessing ||
      processing.some(({ ipoId }) => ipoId === ipo.id) ||
      (STATUSES_BEFORE_THE_DEADLINE.includes(status) && !isFuture(ipo.deadlineDatetime, now)),
  );

  useRefetchOnReturn(refetch);
  usePollWhileShown(refetch, PROCESSING_INTERVAL, { skip: !isOutdated });

  useEffect(() => {
    const items = [shown ?? []].flat();
    for (const expected of processing) {
      if (items.some((item) => showsExpected(item, expected))) dispatch(removeOrderProcessingIpoId(expected.ipoId));
    }
  }, [dispatch, shown, processing]);
}
