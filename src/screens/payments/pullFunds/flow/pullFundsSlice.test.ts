import { NavigationService } from '#/core/navigation/NavigationService';
import { createTestStore } from '#testing/createTestStore';
import type { TransitionTypes } from './pullFundsFlow';
import { goBack, moveToNextStep } from './pullFundsSlice';

test.each<[TransitionTypes[], string, boolean]>([
  [['OK'], 'LINK_BANK_DISCLAIMER', true],
  [['ADD_BANK', 'OK'], 'ADD_NEW_BANK', false],
  [['ADD_BANK', 'OK', 'SUCCESS'], 'SUCCESS', true],
  [['ADD_BANK', 'OK', 'SUCCESS', 'REPEAT'], 'INPUT_DETAILS', true],
  [['ADD_BANK', 'FPS_COMPLETE'], 'FPS_COMPLETE', true],
])('back after %j stands on %s, and leaves the flow: %s', (transitions, step, leaves) => {
  const leave = jest
    .spyOn(NavigationService, 'goBack')
    .mockReset()
    .mockImplementation(() => {});
  const store = createTestStore();
  for (const transition of transitions) store.dispatch(moveToNextStep(transition));
  store.dispatch(goBack());
  expect([store.getState().pullFunds.currentStep, leave.mock.calls.length > 0]).toEqual([step, leaves]);
});
