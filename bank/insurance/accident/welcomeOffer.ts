/** What a customer's first accident policy brings. Terms and premiums follow from it; the app has the same figures. */
export const WELCOME_OFFER = { freeMonths: 3, rebateMonths: 2, rebateAfter: 4 } as const;
