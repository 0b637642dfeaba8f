import './texts';
import { Decimal } from 'decimal.js';
import { amountWithCurrency } from '#/components/numbers/money';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import { isCreditAccount } from '#/domain/payments/transfers/account/sourceAccounts';
import { getCreditUsageStatus } from '#/domain/payments/transfers/creditUsageStatus';
import type { PaymentData } from '#/domain/payments/transfers/PaymentData';
import { getAmountToSend } from '#/domain/payments/transfers/submission/paymentOrder';

/** In a sentence, that the payment is borrowed and what that costs. Nothing for the customer's own money. */
export function describeBorrowing(t: TranslationFunction, data: PaymentData) {
  const amount = getAmountToSend(data);
  if (!isCreditAccount(data.fromAccount) || amount <= 0) return undefined;

  const money = (figure: number) => amountWithCurrency(figure, data.currency);
  const { fee, maxFee } = getCreditUsageStatus(data.fpsUsageAndStatus, amount);
  const today = t(fee > 0 ? 'payment.borrowing.withFee' : 'payment.borrowing.free', {
    fee: money(fee),
    total: money(Decimal.add(amount, fee).toNumber()),
  });
  const most = { fee: money(maxFee) };

  if (data.dateToTransfer) return { text: t('payment.borrowing.later', most), hasFee: maxFee > 0 };
  if (data.frequency) return { text: t('payment.borrowing.recurring', { ...most, today }), hasFee: maxFee > 0 };
  return { text: today, hasFee: fee > 0 };
}
