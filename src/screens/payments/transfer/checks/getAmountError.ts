/*
 * Decides whether an amount may be sent, with functions that depend only on their arguments.
 * getAmountError tries its rules in a fixed order and returns the code of the first one broken, so
 * moving a rule changes what the customer is told. The other two functions work out what is left
 * under the present limits and under the highest ones. Sums go through Decimal, since floating
 * point could put a total a hair over its limit.
 */
import { Decimal } from 'decimal.js';
import type { TransactionLimits } from '#/domain/payments/limits/useTransactionLimits';

export type AmountErrorCode =
  | 'SPENT_EQUALS_MAX_LIMIT'
  | 'AMOUNT_EXCEEDS_ACCOUNT_BALANCE_WITH_FEE'
  | 'AMOUNT_EXCEEDS_CREDIT_LIMIT_WITH_FEE'
  | 'AMOUNT_EXCEEDS_CREDIT_LIMIT'
  | `AMOUNT_WITH_SPENT_EXCEEDS_MAX_LIMIT${Standing}`
  | `AMOUNT_EXCEEDS_MAX_LIMIT${Standing}`
  | 'SPENT_EXCEEDS_DAILY_LIMIT'
  | 'AMOUNT_EXCEEDS_REMAINING_DAILY_LIMIT'
  | 'AMOUNT_EXCEEDS_REMAINING_DAILY_LIMIT_NON_REGISTERED_PAYEE'
  | 'SPENT_EQUALS_DAILY_LIMIT'
  | 'SPENT_EQUALS_DAILY_LIMIT_NON_REGISTERED_PAYEE';

/**
 * Tells apart, within the codes, a payee who is saved but not registered from one who is neither.
 */
type Standing = '' | '_SAVED_PAYEE' | '_NON_REGISTERED_PAYEE';

export type AmountCheck = {
  /** Without the fee, which does not count against the limits. */
  amountInHkd: number;
  /**
   * Only chooses between the two credit codes. Whoever sets exceedsSource must already have
   * counted the fee.
   */
  fee: number;
  isCreditAccount: boolean;
  exceedsSource: boolean;
  isRegisteredPayee: boolean;
  isSavedPayee: boolean;
  limits: TransactionLimits;
};

/** The first rule that the amount breaks. */
export function getAmountError(check: AmountCheck): AmountErrorCode | undefined {
  const { amountInHkd: amount, limits, isRegisteredPayee } = check;
  const { spent, maxLimit, dailyLimit } = isRegisteredPayee ? limits : limits.nonRegisteredPayeeLimits;
  const withSpent = Decimal.add(amount, spent).toDecimalPlaces(2);
  const unregistered = isRegisteredPayee ? '' : '_NON_REGISTERED_PAYEE';
  const standing: Standing = !isRegisteredPayee && check.isSavedPayee ? '_SAVED_PAYEE' : unregistered;

  // Stands before the balance check, so a used-up maximum is reported even when the account is
  // short as well.
  if (spent >= maxLimit) return 'SPENT_EQUALS_MAX_LIMIT';
  if (check.exceedsSource) {
    if (!check.isCreditAccount) return 'AMOUNT_EXCEEDS_ACCOUNT_BALANCE_WITH_FEE';
    return check.fee > 0 ? 'AMOUNT_EXCEEDS_CREDIT_LIMIT_WITH_FEE' : 'AMOUNT_EXCEEDS_CREDIT_LIMIT';
  }
  // Registering the payee, or raising a limit, would not help.
  if (Decimal.add(amount, limits.spent).gt(limits.maxLimit)) return 'AMOUNT_WITH_SPENT_EXCEEDS_MAX_LIMIT';
  if (withSpent.gt(maxLimit)) {
    // A total above the present maximum but within upperBound is treated as a matter of the daily
    // limit: with 1000 and 2000, a total of 1500 gets the daily code and 2000.01 the maximum one.
    return !isRegisteredPayee && withSpent.lte(limits.nonRegisteredPayeeLimits.upperBound)
      ? 'AMOUNT_EXCEEDS_REMAINING_DAILY_LIMIT_NON_REGISTERED_PAYEE'
      : `AMOUNT_WITH_SPENT_EXCEEDS_MAX_LIMIT${standing}`;
  }
  if (amount > maxLimit) return `AMOUNT_EXCEEDS_MAX_LIMIT${standing}`;
  if (spent > dailyLimit) return 'SPENT_EXCEEDS_DAILY_LIMIT';
  if (withSpent.gt(dailyLimit)) return `AMOUNT_EXCEEDS_REMAINING_DAILY_LIMIT${unregistered}`;
  // A positive amount on a used-up limit has already been caught by the line above; an amount of 0
  // adds nothing and needs its own test.
  if (amount === 0 && spent === dailyLimit) return `SPENT_EQUALS_DAILY_LIMIT${unregistered}`;
  // A payee who is not registered can be within their own limit and still break the general one:
  // 800 of 1000 sent leaves 200, too little for 300.
  return Decimal.sub(limits.dailyLimit, limits.spent).lt(amount) ? 'AMOUNT_EXCEEDS_REMAINING_DAILY_LIMIT' : undefined;
}

/** What can still be sent to this payee today, in Hong Kong dollars. */
export function getRemainingLimit(limits: TransactionLimits, isRegisteredPayee: boolean): number {
  // Payments to payees who are not registered must fit both limits, so the smaller remainder
  // counts.
  const records = isRegisteredPayee ? [limits] : [limits, limits.nonRegisteredPayeeLimits];
  const least = Decimal.min(...records.map(({ dailyLimit, spent }) => Decimal.sub(dailyLimit, spent)));
  // With 1200 sent under a limit of 1000, the result is 0 and not -200.
  return Decimal.max(least, 0).toNumber();
}

/** What a payee who is not registered could still get today, had the customer raised the limits as far as they go. */
export function getHighestRemaining({ maxLimit, spent, nonRegisteredPayeeLimits: payee }: TransactionLimits): number {
  // With 4800 of 5000 sent in all and 500 of 2000 to such payees, 200 and 1500 remain, so the
  // result is 200.
  const most = Decimal.min(Decimal.sub(maxLimit, spent), Decimal.sub(payee.upperBound, payee.spent));
  return Decimal.max(most, 0).toNumber();
}
