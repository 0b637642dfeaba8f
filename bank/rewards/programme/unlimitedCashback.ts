import { Decimal } from 'decimal.js';
import { savingsOf, totalInHkd } from '../../accounts/accounts.ts';
import type { Bank } from '../../frame/bank.ts';

const THRESHOLD_BALANCE = new Decimal(600_000);
const BASE_RATE = new Decimal('0.01');
const UNLOCKED_RATE = new Decimal('0.02');

/** `spent` counts as if it were still there: a purchase is judged by the balance that it began with. */
export function unlimitedCashbackInfo(bank: Bank, customerId: string, spent: Decimal.Value = 0) {
  const currentTotalBalance = totalInHkd(bank, savingsOf(bank, customerId)).plus(spent);
  const remainingBalance = Decimal.max(THRESHOLD_BALANCE.minus(currentTotalBalance), 0);
  const isUnlocked = remainingBalance.isZero();
  return {
    thresholdBalance: THRESHOLD_BALANCE,
    currentTotalBalance,
    remainingBalance,
    isUnlocked,
    availableCashback: { cashbackRate: isUnlocked ? UNLOCKED_RATE : BASE_RATE },
  };
}
