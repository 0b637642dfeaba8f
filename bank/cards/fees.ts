/** In Hong Kong dollars. */
export const CARD_FEES = { plastic: '50', metal: '300', overseasWithdrawal: '20' } as const;

/** Of a purchase in a foreign currency, and part of its amount. */
export const FOREIGN_PURCHASE_RATE = '0.01';
