import { sum } from '../../activities/ledger.ts';
import { outlookUntil } from '../../activities/outlook.ts';
import type { Wording } from '../../content/DomainContent.ts';
import { printedDay, printedMoney } from '../../documents/printed.ts';
import type { Bank } from '../../frame/bank.ts';
import { dayOf } from '../../frame/time.ts';
import { notify } from '../../notifications/notify.ts';
import { detailsToConfirm, withReason } from '../../notifications/reasons.ts';
import { limitInTheWay } from '../limits/limits.ts';
import { maxLimitsOf } from '../limits/restrictions.ts';
import { nameFor } from '../payees/whoIsPaid.ts';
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
/** The daily limit may be high enough. If it isn’t, the settings ask for a higher one first. */
const RAISE_NON_REGISTERED_LIMIT = {
  en: 'It would take you over your limit for non-registered payees, so please raise that before then.',
  zh: '這會令你超出未登記收款人的每日限額，請在此之前提高該限額。',
};
const OVER_HIGHEST_LIMIT = {
  en: 'It would take you over the highest daily limit that you can set.',
  zh: '這會令你超出可設定的最高每日限額。',
};

/** The second is for money that would do for this payment, but not for those before it as well. */
const CREDIT_CANNOT_PAY = [
  { en: 'Kiv Credit can’t pay for it at the moment.', zh: 'Kiv 信貸現時未能支付此項目。' },
  {
    en: 'Kiv Credit can’t pay for all of that day’s transfers at the moment.',
    zh: 'Kiv 信貸現時未能支付當日的所有轉賬。',
  },
] as const;
const ADD_MONEY = [
  {
    en: 'There isn’t enough money in the account yet, so please add some before 7 am that day, Hong Kong time.',
    zh: '戶口現時結餘不足，請於當日香港時間早上 7 時前存入款項。',
  },
  {
    en: 'There isn’t enough money in the account for all of that day’s transfers yet, so please add some before 7 am Hong Kong time.',
    zh: '戶口現時結餘不足以支付當日的所有轉賬，請於香港時間早上 7 時前存入款項。',
  },
] as const;

/** All that would keep the payment from being made after the `earlier` ones of its day, as things are. */
function obstaclesOn(bank: Bank, order: Order, at: string, earlier: readonly Order[]): (Wording | undefined)[] {
  const details = detailsToConfirm(bank, order.customerId);
  if (details) return [details];
  const limit = limitObstacleOn(bank, order, dayOf(at), earlier);
  // Money wouldn’t help then.
  return limit === OVER_HIGHEST_LIMIT ? [limit] : [limit, shortageOn(bank, order, at, earlier)];
}

function shortageOn(bank: Bank, order: Order, at: string, earlier: readonly Order[]): Wording | undefined {
  const isOnCredit = payingCreditAccount(bank, order) !== undefined;
  const change = isOnCredit ? 0 : outlookUntil(bank, at).changeOf(order.fromAccountId, order.currency).negated();
  if (isCovered(bank, order, earlier, change)) return undefined;
  const [forThis, forAll] = isOnCredit ? CREDIT_CANNOT_PAY : ADD_MONEY;
  return isCovered(bank, order, [], change) ? forAll : forThis;
}

function limitObstacleOn(bank: Bank, order: Order, day: string, earlier: readonly Order[]): Wording | undefined {
  const { customerId, categories } = limitUseOf(bank, order);
  const uses = [...earlier, order].map((each) => limitUseOf(bank, each));
  const exceeded = categories.flatMap((category) => {
    const amount = sum(uses.filter((use) => use.categories.includes(category)).map((use) => use.amountInHkd));
    const use = { customerId, categories: [category], amountInHkd: amount.toFixed() };
    return limitInTheWay(bank, day, use) ? [{ category, amount }] : [];
  });
  if (exceeded.length === 0) return undefined;
  const highest = maxLimitsOf(bank, customerId);
  if (exceeded.some(({ category, amount }) => amount.gt(highest[category]))) return OVER_HIGHEST_LIMIT;
  const isForNonRegistered = exceeded.some(({ category }) => category === 'nonRegisteredPayee');
  return isForNonRegistered ? RAISE_NON_REGISTERED_LIMIT : RAISE_LIMIT;
}

/** `earlier` are the customer's other payments of that moment which the bank makes first. */
export function notifyUpcoming(bank: Bank, order: Order, at: string, earlier: readonly Order[]): void {
  const [payee, money] = [nameFor(bank, order.customerId, order.recipient), printedMoney(order.amount, order.currency)];
  // It may be read in the night before the payment, when "tomorrow" would be a day late.
  const day = printedDay(dayOf(at));
  notify(bank, order.customerId, 'UPCOMING_PAYMENT_TRANSACTION', {
    title: { en: 'Upcoming payment', zh: '預設轉賬即將執行' },
    body: withReason(
      {
        en: `We’ll send ${money} to ${payee} on the morning of ${day.en}.`,
        zh: `我們將於 ${day.zh}早上向 ${payee} 轉賬 ${money}。`,
      },
      ...obstaclesOn(bank, order, at, earlier),
    ),
    data: {},
  });
}
