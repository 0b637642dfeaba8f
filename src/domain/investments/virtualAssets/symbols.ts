import { Decimal } from 'decimal.js';

const SUFFIX = '.DA';

export const isVASymbol = (symbol: string): boolean => symbol.endsWith(SUFFIX);

export const stripSuffix = (symbol: string): string => symbol.replace(SUFFIX, '');

/** "BTCUSD" with "BTC" is "BTC/USD". */
export function injectSlashToTicker(ticker: string, assetCode: string): string {
  if (!assetCode) return ticker;
  if (ticker.startsWith(assetCode)) return `${assetCode}/${ticker.slice(assetCode.length)}`;
  if (!ticker.endsWith(assetCode)) return ticker;
  const start = ticker.indexOf(assetCode);
  return `${ticker.slice(0, start)}/${ticker.slice(start)}`;
}

/** What a quantity is worth, rounded up. Nothing while either is missing or zero. */
export function fromVaToFiat(
  quantity: number | null | undefined,
  price: number | null | undefined,
  decimalPlaces: number,
): number | undefined {
  if (!quantity || !price) return undefined;
  return new Decimal(quantity).times(price).toDecimalPlaces(decimalPlaces, Decimal.ROUND_UP).toNumber();
}
