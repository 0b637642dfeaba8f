import { useEffect } from 'react';
import { View } from 'react-native';
import { useTutorialAnchor } from '#/app/dashboard/tutorial/useTutorialAnchor';
import { setIsMyWalletTransitionEnabled } from '#/core/state/appSlice';
import { useTypedDispatch } from '#/core/state/hooks';
import { walletPlace } from './cardGeometry';
import { FeatureCardWallet } from './FeatureCardWallet';
import { useFeatureCards } from './useFeatureCards';

export function DashboardWallet() {
  const dispatch = useTypedDispatch();
  const { featureCards, isLoading, hasError, refetch } = useFeatureCards();
  const hasCards = !isLoading && !hasError && featureCards.length > 0;

  // My Wallet has something to show once the cards are there.
  useEffect(() => {
    if (hasCards) dispatch(setIsMyWalletTransitionEnabled(true));
  }, [hasCards, dispatch]);

  return (
    <View ref={useTutorialAnchor(2)} collapsable={false} style={walletPlace}>
      <FeatureCardWallet cardList={featureCards} hasError={hasError} isLoading={isLoading} refetch={refetch} />
    </View>
  );
}
