import { Decimal } from 'decimal.js';
import { toHongKongTime } from '#/components/dates/hongKongTime';
import { calculateEarning } from './earning';
import type { TimeDepositProductV5 } from './types';

const DAYS_IN_YEAR = 365;

/** What an early withdrawal costs at most, which is on the first day. */
export function getEarlyWithdrawalFee(product: TimeDepositProductV5, amount: number): number {
  const { yearlyRate, minimumAmount } = product.earlyClosureFee;
  const { startDate, maturityDate } = calculateEarning({
    amount,
    rate: 0,
    term: product,
    daysInYear: DAYS_IN_YEAR,
    startDate: product.startDate,
  });
  const days = toHongKongTime(maturityDate).diff(toHongKongTime(startDate), 'day');
  const fee = Decimal.mul(amount, yearlyRate).times(days).div(DAYS_IN_YEAR);
  return Decimal.max(minimumAmount, fee).toDecimalPlaces(2, Decimal.ROUND_DOWN).toNumber();
}
