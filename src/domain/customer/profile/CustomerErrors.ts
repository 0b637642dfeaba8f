/*
 * Gives the error codes of the customer domain their names and maps them to the keys of the texts
 * shown for them. The bare import of `./texts` runs that module, which defines the wording behind
 * these keys, so it must stay although nothing is taken from it.
 */
import './texts';
import type { TErrorsMap } from '#/core/errors/ErrorDefinition';

export const CustomerErrorCodes = {
  indiciaWithoutTaxInfo: 'ERR_CUST_050',
  usCitizenOrGreenCardHolderRequired: 'ERR_CUST_051',
  invalidTaxId: 'ERR_CUST_052',
} as const;

/**
 * Codes about one-time passwords, kept apart from the customer codes but given texts in the same
 * map.
 */
export const VerificationServiceCodes = { incorrectOtpAnswer: 'ERR_VER_101', expiredOtpCode: 'ERR_VER_102' } as const;

/**
 * These codes have no entry in `CustomerErrors`, and so no wording of their own here.
 */
export const CustomerAppErrorCodes = {
  noStagingProfileInState: 'ERR_APP_CUSTOMER_NO_STAGING_PROFILE',
  noStagingProfileFromMutation: 'ERR_APP_CUSTOMER_NO_STAGING_PROFILE_FROM_MUTATION',
  noPersonalDetailsConfirmationInState: 'ERR_APP_CUSTOMER_NO_PERSONAL_DETAILS_CONFIRMATION',
  getGeolocationFailure: 'ERR_APP_CUSTOMER_GEOLOCATION',
} as const;

export const CustomerErrors: TErrorsMap = {
  [CustomerErrorCodes.indiciaWithoutTaxInfo]: {
    titleTransKey: 'errors.ERR_CUST_050.title',
    descriptionTransKey: 'errors.ERR_CUST_050.description',
  },
  [CustomerErrorCodes.usCitizenOrGreenCardHolderRequired]: {
    titleTransKey: 'errors.ERR_CUST_051.title',
    descriptionTransKey: 'errors.ERR_CUST_051.description',
  },
  [CustomerErrorCodes.invalidTaxId]: {
    titleTransKey: 'errors.ERR_CUST_052.title',
    descriptionTransKey: 'errors.ERR_CUST_052.description',
  },
  [VerificationServiceCodes.incorrectOtpAnswer]: {
    titleTransKey: 'errors.ERR_VER_101.title',
    descriptionTransKey: 'errors.ERR_VER_101.description',
  },
  [VerificationServiceCodes.expiredOtpCode]: {
    titleTransKey: 'errors.ERR_VER_102.title',
    descriptionTransKey: 'errors.ERR_VER_102.description',
  },
};
