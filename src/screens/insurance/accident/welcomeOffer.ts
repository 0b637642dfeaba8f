/** As the bank gives it with a first accident policy. A test compares them. */
export const WELCOME_OFFER = { freeMonths: 3, rebateMonths: 2, rebateAfter: 4 } as const;
