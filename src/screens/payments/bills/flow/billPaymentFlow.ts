import { Directions } from '#/components/flowController/Directions';
import type { StepTable } from '#/core/state/flow/flowState';

export const BillPaymentSteps = {
  SET_TRANSFER_LIMIT: 'SET_TRANSFER_LIMIT',
  CHOOSE_ACCOUNT: 'CHOOSE_ACCOUNT',
  CHOOSE_MERCHANT: 'CHOOSE_MERCHANT',
  INPUT_BILL_NUMBER: 'INPUT_BILL_NUMBER',
  INPUT_PAYMENT_DETAILS: 'INPUT_PAYMENT_DETAILS',
  SUCCESS: 'SUCCESS',
} as const;
export type BillPaymentSteps = keyof typeof BillPaymentSteps;

export const TransitionTypes = { NEXT: 'NEXT', SUCCESS: 'SUCCESS' } as const;
export type TransitionTypes = keyof typeof TransitionTypes;

/** The bill comes before the account, since it decides whether credit may pay. */
export const billPaymentNavigationFlow: StepTable<BillPaymentSteps, TransitionTypes> = {
  // Gives way to the step at which the flow would have opened.
  SET_TRANSFER_LIMIT: { on: {} },
  CHOOSE_MERCHANT: { on: { NEXT: 'INPUT_BILL_NUMBER' } },
  INPUT_BILL_NUMBER: { on: { NEXT: 'CHOOSE_ACCOUNT' } },
  CHOOSE_ACCOUNT: { on: { NEXT: 'INPUT_PAYMENT_DETAILS' } },
  INPUT_PAYMENT_DETAILS: { on: { SUCCESS: 'SUCCESS' } },
  SUCCESS: { on: {} },
};

export const transitionOrder: readonly BillPaymentSteps[] = [
  'SET_TRANSFER_LIMIT',
  'CHOOSE_MERCHANT',
  'INPUT_BILL_NUMBER',
  'CHOOSE_ACCOUNT',
  'INPUT_PAYMENT_DETAILS',
  'SUCCESS',
];

export const stepsWithHeader: readonly BillPaymentSteps[] = Object.values(BillPaymentSteps).filter(
  (step) => step !== BillPaymentSteps.SUCCESS,
);

const placeOf = (step: BillPaymentSteps | undefined) => (step ? transitionOrder.indexOf(step) : -1);

export const getDirection = (left: BillPaymentSteps | undefined, entered: BillPaymentSteps): Directions =>
  placeOf(left) < placeOf(entered) ? Directions.LEFT : Directions.RIGHT;
