/** Decimals of a price that is not a stock's, from 1 on. */
export const DEFAULT_SHARE_PRICE_DECIMAL_PLACES = 2;
export const HK_SHARE_PRICE_DECIMAL_PLACES = 3;
/** Also of a price below 1 that is not a stock's. */
export const US_BASE_SHARE_PRICE_DECIMAL_PLACES = 4;
/** For US prices that are quoted more finely. */
export const US_EXTENDED_SHARE_PRICE_DECIMAL_PLACES = 5;

/** Below it a US stock is a penny stock. */
export const US_REGULAR_STOCK_PRICE_LOWER_LIMIT = 1;
export const LIMIT_PRICE_INTERVAL = 0.01;
export const US_PENNY_STOCK_LIMIT_PRICE_INTERVAL = 0.0001;
export const US_LIMIT_ORDER_PRICE_THRESHOLD = 0.03;

export const DEFAULT_TRADING_SHARE_AMOUNT_INPUT_INTERVAL = 1;
export const US_FRACTIONAL_TRADING_SHARE_AMOUNT_INPUT_INTERVAL = 1;
export const US_FRACTIONAL_SHARES_TOTAL_DOLLAR_INPUT_INTERVAL = 10;
export const NON_FRACTIONAL_SHARE_AMOUNT_DECIMAL_PLACES = 0;
export const US_FRACTIONAL_SHARES_AMOUNT_DECIMAL_PLACES = 4;

/** Steps of the spread table between a limit and the market: as far as they are counted, and from where they are many. */
export const MAXIMUM_HK_SPREAD_INTERVAL = 24;
export const AGGRESSIVE_HK_SPREAD_INTERVAL = 10;

export const US_RECURRING_MIN_AMOUNT = 10;
export const US_RECURRING_PURCHASE_INTERVAL = 10;
export const US_RECURRING_PURCHASE_DECIMAL_PLACES = 2;

/** Milliseconds in which further presses on an order's button are one. Nothing uses it yet. */
export const INVESTMENT_MUTATION_DEBOUNCE = 500;
