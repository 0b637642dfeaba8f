import { InvestmentCurrency, InvestmentExchangeCountryCode } from '#/core/graphql/schema.generated';

/** Of every amount, balance and order of a virtual asset. */
export const DEFAULT_DENOMINATION = InvestmentCurrency.Usd;
export const CASH_DECIMAL_PLACES = 2;
/** How far the plus and minus buttons move a dollar amount. */
export const CASH_INTERVAL = 10;
/** Virtual assets trade around the clock, and the bank books them in Hong Kong. */
export const VA_EXCHANGE_COUNTRY_CODE = InvestmentExchangeCountryCode.Hk;

/** For events about an asset that has not loaded. Nothing uses it yet. */
export const FALLBACK_VA_ASSET_SYMBOL_BTC = 'BTC';
/** Nothing uses it yet. */
export const FALLBACK_VA_ASSET_SYMBOL_ETH = 'ETH';

/** How the customer says how much: in dollars, or in units of the asset. */
export const InputMode = { FIAT: 'FIAT', ASSET: 'ASSET' } as const;
export type InputMode = (typeof InputMode)[keyof typeof InputMode];
