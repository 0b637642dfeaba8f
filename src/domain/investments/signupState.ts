import { createAction, createReducer } from '@reduxjs/toolkit';
import { defineSetters } from '#/core/state/defineSetters';
import { InvestmentsSignupState } from './signupSteps';

/** Where the customer stands in the application for an investment account. */
export type SignupState = {
  /** A request of the application is running. */
  isLoading: boolean;
  /** The W-8BEN declaration, which rests on the customer's nationalities and US status. */
  checkboxW8Ben: boolean;
  checkboxTnC: boolean;
  /** The bank may use what it knows from the deposit account. */
  checkboxUtiliseDepositInfo: boolean;
  checkboxPersonalData: boolean;
  /** The page that shows. Null stops all moves. */
  currentState: InvestmentsSignupState | null;
  onboardingFormId: string | null;
  /** The answers as the confirmation showed them when the customer went on to sign. */
  reviewedVersion: string | null;
  stateHistory: InvestmentsSignupState[];
  /** A page was opened from the confirmation, and leads back there. */
  isInConfirmation: boolean;
  optInUsTrading: boolean;
  /** A form has been begun and not submitted. Stored, as is `acknowledgedRejection`. */
  isContinueOnboardingForm: boolean;
  shouldShowTravelRecordUploadFlow: boolean;
  /** The upload whose verdict the customer waits for, or has still to see. */
  travelRecordUploadId: string | null;
  acknowledgedRejection: boolean;
  acknowledgedSuccess: boolean;
};

export const initialSignupState: SignupState = {
  isLoading: false,
  checkboxW8Ben: false,
  checkboxTnC: false,
  checkboxUtiliseDepositInfo: false,
  checkboxPersonalData: false,
  currentState: InvestmentsSignupState.INVESTMENT_BACKGROUND,
  onboardingFormId: null,
  reviewedVersion: null,
  stateHistory: [],
  isInConfirmation: false,
  optInUsTrading: true,
  isContinueOnboardingForm: false,
  shouldShowTravelRecordUploadFlow: false,
  travelRecordUploadId: null,
  acknowledgedRejection: false,
  acknowledgedSuccess: false,
};

const { setter, applySetter } = defineSetters<SignupState>('INVESTMENTS');

export const setSignupIsLoading = setter('SET_SIGNUP_IS_LOADING', 'isLoading');
export const setCheckboxW8Ben = setter('SET_CHECKBOX_W8_BEN', 'checkboxW8Ben');
export const setCheckboxTnC = setter('SET_CHECKBOX_TNC', 'checkboxTnC');
export const setCheckboxUtiliseDepositInfo = setter('SET_CHECKBOX_UTILISE_DEPOSIT_INFO', 'checkboxUtiliseDepositInfo');
export const setCheckboxPersonalData = setter('SET_CHECKBOX_PERSONAL_DATA', 'checkboxPersonalData');
export const setSignupState = setter('SET_SIGNUP_STATE', 'currentState');
export const setSignupHistory = setter('SET_SIGNUP_HISTORY', 'stateHistory');
export const setIsInConfirmation = setter('SET_SIGNUP_IS_IN_CONFIRMATION', 'isInConfirmation');
export const setOnboardingFormId = setter('SET_ONBOARDING_FORM_ID', 'onboardingFormId');
export const setReviewedVersion = setter('SET_REVIEWED_VERSION', 'reviewedVersion');
export const setOptInUsTrading = setter('SET_OPT_IN_US_TRADING', 'optInUsTrading');
export const setIsContinueOnboardingForm = setter('SET_IS_CONTINUE_ONBOARDING_FORM', 'isContinueOnboardingForm');
export const setShouldShowTravelRecordUploadFlow = setter(
  'SET_SHOULD_SHOW_TRAVEL_RECORD_UPLOAD_FLOW',
  'shouldShowTravelRecordUploadFlow',
);
export const setTravelRecordUploadId = setter('SET_TRAVEL_RECORD_UPLOAD_ID', 'travelRecordUploadId');
export const setAcknowledgedRejection = setter('SET_ACKNOWLEDGED_REJECTION', 'acknowledgedRejection');
export const setAcknowledgedSuccess = setter('SET_ACKNOWLEDGED_SUCCESS', 'acknowledgedSuccess');

export const resetSignupState = createAction('INVESTMENTS/RESET_SIGNUP_STATE');

export const signupReducer = createReducer(initialSignupState, (builder) =>
  builder.addCase(resetSignupState, () => initialSignupState).addDefaultCase(applySetter),
);
