import { Decimal } from 'decimal.js';

/** Book rates, for limits and summaries: Hong Kong dollars for one unit. The market starts from them. */
export const HKD_PER_UNIT = {
  HKD: '1',
  USD: '7.7825',
  CNY: '1.0864',
  JPY: '0.05182',
  AUD: '5.1238',
  EUR: '8.9421',
  GBP: '10.3316',
  CAD: '5.6207',
  CHF: '9.5873',
  NZD: '4.6159',
  SGD: '6.0152',
  THB: '0.2394',
};

export type Currency = keyof typeof HKD_PER_UNIT;

export const hkdPerUnit = (currency: Currency): string => HKD_PER_UNIT[currency];

export const isCurrency = (unit: string): unit is Currency => Object.hasOwn(HKD_PER_UNIT, unit);

/** Rounded to the cent, so that a total is the sum of the figures that the customer sees. */
export const toHkd = (amount: Decimal.Value, currency: Currency): Decimal =>
  Decimal.mul(amount, HKD_PER_UNIT[currency]).toDecimalPlaces(2, Decimal.ROUND_HALF_UP);

export const CURRENCIES = Object.keys(HKD_PER_UNIT).filter(isCurrency);
