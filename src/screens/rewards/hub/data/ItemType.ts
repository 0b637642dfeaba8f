/** The kinds of entry in the hub's lists of offers. */
export const ItemType = { BANK_OFFER: 'BANK_OFFER', KIV_PICKS: 'KIV_PICKS' } as const;
export type ItemType = (typeof ItemType)[keyof typeof ItemType];
