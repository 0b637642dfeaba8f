import type { Decimal } from 'decimal.js';
import type { Wording } from '../content/DomainContent.ts';
import { mayMoveMoney } from '../customer/mayMoveMoney.ts';
import { printedMoney } from '../documents/printed.ts';
import type { Bank } from '../frame/bank.ts';
import { notify } from '../notifications/notify.ts';
import { REASONS, withReason } from '../notifications/reasons.ts';
import { type CreditAccount, owedOn } from './creditAccounts.ts';

declare module '../notifications/notify.ts' {
  interface NotificationData {
    CREDIT_STATEMENT_READY: Record<string, never>;
    CREDIT_PAYMENT_OVERDUE: Record<string, never>;
    CREDIT_REPAYMENT_FAILED: Record<string, never>;
  }
}

export function notifyStatement(bank: Bank, account: CreditAccount): void {
  const balance = printedMoney(owedOn(bank, account), 'HKD');
  notify(bank, account.customerId, 'CREDIT_STATEMENT_READY', {
    title: { en: 'Your credit statement is ready', zh: '信貸月結單已備妥' },
    body: { en: `Your statement balance is ${balance}.`, zh: `你的月結單結欠為 ${balance}。` },
    data: {},
  });
}

export function notifyOverdue(bank: Bank, { customerId }: CreditAccount, missed: Decimal): void {
  const amount = printedMoney(missed, 'HKD');
  notify(bank, customerId, 'CREDIT_PAYMENT_OVERDUE', {
    title: { en: 'Your repayment is overdue', zh: '你的還款已逾期' },
    body: withReason(
      { en: `Repay ${amount} now to keep using Kiv Credit.`, zh: `請即償還 ${amount}，以繼續使用 Kiv 信貸。` },
      mayMoveMoney(bank, customerId) ? undefined : REASONS.details,
    ),
    data: {},
  });
}

export function notifyFailedRepayment(
  bank: Bank,
  { customerId }: CreditAccount,
  missed: Decimal,
  reason?: Wording,
): void {
  const amount = printedMoney(missed, 'HKD');
  notify(bank, customerId, 'CREDIT_REPAYMENT_FAILED', {
    title: { en: 'A repayment didn’t go through', zh: '還款未能完成' },
    body: withReason(
      { en: `We couldn’t repay ${amount} to Kiv Credit.`, zh: `我們未能向 Kiv 信貸償還 ${amount}。` },
      reason,
    ),
    data: {},
  });
}
