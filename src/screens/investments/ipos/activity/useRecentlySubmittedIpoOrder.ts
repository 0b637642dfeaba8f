import { useCallback } from 'react';
import { useTypedSelector } from '#/core/state/hooks';
import type { IpoItem } from '../ipoStatuses';

/** By the bank's word, or by the mark that bridges the time until the bank has it. */
export function useIsIpoProcessing(item: Pick<IpoItem, 'ipo' | 'isProcessing'> | undefined): boolean {
  const { checkIsOrderProcessingIpo } = useRecentlySubmittedIpoOrder();
  return item !== undefined && (item.isProcessing || checkIsOrderProcessingIpo(item.ipo.id));
}

export function useRecentlySubmittedIpoOrder() {
  const processing = useTypedSelector((state) => state.investments.orderProcessingIpoIds);
  const cancelled = useTypedSelector((state) => state.investments.recentlyCancelledIpoActivityIds);

  return {
    checkIsOrderProcessingIpo: useCallback((id: string) => processing.some(({ ipoId }) => ipoId === id), [processing]),
    /** Nothing uses it yet. */
    checkIsRecentlyCancelledIpoActivity: useCallback(
      (id: string) => cancelled.some(({ activityId }) => activityId === id),
      [cancelled],
    ),
  };
}
