import type { StepTable } from '#/core/state/flow/flowState';

export const PullFundsSteps = {
  LINK_BANK_DISCLAIMER: 'LINK_BANK_DISCLAIMER',
  CHOOSE_BANK: 'CHOOSE_BANK',
  ADD_NEW_BANK: 'ADD_NEW_BANK',
  INPUT_DETAILS: 'INPUT_DETAILS',
  SUCCESS: 'SUCCESS',
  FPS_COMPLETE: 'FPS_COMPLETE',
} as const;
export type PullFundsSteps = keyof typeof PullFundsSteps;

export const TransitionTypes = {
  OK: 'OK',
  ADD_BANK: 'ADD_BANK',
  SUCCESS: 'SUCCESS',
  FPS_COMPLETE: 'FPS_COMPLETE',
  REPEAT: 'REPEAT',
} as const;
export type TransitionTypes = keyof typeof TransitionTypes;

const { LINK_BANK_DISCLAIMER, CHOOSE_BANK, ADD_NEW_BANK, INPUT_DETAILS, SUCCESS, FPS_COMPLETE } = PullFundsSteps;

export const pullFundsNavigationFlow: StepTable<PullFundsSteps, TransitionTypes> = {
  LINK_BANK_DISCLAIMER: { on: { ADD_BANK: ADD_NEW_BANK } },
  CHOOSE_BANK: { on: { OK: INPUT_DETAILS, ADD_BANK: ADD_NEW_BANK } },
  ADD_NEW_BANK: { on: { OK: INPUT_DETAILS, FPS_COMPLETE } },
  INPUT_DETAILS: { on: { SUCCESS } },
  SUCCESS: { on: { REPEAT: INPUT_DETAILS } },
};

export const transitionOrder: readonly PullFundsSteps[] = [
  LINK_BANK_DISCLAIMER,
  CHOOSE_BANK,
  ADD_NEW_BANK,
  INPUT_DETAILS,
];
/** Nothing uses it yet. */
export const approximatePullFundsStepOrder: readonly PullFundsSteps[] = [...transitionOrder, SUCCESS, FPS_COMPLETE];
