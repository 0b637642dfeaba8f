import type { Decimal } from 'decimal.js';
import type { Wording } from '../content/DomainContent.ts';
import { mayMoveMoney } from '../customer/mayMoveMoney.ts';
import { printedDay, printedMoney } from '../documents/printed.ts';
import type { Bank } from '../frame/bank.ts';
import { notify } from '../notifications/notify.ts';
import { detailsToConfirm, withReason } from '../notifications/reasons.ts';
import { statementOf } from './billing.ts';
import type { CreditAccount } from './creditAccounts.ts';

declare module '../notifications/notify.ts' {
  interface NotificationData {
    CREDIT_STATEMENT_READY: Record<string, never>;
    CREDIT_PAYMENT_OVERDUE: Record<string, never>;
    CREDIT_REPAYMENT_FAILED: Record<string, never>;
  }
}

/** Something that the customer asked for has come to nothing. Opens the credit line's page. */
const notifyUnchanged = (bank: Bank, { customerId }: CreditAccount, title: Wording, body: Wording) =>
  notify(bank, customerId, 'CREDIT_SPENT', { title, body, data: {} });

export const notifyStaysOpen = (bank: Bank, account: CreditAccount) =>
  notifyUnchanged(
    bank,
    account,
    { en: 'We couldn’t close Kiv Credit', zh: '未能取消 Kiv 信貸' },
    {
      en: 'Something has changed on it since you asked. Please look at its balance, and try again.',
      zh: '在你提出要求後，戶口有所變動。請查看結餘後再試。',
    },
  );

export const notifyLimitKept = (bank: Bank, account: CreditAccount) =>
  notifyUnchanged(
    bank,
    account,
    { en: 'Your credit limit stays as it is', zh: '你的信貸額維持不變' },
    {
      en: 'We couldn’t set the limit that you chose, because of what has changed on Kiv Credit since.',
      zh: '由於 Kiv 信貸其後有所變動，我們未能設定你所選的信貸額。',
    },
  );

export function notifyStatement(bank: Bank, { customerId }: CreditAccount, owed: Decimal, dueDay: string): void {
  const [balance, day] = [printedMoney(owed, 'HKD'), printedDay(dueDay)];
  notify(bank, customerId, 'CREDIT_STATEMENT_READY', {
    title: { en: 'Your credit statement is ready', zh: '信貸月結單已備妥' },
    body: {
      en: `Your statement balance of ${balance} is due by ${day.en}.`,
      zh: `你的月結單結欠為 ${balance}，到期還款日為 ${day.zh}。`,
    },
    data: {},
  });
}

/** What can still be done about a statement that isn’t repaid, as long as it is not late. */
export function timeLeft(bank: Bank, account: CreditAccount): Wording | undefined {
  const statement = statementOf(bank, account);
  if (!statement || statement.remaining.isZero() || statement.dueDay < bank.clock.today()) return undefined;
  if (!mayMoveMoney(bank, account.customerId)) return undefined;
  const { en, zh } = printedDay(statement.dueDay);
  if (statement.remainingMinimum.isZero()) {
    return {
      en: `Repay the rest of your statement balance by ${en} to pay no interest.`,
      zh: `如要免息，請於 ${zh}或之前還清月結單結欠的餘額。`,
    };
  }
  const amount = printedMoney(statement.remainingMinimum, 'HKD');
  return {
    en: `Repay at least ${amount} by ${en} to avoid a late fee, or the whole statement balance to pay no interest.`,
    zh: `請於 ${zh}或之前償還最少 ${amount}，以免產生逾期費用；如要免息，則須還清月結單結欠。`,
  };
}

export function notifyDueSoon(bank: Bank, account: CreditAccount): void {
  const body = timeLeft(bank, account);
  if (!body) return;
  notify(bank, account.customerId, 'CREDIT_STATEMENT_READY', {
    title: { en: 'Your repayment is due soon', zh: '還款即將到期' },
    body,
    data: {},
  });
}

function lateFeeOf(fee: Decimal): Wording {
  const amount = printedMoney(fee, 'HKD');
  return { en: `We’ve charged a late fee of ${amount}.`, zh: `我們已收取逾期費用 ${amount}。` };
}

export function notifyOverdue(bank: Bank, { customerId }: CreditAccount, missed: Decimal, fee?: Decimal): void {
  const amount = printedMoney(missed, 'HKD');
  notify(bank, customerId, 'CREDIT_PAYMENT_OVERDUE', {
    title: { en: 'Your repayment is overdue', zh: '你的還款已逾期' },
    body: withReason(
      { en: `Repay ${amount} now to keep using Kiv Credit.`, zh: `請即償還 ${amount}，以繼續使用 Kiv 信貸。` },
      fee ? lateFeeOf(fee) : detailsToConfirm(bank, customerId),
    ),
    data: {},
  });
}

/** The line has stopped paying. */
export function notifyHold(bank: Bank, { customerId }: CreditAccount, missed: Decimal, fee?: Decimal): void {
  const amount = printedMoney(missed, 'HKD');
  notify(bank, customerId, 'CREDIT_PAYMENT_OVERDUE', {
    title: { en: 'Kiv Credit is on hold', zh: 'Kiv 信貸已暫停使用' },
    body: withReason(
      {
        en: `It pays for nothing until you have repaid the ${amount} that is overdue.`,
        zh: `償還逾期的 ${amount} 後，即可恢復使用。`,
      },
      fee ? lateFeeOf(fee) : detailsToConfirm(bank, customerId),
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
