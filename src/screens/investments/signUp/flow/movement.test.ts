import { setCurrentSwitchRoute, setGlobalFeatureFlags } from '#/core/state/appSlice';
import { setShowMcvOnboardWaitingScreen } from '#/core/state/authSlice';
import type { AppStore } from '#/core/state/types';
import { setSignupState } from '#/domain/investments/signupState';
import type { InvestmentsSignupState } from '#/domain/investments/signupSteps';
import { setOnboardingIdDocumentType } from '#/domain/onboarding/onboardingSlice';
import { createTestStore } from '#testing/createTestStore';
import {
  continueToNextStateWithoutSideEffects,
  editFromConfirmation,
  getNextPageId,
  getPageIdToSave,
  gotoPreviousPage,
  resumeOnboarding,
} from './movement';

const signupOf = (store: AppStore) => store.getState().investments.signup;

function wait(store: AppStore) {
  store.dispatch(setShowMcvOnboardWaitingScreen(true));
  store.dispatch(setGlobalFeatureFlags({ mcv_onboarding_invest: { enabled: true } }));
}

test.each<[from: InvestmentsSignupState, isWaiting: boolean, to: InvestmentsSignupState]>([
  // Holders of a Hong Kong card are not asked to say that they have none.
  ['CURRENT_COMPANY', false, 'W8BEN'],
  ['W8BEN', false, 'CONFIRMATION'],
  ['W8BEN', true, 'LOADING_CUSTOMER_DATA'],
  ['LOADING_CUSTOMER_DATA', false, 'CONFIRMATION'],
  ['E_SIGNATURE', false, 'E_SIGNATURE'],
])('after %s (waiting for the bank account: %p) comes %s', (from, isWaiting, to) => {
  const store = createTestStore();
  if (isWaiting) wait(store);
  store.dispatch(setSignupState(from));
  expect(store.dispatch(getNextPageId())).toBe(to);
});

test('a mainland applicant under review makes the declaration, and waits for the bank account before signing', () => {
  const store = createTestStore();
  store.dispatch(setGlobalFeatureFlags({ mcv_onboarding_invest: { enabled: true } }));
  store.dispatch(setCurrentSwitchRoute('OnboardingUnderReviewScreen'));
  store.dispatch(setOnboardingIdDocumentType('CNID'));
  store.dispatch(setSignupState('CURRENT_COMPANY'));
  store.dispatch(continueToNextStateWithoutSideEffects());
  expect(signupOf(store).currentState).toBe('CHINESE_MAINLAND_DECLARATION');
  store.dispatch(setSignupState('W8BEN'));
  expect(store.dispatch(getNextPageId())).toBe('LOADING_CUSTOMER_DATA');
});

test.each([
  ['CONFIRMATION', 'CONFIRMATION', ['INVESTMENT_BACKGROUND', 'FINANCIAL_SITUATION', 'CURRENT_COMPANY', 'W8BEN']],
  ['A_PAGE_OF_ANOTHER_VERSION', 'INVESTMENT_BACKGROUND', []],
  [null, 'INVESTMENT_BACKGROUND', []],
])('a form saved at %s resumes at %s', (saved, currentState, stateHistory) => {
  const store = createTestStore();
  store.dispatch(resumeOnboarding(saved));
  expect(signupOf(store)).toMatchObject({ currentState, stateHistory });
});

test('an edit leads back to the confirmation, and from there back goes where it went before', () => {
  const store = createTestStore();
  store.dispatch(resumeOnboarding('CONFIRMATION'));
  store.dispatch(editFromConfirmation('W8BEN'));
  expect(store.dispatch(getPageIdToSave())).toBe('CONFIRMATION');

  store.dispatch(continueToNextStateWithoutSideEffects());
  expect(signupOf(store)).toMatchObject({ currentState: 'CONFIRMATION', isInConfirmation: false });
  expect(store.dispatch(gotoPreviousPage())).toBe(true);
  expect(signupOf(store)).toMatchObject({ currentState: 'W8BEN', isInConfirmation: false });

  store.dispatch(resumeOnboarding(null));
  expect(store.dispatch(gotoPreviousPage())).toBe(false);
});
