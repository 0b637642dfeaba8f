/** Which amount an instruction keeps fixed. `FIXED_AMOUNT` is 0: compare with the member, never test for truth. */
export const RecurringRemittanceInputType = {
  FIXED_AMOUNT: 0,
  TARGET_AMOUNT: 1,
  0: 'FIXED_AMOUNT',
  1: 'TARGET_AMOUNT',
} as const;
export type RecurringRemittanceInputType = 0 | 1;

export type RemitSide = 'source' | 'target';

export const inputTypeOf = (side: RemitSide) =>
  side === 'source' ? RecurringRemittanceInputType.FIXED_AMOUNT : RecurringRemittanceInputType.TARGET_AMOUNT;
