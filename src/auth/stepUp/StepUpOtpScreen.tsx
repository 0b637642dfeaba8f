import '../factorPages/texts';
import '#/auth/identity/alerts/texts';
import './texts';
import { useState } from 'react';
import { SmsCodeScreen } from '#/auth/factorPages/SmsCodeScreen';
import { OAuthErrorCodes } from '#/auth/identity/OAuthErrorCodes';
import { requestStepUpTokenBySmsOtp } from '#/auth/session/requestStepUpTokenBySmsOtp';
import { useEffectOnce } from '#/components/hooks/useEffectOnce';
import { AppError } from '#/core/errors/AppError';
import { ErrorService } from '#/core/errors/ErrorService';
import { isCancellation } from '#/core/errors/errorHandler';
import { closeStepUp } from '#/core/state/authSlice';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { PopupAlert } from '#/designKit/popupAlert/PopupAlert';
import { sendStepUpSmsOtp } from './actions';
import type { FactorPageProps } from './FactorPageProps';
import { ResendOtpCodeButton } from './ResendOtpCodeButton';
import { StepUpSmsOtpErrors } from './StepUpSmsOtpErrors';
import { usePhoneEnding } from './usePhoneEnding';

const SESSION_EXPIRED: readonly (string | undefined)[] = [
  StepUpSmsOtpErrors.VerificationSessionExpired,
  OAuthErrorCodes.AuthenticationSessionExpired,
];

/** The bank's refusal of a code that was asked for too soon says how long to wait. */
function getSecondsToWait(error: unknown): number | undefined {
  const seconds = error instanceof AppError ? error.internalData?.otpResendRateInSeconds : undefined;
  return typeof seconds === 'number' ? seconds : undefined;
}

export function StepUpOtpScreen({ onNext, takeFailure }: FactorPageProps) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const phoneEnding = usePhoneEnding();
  const isBusy = useTypedSelector((state) => state.auth.isLoadingApi);
  const [isSending, setIsSending] = useState(true);
  const [hasSent, setHasSent] = useState(false);
  const [firstWait, setFirstWait] = useState<number>();
  const [errorCode, setErrorCode] = useState<string>();

  function showFailure(error: unknown) {
    const code = ErrorService.getErrorCode(error);
    if (!takeFailure(error) && !isCancellation(code)) setErrorCode(code);
    return getSecondsToWait(error);
  }

  function sendCode() {
    setIsSending(true);
    setErrorCode(undefined);
    return dispatch(sendStepUpSmsOtp(hasSent))
      .then((secondsToWait) => {
        setHasSent(true);
        return secondsToWait;
      }, showFailure)
      .finally(() => setIsSending(false));
  }

  function submit(otp: string) {
    setErrorCode(undefined);
    return dispatch(requestStepUpTokenBySmsOtp(otp)).then(onNext, showFailure);
  }

  useEffectOnce(() => void sendCode().then(setFirstWait));

  function stop() {
    setErrorCode(undefined);
    dispatch(closeStepUp());
  }

  function describe() {
    if (!hasSent) return t(isSending ? 'iam.stepUp.otp.sending' : 'iam.stepUp.otp.notSent');
    return phoneEnding ? t('iam.common.otp.descriptionWithNumber', { ending: phoneEnding }) : undefined;
  }

  const isExpired = SESSION_EXPIRED.includes(errorCode);
  const inlineError = errorCode && !isExpired ? ErrorService.getInlineErrorTransKey(errorCode) : undefined;

  return (
    <>
      <SmsCodeScreen
        description={describe()}
        errorMessage={inlineError && t(inlineError)}
        isDisabled={!hasSent || isSending}
        onSubmit={submit}
        resend={
          <ResendOtpCodeButton
            initialCountDownInSeconds={firstWait}
            isLoading={isSending}
            isDisabled={isBusy}
            onPress={sendCode}
          />
        }
      />
      <PopupAlert
        isVisible={isExpired}
        title={t('errors.ERR_IAM_101_001.title')}
        description={t('errors.ERR_IAM_101_001.description')}
        primaryButton={{ label: t('common.cta.ok'), onPress: stop }}
      />
    </>
  );
}
