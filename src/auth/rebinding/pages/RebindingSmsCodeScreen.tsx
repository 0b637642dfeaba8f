import '#/auth/selfie/texts';
import '../texts';
import { useRef } from 'react';
import type { TextInputInstance } from 'react-native';
import { ResendVerificationCode } from '#/auth/factorPages/ResendVerificationCode';
import { SmsCodeScreen } from '#/auth/factorPages/SmsCodeScreen';
import { RebindingStep } from '#/auth/rebinding/RebindingStep';
import { setCurrentStep } from '#/auth/rebinding/rebindingSlice';
import { isSmsStepOpenSelector, resendWaitSelector } from '#/auth/rebinding/selectors';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { resendSmsOtp, submitSmsOtp } from '../actions/secondFactor';
import { startVideoRebindingFlow } from '../actions/videoCall';

export function RebindingSmsCodeScreen() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const field = useRef<TextInputInstance>(null);
  const notice = useTypedSelector((state) => state.rebinding.otpTooltipMessageKey);
  const isSmsStepOpen = useTypedSelector(isSmsStepOpenSelector);
  const sentAt = useTypedSelector((state) => state.app.otpSentAt);
  const wait = useTypedSelector(resendWaitSelector);
  const hasChoice = useTypedSelector((state) => state.rebinding.availableSecondAuthenticators.length > 1);

  // The number may be gone with the phone. An agent can see who it is.
  const changeMethod = () =>
    hasChoice ? dispatch(setCurrentStep(RebindingStep.STEP_3_ALTERNATIVES)) : dispatch(startVideoRebindingFlow());

  return (
    <SmsCodeScreen
      ref={field}
      onSubmit={(code) => dispatch(submitSmsOtp(code))}
      description={isSmsStepOpen ? undefined : t('iam.deviceRebinding.otpScreen.notSent')}
      errorMessage={notice ? t(notice) : undefined}
      isDisabled={!isSmsStepOpen}
      otherMethod={{
        label: t('iam.selfie.verification.popup.tryAnotherMethod.button'),
        onPress: () => void changeMethod(),
      }}
      resend={
        <ResendVerificationCode
          codeField={field}
          sentAt={sentAt}
          wait={wait}
          onResend={() => dispatch(resendSmsOtp())}
        />
      }
    />
  );
}
