export const TradeType = { BUY: 'Buy', SELL: 'Sell' } as const;
export type TradeType = (typeof TradeType)[keyof typeof TradeType];
