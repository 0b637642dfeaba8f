import { Decimal } from 'decimal.js';
import type { LimitRecord } from '#/domain/payments/limits/useTransactionLimits';

type BoundedLimits = LimitRecord & { upperBound: number };

export type AmountCheckCode = NonNullable<ReturnType<typeof checkPayeeLimits | typeof checkOverseaLimits>>;

/** Amounts are in Hong Kong dollars. */
export function checkPayeeLimits(
  amount: number,
  { spent, maxLimit, dailyLimit, upperBound }: BoundedLimits,
  payee: { isSaved: boolean; isRegistered: boolean },
) {
  const total = Decimal.add(amount, spent);
  if (spent >= maxLimit) return 'SPENT_EQUALS_MAX_LIMIT';
  if (total.gt(maxLimit)) {
    if (total.lte(upperBound)) return 'AMOUNT_EXCEEDS_REMAINING_DAILY_LIMIT_NON_REGISTERED_PAYEE';
    return payee.isSaved
      ? 'AMOUNT_WITH_SPENT_EXCEEDS_MAX_LIMIT_SAVED_PAYEE'
      : 'AMOUNT_WITH_SPENT_EXCEEDS_MAX_LIMIT_NON_REGISTERED_PAYEE';
  }
  if (spent > dailyLimit) return 'SPENT_EXCEEDS_DAILY_LIMIT';
  if (total.gt(dailyLimit))
    return payee.isRegistered
      ? 'AMOUNT_EXCEEDS_REMAINING_DAILY_LIMIT'
      : 'AMOUNT_EXCEEDS_REMAINING_DAILY_LIMIT_NON_REGISTERED_PAYEE';
  return amount === 0 && spent === dailyLimit ? 'SPENT_EQUALS_DAILY_LIMIT_NON_REGISTERED_PAYEE' : undefined;
}

export function checkOverseaLimits(amount: number, { spent, maxLimit, dailyLimit, upperBound }: BoundedLimits) {
  const total = Decimal.add(amount, spent);
  if (spent >= maxLimit) return 'SPENT_EQUALS_OVER_SEA_MAX_LIMIT';
  if (total.gt(maxLimit))
    return total.lt(upperBound) ? 'SPENT_EXCEEDS_OVER_SEA_DAILY_LIMIT' : 'AMOUNT_WITH_SPENT_EXCEEDS_OVER_SEA_MAX_LIMIT';
  if (spent > dailyLimit) return 'SPENT_EXCEEDS_OVER_SEA_DAILY_LIMIT';
  if (total.gt(dailyLimit)) return 'AMOUNT_EXCEEDS_REMAINING_OVER_SEA_DAILY_LIMIT';
  return amount === 0 && spent === dailyLimit ? 'SPENT_EQUALS_OVER_SEA_DAILY_LIMIT' : undefined;
}
