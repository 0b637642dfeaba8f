import { InvestmentExchangeCountryCode } from '#/core/graphql/schema.generated';
import { stripSuffix } from '../virtualAssets/symbols';

const HK_SUFFIX = '.HK';

/** The codes of the US exchanges at the end of a RIC. ".DA" marks a virtual asset. */
export const US_STOCK_RIC_EXTENSION_REGEXP = /\.(?:O|OQ|N|NB|A|K|P|PK|Z)$/i;
export const US_STOCK_SUFFIX = '.US';

export const formatTickerAndExchangeCountryCode = (
  ticker: string,
  exchangeCountryCode: InvestmentExchangeCountryCode | null | undefined,
): string => (exchangeCountryCode ? `${ticker}.${exchangeCountryCode}` : ticker);

/**
 * The short name of a stock: "00700.HK", "AAPL.US", "BTCUSD". In a list's `map`, call it with the RIC alone: its
 * second argument is an exchange.
 */
export function formatStockTitle(ric: string | null | undefined): string;
export function formatStockTitle(
  ticker: string | null | undefined,
  exchangeCountryCode: InvestmentExchangeCountryCode | null | undefined,
): string;
export function formatStockTitle(
  ...args: [string | null | undefined, (InvestmentExchangeCountryCode | null | undefined)?]
): string {
  const [name, exchangeCountryCode] = args;
  if (!name) return '';
  if (args.length > 1) return formatTickerAndExchangeCountryCode(name, exchangeCountryCode);
  if (name.toUpperCase().endsWith(HK_SUFFIX))
    return formatTickerAndExchangeCountryCode(name.slice(0, -HK_SUFFIX.length), InvestmentExchangeCountryCode.Hk);
  return stripSuffix(name.replace(US_STOCK_RIC_EXTENSION_REGEXP, US_STOCK_SUFFIX));
}
