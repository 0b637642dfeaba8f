import { OAuthErrorCodes } from '#/auth/identity/OAuthErrorCodes';
import { AppError } from '#/core/errors/AppError';
import { ErrorService } from '#/core/errors/ErrorService';
import { apolloClient } from '#/core/graphql/apolloClient';
import { GqlErrorCodes } from '#/core/graphql/schema.generated';
import { TIME_TO_RESEND_VERIFICATION_CODE } from '#/core/state/appActions';
import { setPhoneNumberUpdatedDate } from '#/core/state/appSlice';
import type { AppThunk } from '#/core/state/types';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { setItem } from '#/core/storage/storage';
import {
  setCurrentStagingProfile,
  setEmailVerificationRequirements,
  setErrorCode,
  setForceEmailUpdate,
  setForceEmailVerification,
  setForcePhoneNumberUpdate,
  setForcePhoneNumberVerification,
  setIsConfirmModalVisible,
  setIsLoadingApi,
} from '#/domain/customer/customerSlice';
import type { Contact } from '#/domain/customer/profile/Contact';
import { VerificationServiceCodes } from '#/domain/customer/profile/CustomerErrors';
import { SendContactOtpDocument, VerifyContactOtpDocument } from '#/domain/customer/profile/contact.generated';
import { forgetFpsRegistered } from '#/domain/payments/fps/useFPSRegistered';

declare module '#/core/storage/AsyncStorageKeys' {
  interface StorageKeys {
    PHONE_NUMBER_UPDATED_DATE: true;
  }
}

const SECOND = 1000;

/** The refusals that stand under the code field. Any other failure gets the global alert. */
export const CODE_ERRORS = [
  VerificationServiceCodes.incorrectOtpAnswer,
  VerificationServiceCodes.expiredOtpCode,
  OAuthErrorCodes.TooManyIncorrectOtp,
];

const noData = (operation: string) =>
  new AppError(GqlErrorCodes.UnknownError, { debugMessage: `${operation} returned no data.` });

/** `isSent` is false when the last code is too recent. `wait` is the time until the next may be asked for. */
export const sendContactOtp =
  (contact: Contact): AppThunk<Promise<{ isSent: boolean; wait: number }>> =>
  async (dispatch) => {
    dispatch(setErrorCode(null));
    dispatch(setIsLoadingApi(true));
    try {
      const { data } = await apolloClient.mutate({ mutation: SendContactOtpDocument, variables: { input: contact } });
      if (!data) throw noData('SendContactOtp');
      // What an earlier code staged must not be confirmed in this contact's name.
      dispatch(setCurrentStagingProfile(null));
      return { isSent: true, wait: data.sendContactOtp.otpResendRateInSeconds * SECOND };
    } catch (error) {
      if (!(error instanceof AppError && error.errorCode === OAuthErrorCodes.ResendOtpRequestsRateReached)) throw error;
      const wait = Number(error.additionalData?.otpResendRateInSeconds) * SECOND;
      return { isSent: false, wait: wait || TIME_TO_RESEND_VERIFICATION_CODE };
    } finally {
      dispatch(setIsLoadingApi(false));
    }
  };

/** A right code stages the change and asks the customer to confirm it. */
export const verifyContactOtp =
  (code: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(setErrorCode(null));
    dispatch(setIsLoadingApi(true));
    try {
      const { data } = await apolloClient.mutate({
        mutation: VerifyContactOtpDocument,
        variables: { input: { code } },
        fetchPolicy: 'no-cache',
      });
      if (!data) throw noData('VerifyContactOtp');
      dispatch(setCurrentStagingProfile(data.verifyContactOtp));
      dispatch(setIsConfirmModalVisible(true));
    } catch (error) {
      const showInline = ({ errorCode }: AppError) => dispatch(setErrorCode(errorCode));
      ErrorService.handleErrors(error, Object.fromEntries(CODE_ERRORS.map((errorCode) => [errorCode, showInline])));
    } finally {
      dispatch(setIsLoadingApi(false));
    }
  };

/** A number that was only verified is no change to warn of. */
export const finishPhoneNumberEdit =
  ({ isChanged }: { isChanged: boolean }): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(setForcePhoneNumberUpdate(false));
    dispatch(setForcePhoneNumberVerification(false));
    if (!isChanged) return;
    const now = new Date().toISOString();
    dispatch(setPhoneNumberUpdatedDate(now));
    await setItem(AsyncStorageKeys.PHONE_NUMBER_UPDATED_DATE, now);
    // The registration of the old number has ended with it.
    await forgetFpsRegistered();
  };

export const finishEmailEdit = (): AppThunk<Promise<void>> => async (dispatch) => {
  dispatch(setForceEmailUpdate(false));
  dispatch(setForceEmailVerification(false));
  dispatch(setEmailVerificationRequirements(null));
  await forgetFpsRegistered();
};
