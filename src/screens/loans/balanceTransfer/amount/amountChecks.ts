import '../texts';
import { Decimal } from 'decimal.js';
import type { TextKey } from '#/core/texts/defineTexts';
import { type EPSCOMerchantBill, getBillBounds } from '#/domain/bills/merchants/merchantTerms';
import type { LimitRecord } from '#/domain/payments/limits/useTransactionLimits';
import { inWholeHkd } from '../../common/loanAmounts';
import type { BalanceTransferLimitsFragment } from '../balanceTransfer.generated';

export const ERROR_MAP = {
  CREDIT_LIMIT: 'lending.balanceTransfer.application.amountErrors.creditLimit',
  OTHER_PARTY_MAXIMUM: 'lending.balanceTransfer.application.amountErrors.otherPartyMaximum',
  OTHER_PARTY_MINIMUM: 'lending.balanceTransfer.application.amountErrors.otherPartyMinimum',
  DAILY_LIMIT_MAXIMUM: 'lending.balanceTransfer.application.amountErrors.dailyLimitMaximum',
  DAILY_LIMIT_REMAINING: 'lending.balanceTransfer.application.amountErrors.dailyLimitRemaining',
  LOAN_LIMIT: 'loanOnCard.cashLoc.calculator.error.amount',
  LOAN_LIMIT_WITH_FEE: 'lending.balanceTransferForPaymentHolidays.application.amountErrors.amountWithFee',
} as const satisfies Record<string, TextKey>;

export type AmountError = { errorCode: keyof typeof ERROR_MAP; interpolate: Record<string, string> };

export type TransferLimits = { daily: LimitRecord; loan: BalanceTransferLimitsFragment };

type Bounds = Pick<EPSCOMerchantBill, 'minAmount' | 'maxAmount'>;

export const boundsOf = (bill: Bounds | undefined) => getBillBounds(bill ?? { minAmount: null, maxAmount: null });

const feeOf = (amount: number, feeRate: number) =>
  Decimal.mul(amount, feeRate).toDecimalPlaces(2, Decimal.ROUND_HALF_UP).toNumber();

/** What is left of the daily limit. */
const remainingOf = ({ dailyLimit, spent }: LimitRecord) => Decimal.max(0, Decimal.sub(dailyLimit, spent)).toNumber();

/** What can be transferred today. */
export const mostOf = (bill: Bounds | undefined, { daily, loan }: TransferLimits) =>
  Math.min(loan.maxAmount, boundsOf(bill).maxAmount, remainingOf(daily));

/**
 * Before an amount is entered, whether the smallest can be transferred. The daily limit comes first where it leaves the
 * least: with a higher one more can be transferred. The other party's bounds count where the loan's own are no tighter.
 */
export function checkAmount(entered: number | undefined, bill: Bounds | undefined, limits: TransferLimits) {
  const { daily, loan } = limits;
  const { minAmount: otherPartyMinimum, maxAmount: otherPartyMaximum } = boundsOf(bill);
  const smallest = Math.max(loan.minAmount, otherPartyMinimum);
  const amount = entered || smallest;
  const withFee = Decimal.add(amount, feeOf(amount, loan.feeRate));
  const remaining = remainingOf(daily);
  const most = mostOf(bill, limits);
  const isDailyTightest = remaining < Math.min(loan.maxAmount, otherPartyMaximum);
  const needed = Math.max(amount, smallest);
  const checks: [AmountError['errorCode'], isBroken: boolean, limit: number][] = [
    ['DAILY_LIMIT_MAXIMUM', isDailyTightest && Decimal.add(needed, daily.spent).gt(daily.maxLimit), daily.maxLimit],
    ['DAILY_LIMIT_REMAINING', isDailyTightest && needed > remaining, remaining],
    ['OTHER_PARTY_MAXIMUM', amount > otherPartyMaximum && otherPartyMaximum <= loan.maxAmount, otherPartyMaximum],
    ['OTHER_PARTY_MINIMUM', amount < otherPartyMinimum && otherPartyMinimum >= loan.minAmount, otherPartyMinimum],
    ['CREDIT_LIMIT', amount > loan.availableCredit, most],
    ['LOAN_LIMIT_WITH_FEE', withFee.gt(loan.availableCredit), most],
    ['LOAN_LIMIT', amount < loan.minAmount || amount > loan.maxAmount, most],
  ];
  const broken = checks.find(([, isBroken]) => isBroken);
  const error: AmountError | undefined = broken && {
    errorCode: broken[0],
    interpolate: {
      min: inWholeHkd(loan.minAmount),
      limit: inWholeHkd(broken[2]),
      remaining: inWholeHkd(remaining),
    },
  };
  return error;
}
