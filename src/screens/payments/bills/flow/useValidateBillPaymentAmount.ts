import './texts';
import Decimal from 'decimal.js';
import { amountWithCurrency } from '#/components/numbers/money';
import { useTranslation } from '#/core/texts/useTranslation';
import type { LimitRecord } from '#/domain/payments/limits/useTransactionLimits';
import { isCreditAccount } from '#/domain/payments/transfers/account/sourceAccounts';
import { type AmountCheckKind, checkBillAmount, getBillBoundsError, getCreditFee } from './amountChecks';
import type { BillPaymentData } from './billPaymentSlice';

const MENDED_BY_A_HIGHER_LIMIT: readonly AmountCheckKind[] = [
  'AMOUNT_EXCEEDS_REMAINING_DAILY_LIMIT',
  'FUTURE_AMOUNT_EXCEEDS_DAILY_LIMIT',
  'SPENT_EXCEEDS_DAILY_LIMIT',
  'SPENT_EQUALS_DAILY_LIMIT',
];

type AmountCheck = { errorMessage?: string; helperText?: string; needsHigherLimit?: boolean };

export function useValidateBillPaymentAmount(data: BillPaymentData, limits: LimitRecord): AmountCheck {
  const t = useTranslation();
  const money = (value: number) => amountWithCurrency(value, data.currency);

  const boundsError = getBillBoundsError(t, data.bill, data.amount, data.currency);
  if (boundsError) return { errorMessage: boundsError };

  const kind = checkBillAmount(data, limits);
  if (!kind) return {};
  const spent = data.dateToTransfer ? 0 : limits.spent;
  const text = t(`payment.billPayment.amount.${kind}`, {
    fee: money(getCreditFee(data)),
    dailyLimit: money(limits.dailyLimit),
    maxLimit: money(limits.maxLimit),
    remaining: money(Decimal.max(Decimal.sub(limits.dailyLimit, spent), 0).toNumber()),
  });
  // The money may well be there on the day.
  if (kind === 'FUTURE_AMOUNT_EXCEEDS_BALANCE') {
    const isOnCredit = isCreditAccount(data.fromAccount);
    return { helperText: isOnCredit ? t('payment.billPayment.amount.FUTURE_AMOUNT_EXCEEDS_CREDIT') : text };
  }
  return { errorMessage: text, needsHigherLimit: MENDED_BY_A_HIGHER_LIMIT.includes(kind) };
}
