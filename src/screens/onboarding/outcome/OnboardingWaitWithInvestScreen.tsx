/*
 * Keeps an accepted applicant waiting on a dark page and invites them to the investment form once
 * they may start it. A single value switches the button and the description together, while the
 * title and the wheel stay as they are. For as long as it is mounted the page also polls and holds
 * a flag up in the auth state.
 */
import './texts';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { DarkPage } from '#/components/waitingScreen/DarkPage';
import { setShowMcvOnboardWaitingScreen } from '#/core/state/authSlice';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { LoadingWheel } from '#/designKit/loadingWheel/LoadingWheel';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { startInvestmentOnboarding, useInvestmentOnboardingProgress } from './useInvestmentOnboardingProgress';
import { usePostOnboardingPolling } from './usePostOnboardingPolling';

/** An accepted applicant from the mainland may fill in the investment form while the account is opened. */
export function OnboardingWaitWithInvestScreen() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const { getResponsiveValue } = useDimensions();
  // While this is false the page has no button at all and the description speaks of the account
  // instead.
  const { isEligibleToStartInvestmentOnboarding: mayInvest } = useInvestmentOnboardingProgress();
  usePostOnboardingPolling();

  // The flag follows the life of the page: raised after mounting, and lowered by the cleanup
  // however the page goes away. The void drops the dispatched action, since a cleanup has nothing
  // to return.
  useEffect(() => {
    dispatch(setShowMcvOnboardWaitingScreen(true));
    return () => void dispatch(setShowMcvOnboardWaitingScreen(false));
  }, [dispatch]);

  return (
    <DarkPage
      primaryBtn={mayInvest ? { label: t('postOnboarding.invest.cta'), onPress: startInvestmentOnboarding } : undefined}
    >
      <View
        style={[
          styles.content,
          { marginTop: getResponsiveValue(153, 'height'), marginHorizontal: getResponsiveValue(40) },
        ]}
      >
        <LoadingWheel size={56} color={Colors.Supporting.highlight} />
        <Text type="H2BoldWhite" role="heading" textAlign="center" mt="L">
          {t('postOnboarding.inProgress.opening.title')}
        </Text>
        <Text type="BodyLightWhite" textAlign="center">
          {t(mayInvest ? 'postOnboarding.invest.description' : 'postOnboarding.inProgress.opening.description')}
        </Text>
      </View>
    </DarkPage>
  );
}

const styles = StyleSheet.create({ content: { alignItems: 'center', gap: Spacings.S } });
