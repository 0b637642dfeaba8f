/*
 * Takes the customer's drawn signature and sends it, together with the consents, form id and
 * reviewed version held in the signup state, to open the investment account. Strokes stay in local
 * state and are turned into base64 at the moment of submission. The device position is requested
 * on mount and travels along if it has arrived by then. Success stores the account and moves to
 * the processing screen, while a refusal ends either in a state flag or in an alert.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SignaturePad } from '#/components/signaturePad/SignaturePad';
import { isSignature, type Stroke } from '#/components/signaturePad/strokes';
import { SubmissionFrame } from '#/components/submission/SubmissionFrame';
import { alertCustomer } from '#/core/errors/alertCustomer';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { GqlErrorCodes } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useSubmission } from '#/core/submission/useSubmission';
import { useTranslation } from '#/core/texts/useTranslation';
import { InsightsBox } from '#/designKit/insightsBox/InsightsBox';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { setShouldShowTravelRecordUploadFlow } from '#/domain/investments/signupState';
import { InvestmentUserInputTemplate } from '../../profile/inputs/InvestmentUserInputTemplate';
import { createInvestmentAccount, investmentAccountCreated } from '../account/createInvestmentAccount';
import { getBase64Signature } from '../account/getBase64Signature';
import { InvestmentHandledGqlErrorCodes } from '../account/InvestmentAccountErrorCodes';
import { describeRefusal } from '../describeRefusal';
import { type DevicePosition, getDevicePosition } from '../flow/getDevicePosition';
import { leaveUnansweredForm, reviewAgain } from '../flow/signupActions';
import { SignupBar } from '../SignupBar';
import '../texts';

/** Here the account is opened. */
export function OnboardingESignature() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const { onboardingFormId, reviewedVersion, ...signup } = useTypedSelector((state) => state.investments.signup);
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const [strokes, setStrokes] = useState<readonly Stroke[]>([]);
  // Undefined until the lookup resolves. Submission does not wait for it, so a quick signer sends
  // no position.
  const [position, setPosition] = useState<DevicePosition>();
  // `void` makes the effect return undefined. Without it React would receive the promise as if it
  // were a cleanup function. The empty list asks for the position once per mount.
  useEffect(() => void getDevicePosition().then(setPosition), []);

  const submission = useSubmission(createInvestmentAccount, {
    onDone(account) {
      void dispatch(investmentAccountCreated(account));
      // Replaces the route instead of pushing a new one, so that going back does not lead to
      // signing for an account that has already been created.
      NavigationService.replace(Routes.InvestmentsApplicationProcessing, { status: account.status });
    },
    onRefused(error) {
      // Missing travel records are answered by another flow, so this case sets the flag and
      // returns before any alert is opened.
      if (error.errorCode === InvestmentHandledGqlErrorCodes.missingTravelRecords)
        return void dispatch(setShouldShowTravelRecordUploadFlow(true));
      const isOutdated = error.errorCode === GqlErrorCodes.AnswersChanged;
      const review = () => void dispatch(reviewAgain()).catch(alertCustomer);
      // The order of the spreads matters: for changed answers the later one overrides the button
      // from describeRefusal, and for other errors spreading `false` adds nothing. Button and
      // dismissal both run the review, so closing the alert does not leave the customer on
      // outdated answers.
      openErrorAlert({
        ...describeRefusal(t, error),
        ...(isOutdated && {
          primaryButton: { label: t('investments.onboarding.eSignature.review'), onPress: review },
          onDismiss: review,
        }),
      });
    },
  });

  function submit() {
    // The request needs both values. The check also narrows their types for the call below.
    if (!onboardingFormId || !reviewedVersion) return;
    submission.submit({
      checkboxW8Ben: signup.checkboxW8Ben,
      checkboxTnC: signup.checkboxTnC,
      checkboxUtiliseDepositInfo: signup.checkboxUtiliseDepositInfo,
      onboardingFormId,
      reviewedVersion,
      esignature: getBase64Signature(strokes),
      position,
    });
  }

  // The pad has three situations. Empty: the button is disabled and no hint shows. Drawn but not
  // yet a signature: still disabled, now with the hint. A signature: enabled once there is a form
  // id and no submission is under way.
  return (
    <SubmissionFrame submission={submission} onLeave={() => dispatch(leaveUnansweredForm())}>
      <SignupBar />
      <InvestmentUserInputTemplate
        title={t('investments.onboarding.eSignature.title')}
        primaryBtn={{
          label: t('investments.onboarding.eSignature.cta'),
          onPress: submit,
          isDisabled: !isSignature(strokes) || !onboardingFormId || submission.isSubmitting,
          isLoading: submission.isSubmitting,
        }}
      >
        <View style={styles.body}>
          <SignaturePad onChange={setStrokes} />
          <InsightsBox
            isVisible={strokes.length > 0 && !isSignature(strokes)}
            description={t('investments.onboarding.eSignature.tooShort')}
          />
          <Text type="Label2LightGrey700">{t('investments.onboarding.eSignature.disclaimer')}</Text>
        </View>
      </InvestmentUserInputTemplate>
      {errorAlert}
    </SubmissionFrame>
  );
}

const styles = StyleSheet.create({
  body: { gap: Spacings.M, marginHorizontal: Spacings.L, marginTop: Spacings.L },
});
