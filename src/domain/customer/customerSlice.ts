import { createAction, createReducer } from '@reduxjs/toolkit';
import type { RouteName } from '#/core/navigation/routes';
import { resetStateAfterLogout } from '#/core/state/actionHelpers';
import { defineSetters } from '#/core/state/defineSetters';
import type { PersonalDetailsConfirmation } from './checkPersonalDetailsConfirmation';
import type { StagedProfileFragment } from './customer.generated';

/** A profile change that the bank holds until the customer commits it. */
export type StagingProfile = { id: string; isContactOfOther?: boolean | null } & Partial<StagedProfileFragment>;

export type CustomerState = {
  nickname: string | null;
  /** The identity document was issued by mainland China. */
  isCnidHolder: boolean;
  isLoadingApi: boolean;
  errorCode: string | null;
  isConfirmModalVisible: boolean;
  isSuccessModalVisible: boolean;
  /** The country for which the bank wants tax information before it commits an edit. */
  taxForceUpdateCountryId: string | null;
  invalidTaxIdForCountry: string | null;
  taxIdProvidedByCustomer: string | null;
  taxCountryIdToProvideReason: string | null;
  currentStagingProfile: StagingProfile | null;
  /** Where a staged edit returns to when it ends. */
  initialRouteStagingProfile: RouteName | null;
  forcePhoneNumberUpdate: boolean;
  forcePhoneNumberVerification: boolean;
  forceEmailUpdate: boolean;
  forceEmailVerification: boolean;
  forcePushNotification: boolean;
  emailVerificationRequirements: { isRequired: boolean } | null;
  shouldShowAppIconOverlay: boolean | null;
  personalDetailsConfirmationDormancyAccount: PersonalDetailsConfirmation | null;
  personalDetailsConfirmationRetakeApplication: PersonalDetailsConfirmation | null;
  personalDetailsConfirmationAddressCleansing: PersonalDetailsConfirmation | null;
  /** The bank has been told that the customer looked at their personal details. */
  personalDetailsNotificationSent: boolean;
  /** Enrolled in KivPicks, the card-linked offers. Null until the bank has said. */
  isPCLOEnrolled: boolean | null;
};

declare module '#/core/state/types' {
  interface RootState {
    customer: CustomerState;
  }
}

const noStagedEdit = {
  currentStagingProfile: null,
  initialRouteStagingProfile: null,
  errorCode: null,
  isConfirmModalVisible: false,
  isSuccessModalVisible: false,
  taxForceUpdateCountryId: null,
  invalidTaxIdForCountry: null,
  taxIdProvidedByCustomer: null,
  taxCountryIdToProvideReason: null,
} satisfies Partial<CustomerState>;

const initialState: CustomerState = {
  ...noStagedEdit,
  nickname: null,
  isCnidHolder: false,
  isLoadingApi: false,
  forcePhoneNumberUpdate: false,
  forcePhoneNumberVerification: false,
  forceEmailUpdate: false,
  forceEmailVerification: false,
  forcePushNotification: false,
  emailVerificationRequirements: null,
  shouldShowAppIconOverlay: null,
  personalDetailsConfirmationDormancyAccount: null,
  personalDetailsConfirmationRetakeApplication: null,
  personalDetailsConfirmationAddressCleansing: null,
  personalDetailsNotificationSent: false,
  isPCLOEnrolled: null,
};

const { setter, applySetter } = defineSetters<CustomerState>('CUSTOMER');

export const setNickname = setter('SET_NICKNAME', 'nickname');
export const setIsCnidHolder = setter('SET_IS_CNID_HOLDER', 'isCnidHolder');
export const setIsLoadingApi = setter('SET_IS_LOADING_API', 'isLoadingApi');
export const setErrorCode = setter('SET_ERROR_CODE', 'errorCode');
export const setIsConfirmModalVisible = setter('SET_IS_CONFIRM_MODAL_VISIBLE', 'isConfirmModalVisible');
export const setIsSuccessModalVisible = setter('SET_IS_SUCCESS_MODAL_VISIBLE', 'isSuccessModalVisible');
export const setTaxForceUpdateCountryId = setter('SET_TAX_FORCE_UPDATE_COUNTRY_ID', 'taxForceUpdateCountryId');
export const setInvalidTaxIdForCountry = setter('SET_INVALID_TAX_ID_FOR_COUNTRY', 'invalidTaxIdForCountry');
export const setCurrentStagingProfile = setter('SET_CURRENT_STAGING_PROFILE', 'currentStagingProfile');
export const setInitialRouteStagingProfile = setter('SET_INITIAL_ROUTE_STAGING_PROFILE', 'initialRouteStagingProfile');
export const setShouldShowAppIconOverlay = setter('SET_SHOULD_SHOW_APP_ICON_OVERLAY', 'shouldShowAppIconOverlay');
export const setForcePhoneNumberUpdate = setter('SET_FORCE_PHONE_NUMBER_UPDATE', 'forcePhoneNumberUpdate');
export const setForcePhoneNumberVerification = setter(
  'SET_FORCE_PHONE_NUMBER_VERIFICATION',
  'forcePhoneNumberVerification',
);
export const setForceEmailUpdate = setter('SET_FORCE_EMAIL_UPDATE', 'forceEmailUpdate');
export const setForceEmailVerification = setter('SET_FORCE_EMAIL_VERIFICATION', 'forceEmailVerification');
export const setEmailVerificationRequirements = setter(
  'SET_EMAIL_VERIFICATION_REQUIREMENTS',
  'emailVerificationRequirements',
);
export const setPersonalDetailsConfirmationDormancyAccount = setter(
  'SET_PERSONAL_DETAILS_CONFIRMATION_DORMANCY_ACCOUNT',
  'personalDetailsConfirmationDormancyAccount',
);
export const setPersonalDetailsConfirmationRetakeApplication = setter(
  'SET_PERSONAL_DETAILS_CONFIRMATION_RETAKE_APPLICATION',
  'personalDetailsConfirmationRetakeApplication',
);
export const setPersonalDetailsConfirmationAddressCleansing = setter(
  'SET_PERSONAL_DETAILS_CONFIRMATION_ADDRESS_CLEANSING',
  'personalDetailsConfirmationAddressCleansing',
);
export const setPersonalDetailsNotificationSent = setter(
  'SET_PERSONAL_DETAILS_NOTIFICATION_SENT',
  'personalDetailsNotificationSent',
);
export const setIsPCLOEnrolled = setter('SET_IS_PCLO_ENROLLED', 'isPCLOEnrolled');

export const clearCustomerStagingState = createAction('CUSTOMER/CLEAR_CUSTOMER_STAGING_STATE');

export const customerReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(clearCustomerStagingState, (state) => ({ ...state, ...noStagedEdit }))
    // The login screen greets the customer by name, so only a wipe takes the nickname away.
    .addCase(resetStateAfterLogout, ({ nickname }) => ({ ...initialState, nickname }))
    .addDefaultCase(applySetter),
);
