/*
 * Carries the phone number from the contact step to a verified one: it saves the contact details,
 * sends a code, checks it and, where needed, claims a number held by a customer. Each exported
 * thunk runs in runStep with the states it belongs to and moves the flow on when it succeeds,
 * except resending, which stays on the step. Expected refusals are put in the store for the fields
 * to show, and others are thrown to the caller. The time of the last code, kept in the app state,
 * decides whether another is due.
 */
import { ErrorService } from '#/core/errors/ErrorService';
import { apolloClient } from '#/core/graphql/apolloClient';
import { TIME_TO_RESEND_VERIFICATION_CODE } from '#/core/state/appActions';
import { setOtpSentAt } from '#/core/state/appSlice';
import type { AppThunk } from '#/core/state/types';
import { VerificationServiceCodes } from '#/domain/customer/profile/CustomerErrors';
import { OnboardingServiceCodes, requireData } from '#/domain/onboarding/OnboardingErrors';
import { OnboardingStates } from '#/domain/onboarding/OnboardingStates';
import {
  type ContactDetails,
  setContactDetails,
  setErrorCode,
  setStepSkipped,
} from '#/domain/onboarding/onboardingSlice';
import { moveToNextStateWithoutSideEffects } from '#/domain/onboarding/stateMachine';
import { isMGMCode } from '#/domain/rewards/invitation/invitationCode';
import { RedemptionCodeServiceCodes } from '#/domain/rewards/invitation/invitationCodeRules';
import { runStep } from '../flow/runStep';
import {
  ClaimOnboardingPhoneNumberDocument,
  SetOnboardingContactDocument,
  SetOnboardingPhoneNumberDocument,
  VerifyOnboardingPhoneNumberOtpDocument,
} from './contact.generated';

const { NICKNAME_EMAIL_PHONE, NICKNAME_EMAIL_PHONE_CNID, PHONE_NUMBER_VERIFY } = OnboardingStates;

export const VERIFICATION_ERROR_CODES = [
  OnboardingServiceCodes.otpVerificationCodeMissing,
  OnboardingServiceCodes.phoneNumberOrCountryCodeMissing,
  VerificationServiceCodes.incorrectOtpAnswer,
  VerificationServiceCodes.expiredOtpCode,
];

/** Keeps these refusals for the step to show beside its field, and throws any other on. */
const keepErrorCode =
  (error: unknown, codes: readonly string[]): AppThunk =>
  (dispatch) => {
    // Builds one handler for each code, so every refusal stores its own code. An error outside the
    // list has no entry here.
    const handlers = codes.map((code) => [code, () => dispatch(setErrorCode(code))]);
    ErrorService.handleErrors(error, Object.fromEntries(handlers));
  };

const callSendOtpMutation =
  (countryCode: string, countryCodeISO2: string | undefined, number: string): AppThunk<Promise<unknown>> =>
  async (dispatch) => {
    // Set before the request, so the wait counts from the press and not from the answer. If
    // sending fails it is cleared again, and the applicant needn't wait for a code that never went
    // out.
    dispatch(setOtpSentAt(new Date()));
    try {
      const input = { countryCode, countryCodeISO2, number };
      const answer = await apolloClient.mutate({ mutation: SetOnboardingPhoneNumberDocument, variables: { input } });
      return requireData(answer, 'Failed to send the code');
    } catch (error) {
      dispatch(setOtpSentAt(null));
      throw error;
    }
  };

export const sendOtpToPhoneNumber =
  (details: ContactDetails & { phoneNumberWasChanged: boolean }): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    dispatch(
      runStep([NICKNAME_EMAIL_PHONE, NICKNAME_EMAIL_PHONE_CNID], async () => {
        const { nickname, email, invitationCode } = details;
        // Read at the start, so the freshness check below uses the time of an earlier code.
        const { locale, otpSentAt } = getState().app;
        dispatch(setErrorCode(null));
        try {
          // The contact details go first: if the invitation code is refused, the step ends before
          // a text message is sent. An empty invitation code is sent as null.
          const answer = await apolloClient.mutate({
            mutation: SetOnboardingContactDocument,
            variables: { input: { nickname, email, invitationCode: invitationCode || null, locale } },
          });
          const { invitationCodes } = requireData(answer, 'Failed to set the contact details').setOnboardingContact;
          // Decided by the first code the bank returns, not by what was typed. The reward choice
          // is skipped unless that code passes isMGMCode.
          dispatch(setStepSkipped(OnboardingStates.INVITATION_CODE_REWARD_TYPE, !isMGMCode(invitationCodes[0])));
        } catch (error) {
          return dispatch(keepErrorCode(error, Object.values(RedemptionCodeServiceCodes)));
        }

        // Compares milliseconds, and strictly: if the wait were 60 seconds, a code sent 20 seconds
        // ago would be fresh and one sent exactly 60 seconds ago would not. A fresh code is
        // reused, unless the number was changed, since that code went to the old one.
        const hasFreshCode = otpSentAt && Date.now() - otpSentAt.getTime() < TIME_TO_RESEND_VERIFICATION_CODE;
        if (details.phoneNumberWasChanged || !hasFreshCode) {
          const { unverifiedCountryCode, unverifiedCountryCodeISO2, unverifiedPhoneNumber } = details;
          await dispatch(callSendOtpMutation(unverifiedCountryCode, unverifiedCountryCodeISO2, unverifiedPhoneNumber));
        }
        // Stored before the move, because the verification screen renders nothing without contact
        // details.
        dispatch(setContactDetails(details));
        dispatch(moveToNextStateWithoutSideEffects());
      }),
    );

export const resendOtpToPhoneNumber =
  (countryCode: string, countryCodeISO2: string | undefined, number: string): AppThunk<Promise<unknown>> =>
  (dispatch) =>
    dispatch(runStep([PHONE_NUMBER_VERIFY], () => dispatch(callSendOtpMutation(countryCode, countryCodeISO2, number))));

export const verifyPhoneNumber =
  (verificationCode: string): AppThunk<Promise<void>> =>
  (dispatch) =>
    dispatch(
      runStep([PHONE_NUMBER_VERIFY], async () => {
        dispatch(setErrorCode(null));
        try {
          const { data } = await apolloClient.mutate({
            mutation: VerifyOnboardingPhoneNumberOtpDocument,
            variables: { input: { verificationCode } },
          });
          // An answer without data leaves the applicant on the step.
          if (data) dispatch(moveToNextStateWithoutSideEffects());
        } catch (error) {
          dispatch(keepErrorCode(error, VERIFICATION_ERROR_CODES));
        } finally {
          // Runs after a right, wrong or failed answer alike. With the time gone, the used code no
          // longer counts as fresh, so going back and submitting the same number sends a new one.
          dispatch(setOtpSentAt(null));
        }
      }),
    );

/** For a number that was proved, and that the bank still has on record for a customer. */
export const claimPhoneNumber = (): AppThunk<Promise<void>> => (dispatch) =>
  dispatch(
    runStep([PHONE_NUMBER_VERIFY], async () => {
      // Takes no number, as the bank knows which one was verified. Refusals aren't kept in the
      // store here: a failure rejects, and the popup that asked stays open for another try.
      const answer = await apolloClient.mutate({ mutation: ClaimOnboardingPhoneNumberDocument });
      requireData(answer, 'Failed to take the number over');
      dispatch(moveToNextStateWithoutSideEffects());
    }),
  );
