import type { Activity } from '../../activities/activities.ts';
import type { Wording } from '../../content/DomainContent.ts';
import { fullNameOf } from '../../customer/customer.ts';
import { printedMoney } from '../../documents/printed.ts';
import type { BankError } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import { notify } from '../../notifications/notify.ts';
import { REASONS, reasonOf, withReason } from '../../notifications/reasons.ts';
import { nameFor } from '../payees/whoIsPaid.ts';
import { refusal } from '../refusal.ts';
import { type Order, payingCreditAccount } from './orders.ts';

declare module '../../notifications/notify.ts' {
  interface NotificationData {
    PAYMENT_TRANSACTION: { transactionId: string };
    REMAINING_TRANSACTION_LIMIT_TOO_LOW: Record<string, never>;
    MCV_SAME_NAME_TRANSFER_FAIL: Record<string, never>;
  }
}

export const receivedWording = (payer: string, money: string) => ({
  title: { en: 'Money received', zh: '已收到款項' },
  body: { en: `${payer} sent you ${money}.`, zh: `${payer} 向你轉賬了 ${money}。` },
});

export function notifyReceived(bank: Bank, order: Order, payeeId: string, transactionId: string): void {
  const [payer, money] = [fullNameOf(bank, order.customerId), printedMoney(order.amount, order.currency)];
  const wording = order.laisee
    ? {
        title: { en: 'You’ve got a laisee', zh: '你收到一封利是' },
        body: { en: `${payer} sent you a laisee. Tap to open it.`, zh: `${payer} 向你送上利是，立即拆開吧。` },
      }
    : receivedWording(payer, money);
  notify(bank, payeeId, 'PAYMENT_TRANSACTION', { ...wording, data: { transactionId } });
}

export function notifySent(bank: Bank, order: Order, transactionId: string): void {
  const [payee, money] = [nameFor(bank, order.customerId, order.recipient), printedMoney(order.amount, order.currency)];
  notify(bank, order.customerId, 'PAYMENT_TRANSACTION', {
    title: { en: 'Transfer sent', zh: '已完成轉賬' },
    body: { en: `You sent ${money} to ${payee}.`, zh: `你已向 ${payee} 轉賬 ${money}。` },
    data: { transactionId },
  });
}

/** For money that a customer moves between accounts of their own, a pull or a repayment included. */
export function notifyNotMoved(bank: Bank, activity: Activity, end?: Wording): void {
  const { customerId, originalId, amount, currencyCode } = activity;
  const money = printedMoney(amount, currencyCode);
  notify(bank, customerId, 'PAYMENT_TRANSACTION', {
    title: { en: 'Transfer not made', zh: '未能完成轉賬' },
    body: withReason(
      {
        en: `We couldn’t move ${money}. The money is still in the account it was coming from.`,
        zh: `未能轉移 ${money}，款項仍在原有戶口。`,
      },
      end,
    ),
    data: { transactionId: originalId },
  });
}

const LIMIT_TOO_LOW = {
  messageCode: 'REMAINING_TRANSACTION_LIMIT_TOO_LOW',
  reason: { en: 'Your transfer limit was too low.', zh: '你的轉賬限額不足。' },
} as const;
const NON_REGISTERED_LIMIT = { ...LIMIT_TOO_LOW, reason: REASONS.nonRegistered };
const OWN_NAME_LIMIT = {
  messageCode: 'MCV_SAME_NAME_TRANSFER_FAIL',
  reason: REASONS.sameName,
} as const;

/** What the customer can put right. The message then opens the place for that, and not the payment. */
const REMEDIES: Partial<Record<string, typeof LIMIT_TOO_LOW | typeof NON_REGISTERED_LIMIT | typeof OWN_NAME_LIMIT>> = {
  [refusal('LimitExceeded').errorCode]: LIMIT_TOO_LOW,
  [refusal('NonRegisteredLimitExceeded').errorCode]: NON_REGISTERED_LIMIT,
  [refusal('SameNameLimitExceeded').errorCode]: OWN_NAME_LIMIT,
};

export const failureReasonOf = (bank: Bank, order: Order, error: BankError): Wording | undefined =>
  REMEDIES[error.errorCode]?.reason ?? reasonOf(error, payingCreditAccount(bank, order) !== undefined);

export function notifyFailed(bank: Bank, order: Order, transactionId: string, error?: BankError, end?: Wording): void {
  const [payee, money] = [nameFor(bank, order.customerId, order.recipient), printedMoney(order.amount, order.currency)];
  const title = { en: 'Transfer not made', zh: '未能完成轉賬' };
  const notSent = { en: `We couldn’t send ${money} to ${payee}.`, zh: `未能向 ${payee} 轉賬 ${money}。` };
  const body = error
    ? withReason(notSent, failureReasonOf(bank, order, error), end)
    : withReason(
        {
          en: `Your transfer of ${money} to ${payee} didn’t go through. The money is back where it came from.`,
          zh: `向 ${payee} 轉賬 ${money} 未能完成，款項已退回付款戶口。`,
        },
        end,
      );
  const remedy = REMEDIES[error?.errorCode ?? ''];
  if (remedy) notify(bank, order.customerId, remedy.messageCode, { title, body, data: {} });
  else notify(bank, order.customerId, 'PAYMENT_TRANSACTION', { title, body, data: { transactionId } });
}
