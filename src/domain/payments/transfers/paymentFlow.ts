import { PaymentSteps } from './PaymentSteps';

export const TransitionTypes = {
  OK: 'OK',
  SUCCESS: 'SUCCESS',
  VIA_PAYEE: 'VIA_PAYEE',
  CHOOSE_LAISEE: 'CHOOSE_LAISEE',
} as const;
export type TransitionTypes = keyof typeof TransitionTypes;

/** The steps that are entered through a kind of payment. */
export const EventPaymentSteps = { CHOOSE_LAISEE: PaymentSteps.CHOOSE_LAISEE } as const;

/** The kinds of payment to a merchant. */
export const PaymentEvents = {
  QR_BILL_PAYMENT: 'QR_BILL_PAYMENT',
  QR_MERCHANT_PAYMENT: 'QR_MERCHANT_PAYMENT',
  APP_TO_APP_BILL_PAYMENT: 'APP_TO_APP_BILL_PAYMENT',
  APP_TO_APP_MERCHANT_PAYMENT: 'APP_TO_APP_MERCHANT_PAYMENT',
  APP_TO_APP_TOPUP_PAYMENT: 'APP_TO_APP_TOPUP_PAYMENT',
  WEB_TO_APP_BILL_PAYMENT: 'WEB_TO_APP_BILL_PAYMENT',
  WEB_TO_APP_TOPUP_PAYMENT: 'WEB_TO_APP_TOPUP_PAYMENT',
  CUSTOMER_INITIATED_MERCHANT_PAYMENT: 'CUSTOMER_INITIATED_MERCHANT_PAYMENT',
} as const;
export type PaymentEvents = keyof typeof PaymentEvents;

/** Where a payment to a known payee starts when the credit account can pay. */
export const PAYMENT_WITH_KIV_CREDIT_STEP = PaymentSteps.CHOOSE_ACCOUNT;

export const paymentNavigationFlow: Record<PaymentSteps, { on: Partial<Record<TransitionTypes, PaymentSteps>> }> = {
  SET_TRANSFER_LIMIT: { on: { OK: PaymentSteps.CHOOSE_ACCOUNT } },
  CHOOSE_PAYEE_PHONE_EMAIL: { on: { OK: PaymentSteps.CHOOSE_ACCOUNT } },
  CHOOSE_PAYEE_FPS: { on: { OK: PaymentSteps.CHOOSE_ACCOUNT } },
  CHOOSE_PAYEE_BANK: { on: { OK: PaymentSteps.CHOOSE_ACCOUNT, VIA_PAYEE: PaymentSteps.INPUT_DETAILS } },
  APP_TO_APP: { on: { OK: PaymentSteps.INPUT_DETAILS } },
  SET_QR_CODE: { on: { OK: PaymentSteps.INPUT_DETAILS } },
  CHOOSE_ACCOUNT: { on: { OK: PaymentSteps.INPUT_DETAILS } },
  INPUT_DETAILS: { on: { CHOOSE_LAISEE: EventPaymentSteps.CHOOSE_LAISEE, SUCCESS: PaymentSteps.SUCCESS } },
  CHOOSE_LAISEE: { on: { SUCCESS: PaymentSteps.SUCCESS } },
  UPI_INPUT_DETAILS: { on: { SUCCESS: PaymentSteps.SUCCESS } },
  SUCCESS: { on: {} },
};

export const transitionOrder: readonly PaymentSteps[] = [
  PaymentSteps.SET_TRANSFER_LIMIT,
  PaymentSteps.CHOOSE_PAYEE_PHONE_EMAIL,
  PaymentSteps.CHOOSE_PAYEE_FPS,
  PaymentSteps.CHOOSE_PAYEE_BANK,
  PaymentSteps.APP_TO_APP,
  PaymentSteps.SET_QR_CODE,
  PaymentSteps.CHOOSE_ACCOUNT,
  PaymentSteps.INPUT_DETAILS,
  PaymentSteps.UPI_INPUT_DETAILS,
  PaymentSteps.CHOOSE_LAISEE,
  PaymentSteps.SUCCESS,
];

/** A scanned top-up code has no kind of its own. */
export function getSelectedEvent(
  isAppToApp: boolean,
  isTopUp: boolean,
  isBill: boolean,
  isMerchant: boolean,
): PaymentEvents | undefined {
  if (isAppToApp && isTopUp) return PaymentEvents.APP_TO_APP_TOPUP_PAYMENT;
  if (isBill) return isAppToApp ? PaymentEvents.APP_TO_APP_BILL_PAYMENT : PaymentEvents.QR_BILL_PAYMENT;
  if (isMerchant) return isAppToApp ? PaymentEvents.APP_TO_APP_MERCHANT_PAYMENT : PaymentEvents.QR_MERCHANT_PAYMENT;
  return undefined;
}
