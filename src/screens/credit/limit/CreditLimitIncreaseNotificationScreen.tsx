import { useEffect } from 'react';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { useLimitOffer } from './limitHooks';

export function CreditLimitIncreaseNotificationScreen() {
  const { data: offer, isLoading } = useLimitOffer();
  const hasOffer = offer !== undefined;

  useEffect(() => {
    if (!isLoading) NavigationService.replace(hasOffer ? Routes.CreditPortfolioReview : Routes.CreditAccountHomeV2);
  }, [hasOffer, isLoading]);

  return <FullscreenLoadingWheel />;
}
