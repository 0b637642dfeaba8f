import type { StepTable } from '#/core/state/flow/flowState';

export const TransitionTypes = { OK: 'OK', SUCCESS: 'SUCCESS' } as const;
export type TransitionTypes = keyof typeof TransitionTypes;

export const CrossBorderSteps = {
  CHOOSE_PAYEE_BANK: 'CHOOSE_PAYEE_BANK',
  CHOOSE_PAYEE_PHONE: 'CHOOSE_PAYEE_PHONE',
  /** Goes as a remittance, and so has no screen in this flow. */
  CHOOSE_PAYEE_ALIPAY: 'CHOOSE_PAYEE_ALIPAY',
  INPUT_DETAILS: 'INPUT_DETAILS',
  SUCCESS: 'SUCCESS',
} as const;
export type CrossBorderSteps = keyof typeof CrossBorderSteps;

export const crossBorderNavigationFlow: StepTable<CrossBorderSteps, TransitionTypes> = {
  CHOOSE_PAYEE_BANK: { on: { [TransitionTypes.OK]: CrossBorderSteps.INPUT_DETAILS } },
  CHOOSE_PAYEE_PHONE: { on: { [TransitionTypes.OK]: CrossBorderSteps.INPUT_DETAILS } },
  INPUT_DETAILS: { on: { [TransitionTypes.SUCCESS]: CrossBorderSteps.SUCCESS } },
};

export const transitionOrder: readonly CrossBorderSteps[] = Object.values(CrossBorderSteps);

export const stepsWithHeader: readonly CrossBorderSteps[] = [
  CrossBorderSteps.CHOOSE_PAYEE_BANK,
  CrossBorderSteps.CHOOSE_PAYEE_PHONE,
  CrossBorderSteps.INPUT_DETAILS,
];
