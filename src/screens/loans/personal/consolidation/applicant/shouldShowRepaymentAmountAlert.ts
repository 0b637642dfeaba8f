import { highPrecisionSumValues } from '#/components/numbers/highPrecisionSumValues';

/** Repayments above the income are most likely totals, typed where a month's amount was asked for. */
export const shouldShowRepaymentAmountAlert = (income: number, secured: number, unsecured: number) =>
  income < highPrecisionSumValues([secured, unsecured]);
