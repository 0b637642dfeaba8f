/** What a listing of securities is about. */
export const InvestmentSearchStockType = { Stock: 'Stock', Etf: 'Etf' } as const;
export type InvestmentSearchStockType = (typeof InvestmentSearchStockType)[keyof typeof InvestmentSearchStockType];
