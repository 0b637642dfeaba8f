/*
 * Names the rows of a confirmation and filters the ones a caller has put together. The imports run
 * for their effect, so that the texts behind the keys are defined before a title is looked up.
 */
import './texts';
import '#/domain/activities/records/texts';
import '#/components/datePicker/texts';
import '../schedule/texts';
import type { TextKey } from '#/core/texts/defineTexts';

/**
 * `satisfies` rejects a key that is not defined, while `as const` keeps each value's literal type.
 * `MERCHANT` and `UPI_MERCHANT_NAME` share one text, so rewording it changes both.
 */
export const ConfirmationKeyTitles = {
  FROM: 'payment.field.from',
  TO: 'payment.field.to',
  AMOUNT: 'payment.transferFields.amount',
  WHEN: 'payment.field.when',
  FREQUENCY: 'payment.field.frequency',
  RECURRING_END: 'payment.field.recurringEnd',
  BANK: 'payment.transferFields.bank',
  DESCRIPTION: 'payment.payment.transferFields.description',
  NAME: 'payment.transferFields.name',
  FPS_ID: 'payment.transferFields.fpsId',
  EMAIL: 'payment.transferFields.email',
  PHONE: 'payment.transferFields.phone',
  ACCOUNT_NUMBER: 'payment.transferFields.accountNumber',
  ACCOUNT_HOLDER_NAME: 'payment.transferFields.accountHolderName',
  MERCHANT: 'payment.transferFields.merchant',
  BILL_TYPE: 'payment.transferFields.billType',
  UPI_MERCHANT_NAME: 'payment.transferFields.merchant',
  UPI_MERCHANT_NAME_OTHER: 'payment.transferFields.upi.merchantNameOther',
  UPI_MERCHANT_CATEGORY: 'payment.transferFields.upi.merchantCategory',
  UPI_MERCHANT_ID: 'payment.transferFields.upi.merchantId',
  UPI_ORDER_AMOUNT: 'payment.transferFields.upi.orderAmount',
  UPI_TIPS_AMOUNT: 'payment.transferFields.upi.tipsAmount',
} as const satisfies Record<string, TextKey>;

/**
 * Callers can write `condition && row`, which is why `presentRows` also takes an empty string or
 * 0: `[false, row, '']` becomes `[row]`, in unchanged order.
 */
export type ConfirmationRow = { keyTitle: string; value: string; multipleLines?: boolean };

/** Drops the candidates whose condition failed. */
export const presentRows = (
  candidates: readonly (ConfirmationRow | false | '' | 0 | null | undefined)[],
): ConfirmationRow[] => candidates.flatMap((row) => row || []);
