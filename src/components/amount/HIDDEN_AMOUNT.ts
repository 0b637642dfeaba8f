/** Stands in for an amount while the customer has hidden their balances. */
export const HIDDEN_AMOUNT = '***';
