import './texts';
import Decimal from 'decimal.js';
import { amountWithCurrency } from '#/components/numbers/money';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import type { EPSCOMerchantBill } from '#/domain/bills/merchants/merchantTerms';
import type { LimitRecord } from '#/domain/payments/limits/useTransactionLimits';
import { getUnionAccountBalance, isCreditAccount } from '#/domain/payments/transfers/account/sourceAccounts';
import type { BillPaymentData } from './billPaymentSlice';

type Payment = Pick<BillPaymentData, 'amount' | 'currency' | 'fromAccount' | 'bill' | 'dateToTransfer'>;

export type AmountCheckKind =
  | 'AMOUNT_EXCEEDS_CREDIT_LIMIT'
  | 'AMOUNT_EXCEEDS_CREDIT_LIMIT_WITH_FEE'
  | 'AMOUNT_EXCEEDS_ACCOUNT_BALANCE'
  | 'AMOUNT_EXCEEDS_MAX_LIMIT'
  | 'AMOUNT_WITH_SPENT_EXCEEDS_MAX_LIMIT'
  | 'AMOUNT_EXCEEDS_REMAINING_DAILY_LIMIT'
  | 'FUTURE_AMOUNT_EXCEEDS_DAILY_LIMIT'
  | 'FUTURE_AMOUNT_EXCEEDS_BALANCE'
  | 'SPENT_EXCEEDS_DAILY_LIMIT'
  | 'SPENT_EQUALS_MAX_LIMIT'
  | 'SPENT_EQUALS_DAILY_LIMIT';

export type ChargedBill = { amount?: number; fromAccount?: { __typename: string }; bill?: EPSCOMerchantBill };

export function getCreditFee({ amount = 0, fromAccount, bill }: ChargedBill): number {
  const rate = fromAccount?.__typename === 'CreditAccount' ? (bill?.creditFeeRate ?? 0) : 0;
  return Decimal.mul(amount, rate).toDecimalPlaces(2, Decimal.ROUND_UP).toNumber();
}

export function getBillBoundsError(
  t: TranslationFunction,
  bill: EPSCOMerchantBill | undefined,
  amount: number | undefined,
  currency: string,
): string | undefined {
  if (!bill || !amount) return undefined;
  // The bank leaves out a bound, or sends 0, where there is none.
  const { minAmount, maxAmount } = bill;
  const bound = (value: number) => ({ amountWithCurrency: amountWithCurrency(value, currency) });
  if (minAmount && amount < minAmount) return t('payment.billPayment.details.belowLimit', bound(minAmount));
  return maxAmount && amount > maxAmount
    ? t('payment.billPayment.details.exceedsBillLimit', bound(maxAmount))
    : undefined;
}

/** What no higher limit can mend comes first. */
export function checkBillAmount(
  payment: Payment,
  { spent, dailyLimit, maxLimit }: LimitRecord,
): AmountCheckKind | undefined {
  const { amount = 0, fromAccount, currency, dateToTransfer } = payment;
  if (!amount || !fromAccount) return undefined;
  const balance = getUnionAccountBalance(fromAccount, currency);
  const isShort = Decimal.add(amount, getCreditFee(payment)).gt(balance);

  if (amount > maxLimit) return 'AMOUNT_EXCEEDS_MAX_LIMIT';
  if (dateToTransfer) {
    if (amount > dailyLimit) return 'FUTURE_AMOUNT_EXCEEDS_DAILY_LIMIT';
    return isShort ? 'FUTURE_AMOUNT_EXCEEDS_BALANCE' : undefined;
  }
  if (isShort && !isCreditAccount(fromAccount)) return 'AMOUNT_EXCEEDS_ACCOUNT_BALANCE';
  if (isShort) return amount > balance ? 'AMOUNT_EXCEEDS_CREDIT_LIMIT' : 'AMOUNT_EXCEEDS_CREDIT_LIMIT_WITH_FEE';

  const total = Decimal.add(amount, spent);
  if (spent === maxLimit) return 'SPENT_EQUALS_MAX_LIMIT';
  if (total.gt(maxLimit)) return 'AMOUNT_WITH_SPENT_EXCEEDS_MAX_LIMIT';
  if (spent > dailyLimit) return 'SPENT_EXCEEDS_DAILY_LIMIT';
  if (spent === dailyLimit) return 'SPENT_EQUALS_DAILY_LIMIT';
  return total.gt(dailyLimit) ? 'AMOUNT_EXCEEDS_REMAINING_DAILY_LIMIT' : undefined;
}
