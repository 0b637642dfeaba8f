/*
 * Builds the state handling of a multi-step flow from a table of steps and their transitions.
 * Moving forward looks up the next step and records the current one in stepHistory, and going back
 * takes the last entry off again. The movers are thunks that find the flow's state through select,
 * so the reducer must be mounted where select looks.
 */
import { createAction, type Reducer, type UnknownAction } from '@reduxjs/toolkit';
import { NavigationService } from '#/core/navigation/NavigationService';
import { withPayload } from '#/core/state/actionHelpers';
import type { AppThunk, RootState } from '#/core/state/types';
import { type FlowState, type StepTable, withoutLastStep, withStep } from './flowState';

/**
 * Derived from the history's entries, because currentStep may be undefined.
 */
type StepOf<State extends FlowState> = State['stepHistory'][number];
type DataOf<State> = State extends { data: infer Data } ? Data : never;

type FlowDefinition<State extends FlowState, Transition extends string> = {
  /** Starts the type of every action: "BILL_PAYMENT" gives "BILL_PAYMENT/SET_STEP". */
  prefix: string;
  /** Beside the steps it may hold `data`, `isLoading`, `isConfirming` and fields of its own. */
  initialState: State;
  stepOrder: StepTable<StepOf<State>, Transition>;
  select: (state: RootState) => State;
  /** Takes the actions that only this flow has. */
  ownReducer?: (state: State, action: UnknownAction) => State;
};

/** The reducer, actions and movers of a flow whose steps share one screen. */
export function defineFlowSlice<State extends FlowState & { data?: object }, Transition extends string>({
  prefix,
  initialState,
  stepOrder,
  select,
  ownReducer,
}: FlowDefinition<State, Transition>) {
  type Step = StepOf<State>;
  type Data = DataOf<State>;

  const setStep = createAction(`${prefix}/SET_STEP`, (nextStep: Step | undefined, previousStep: Step) =>
    withPayload({ nextStep, previousStep }),
  );
  // Leaves the history alone, so a later goBack does not return to the step that was jumped from.
  const jumpToStep = createAction(`${prefix}/JUMP_TO_STEP`, (nextStep: Step) => withPayload({ nextStep }));
  const popStepHistory = createAction(`${prefix}/POP_STEP_HISTORY`);
  const clearStepHistory = createAction(`${prefix}/CLEAR_STEP_HISTORY`);
  // Loosely typed and not handed out. Callers get setData, which ties the value's type to its key.
  const setAnyData = createAction<{ key: PropertyKey; value: unknown }>(`${prefix}/SET_DATA`);
  const setIsLoading = createAction<boolean>(`${prefix}/IS_LOADING`);
  const setIsConfirming = createAction<boolean>(`${prefix}/SET_IS_CONFIRMING`);
  const resetFlow = createAction(`${prefix}/RESET_FLOW`);

  // A plain reducer without Immer, so each change must return a new object.
  const reducer: Reducer<State> = (state = initialState, action) => {
    if (setStep.match(action)) return withStep(state, action.payload.nextStep, action.payload.previousStep);
    if (jumpToStep.match(action)) return { ...state, currentStep: action.payload.nextStep };
    if (popStepHistory.match(action)) return withoutLastStep(state);
    if (clearStepHistory.match(action)) return { ...state, stepHistory: [] };
    // Copies the other entries: amount 80 on { payee: 'Water', amount: 0 } gives { payee: 'Water',
    // amount: 80 }.
    if (setAnyData.match(action))
      return { ...state, data: { ...state.data, [action.payload.key]: action.payload.value } };
    if (setIsLoading.match(action)) return { ...state, isLoading: action.payload };
    if (setIsConfirming.match(action)) return { ...state, isConfirming: action.payload };
    if (resetFlow.match(action)) return initialState;
    // Reached only by actions that matched nothing above, so ownReducer cannot override the shared
    // ones. Unknown actions return the same state object.
    return ownReducer?.(state, action) ?? state;
  };

  /** A transition that the current step does not list moves nothing. */
  const moveToNextStep =
    (transition: Transition): AppThunk =>
    (dispatch, getState) => {
      const currentStep: Step | undefined = select(getState()).currentStep;
      // The lookup gives undefined for an unlisted step or transition. The action is still
      // dispatched, and withStep deals with the missing step.
      if (currentStep) dispatch(setStep(stepOrder[currentStep]?.on?.[transition], currentStep));
    };

  /** Undoes the last move forward, and leaves the flow's screen when there is none. */
  const goBack = (): AppThunk => (dispatch, getState) => {
    const previousStep = select(getState()).stepHistory.at(-1);
    if (!previousStep) return NavigationService.goBack();
    // previousStep was read before this, as the pop removes it. From REVIEW with [PAYEE, AMOUNT],
    // the pop leaves [PAYEE] and the jump shows AMOUNT.
    dispatch(popStepHistory());
    dispatch(jumpToStep(previousStep));
  };

  return {
    reducer,
    setStep,
    jumpToStep,
    popStepHistory,
    clearStepHistory,
    setData: <Key extends keyof Data>(key: Key, value: Data[Key]) => setAnyData({ key, value }),
    setIsLoading,
    setIsConfirming,
    resetFlow,
    moveToNextStep,
    goBack,
  };
}
