import { Decimal } from 'decimal.js';
import type { Wording } from '../../content/DomainContent.ts';
import { printedCount, printedMoney } from '../../documents/printed.ts';
import type { Bank } from '../../frame/bank.ts';
import { notify } from '../../notifications/notify.ts';
import { withReason } from '../../notifications/reasons.ts';
import { holdingOf } from '../holdings/holdings.ts';
import { planGoesOn } from '../plans/planGoesOn.ts';
import { instrumentOfOrder, type Order } from './orders.ts';

declare module '../../notifications/notify.ts' {
  interface NotificationData {
    INVEST_ORDER_ENDED: { activityId: string };
  }
}

const TITLES: Partial<Record<Order['status'], Wording>> = {
  FILLED: { en: 'Order executed', zh: '指示已成交' },
  EXPIRED: { en: 'Order expired', zh: '指示已過期' },
  REJECTED: { en: 'Order not accepted', zh: '指示未獲接納' },
};

const REJECTED = { en: 'The exchange didn’t accept it.', zh: '交易所未有接納指示。' };
export const TOO_DEAR = {
  en: 'The price had risen above the cash in your account.',
  zh: '價格上升，戶口現金不足以支付。',
};

function outcomeOf(order: Order): Wording {
  const { currency, nameEn, nameZh } = instrumentOfOrder(order);
  const { direction, executedQuantity, executedAmount } = order;
  const name = nameZh ?? nameEn;
  if (new Decimal(executedQuantity).isZero()) {
    return direction === 'BUY'
      ? { en: `No ${nameEn} was bought.`, zh: `並未買入${name}。` }
      : { en: `No ${nameEn} was sold.`, zh: `並未賣出${name}。` };
  }
  const [quantity, money] = [printedCount(executedQuantity), printedMoney(executedAmount, currency)];
  return direction === 'BUY'
    ? {
        en: `You bought ${quantity} ${nameEn} for ${money}, plus fees.`,
        zh: `你以 ${money} 買入${name}，數量為 ${quantity}，費用另計。`,
      }
    : {
        en: `You sold ${quantity} ${nameEn} for ${money}, less fees. It’s now investment cash, which earns no interest.`,
        zh: `你以 ${money} 賣出${name}，數量為 ${quantity}，未扣除費用。所得已存入投資現金，不會賺取利息。`,
      };
}

/** For an order that has ended by itself. What customers cancel is no news to them. */
export function tellOfOrder(bank: Bank, order: Order, reason: Wording = REJECTED): void {
  const title = TITLES[order.status];
  if (!title || !order.activityId) return;
  const outcome = outcomeOf(order);
  const body =
    order.status === 'REJECTED' ? { en: `${reason.en} ${outcome.en}`, zh: `${reason.zh}${outcome.zh}` } : outcome;
  const { customerId, ric, activityId, direction } = order;
  const isSoldOut = direction === 'SELL' && order.status === 'FILLED' && !holdingOf(bank, customerId, ric);
  notify(bank, customerId, 'INVEST_ORDER_ENDED', {
    title,
    body: withReason(body, isSoldOut ? planGoesOn(bank, customerId, ric) : undefined),
    data: { activityId },
  });
}
