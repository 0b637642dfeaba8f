import { Decimal } from 'decimal.js';

export const LIMIT_PRICE_RANGE_THRESHOLD = 0.2;

/** What a dollar amount buys at a price. Never more than it pays for. */
export function calculateEstimatedQuantity(fiatAmount: number, price: number, decimalPlaces: number | string): number {
  return new Decimal(fiatAmount).div(price).toDecimalPlaces(Number(decimalPlaces), Decimal.ROUND_DOWN).toNumber();
}

/** A limit price exactly at the threshold still passes. */
export function isLimitPriceOutOfRange(lastTradePrice: number | undefined, limitPrice: number | undefined): boolean {
  if (!lastTradePrice || !limitPrice) return false;
  return new Decimal(lastTradePrice).minus(limitPrice).abs().div(lastTradePrice).gt(LIMIT_PRICE_RANGE_THRESHOLD);
}
