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

/**
 * The other party's bounds count where the loan's own are no tighter. The daily limit comes last: it is the only one
 * that the customer can raise on the spot.
 */
export function checkAmount(amount: number, bill: Bounds | undefined, { daily, loan }: TransferLimits) {
  const { minAmount: otherPartyMinimum, maxAmount: otherPartyMaximum } = boundsOf(bill);
  const withFee = Decimal.add(amount, feeOf(amount, loan.feeRate));
  const remaining = Decimal.max(0, Decimal.sub(daily.dailyLimit, daily.spent)).toNumber();
  const most = Math.min(loan.maxAmount, otherPartyMaximum);
  const checks: [AmountError['errorCode'], isBroken: boolean, limit: number][] = [
    ['OTHER_PARTY_MAXIMUM', amount > otherPartyMaximum && otherPartyMaximum <= loan.maxAmount, otherPartyMaximum],
    ['OTHER_PARTY_MINIMUM', amount < otherPartyMinimum && otherPartyMinimum >= loan.minAmount, otherPartyMinimum],
    ['CREDIT_LIMIT', amount > loan.availableCredit, most],
    ['LOAN_LIMIT_WITH_FEE', withFee.gt(loan.availableCredit), most],
    ['LOAN_LIMIT', amount < loan.minAmount || amount > loan.maxAmount, most],
    ['DAILY_LIMIT_MAXIMUM', Decimal.add(amount, daily.spent).gt(daily.maxLimit), daily.maxLimit],
    ['DAILY_LIMIT_REMAINING', amount > remaining, remaining],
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
