import { apolloClient } from '#/core/graphql/apolloClient';
import { getReferenceDataFromService } from '#/core/referenceData/getReferenceDataFromService';
import type { AppThunk } from '#/core/state/types';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { removeItem } from '#/core/storage/storage';
import { OnboardingStates } from '#/domain/onboarding/OnboardingStates';
import { GetFullOnboardingCustomerDocument, GetIdvRetriesDocument } from '#/domain/onboarding/onboarding.generated';
import {
  type OnboardingPosition,
  setIdvRetry,
  setOnboardingState,
  setStateFromAsyncStorage,
  setStepSkipped,
  setSubmittedAt,
} from '#/domain/onboarding/onboardingSlice';
import { setNextStateAfterSubmitPassword } from '#/domain/onboarding/stateMachine';
import { readStoredPosition } from '#/domain/onboarding/storedPosition';
import { followApplication } from './applicationEvents';
import { isLoanOnboardingSelector, loadLoanOnboardingApplication } from './loanOnboarding';

const STEPS: readonly string[] = Object.values(OnboardingStates);

/** A step that went with an update of the app has no page. */
const hasKnownSteps = ({ currentState, stateHistory }: OnboardingPosition) =>
  [currentState, ...stateHistory].every((step) => STEPS.includes(step));

/** An applicant who is still filling in the application. */
export const initializeCreatedCustomer = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  if (!getState().auth.customerId) return removeItem(AsyncStorageKeys.ONBOARDING);

  const stored = await readStoredPosition();
  const position = stored && hasKnownSteps(stored) ? stored : null;
  if (position) dispatch(setStateFromAsyncStorage(position));
  // On another phone, and after such an update, the steps are taken again from the passcode on, with the answers that the bank has.
  if (!position) {
    dispatch(setStepSkipped(OnboardingStates.INVITATION_CODE_REWARD_TYPE, true));
    // Binding this phone has just asked about them.
    dispatch(setStepSkipped(OnboardingStates.BIOMETRIC_ENROLLMENT, true));
    dispatch(setStepSkipped(OnboardingStates.MARKETING_TRACKING, true));
    dispatch(setStepSkipped(OnboardingStates.ENABLE_PUSH_NOTIFICATIONS, true));
    dispatch(setOnboardingState(OnboardingStates.SET_PASSWORD, []));
  }
  // Whoever has just logged in has a passcode, though the app was closed before it moved on.
  if (getState().onboarding.currentState === OnboardingStates.SET_PASSWORD)
    await dispatch(setNextStateAfterSubmitPassword());

  await Promise.all([
    apolloClient.query({ query: GetFullOnboardingCustomerDocument }),
    isLoanOnboardingSelector(getState()) && dispatch(loadLoanOnboardingApplication()),
    dispatch(getReferenceDataFromService()),
  ]);
};

/** An applicant who waits for the bank's decision. */
export const initializeSubmittedCustomer = (): AppThunk<Promise<void>> => async (dispatch) => {
  const [application, retries] = await Promise.all([
    apolloClient.query({ query: GetFullOnboardingCustomerDocument, errorPolicy: 'none' }),
    apolloClient.query({ query: GetIdvRetriesDocument, errorPolicy: 'none' }),
  ]);
  dispatch(setSubmittedAt(application.data.customer.submittedAt ?? null));
  dispatch(setIdvRetry(retries.data.getIdvRetries.at(-1) ?? null));
  await dispatch(followApplication('subscribeToApplicationEvents'));
};
