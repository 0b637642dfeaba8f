/** The steps of closing the investment account. */
export const InvestmentsOffboardingState = {
  START: 'START',
  INFO: 'INFO',
  VALIDATION_SUCCESS: 'VALIDATION_SUCCESS',
  PROCESSING: 'PROCESSING',
  VALIDATION_FAILURE: 'VALIDATION_FAILURE',
} as const;
export type InvestmentsOffboardingState =
  (typeof InvestmentsOffboardingState)[keyof typeof InvestmentsOffboardingState];

/**
 * Short names for the tables below, where the shorthand VALIDATION_FAILURE serves as both the
 * transition's key and its target step.
 */
const { START, INFO, VALIDATION_SUCCESS, PROCESSING, VALIDATION_FAILURE } = InvestmentsOffboardingState;

/**
 * Follows the order of the keys above, so moving a key there changes this list too. PROCESSING
 * comes before VALIDATION_FAILURE in it.
 */
export const transitionOrder: readonly InvestmentsOffboardingState[] = Object.values(InvestmentsOffboardingState);

/** Once the account is being closed, there is no way back. */
export const statesWithBackButton: readonly InvestmentsOffboardingState[] = [
  START,
  INFO,
  VALIDATION_SUCCESS,
  VALIDATION_FAILURE,
];

export const TransitionTypes = { OK: 'OK', VALIDATION_FAILURE: 'VALIDATION_FAILURE' } as const;
export type TransitionTypes = (typeof TransitionTypes)[keyof typeof TransitionTypes];

/**
 * Partial, because a step need not answer to both outcomes: START has no VALIDATION_FAILURE, and
 * looking it up gives undefined.
 */
type Step = { on: Partial<Record<TransitionTypes, InvestmentsOffboardingState>> };

/**
 * The straight path is START, INFO, VALIDATION_SUCCESS, PROCESSING. A failed check leads to
 * VALIDATION_FAILURE, which can repeat or pass on to VALIDATION_SUCCESS. PROCESSING has no way
 * out.
 */
export const InvestmentsOffboardingFlow: Record<InvestmentsOffboardingState, Step> = {
  START: { on: { OK: INFO } },
  INFO: { on: { OK: VALIDATION_SUCCESS, VALIDATION_FAILURE } },
  VALIDATION_SUCCESS: { on: { OK: PROCESSING, VALIDATION_FAILURE } },
  VALIDATION_FAILURE: { on: { OK: VALIDATION_SUCCESS, VALIDATION_FAILURE } },
  PROCESSING: { on: {} },
};

/** Nobody steps back to these. */
export const investmentsHistoryIgnoreList: readonly InvestmentsOffboardingState[] = [
  VALIDATION_SUCCESS,
  VALIDATION_FAILURE,
];
