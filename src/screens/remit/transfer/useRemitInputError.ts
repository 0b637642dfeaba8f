/*
 * Works out how much may still be sent abroad and picks the one message to show about an amount.
 * Overseas transfers count towards the local limit too, so `getLimitsAbroad` first merges both
 * records into one. `useRemitInputError` then tests minimum, limits, maximum and the quote's own
 * reason in that order, and the first match wins.
 */
import './texts';
import { Decimal } from 'decimal.js';
import { amountWithCurrency } from '#/components/numbers/money';
import { RemittanceQuoteDisabledCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import type { LimitRecord } from '#/domain/payments/limits/useTransactionLimits';
import type { RemitQuote } from '#/domain/remit/remitSlice';

type Usage = Pick<LimitRecord, 'dailyLimit' | 'spent'>;

/** Raised so far that no more is left for abroad than for transfers as a whole. */
export function getOverseaSpentAmount(local: Usage, oversea: Usage): number {
  // With a local limit of 100 and 80 spent, and an overseas limit of 50 and 10 spent, the gap is
  // 70 - 50 = 20. Overseas spending then counts as 30, which leaves 20, just what is left locally.
  // A negative gap means that the overseas limit is the tighter one.
  const gap = Decimal.sub(local.spent, oversea.spent).minus(Decimal.sub(local.dailyLimit, oversea.dailyLimit));
  return Decimal.max(gap, 0).plus(oversea.spent).toNumber();
}

/** A low local limit lowers the daily limit alone. The highest one stays, as far as the customer can raise the other. */
export function getLimitsAbroad(local: LimitRecord, oversea: LimitRecord): LimitRecord {
  // In the same example 20 is taken off, so the daily limit becomes 30. `spent` stays 10, and 20
  // is left as before. The overseas spending is added back to the highest limit because the check
  // below adds it to the amount.
  const takenLocally = Decimal.sub(getOverseaSpentAmount(local, oversea), oversea.spent);
  return {
    ...oversea,
    dailyLimit: Decimal.sub(oversea.dailyLimit, takenLocally).toNumber(),
    maxLimit: Decimal.min(oversea.maxLimit, Decimal.sub(local.maxLimit, local.spent).plus(oversea.spent)).toNumber(),
  };
}

/**
 * 100 at a rate of 7.8 gives 780. Without a rate the amount counts as it stands; without an amount
 * the result is 0, which skips the limit check.
 */
export const toLimitAmount = (amount: number | undefined, hkdRate: number | undefined) =>
  Decimal.mul(amount ?? 0, hkdRate ?? 1)
    .toDecimalPlaces(2, Decimal.ROUND_HALF_UP)
    .toNumber();

export type AmountCheck = {
  sellAmount?: number;
  sellCurrency: string;
  buyAmount?: number;
  buyCurrency: string;
  minSellAmount?: number;
  maxBuyAmount?: number;
  limits?: LimitRecord;
  /** In Hong Kong dollars. */
  limitAmount: number;
  disabledReason?: RemitQuote['disabledReason'];
};

type AmountError = {
  message: string;
  /** The customer can help it by raising a limit. */
  isOverDailyLimit?: true;
};

/** The one message for the amount, if there is any. */
export function useRemitInputError({
  sellAmount,
  buyAmount,
  minSellAmount,
  maxBuyAmount,
  limits,
  limitAmount,
  disabledReason,
  ...check
}: AmountCheck): AmountError | undefined {
  const t = useTranslation();
  if (sellAmount && minSellAmount && sellAmount < minSellAmount)
    return {
      message: t('accounts.fx.info.minSellAmount', {
        minSellAmount: amountWithCurrency(minSellAmount, check.sellCurrency),
      }),
    };
  if (limits && limitAmount) {
    const total = Decimal.add(limitAmount, limits.spent);
    const left = Decimal.max(Decimal.sub(limits.dailyLimit, limits.spent), 0).toNumber();
    const figures = { left: amountWithCurrency(left, 'HKD') };
    // Comes before the daily limit because raising that would not help here, so no
    // `isOverDailyLimit` is set. An amount that reaches a limit exactly still passes.
    if (total.gt(limits.maxLimit)) return { message: t('remit.input.error.maxTransferLimit', figures) };
    if (total.gt(limits.dailyLimit))
      return { message: t('remit.input.error.dailyLimit', figures), isOverDailyLimit: true };
  }
  // The message names the excess, not the maximum: 1,200 against 1,000 reports 200.
  if (buyAmount && maxBuyAmount && buyAmount > maxBuyAmount) {
    return {
      message: t('accounts.fx.info.overLimit', {
        amount: amountWithCurrency(Decimal.sub(buyAmount, maxBuyAmount).toNumber(), check.buyCurrency),
      }),
    };
  }
  // False, null and undefined all end in no message, so any other reason on the quote goes
  // unmentioned here.
  const limit =
    disabledReason?.code === RemittanceQuoteDisabledCode.TargetAmountMaxLimit && disabledReason.limitDetails;
  return limit
    ? {
        message: t('remit.input.error.maxLimit', {
          amountWithCurrency: amountWithCurrency(limit.maxAmount, limit.currency),
        }),
      }
    : undefined;
}
