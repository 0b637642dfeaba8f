/*
 * Reads the customer slice for the rest of the app: the ID flag, the open task left by the login,
 * and whether that task restricts the app. The plain selectors return stored fields, and the
 * combined one is built from six of them and memoised on their values.
 */
import { createSelector } from '@reduxjs/toolkit';
import { useTypedSelector } from '#/core/state/hooks';
import type { RootState } from '#/core/state/types';

export const isCNIdHolderSelector = ({ customer }: RootState) => customer.isCnidHolder;
export const useIsCNIdHolder = () => useTypedSelector(isCNIdHolderSelector);

/**
 * The four `force` selectors return flags, set to true by `initializeCustomer`.
 */
export const forceUpdatePhoneNumberSelector = ({ customer }: RootState) => customer.forcePhoneNumberUpdate;
export const forcePhoneNumberVerificationSelector = ({ customer }: RootState) => customer.forcePhoneNumberVerification;
export const forceUpdateEmailSelector = ({ customer }: RootState) => customer.forceEmailUpdate;
export const forceEmailVerificationSelector = ({ customer }: RootState) => customer.forceEmailVerification;
/**
 * The three selectors for personal details return the confirmation itself and not a flag, which is
 * why the combined selector tests its inputs with `Boolean`.
 */
export const personalDetailsDormancyAccountSelector = ({ customer }: RootState) =>
  customer.personalDetailsConfirmationDormancyAccount;
export const personalDetailsRetakeApplicationSelector = ({ customer }: RootState) =>
  customer.personalDetailsConfirmationRetakeApplication;
export const personalDetailsAddressCleansingSelector = ({ customer }: RootState) =>
  customer.personalDetailsConfirmationAddressCleansing;

/** A mandatory task is open. An address that waits to be confirmed is a task too, but restricts nothing. */
export const isAppUseRestrictedSelector = createSelector(
  [
    forceUpdatePhoneNumberSelector,
    forcePhoneNumberVerificationSelector,
    forceUpdateEmailSelector,
    forceEmailVerificationSelector,
    personalDetailsDormancyAccountSelector,
    personalDetailsRetakeApplicationSelector,
  ],
  (...tasks) => tasks.some(Boolean),
);
