export const RecurringEndOptions = {
  UNTIL_FURTHER_NOTICE: 'UNTIL_FURTHER_NOTICE',
  END_DATE: 'END_DATE',
  NUMBER_OF_TRANSACTIONS: 'NUMBER_OF_TRANSACTIONS',
} as const;
export type RecurringEndOptions = keyof typeof RecurringEndOptions;

/** `date` is a Hong Kong day and goes with `END_DATE`, `count` with `NUMBER_OF_TRANSACTIONS`. */
export type RecurringEndCondition = { type: RecurringEndOptions; date?: string; count?: number };
