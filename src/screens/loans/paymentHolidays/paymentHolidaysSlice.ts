/*
 * Keeps the current step of the payment holiday application in the Redux store, with the steps
 * that lead back from it. Going forward runs through `moveToStep`, which checks the move against
 * the flow table; `goBack` returns to the last step in the history. `jumpToStep` sets a step
 * without any check, and it is also how the flow gets its first step, since `moveToStep` does
 * nothing before there is one.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { AppThunk } from '#/core/state/types';
import { historyAfter, type BalanceTransferSteps as Step } from '../common/state/balanceTransferSteps';

type PaymentHolidaysState = { currentStep: Step | undefined; stepHistory: Step[] };

/**
 * The reducer has to be mounted under this very key, because the thunks read their state by it.
 */
declare module '#/core/state/types' {
  interface RootState {
    paymentHolidaysForBalanceTransfer: PaymentHolidaysState;
  }
}

const paymentHolidaysForBalanceTransferInitialState: PaymentHolidaysState = { currentStep: undefined, stepHistory: [] };

/** The moves from each step. A transition is named after the step that it leads to. */
const paymentHolidaysForBalanceTransferNavigationFlow: Record<Step, readonly Step[]> = {
  INTRO: ['CHOOSE_MERCHANT'],
  CHOOSE_MERCHANT: ['CHOOSE_BILL', 'AMOUNT'],
  CHOOSE_BILL: ['AMOUNT'],
  AMOUNT: ['CALCULATION'],
  CALCULATION: ['ACCOUNT_NAME'],
  ACCOUNT_NAME: ['LOAN_NAME'],
  LOAN_NAME: ['TERMS_AND_CONDITIONS'],
  TERMS_AND_CONDITIONS: ['CONFIRMATION'],
  CONFIRMATION: ['AMOUNT', 'ACCOUNT_NAME', 'SUCCESS', 'DECLINED', 'ERROR'],
  SUCCESS: [],
  DECLINED: [],
  ERROR: [],
};

const PREFIX = 'PAYMENT_HOLIDAYS_FOR_BALANCE_TRANSFER';

const setStep = createAction(`${PREFIX}/SET_STEP`, (nextStep: Step, previousStep: Step) => ({
  payload: { nextStep, previousStep },
}));
/**
 * Leaves the history untouched, so a later `goBack` goes to the last step recorded there, not to
 * the one jumped from.
 */
export const jumpToStep = createAction(`${PREFIX}/JUMP_TO_STEP`, (nextStep: Step) => ({ payload: { nextStep } }));
const popStepHistory = createAction(`${PREFIX}/POP_STEP_HISTORY`);
export const resetFlow = createAction(`${PREFIX}/RESET_FLOW`);

/**
 * From CHOOSE_MERCHANT a move to AMOUNT passes and leaves out the bill, while a move to
 * CALCULATION is logged as an error and changes nothing.
 */
export const moveToStep =
  (transitionType: Step): AppThunk<void> =>
  (dispatch, getState) => {
    const { currentStep } = getState().paymentHolidaysForBalanceTransfer;
    if (!currentStep) return;
    if (paymentHolidaysForBalanceTransferNavigationFlow[currentStep].includes(transitionType)) {
      dispatch(setStep(transitionType, currentStep));
    } else {
      Logger.error(
        `No transition defined from ${currentStep} to ${transitionType}`,
        {},
        { squad: Squad.LENDING, journey: Journey.BALANCE_TRANSFER },
      );
    }
  };

/**
 * With INTRO and CHOOSE_MERCHANT in the history and AMOUNT as the current step, the history
 * shrinks to INTRO and CHOOSE_MERCHANT becomes current. With an empty history the screen itself is
 * left.
 */
export const goBack = (): AppThunk<void> => (dispatch, getState) => {
  const previous = getState().paymentHolidaysForBalanceTransfer.stepHistory.at(-1);
  if (!previous) return NavigationService.goBack();
  // `previous` has to be read before this pop; read afterwards, it would be one step too far back.
  dispatch(popStepHistory());
  dispatch(jumpToStep(previous));
};

/**
 * The cases return new objects rather than change the draft. What a forward move does to the
 * history is left to `historyAfter`, which gets both steps.
 */
export const paymentHolidaysReducer = createReducer(paymentHolidaysForBalanceTransferInitialState, (builder) =>
  builder
    .addCase(setStep, ({ stepHistory }, { payload: { nextStep, previousStep } }) => ({
      currentStep: nextStep,
      stepHistory: historyAfter(stepHistory, previousStep, nextStep),
    }))
    .addCase(jumpToStep, (state, { payload }) => ({ ...state, currentStep: payload.nextStep }))
    .addCase(popStepHistory, (state) => ({ ...state, stepHistory: state.stepHistory.slice(0, -1) }))
    .addCase(resetFlow, () => paymentHolidaysForBalanceTransferInitialState),
);
