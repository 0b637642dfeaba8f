export const ForeignExchangeInputExchangeType = { ONE_TIME: 0, RECURRING: 1, TARGET_PRICE: 2 } as const;
export type ForeignExchangeInputExchangeType =
  (typeof ForeignExchangeInputExchangeType)[keyof typeof ForeignExchangeInputExchangeType];

export const EXCHANGE_TYPE_NAMES = ['ONE_TIME', 'RECURRING', 'TARGET_PRICE'] as const;
