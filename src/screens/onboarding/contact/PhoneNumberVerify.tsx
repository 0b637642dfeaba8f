/*
 * Asks for the code sent to the phone number from the contact step, and lets the applicant have it
 * sent again. Refused codes arrive through the store and show beside the field. If the number
 * already belongs to a customer, a popup asks whether to take it over or to use another, which
 * leads one step back. The time of the last code is in the app state, where the resend button gets
 * it from.
 */
import '#/domain/onboarding/errorTexts';
import './texts';
import { useRef } from 'react';
import type { TextInputInstance } from 'react-native';
import { ResendVerificationCode } from '#/auth/factorPages/ResendVerificationCode';
import { SmsCodeScreen } from '#/auth/factorPages/SmsCodeScreen';
import { NO_BREAK_SPACE } from '#/components/numbers/money';
import { formatPhoneNumber } from '#/components/phoneNumberInput/formatPhoneNumber';
import { ErrorService } from '#/core/errors/ErrorService';
import { useErrorCodeTranslation } from '#/core/errors/useErrorCodeTranslation';
import { TIME_TO_RESEND_VERIFICATION_CODE } from '#/core/state/appActions';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { PopupAlert } from '#/designKit/popupAlert/PopupAlert';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { OnboardingServiceCodes } from '#/domain/onboarding/OnboardingErrors';
import { setErrorCode } from '#/domain/onboarding/onboardingSlice';
import { setPreviousState } from '#/domain/onboarding/stateMachine';
import {
  claimPhoneNumber,
  resendOtpToPhoneNumber,
  VERIFICATION_ERROR_CODES,
  verifyPhoneNumber,
} from './phoneVerification';

export function PhoneNumberVerify() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const translateError = useErrorCodeTranslation();
  const errorCode = useTypedSelector(({ onboarding }) => onboarding.errorCode);
  const details = useTypedSelector(({ onboarding }) => onboarding.contactDetails);
  const sentAt = useTypedSelector(({ app }) => app.otpSentAt);
  const isBusy = useTypedSelector(({ onboarding }) => onboarding.isLoadingApi);
  const claim = useIsVisible();
  // Shared with the resend button, which gets it as codeField to reach the input inside
  // SmsCodeScreen.
  const field = useRef<TextInputInstance>(null);
  // Must stay below the hooks, which have to run in the same order on every render. Without
  // contact details there is no number to show or to send to.
  if (!details) return null;

  const {
    unverifiedCountryCode: dialCode,
    unverifiedCountryCodeISO2: country,
    unverifiedPhoneNumber: number,
  } = details;

  const verify = (code: string) =>
    dispatch(verifyPhoneNumber(code)).catch((error: unknown) => {
      // Wrong or expired codes don't get here, because the thunk keeps them in the store. Only the
      // number of an existing customer opens the question; other errors go on to the caller.
      if (ErrorService.getErrorCode(error) !== OnboardingServiceCodes.phoneNumberOfCustomer) throw error;
      claim.show();
    });

  function resend() {
    // Clears the refusal of the old code, so it doesn't stand beside the field while a new one is
    // on its way.
    dispatch(setErrorCode(null));
    return dispatch(resendOtpToPhoneNumber(dialCode, country, number));
  }

  function changeNumber() {
    // Hidden first, so the popup isn't left open over the previous step.
    claim.hide();
    dispatch(setPreviousState());
  }

  // Spaces in the number become no-break spaces, which keeps it on one line within the
  // description. The error code is translated only against the verification codes, and null
  // becomes undefined for the field. The popup closes only when the claim succeeds.
  return (
    <>
      <SmsCodeScreen
        ref={field}
        description={t('onboarding.phoneVerify.description', {
          phoneNumber: formatPhoneNumber(dialCode, number).replaceAll(' ', NO_BREAK_SPACE),
        })}
        errorMessage={translateError(errorCode, VERIFICATION_ERROR_CODES) ?? undefined}
        onSubmit={verify}
        resend={
          <ResendVerificationCode
            codeField={field}
            sentAt={sentAt}
            wait={TIME_TO_RESEND_VERIFICATION_CODE}
            onResend={resend}
          />
        }
      />
      <PopupAlert
        isVisible={claim.isVisible}
        isLoading={isBusy}
        title={t('errors.ERR_ONB_109.title')}
        description={t('errors.ERR_ONB_109.description')}
        primaryButton={{
          label: t('onboarding.phoneVerify.claim'),
          // After a failure the question stays, since the code was good for one answer.
          onPress: () => dispatch(claimPhoneNumber()).then(claim.hide),
        }}
        secondaryButton={{ label: t('onboarding.phoneVerify.useAnother'), onPress: changeNumber }}
      />
    </>
  );
}
