import { createTestStore } from '#testing/createTestStore';
import type { OnboardingStates } from './OnboardingStates';
import { setIsInConfirmation, setOnboardingState, setStepSkipped } from './onboardingSlice';
import { setNextState, setPreviousState } from './stateMachine';

function storeAt(step: OnboardingStates, history: OnboardingStates[] = []) {
  const store = createTestStore();
  store.dispatch(setOnboardingState(step, history));
  return { dispatch: store.dispatch, position: () => store.getState().onboarding };
}

test('going back passes over steps that were skipped or cannot be taken twice', () => {
  const { dispatch, position } = storeAt('MARKETING_PERMISSIONS');
  dispatch(setNextState());
  dispatch(setNextState());
  dispatch(setPreviousState());
  expect(position().currentState).toBe('MARKETING_PERMISSIONS');

  dispatch(setStepSkipped('MARKETING_TRACKING', true));
  dispatch(setNextState());
  dispatch(setNextState());
  expect(position()).toMatchObject({ currentState: 'CONFIRMATION_SCREEN', isInConfirmation: true });
  dispatch(setPreviousState());
  expect(position()).toMatchObject({ currentState: 'ENABLE_PUSH_NOTIFICATIONS', isInConfirmation: false });
});

test.each<[OnboardingStates, OnboardingStates[]]>([
  ['SET_PASSWORD', ['NICKNAME_EMAIL_PHONE']],
  ['CONFIRMATION_SCREEN', []],
])('there is no way back from %s after %j', (step, history) => {
  const { dispatch, position } = storeAt(step, history);
  dispatch(setIsInConfirmation(step === 'CONFIRMATION_SCREEN'));
  dispatch(setPreviousState());
  expect(position()).toMatchObject({ currentState: step, stateHistory: history, isInConfirmation: false });
});
