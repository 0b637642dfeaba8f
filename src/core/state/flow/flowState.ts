export type FlowState<Step extends string = string> = {
  /** Absent until a flow that has no fixed first step is opened. */
  currentStep?: Step;
  /** The steps that were left by moving forward, newest last. */
  stepHistory: Step[];
};

/** For each step, where each of its transitions leads. */
export type StepTable<Step extends string, Transition extends string> = {
  readonly [From in Step]?: { readonly on?: { readonly [On in Transition]?: Step } };
};

// The moves of a flow, for `defineFlowSlice` and for a slice that holds several flows.

export const withStep = <Step extends string, State extends FlowState<Step>>(
  state: State,
  nextStep: Step | undefined,
  previousStep: Step,
): State => (nextStep ? { ...state, currentStep: nextStep, stepHistory: [...state.stepHistory, previousStep] } : state);

export const withoutLastStep = <State extends FlowState>(state: State): State => ({
  ...state,
  stepHistory: state.stepHistory.slice(0, -1),
});
