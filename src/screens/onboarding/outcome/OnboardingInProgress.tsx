/*
 * Draws a dark waiting page with a heading, a floating picture and a loading wheel. One derived
 * value, the stage, picks the title, the description and the picture together, so they cannot
 * disagree. The page only reads the store and starts no polling, so whatever renders it has to
 * keep the status fresh.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { isLoanOnboardingSelector } from '#/auth/login/initialize/loanOnboarding';
import { DarkPage } from '#/components/waitingScreen/DarkPage';
import { FloatingPicture } from '#/components/waitingScreen/FloatingPicture';
import { CustomerExtendedStatus } from '#/core/graphql/schema.generated';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { LoadingWheel } from '#/designKit/loadingWheel/LoadingWheel';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';

export function OnboardingInProgress() {
  const t = useTranslation();
  const { getResponsiveValue, selectOnScreenHeightSize } = useDimensions();
  const isLoan = useTypedSelector(isLoanOnboardingSelector);
  // Only Active counts as 'opening'; a status not yet known falls under 'review'. The selector
  // gives back a plain string, so other changes in auth cause no render through it.
  const stage = useTypedSelector(({ auth }) =>
    auth.extendedStatus === CustomerExtendedStatus.Active ? 'opening' : 'review',
  );

  // The texts start higher for a loan, at 55 against 100 before scaling. The heading is a live
  // region, so a screen reader can announce the move from one stage to the other.
  return (
    <DarkPage>
      <View style={{ marginTop: getResponsiveValue(isLoan ? 55 : 100, 'height'), marginHorizontal: Spacings.XL }}>
        <Text type="H2BoldWhite" role="heading" textAlign="center" aria-live="polite">
          {t(`postOnboarding.inProgress.${stage}.title`)}
        </Text>
        <Text type="BodyLightWhite" textAlign="center" mt="S">
          {t(`postOnboarding.inProgress.${stage}.description`)}
        </Text>
      </View>
      <View style={styles.stage}>
        <FloatingPicture
          picture={stage === 'review' ? 'noResult' : 'onboardingJourneyTypeCredit'}
          size={selectOnScreenHeightSize({ LARGE: 240, MEDIUM: 208, SMALL: 160 })}
        />
        <LoadingWheel size={32} color={Colors.Supporting.highlight} />
      </View>
    </DarkPage>
  );
}

const styles = StyleSheet.create({
  stage: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: Spacings.XXL },
});
