import { useEffect } from 'react';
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

/** How often the bank is asked whether it has taken in what the customer has just submitted. */
const PROCESSING_INTERVAL = 3000;

/** Keeps offerings up to date, and takes the mark off one as soon as the bank shows what the customer submitted. */
export function useFollowIpos(shown: IpoItem | readonly IpoItem[] | undefined, refetch: () => unknown): void {
  const dispatch = useTypedDispatch();
  const processing = useTypedSelector((state) => state.investments.orderProcessingIpoIds);
  const isProcessing = [shown ?? []]
    .flat()
    .some((item) => item.isProcessing || processing.some(({ ipoId }) => ipoId === item.ipo.id));

  useRefetchOnReturn(refetch);
  usePollWhileShown(refetch, PROCESSING_INTERVAL, { skip: !isProcessing });

  useEffect(() => {
    const items = [shown ?? []].flat();
    for (const expected of processing) {
      if (items.some((item) => showsExpected(item, expected))) dispatch(removeOrderProcessingIpoId(expected.ipoId));
    }
  }, [dispatch, shown, processing]);
}
