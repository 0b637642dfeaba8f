import { useCallback } from 'react';
import { useTypedSelector } from '#/core/state/hooks';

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
