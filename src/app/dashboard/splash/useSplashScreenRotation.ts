import { useEffect } from 'react';
import { findNextId } from '#/core/appVersion/findNextId';
import { useGetCustomerRecommendationSegments } from '#/screens/discover/banners/segments';
import { storeHistory } from './splashHistory';
import { useLoginRecord } from './useLoginRecord';
import { usePostOnboardSplashScreen } from './usePostOnboardSplashScreen';
import { useSplashScreensWithSegments } from './useSplashScreensWithSegments';

/** The splash screen whose turn it is. Nothing is asked for in a login that gets none. */
export function useSplashScreenLogic() {
  const record = useLoginRecord();
  const { segments, isLoading: areSegmentsLoading } = useGetCustomerRecommendationSegments(!record.isDue);
  const { items, isLoading } = useSplashScreensWithSegments({ segments, skip: !record.isDue || areSegmentsLoading });
  const next = findNextId(items, record.history);
  return {
    candidate: items.find(({ id }) => id === next.id),
    resetHistory: next.resetHistory,
    isLoading: record.isLoading || areSegmentsLoading || isLoading,
  };
}

/** A friend's guest sees the referral's splash screen in place of the one whose turn it is, which still counts as shown. */
export function useSplashScreenRotation() {
  const { candidate, resetHistory, isLoading } = useSplashScreenLogic();
  const { postOnboardingSplash, isLoading: isReferralLoading } = usePostOnboardSplashScreen();
  const candidateId = candidate?.id;

  useEffect(() => {
    if (!isLoading && candidateId) void storeHistory(candidateId, resetHistory);
  }, [isLoading, candidateId, resetHistory]);

  const splashScreen = postOnboardingSplash ?? candidate;
  return {
    shouldShowOverlay: splashScreen !== undefined,
    splashScreen,
    isReferral: postOnboardingSplash !== undefined,
    isLoading: isLoading || isReferralLoading,
  };
}
