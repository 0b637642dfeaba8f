import { colorOfOpacity } from '#/designKit/colors/colorOfOpacity';
import { SafeLinearGradient } from '#/designKit/theme/SafeLinearGradient';
import { useDimensions } from '#/designKit/theme/useDimensions';
import '../texts';
import { CommonActions, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import { useEffectOnce } from '#/components/hooks/useEffectOnce';
import { SubmissionFrame } from '#/components/submission/SubmissionFrame';
import type { AppError } from '#/core/errors/AppError';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { Routes } from '#/core/navigation/routes';
import { useLeaveFlow } from '#/core/navigation/useLeaveFlow';
import { useSubmission } from '#/core/submission/useSubmission';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { TimeDepositFail } from '../../timeDeposits/TimeDepositFail';
import { enrolInCampaign } from './enrolInCampaign';

const ILLUSTRATION_SHARE = 0.75;
const GRADIENT_BACKGROUND_COLORS = [
  colorOfOpacity(Colors.Supporting.highlight, 0.5),
  Colors.Supporting.highlight,
  Colors.Primary.brand,
] as const;

export function CasaNewFundRegistrationLoadingScreen({ route }: ScreenProps<'CasaNewFundRegistrationLoading'>) {
  const t = useTranslation();
  const navigation = useNavigation();
  const leaveFlow = useLeaveFlow();
  const side = useDimensions().width * ILLUSTRATION_SHARE;
  const [refusal, setRefusal] = useState<AppError>();
  const { enrolmentAmount, campaign } = route.params;

  const submission = useSubmission(enrolInCampaign, {
    // The form goes too, so that no way back leads to its button.
    onDone: (enrolment) =>
      navigation.dispatch(
        CommonActions.reset({ routes: [{ name: Routes.CasaNewFundSuccess, params: { enrolment } }] }),
      ),
    onRefused: setRefusal,
  });
  useEffectOnce(() => void submission.submit(route.params));

  if (refusal) return <TimeDepositFail errorCode={refusal.errorCode} onPressDone={NavigationService.goBack} />;
  return (
    <SubmissionFrame
      submission={{ ...submission, dismissEarlier: NavigationService.goBack }}
      onLeave={leaveFlow}
      headline={<Amount fontSize="l" amount={enrolmentAmount} currencyLabel={campaign.denomination} />}
    >
      <SafeLinearGradient colors={GRADIENT_BACKGROUND_COLORS} style={styles.page}>
        <Illustration imageType="waiting2" style={{ width: side, height: side }} />
        <Text type="H3MediumBlack" role="alert" textAlign="center">
          {t('accounts.newFunds.registration.loading')}
        </Text>
      </SafeLinearGradient>
    </SubmissionFrame>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacings.L,
    padding: Spacings.L,
    backgroundColor: Colors.Supporting.background,
  },
});
