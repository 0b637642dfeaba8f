import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { useLimitOffer } from './limitHooks';

export function CreditLimitIncreaseNotificationScreen() {
  const { data: offer, isLoading } = useLimitOffer();
  const isFocused = useIsFocused();
  const hasOffer = offer !== undefined;

  useEffect(() => {
    // `replace` takes the screen in front.
    if (isLoading || !isFocused) return;
    NavigationService.replace(hasOffer ? Routes.CreditPortfolioReview : Routes.CreditAccountHomeV2);
  }, [hasOffer, isFocused, isLoading]);

  return <FullscreenLoadingWheel />;
}
