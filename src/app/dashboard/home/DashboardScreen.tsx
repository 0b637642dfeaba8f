/*
 * Lays out the dashboard from top to bottom and decides when each part may appear. The balance
 * comes first, then the wallet, then the panel with notices, hints and accounts. Two things hold
 * the order together: the customer's data and the places given to hints and notices. Once both are
 * known, a later render adds the stories, the promotion, the referral button and the logo at the
 * bottom.
 */
import { useDeferredValue } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { DashboardInterestCashback } from '#/app/dashboard/benefits/DashboardInterestCashback';
import { DashboardHints, LateDashboardHints } from '#/app/dashboard/hints/DashboardHints';
import { useHintsPlace } from '#/app/dashboard/hints/useHintsPlace';
import { Holdings } from '#/app/dashboard/holdings/Holdings';
import { DashboardNoticeTray, LateNoticeTray } from '#/app/dashboard/notices/DashboardNoticeTray';
import { DashboardStoryPreviewList } from '#/app/dashboard/stories/DashboardStoryPreviewList';
import { BalanceWidget } from '#/app/dashboard/totalAssets/BalanceWidget';
import { OptionalPart } from '#/core/navigation/OptionalPart';
import { Colors } from '#/designKit/colors/Colors';
import { type GradientColors, Gradients } from '#/designKit/colors/Gradients';
import { GeneralPullToRefresh } from '#/designKit/pullToRefresh/GeneralPullToRefresh';
import { SafeLinearGradient } from '#/designKit/theme/SafeLinearGradient';
import { Spacings } from '#/designKit/theme/Spacings';
import { useStatusBar } from '#/designKit/topNavBar/statusBar';
import { useDashboard } from '#/domain/customer/overview/useDashboard';
import { DashboardPromotionBanner } from '#/screens/discover/banners/DashboardPromotionBanner';
import { LateLaunchPrompts } from '../prompts/LateLaunchPrompts';
import { MGMDashboardBottomReferButton } from '../referral/MGMDashboardBottomReferButton';
import { useStartTutorial } from '../tutorial/useStartTutorial';
import { LateWallet } from '../wallet/LateWallet';
import { BottomContentContainer } from './BottomContentContainer';
import { DashboardDpsLogo } from './DashboardDpsLogo';
import { DashboardLiveBalance } from './DashboardLiveBalance';
import { DashboardTopBar } from './DashboardTopBar';
import { useCreditLimitCheckAfterLoad } from './useCheckCreditLimit';
import { useDashboardTheme } from './useDashboardTheme';
import { useFetchPageCode } from './useFetchPageCode';
import { useRefetchOnAndroidDeviceUnlocked } from './useRefetchOnAndroidDeviceUnlocked';
import { useSideMargin } from './useSideMargin';

/**
 * The theme picks the ground here and the colour of the status bar below. Change them together, or
 * the clock and battery may not stand out.
 */
const GROUNDS: Record<'light' | 'dark', GradientColors> = {
  light: [Colors.Supporting.selection, Colors.Primary.white],
  dark: Gradients.KivPlus.Fill,
};

export function DashboardScreen() {
  const theme = useDashboardTheme();
  const { customer } = useDashboard();
  // One hook settles both places, and each is handed to an early and a late component: the early
  // one sits above the accounts and the late one inside Holdings. Both must get the same value to
  // agree on which of them shows.
  const { hints: hintsPlace, notices: noticesPlace } = useHintsPlace();
  // The deferred value below starts as false even if this is already true on the first render, and
  // follows in a render of lower priority. The accounts are thus drawn first.
  const isReady = Boolean(customer && hintsPlace);
  // What stands below the accounts must not hold them up.
  const hasRest = useDeferredValue(isReady, false);
  const margin = useSideMargin();
  useCreditLimitCheckAfterLoad();
  useRefetchOnAndroidDeviceUnlocked();
  useStartTutorial();
  // Takes hasRest rather than isReady, so it learns of readiness only with the deferred render.
  useFetchPageCode(hasRest);
  useStatusBar(theme === 'dark' ? 'light-content' : 'dark-content');

  // Holdings waits for the hints' place only, while the DashboardReady test ID needs the customer
  // as well. A test that looks for this ID therefore finds the accounts with their data in hand.
  // The top bar stands outside the scroll view and stays put while the rest scrolls.
  return (
    <SafeLinearGradient colors={GROUNDS[theme]} style={styles.fill}>
      <DashboardTopBar />
      <OptionalPart>
        <LateLaunchPrompts />
      </OptionalPart>
      <GeneralPullToRefresh backgroundColor={Colors.Primary.transparent}>
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
          <DashboardLiveBalance />
          <BalanceWidget />
          <OptionalPart>
            <LateWallet isWanted={Boolean(hintsPlace)} />
          </OptionalPart>
          <BottomContentContainer>
            <OptionalPart>
              <DashboardNoticeTray place={noticesPlace} />
            </OptionalPart>
            <OptionalPart>
              <DashboardHints place={hintsPlace} />
            </OptionalPart>
            <View testID={isReady ? 'DashboardReady' : undefined}>
              <Holdings isWaiting={!hintsPlace}>
                <OptionalPart>
                  <LateNoticeTray place={noticesPlace} />
                </OptionalPart>
                <OptionalPart>
                  <LateDashboardHints place={hintsPlace} />
                </OptionalPart>
                <OptionalPart>
                  <DashboardInterestCashback />
                </OptionalPart>
              </Holdings>
            </View>
            {hasRest && (
              <View style={{ gap: Spacings.SM, marginTop: Spacings.SM, marginHorizontal: margin }}>
                <OptionalPart>
                  <DashboardStoryPreviewList />
                </OptionalPart>
                <OptionalPart>
                  <DashboardPromotionBanner />
                </OptionalPart>
                <OptionalPart>
                  <MGMDashboardBottomReferButton />
                </OptionalPart>
              </View>
            )}
            {hasRest && <DashboardDpsLogo />}
          </BottomContentContainer>
        </ScrollView>
      </GeneralPullToRefresh>
    </SafeLinearGradient>
  );
}

/**
 * flexGrow lets the content fill a tall screen and still grow past a short one, where flex: 1
 * would tie it to the height of the screen. The lower panel relies on this to reach the bottom.
 */
const styles = StyleSheet.create({ fill: { flex: 1 }, content: { flexGrow: 1 } });
