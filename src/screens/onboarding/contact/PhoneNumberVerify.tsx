import './texts';
import { ResendVerificationCode } from '#/auth/factorPages/ResendVerificationCode';
import { SmsCodeScreen } from '#/auth/factorPages/SmsCodeScreen';
import { formatPhoneNumber } from '#/components/phoneNumberInput/formatPhoneNumber';
import { useErrorCodeTranslation } from '#/core/errors/useErrorCodeTranslation';
import { TIME_TO_RESEND_VERIFICATION_CODE } from '#/core/state/appActions';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { resendOtpToPhoneNumber, VERIFICATION_ERROR_CODES, verifyPhoneNumber } from './phoneVerification';

export function PhoneNumberVerify() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const translateError = useErrorCodeTranslation();
  const errorCode = useTypedSelector(({ onboarding }) => onboarding.errorCode);
  const details = useTypedSelector(({ onboarding }) => onboarding.contactDetails);
  const sentAt = useTypedSelector(({ app }) => app.otpSentAt);
  if (!details) return null;

  const {
    unverifiedCountryCode: dialCode,
    unverifiedCountryCodeISO2: country,
    unverifiedPhoneNumber: number,
  } = details;

  return (
    <SmsCodeScreen
      description={t('onboarding.phoneVerify.description', { phoneNumber: formatPhoneNumber(dialCode, number) })}
      errorMessage={translateError(errorCode, VERIFICATION_ERROR_CODES) ?? undefined}
      onSubmit={(code) => dispatch(verifyPhoneNumber(code))}
      resend={
        <ResendVerificationCode
          sentAt={sentAt}
          wait={TIME_TO_RESEND_VERIFICATION_CODE}
          onResend={() => dispatch(resendOtpToPhoneNumber(dialCode, country, number))}
        />
      }
    />
  );
}
