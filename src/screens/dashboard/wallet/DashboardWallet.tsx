/*
 * Loads the feature cards and passes them, with their loading and error state, to the card wallet.
 * It also registers the wallet's view as a step of the tutorial and turns on the My Wallet
 * transition.
 */
import { useContext, useEffect } from 'react';
import { View } from 'react-native';
import { setIsMyWalletTransitionEnabled } from '#/core/state/appSlice';
import { useTypedDispatch } from '#/core/state/hooks';
import { TooltipKey } from '#/core/state/TooltipKey';
import { DashboardContext } from '#/screens/dashboard/notices/DashboardContext';
import { walletPlace } from './cardGeometry';
import { FeatureCardWallet } from './FeatureCardWallet';
import { useFeatureCards } from './useFeatureCards';

const TUTORIAL_STEP = 2;

export function DashboardWallet() {
  const dispatch = useTypedDispatch();
  const { featureCards, isLoading, hasError, refetch } = useFeatureCards();
  const { setToolTipRefWithStep } = useContext(DashboardContext);
  const hasCards = !isLoading && !hasError && featureCards.length > 0;

  // My Wallet has something to show once the cards are there.
  useEffect(() => {
    // This only switches the transition on; a later error or an empty list does not switch it off
    // here.
    if (hasCards) dispatch(setIsMyWalletTransitionEnabled(true));
  }, [hasCards, dispatch]);

  return (
    <View
      ref={(view) => void setToolTipRefWithStep(view, TooltipKey.APP_V2_TUTORIAL, TUTORIAL_STEP)}
      collapsable={false}
      style={walletPlace}
    >
      <FeatureCardWallet cardList={featureCards} hasError={hasError} isLoading={isLoading} refetch={refetch} />
    </View>
  );
}
