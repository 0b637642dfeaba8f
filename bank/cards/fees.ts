/** In Hong Kong dollars. */
export const CARD_FEES = { plastic: '50', metal: '300', overseasWithdrawal: '20' } as const;
