/*
 * Works out the fee for closing a deposit early, as a yearly share of the principal with a minimum
 * converted from HKD.
 */
import { Decimal } from 'decimal.js';
import { decimalPlacesOf } from '../activities/ledger.ts';
import { type Currency, toHkd } from '../fx/rates.ts';

export const YEARLY_FEE_IN_PERCENT = 1;
export const MIN_FEE_IN_HKD = 500;

/** Of the principal, for the time that is left; and what it is at least. */
export const earlyClosureFeeIn = (currency: Currency) => ({
  yearlyRate: Decimal.div(YEARLY_FEE_IN_PERCENT, 100),
  minimumAmount: Decimal.mul(MIN_FEE_IN_HKD, 10_000)
    .div(toHkd(new Decimal(10_000), currency))
    .floor(),
});

/**
 * With 73 days left, 5,000,000 HKD costs 5,000,000 × 0.01 × 73 / 365 = 10,000, while 50,000 HKD
 * comes to 100 and is charged the minimum of 500.
 */
export function earlyClosureFee(principal: Decimal.Value, currency: Currency, daysLeft: number): Decimal {
  const { yearlyRate, minimumAmount } = earlyClosureFeeIn(currency);
  const fee = Decimal.mul(principal, yearlyRate).times(daysLeft).div(365);
  return Decimal.max(minimumAmount, fee).toDecimalPlaces(decimalPlacesOf(currency), Decimal.ROUND_DOWN);
}
