/*
 * Lists the steps of a balance transfer and works out how moving between them affects the slide
 * direction and the back history. For a history of INTRO and CHOOSE_MERCHANT, going from
 * CHOOSE_BILL to AMOUNT appends CHOOSE_BILL, while going to INTRO empties it.
 */
import { Directions } from '#/components/flowController/Directions';
import { directionIn } from '#/components/flowController/directionIn';

/** The same with and without payment holidays. */
export const BalanceTransferSteps = {
  INTRO: 'INTRO',
  CHOOSE_MERCHANT: 'CHOOSE_MERCHANT',
  CHOOSE_BILL: 'CHOOSE_BILL',
  AMOUNT: 'AMOUNT',
  CALCULATION: 'CALCULATION',
  ACCOUNT_NAME: 'ACCOUNT_NAME',
  LOAN_NAME: 'LOAN_NAME',
  TERMS_AND_CONDITIONS: 'TERMS_AND_CONDITIONS',
  CONFIRMATION: 'CONFIRMATION',
  SUCCESS: 'SUCCESS',
  DECLINED: 'DECLINED',
  ERROR: 'ERROR',
} as const;
export type BalanceTransferSteps = (typeof BalanceTransferSteps)[keyof typeof BalanceTransferSteps];

const isFailure = (step: BalanceTransferSteps) =>
  step === BalanceTransferSteps.DECLINED || step === BalanceTransferSteps.ERROR;

/**
 * Takes its order from the keys above, so moving a key there changes the directions. The two
 * failure steps have no place in the order.
 */
export const balanceTransferStepOrder = Object.values(BalanceTransferSteps).filter((step) => !isFailure(step));

/**
 * A failure can follow from different steps, so its direction is fixed and not looked up.
 */
export const getDirection = (from: BalanceTransferSteps, to: BalanceTransferSteps): Directions =>
  isFailure(to) ? Directions.LEFT : directionIn<BalanceTransferSteps>(balanceTransferStepOrder)(from, to);

/** A move onto a step that lies behind returns to it, and forgets what came after. */
export const historyAfter = <Step>(history: readonly Step[], previousStep: Step, nextStep: Step): Step[] =>
  history.includes(nextStep) ? history.slice(0, history.indexOf(nextStep)) : [...history, previousStep];
