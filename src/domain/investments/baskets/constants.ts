import {
  InvestmentBasketTemplateSource,
  InvestmentCurrency,
  InvestmentExchangeCountryCode,
  InvestmentOrderType,
} from '#/core/graphql/schema.generated';

/** Where a basket does not say where its template comes from. */
export const ASSET_BASKET_DEFAULT_SOURCE = InvestmentBasketTemplateSource.Themes;
/** Nothing uses it yet. */
export const RECURRING_ORDER_TYPE = InvestmentOrderType.Market;

/** Of every basket order. Assets in another currency are left out. */
export const ORDER_CURRENCY = InvestmentCurrency.Usd;
export const EXCHANGE_COUNTRY_CODE = InvestmentExchangeCountryCode.Us;
export const MIN_ORDER_AMOUNT_PER_ASSET = 10;
export const ORDER_AMOUNT_DECIMALS = 2;
