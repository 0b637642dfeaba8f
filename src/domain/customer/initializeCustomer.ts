/*
 * Turns the customer record received at login into Redux state. The record is first reduced to the
 * actions for one mandatory task, then the flag for holders of a Chinese ID is set, and last the
 * nickname goes to state and storage. The returned promise settles after the nickname is written,
 * while the other changes are made synchronously on dispatch.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { CountryIsoAlpha2Codes } from '#/components/address/CountryIsoAlpha2Codes';
import type { AppThunk } from '#/core/state/types';
import { checkPersonalDetailsConfirmation, type PersonalDetailsConfirmation } from './checkPersonalDetailsConfirmation';
import {
  setEmailVerificationRequirements,
  setForceEmailUpdate,
  setForceEmailVerification,
  setForcePhoneNumberUpdate,
  setForcePhoneNumberVerification,
  setIsCnidHolder,
  setPersonalDetailsConfirmationAddressCleansing,
  setPersonalDetailsConfirmationDormancyAccount,
  setPersonalDetailsConfirmationRetakeApplication,
} from './customerSlice';
import { storeNicknameToStateAndAsyncStorage } from './nickname';

export type CustomerAtLogin = {
  phoneNumber?: { number: string } | null;
  phoneNumberInvalid?: boolean | null;
  emailInvalid?: boolean | null;
  emailVerificationRequirements?: { isRequired: boolean } | null;
  personalDetailsConfirmations?: readonly PersonalDetailsConfirmation[] | null;
  idIssuingCountry?: string | null;
  nickname?: string | null;
};

/** One task per login, the most urgent; the next one appears at the next login. */
function raiseFirstMandatoryTask(customer: CustomerAtLogin): UnknownAction[] {
  const { dormancy, retake, addressCleansing } = checkPersonalDetailsConfirmation(
    customer.personalDetailsConfirmations,
  );

  // The order of these returns is the order of urgency. With a dormancy and a missing phone
  // number, just the dormancy is raised.
  if (dormancy) return [setPersonalDetailsConfirmationDormancyAccount(dormancy)];
  if (retake) return [setPersonalDetailsConfirmationRetakeApplication(retake)];
  // Catches a null phone number, a missing one and an empty `number`, so the validity check below
  // has a number to speak of.
  if (!customer.phoneNumber?.number) return [setForcePhoneNumberUpdate(true)];
  if (customer.phoneNumberInvalid) return [setForcePhoneNumberVerification(true)];
  if (customer.emailInvalid) return [setForceEmailUpdate(true)];
  if (customer.emailVerificationRequirements?.isRequired) {
    // The flag and the requirements belong together, hence two actions for one task.
    return [setForceEmailVerification(true), setEmailVerificationRequirements(customer.emailVerificationRequirements)];
  }
  // Last, because it does not restrict the app and must not hide a task that does.
  if (addressCleansing) return [setPersonalDetailsConfirmationAddressCleansing(addressCleansing)];
  return [];
}

export const initializeCustomer =
  (customer: CustomerAtLogin): AppThunk<Promise<void>> =>
  async (dispatch) => {
    for (const action of raiseFirstMandatoryTask(customer)) dispatch(action);
    dispatch(setIsCnidHolder(customer.idIssuingCountry === CountryIsoAlpha2Codes.CHINA));
    // A null or empty nickname leaves the one already in state and storage untouched.
    if (customer.nickname) await dispatch(storeNicknameToStateAndAsyncStorage(customer.nickname));
  };
