/*
 * Tests a three-step flow by running its thunks against a variable that takes the place of the
 * store's slice. The run helper feeds each dispatched action to the reducer, and select reads the
 * result back. The second test calls the reducer directly.
 */
import { NavigationService } from '#/core/navigation/NavigationService';
import type { AppThunk } from '#/core/state/types';
import { createTestStore } from '#testing/createTestStore';
import { defineFlowSlice } from './defineFlowSlice';

type Step = 'PAYEE' | 'AMOUNT' | 'REVIEW';
type State = { currentStep: Step; stepHistory: Step[]; data: { payee: string; amount: number } };

const initialState: State = { currentStep: 'PAYEE', stepHistory: [], data: { payee: '', amount: 0 } };
let state = initialState;

const flow = defineFlowSlice({
  prefix: 'BILL',
  initialState,
  stepOrder: { PAYEE: { on: { NEXT: 'AMOUNT' } }, AMOUNT: { on: { NEXT: 'REVIEW' } } },
  // Ignores the root state and reads the variable at call time, so each thunk sees what the
  // previous one left.
  select: () => state,
});

function run(thunk: AppThunk) {
  const dispatch = jest.fn().mockImplementation((action) => {
    state = flow.reducer(state, action);
  });
  // The store only supplies a getState of the right type.
  thunk(dispatch, createTestStore().getState, undefined);
}

beforeEach(() => {
  // Reassigning is enough, since the reducer returns new objects and leaves initialState
  // unchanged.
  state = initialState;
});

test('going back retraces the moves forward, ignores those that led nowhere, and then leaves', () => {
  const leave = jest.spyOn(NavigationService, 'goBack');
  // The first two moves reach AMOUNT and REVIEW. REVIEW lists no transitions, so the third must
  // add nothing to the history.
  for (let moves = 0; moves < 3; moves++) run(flow.moveToNextStep('NEXT'));
  expect(state).toMatchObject({ currentStep: 'REVIEW', stepHistory: ['PAYEE', 'AMOUNT'] });

  run(flow.goBack());
  run(flow.goBack());
  expect(state).toEqual(initialState);
  expect(leave).not.toHaveBeenCalled();

  // The history is empty by now, so this call leaves the screen.
  run(flow.goBack());
  expect(leave).toHaveBeenCalledTimes(1);
});

test('entries add up until the flow is reset, and the actions of another flow change nothing', () => {
  const other = defineFlowSlice({ prefix: 'OTHER', initialState, stepOrder: {}, select: () => state });
  const actions = [flow.setData('payee', 'Water'), flow.setData('amount', 80), other.resetFlow()];
  const filled = actions.reduce<State>(flow.reducer, initialState);

  expect(filled.data).toEqual({ payee: 'Water', amount: 80 });
  expect(flow.reducer(filled, flow.resetFlow())).toEqual(initialState);
});
