import { Decimal } from 'decimal.js';
import { savingsOf, totalInHkd } from '../../accounts/accounts.ts';
import type { Bank } from '../../frame/bank.ts';

const THRESHOLD_BALANCE = new Decimal(600_000);
const BASE_RATE = new Decimal('0.01');
const UNLOCKED_RATE = new Decimal('0.02');

export function unlimitedCashbackInfo(bank: Bank, customerId: string) {
  const currentTotalBalance = totalInHkd(bank, savingsOf(bank, customerId));
  const remainingBalance = Decimal.max(THRESHOLD_BALANCE.minus(currentTotalBalance), 0);
  return {
    thresholdBalance: THRESHOLD_BALANCE,
    currentTotalBalance,
    remainingBalance,
    availableCashback: { cashbackRate: remainingBalance.isZero() ? UNLOCKED_RATE : BASE_RATE },
  };
}

export const hasUnlimitedCashback = (bank: Bank, customerId: string): boolean =>
  unlimitedCashbackInfo(bank, customerId).remainingBalance.isZero();
