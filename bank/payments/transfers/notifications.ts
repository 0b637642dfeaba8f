import type { Activity } from '../../activities/activities.ts';
import { sum } from '../../activities/ledger.ts';
import { outlookUntil } from '../../activities/outlook.ts';
import type { Wording } from '../../content/DomainContent.ts';
import { printedMoney } from '../../documents/printed.ts';
import type { BankError } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import { dayOf } from '../../frame/time.ts';
import { notify } from '../../notifications/notify.ts';
import { detailsToConfirm, reasonOf, withReason } from '../../notifications/reasons.ts';
import { limitInTheWay } from '../limits/limits.ts';
import { refusal } from '../refusal.ts';
import { payerNameOf } from './descriptions.ts';
import { isCovered, limitUseOf, type Order, payingCreditAccount } from './orders.ts';

declare module '../../notifications/notify.ts' {
  interface NotificationData {
    PAYMENT_TRANSACTION: { transactionId: string };
    UPCOMING_PAYMENT_TRANSACTION: Record<string, never>;
    REMAINING_TRANSACTION_LIMIT_TOO_LOW: Record<string, never>;
    MCV_SAME_NAME_TRANSFER_FAIL: Record<string, never>;
  }
}

export const receivedWording = (payer: string, money: string) => ({
  title: { en: 'Money received', zh: '已收到款項' },
  body: { en: `${payer} sent you ${money}.`, zh: `${payer} 向你轉賬了 ${money}。` },
});

export function notifyReceived(bank: Bank, order: Order, payeeId: string, transactionId: string): void {
  const [payer, money] = [payerNameOf(bank, order), printedMoney(order.amount, order.currency)];
  const wording = order.laisee
    ? {
        title: { en: 'You’ve got a laisee', zh: '你收到一封利是' },
        body: { en: `${payer} sent you a laisee. Tap to open it.`, zh: `${payer} 向你送上利是，立即拆開吧。` },
      }
    : receivedWording(payer, money);
  notify(bank, payeeId, 'PAYMENT_TRANSACTION', { ...wording, data: { transactionId } });
}

export function notifySent(bank: Bank, order: Order, transactionId: string): void {
  const [payee, money] = [order.recipient.maskedName, printedMoney(order.amount, order.currency)];
  notify(bank, order.customerId, 'PAYMENT_TRANSACTION', {
    title: { en: 'Transfer sent', zh: '已完成轉賬' },
    body: { en: `You sent ${money} to ${payee}.`, zh: `你已向 ${payee} 轉賬 ${money}。` },
    data: { transactionId },
  });
}

const RAISE_LIMIT = {
  en: 'It would take you over your daily limit, so please raise that before then.',
  zh: '這會令你超出每日限額，請在此之前提高限額。',
};

const CREDIT_CANNOT_PAY = {
  en: 'Kiv Credit can’t pay for it at the moment.',
  zh: 'Kiv 信貸現時未能支付此項目。',
};
const ADD_MONEY = {
  en: 'There isn’t enough money in the account yet, so please add some before 7 am tomorrow.',
  zh: '戶口現時結餘不足，請於明早 7 時前存入款項。',
};

/** What would keep the payment from being made after the `earlier` ones of its day, as things are. */
function obstacleOn(bank: Bank, order: Order, at: string, earlier: readonly Order[]): Wording | undefined {
  const details = detailsToConfirm(bank, order.customerId);
  if (details) return details;
  if (isOverLimit(bank, order, dayOf(at), earlier)) return RAISE_LIMIT;
  if (payingCreditAccount(bank, order)) return isCovered(bank, order, earlier) ? undefined : CREDIT_CANNOT_PAY;
  const change = outlookUntil(bank, at).changeOf(order.fromAccountId, order.currency);
  return isCovered(bank, order, earlier, change.negated()) ? undefined : ADD_MONEY;
}

function isOverLimit(bank: Bank, order: Order, day: string, earlier: readonly Order[]): boolean {
  const uses = [...earlier, order].map((each) => limitUseOf(bank, each));
  return limitUseOf(bank, order).categories.some((category) => {
    const amounts = uses.filter(({ categories }) => categories.includes(category)).map((use) => use.amountInHkd);
    const use = { customerId: order.customerId, categories: [category], amountInHkd: sum(amounts).toFixed() };
    return limitInTheWay(bank, day, use) !== undefined;
  });
}

/** `earlier` are the customer's other payments of that moment which the bank makes first. */
export function notifyUpcoming(bank: Bank, order: Order, at: string, earlier: readonly Order[]): void {
  const [payee, money] = [order.recipient.maskedName, printedMoney(order.amount, order.currency)];
  notify(bank, order.customerId, 'UPCOMING_PAYMENT_TRANSACTION', {
    title: { en: 'Payment tomorrow', zh: '明日有預設轉賬' },
    body: withReason(
      { en: `We’ll send ${money} to ${payee} tomorrow morning.`, zh: `我們將於明早向 ${payee} 轉賬 ${money}。` },
      obstacleOn(bank, order, at, earlier),
    ),
    data: {},
  });
}

/** For money that a customer moves between accounts of their own, a pull or a repayment included. */
export function notifyNotMoved(bank: Bank, { customerId, originalId, amount, currencyCode }: Activity): void {
  const money = printedMoney(amount, currencyCode);
  notify(bank, customerId, 'PAYMENT_TRANSACTION', {
    title: { en: 'Transfer not made', zh: '未能完成轉賬' },
    body: {
      en: `We couldn’t move ${money}. The money is still in the account it was coming from.`,
      zh: `未能轉移 ${money}，款項仍在原有戶口。`,
    },
    data: { transactionId: originalId },
  });
}

const LIMIT_TOO_LOW = {
  messageCode: 'REMAINING_TRANSACTION_LIMIT_TOO_LOW',
  reason: { en: 'Your transfer limit was too low.', zh: '你的轉賬限額不足。' },
} as const;
const OWN_NAME_LIMIT = {
  messageCode: 'MCV_SAME_NAME_TRANSFER_FAIL',
  reason: { en: 'It was over your limit for transfers to your own accounts.', zh: '金額超出你的同名轉賬限額。' },
} as const;

/** What the customer can put right. The message then opens the place for that, and not the payment. */
const REMEDIES: Partial<Record<string, typeof LIMIT_TOO_LOW | typeof OWN_NAME_LIMIT>> = {
  [refusal('LimitExceeded').errorCode]: LIMIT_TOO_LOW,
  [refusal('NonRegisteredLimitExceeded').errorCode]: LIMIT_TOO_LOW,
  [refusal('SameNameLimitExceeded').errorCode]: OWN_NAME_LIMIT,
};

export const failureReasonOf = (bank: Bank, order: Order, error: BankError): Wording | undefined =>
  REMEDIES[error.errorCode]?.reason ?? reasonOf(error, payingCreditAccount(bank, order) !== undefined);

export function notifyFailed(bank: Bank, order: Order, transactionId: string, error?: BankError, end?: Wording): void {
  const [payee, money] = [order.recipient.maskedName, printedMoney(order.amount, order.currency)];
  const title = { en: 'Transfer not made', zh: '未能完成轉賬' };
  const remedy = REMEDIES[error?.errorCode ?? ''];
  const notSent = { en: `We couldn’t send ${money} to ${payee}.`, zh: `未能向 ${payee} 轉賬 ${money}。` };
  if (remedy) {
    const body = withReason(withReason(notSent, remedy.reason), end);
    notify(bank, order.customerId, remedy.messageCode, { title, body, data: {} });
    return;
  }
  notify(bank, order.customerId, 'PAYMENT_TRANSACTION', {
    title,
    body: error
      ? withReason(withReason(notSent, failureReasonOf(bank, order, error)), end)
      : {
          en: `Your transfer of ${money} to ${payee} didn’t go through. The money is back in your account.`,
          zh: `向 ${payee} 轉賬 ${money} 未能完成，款項已退回你的戶口。`,
        },
    data: { transactionId },
  });
}
