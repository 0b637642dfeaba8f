import { IdDocumentType, OnboardingJourneyType } from '#/core/graphql/schema.generated';
import { OnboardingStates as Step } from './OnboardingStates';

/** The ways out of a step other than straight on. */
export const OnboardingTransitions = {
  UPLOAD_AGAIN: 'UPLOAD_AGAIN',
  NOT_APPLICABLE: 'NOT_APPLICABLE',
} as const;
export type OnboardingTransitions = (typeof OnboardingTransitions)[keyof typeof OnboardingTransitions];

export type OnboardingJourneyConfig = { initialState: Step; states: readonly Step[] };

// The passcode comes early: without one the phone forgets the applicant at its next start.
const SECURITY = [
  Step.PHONE_NUMBER_VERIFY,
  Step.SET_PASSWORD,
  Step.BIOMETRIC_ENROLLMENT,
  Step.INVITATION_CODE_REWARD_TYPE,
];

const QUESTIONS = [
  Step.CARD_NAME_PREFERENCE,
  Step.RESIDENTIAL_ADDRESS,
  Step.MAILING_ADDRESS,
  Step.BIRTHPLACE_NATIONALITIES,
  Step.TAX_INFO,
  Step.OCCUPATION,
  Step.SOURCE_OF_INCOME,
  Step.SOURCE_OF_INCOME_BUSINESS_OWNERSHIP,
  Step.SOURCE_OF_INCOME_INVESTMENT,
  Step.SOURCE_OF_INCOME_PREVIOUS_EMPLOYMENT,
  Step.SOURCE_OF_INCOME_PROPERTY,
  Step.SOURCE_OF_INCOME_SUPPORT_BY_FAMILY,
  Step.SOURCE_OF_INCOME_OTHER,
  Step.SOURCE_OF_FUND,
  Step.ACCOUNT_PURPOSE,
  Step.ANTICIPATED_LEVEL_OF_TRANSACTION,
];

const CLOSING = [
  Step.MARKETING_PERMISSIONS,
  Step.MARKETING_TRACKING,
  Step.ENABLE_PUSH_NOTIFICATIONS,
  Step.CONFIRMATION_SCREEN,
];

const journeyOf = (...states: [Step, ...Step[]]): OnboardingJourneyConfig => ({ initialState: states[0], states });

const WITH_HKID = [...SECURITY, Step.HKID_SCAN, Step.FEW_MORE_STEPS, ...QUESTIONS, ...CLOSING];

const HKID_DEFAULT = journeyOf(Step.ACCOUNT_TYPE, Step.NICKNAME_EMAIL_PHONE, ...WITH_HKID);
const HKID_LOAN = journeyOf(Step.NICKNAME_EMAIL_PHONE, ...WITH_HKID);
const CNID_DEFAULT = journeyOf(
  Step.ACCOUNT_TYPE,
  Step.NICKNAME_EMAIL_PHONE_CNID,
  ...SECURITY,
  Step.PERSONAL_DATA_CONSENT,
  Step.CNID_SCAN,
  Step.EEP_SCAN,
  Step.TRAVEL_RECORD,
  Step.TRAVEL_RECORD_STATUS,
  Step.FEW_MORE_STEPS,
  ...QUESTIONS,
  Step.REVERSE_MARKETING_CONSENT,
  ...CLOSING,
);

const DETOURS: Record<OnboardingTransitions, Step> = {
  UPLOAD_AGAIN: Step.TRAVEL_RECORD,
  NOT_APPLICABLE: Step.NOT_APPLICABLE,
};

/** Steps that cannot be taken a second time, so that going back passes over them. */
export const STATES_NOT_IN_HISTORY: readonly Step[] = [
  Step.PHONE_NUMBER_VERIFY,
  Step.SET_PASSWORD,
  Step.BIOMETRIC_ENROLLMENT,
  Step.HKID_SCAN,
  Step.CNID_SCAN,
  Step.EEP_SCAN,
  Step.TRAVEL_RECORD,
  Step.TRAVEL_RECORD_STATUS,
  Step.MARKETING_TRACKING,
];

const STATES_WITH_BACK_BUTTON: readonly Step[] = [
  Step.NICKNAME_EMAIL_PHONE,
  Step.PHONE_NUMBER_VERIFY,
  ...QUESTIONS,
  Step.REVERSE_MARKETING_CONSENT,
  ...CLOSING,
];

export function getOnboardingJourneyConfig(journeyType: OnboardingJourneyType, idDocumentType: IdDocumentType) {
  if (idDocumentType === IdDocumentType.Cnid) return CNID_DEFAULT;
  return journeyType === OnboardingJourneyType.Loan ? HKID_LOAN : HKID_DEFAULT;
}

export const getStatesWithBackButton = (journeyType: OnboardingJourneyType, idDocumentType: IdDocumentType) =>
  getOnboardingJourneyConfig(journeyType, idDocumentType).states.filter((step) =>
    STATES_WITH_BACK_BUTTON.includes(step),
  );

/** A step without a successor leads to itself. */
export function getNextState(
  journeyType: OnboardingJourneyType,
  idDocumentType: IdDocumentType,
  currentState: Step,
  transition?: OnboardingTransitions,
): Step {
  if (transition) return DETOURS[transition];
  const { states } = getOnboardingJourneyConfig(journeyType, idDocumentType);
  const index = states.indexOf(currentState);
  return (index >= 0 && states[index + 1]) || currentState;
}
