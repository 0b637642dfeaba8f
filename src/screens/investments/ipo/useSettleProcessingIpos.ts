import { useEffect } from 'react';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { type IpoExpectation, removeOrderProcessingIpoId } from '#/store/investments/investmentsSlice';
import { type IpoItem, isCompletedByStatus } from './ipoStatuses';

export function showsExpected(item: IpoItem, expected: { ipoId: string } & IpoExpectation): boolean {
  if (item.ipo.id !== expected.ipoId) return false;
  if ('expectedStatus' in expected) return isCompletedByStatus(item.status, expected.expectedStatus);
  return item.application?.numberOfLotsApplied === expected.expectedAppliedLots;
}

/** Takes the mark off an IPO as soon as the bank shows what the customer submitted. */
export function useSettleProcessingIpos(shown: IpoItem | readonly IpoItem[] | undefined): void {
  const dispatch = useTypedDispatch();
  const processing = useTypedSelector((state) => state.investments.orderProcessingIpoIds);

  useEffect(() => {
    const items = [shown ?? []].flat();
    for (const expected of processing) {
      if (items.some((item) => showsExpected(item, expected))) dispatch(removeOrderProcessingIpoId(expected.ipoId));
    }
  }, [dispatch, shown, processing]);
}
