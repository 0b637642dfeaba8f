/*
 * Derives what a step of the payment flow needs from the step itself: its action type, its title
 * and the side it moves to. The action type feeds the title lookup, while the order of steps comes
 * from transitionOrder alone. Nothing here keeps state.
 */
import './texts';
import { Directions } from '#/components/flowController/Directions';
import { Logger } from '#/core/log/Logger';
import type { TextKey } from '#/core/texts/defineTexts';
import type { PayeeIdentifier } from '#/domain/payments/payees/model/Payee';
import { PAYMENT_LOG_TAG } from '#/domain/payments/transfers/errors/usePaymentErrors';
import type { PaymentActionType } from '#/domain/payments/transfers/PaymentData';
import { PaymentSteps } from '#/domain/payments/transfers/PaymentSteps';
import { transitionOrder } from '#/domain/payments/transfers/paymentFlow';

export const stepsWithHeader: readonly PaymentSteps[] = transitionOrder.filter((step) => step !== PaymentSteps.SUCCESS);

/**
 * Steps that settle the action type by themselves. A step missing here, other than the two handled
 * below, yields undefined.
 */
const ACTION_TYPES: Partial<Record<PaymentSteps, PaymentActionType>> = {
  SET_QR_CODE: 'QRCODE',
  APP_TO_APP: 'APPTOAPP',
  CHOOSE_PAYEE_BANK: 'BANK',
  CHOOSE_PAYEE_PHONE_EMAIL: 'PROXY',
  CHOOSE_PAYEE_FPS: 'FPSID',
  UPI_INPUT_DETAILS: 'UPIPAYMENT',
};

export function getPaymentActionType(step: PaymentSteps, payee?: PayeeIdentifier): PaymentActionType | undefined {
  if (step !== PaymentSteps.CHOOSE_ACCOUNT && step !== PaymentSteps.INPUT_DETAILS) return ACTION_TYPES[step];
  // The account wins: a payee with both an account and a phone number is 'BANK'.
  if (payee?.account) return 'BANK';
  if (payee?.email || payee?.phoneNumber) return 'PROXY';
  if (payee?.fpsId) return 'FPSID';
  // A payee without any identifier is logged, and the flow goes on as 'PROXY'.
  Logger.warn(`Payee was not passed into Payment flow ${PaymentSteps.INPUT_DETAILS}`, {}, PAYMENT_LOG_TAG);
  return 'PROXY';
}

const TITLES: Record<PaymentActionType, TextKey> = {
  BANK: 'payment.payment.title.bank',
  FPSID: 'payment.payment.title.fpsId',
  PROXY: 'payment.payment.title.phoneOrEmail',
  QRCODE: 'payment.payment.title.qrCode',
  APPTOAPP: 'payment.payment.title.app2app',
  UPIPAYMENT: 'payment.payment.title.upiPayment',
};

export function getTitleByPaymentActionTypeAndCurrentStep(
  actionType: PaymentActionType | undefined,
  currentStep: PaymentSteps,
  isTopUp = false,
): TextKey | undefined {
  // Checked from the narrowest case down: SET_QR_CODE with action type 'BANK' still gets the QR
  // title, even in a top-up.
  if (currentStep === PaymentSteps.CHOOSE_LAISEE) return 'payment.payment.title.laisee';
  // Also on the way back from what a code has led to.
  if (currentStep === PaymentSteps.SET_QR_CODE) return TITLES.QRCODE;
  if (isTopUp) return 'payment.title.topUpFlow';
  return actionType && TITLES[actionType];
}

/**
 * Position 1 to 3 gives LEFT, 3 to 1 gives RIGHT, and so does staying on one step.
 */
export const getDirection = (previous: PaymentSteps, next: PaymentSteps): Directions =>
  transitionOrder.indexOf(previous) < transitionOrder.indexOf(next) ? Directions.LEFT : Directions.RIGHT;
