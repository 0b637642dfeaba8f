export const RecurringRepaymentOptions = {
  MINIMUM_PAYMENT: 'MINIMUM_PAYMENT',
  STATEMENT_BALANCE: 'STATEMENT_BALANCE',
  OUTSTANDING_BALANCE: 'OUTSTANDING_BALANCE',
  A_SPECIFIC_AMOUNT: 'A_SPECIFIC_AMOUNT',
  CURRENT_AMOUNT_DUE: 'CURRENT_AMOUNT_DUE',
  TODAY: 'TODAY',
  PAYMENT_DUE_DATE: 'PAYMENT_DUE_DATE',
  A_SPECIFIC_DATE: 'A_SPECIFIC_DATE',
  UNKNOWN: 'UNKNOWN',
} as const;
export type RecurringRepaymentOptions = keyof typeof RecurringRepaymentOptions;

export type WhenOption = Extract<RecurringRepaymentOptions, 'TODAY' | 'PAYMENT_DUE_DATE' | 'A_SPECIFIC_DATE'>;
export type AmountOption = Exclude<RecurringRepaymentOptions, WhenOption | 'UNKNOWN'>;

export type AmountCondition = { type: AmountOption; count: number; title: string };

/** `date` is an instant as ISO 8601 text. */
export type WhenCondition = { type: WhenOption; date: string; title: string };
