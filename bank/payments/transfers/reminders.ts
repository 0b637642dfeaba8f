import { sum } from '../../activities/ledger.ts';
import { outlookUntil } from '../../activities/outlook.ts';
import type { Wording } from '../../content/DomainContent.ts';
import { printedMoney } from '../../documents/printed.ts';
import type { Bank } from '../../frame/bank.ts';
import { dayOf } from '../../frame/time.ts';
import { notify } from '../../notifications/notify.ts';
import { detailsToConfirm, withReason } from '../../notifications/reasons.ts';
import { limitInTheWay } from '../limits/limits.ts';
import { isCovered, limitUseOf, type Order, payingCreditAccount } from './orders.ts';

declare module '../../notifications/notify.ts' {
  interface NotificationData {
    UPCOMING_PAYMENT_TRANSACTION: Record<string, never>;
  }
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
