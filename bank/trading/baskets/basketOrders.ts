import {
  type Activity,
  amend,
  childrenOf,
  findActivities,
  findActivity,
  group,
  note,
  restate,
} from '../../activities/activities.ts';
import { sum, type Transfer } from '../../activities/ledger.ts';
import type { Bank } from '../../frame/bank.ts';
import type {
  ActivityStatus,
  InvestmentBasketTemplateSource,
  InvestmentRuleFrequency,
} from '../../frame/schema.generated.ts';
import { notify } from '../../notifications/notify.ts';
import { type Basket, templateOf } from './baskets.ts';

declare module '../../activities/kinds.ts' {
  interface ActivityKinds {
    ActivityInvestmentBasketOrder: {
      templateSource: InvestmentBasketTemplateSource;
      templateName: string;
      frequency: InvestmentRuleFrequency;
      customFields: { keyString: string; fieldValue: string }[];
    };
  }
}

const OPEN_STATUSES: readonly ActivityStatus[] = ['OPEN_ORDER', 'PARTIALLY_EXECUTED'];

const isOpen = ({ status }: Activity) => OPEN_STATUSES.includes(status);
const hasTraded = ({ status, hasBookedParts }: Activity) => status === 'EXECUTED' || Boolean(hasBookedParts);

function statusOf(orders: readonly Activity[]): ActivityStatus {
  if (!orders.some(isOpen)) return orders.some(hasTraded) ? 'COMPLETED' : 'CANCELLED';
  return orders.some(({ status }) => status !== 'OPEN_ORDER') ? 'PARTIALLY_EXECUTED' : 'PENDING';
}

/** Follows the orders of a basket. */
export function updateBasketOrder(bank: Bank, id: string): void {
  const basketOrder = findActivity(bank, id);
  if (!basketOrder) return;
  const orders = childrenOf(bank, basketOrder);
  const status = statusOf(orders);
  const hasEnded = !orders.some(isOpen) && ['PENDING', 'PARTIALLY_EXECUTED'].includes(basketOrder.status);
  // When nothing has traded, the record keeps what was ordered.
  const counted = status === 'CANCELLED' ? orders : orders.filter((order) => isOpen(order) || hasTraded(order));
  restate(bank, basketOrder, status, sum(counted.map(({ amount }) => amount)).toFixed());
  if (hasEnded) tellOfBasketOrder(bank, basketOrder, orders);
}

function tellOfBasketOrder(bank: Bank, { id: activityId, customerId }: Activity, orders: readonly Activity[]) {
  const bought = orders.filter(({ status }) => status === 'EXECUTED').length;
  notify(bank, customerId, 'INVEST_ORDER_ENDED', {
    title: { en: 'Basket order ended', zh: '組合指示已完成' },
    body: {
      en: `Investments bought: ${bought} of ${orders.length}.`,
      zh: `組合內 ${orders.length} 項投資中，已買入 ${bought} 項。`,
    },
    data: { activityId },
  });
}

type PlanOfOrder = { id: string; frequency: InvestmentRuleFrequency; activityId?: string };

const kindOf = ({ templateSource, templateName }: Basket, { id, frequency }: PlanOfOrder) => ({
  __typename: 'ActivityInvestmentBasketOrder' as const,
  templateSource,
  templateName,
  frequency,
  customFields: [{ keyString: 'INVESTMENT_BASKET_ORDER_RULE_ID', fieldValue: id }],
});

function searchWordsOf({ templateSource, templateName }: Basket): string[] | undefined {
  const names = templateOf(templateSource, templateName);
  return names && [names.en[0], names.zh[0]];
}

/** Lists an order from the moment that its money is set aside, while it still waits for the market. */
export const noteBasketOrder = (bank: Bank, customerId: string, basket: Basket, plan: PlanOfOrder, cost: Transfer) =>
  note(
    bank,
    cost,
    {
      ...kindOf(basket, plan),
      customerId,
      category: 'InvestStockTrading',
      movement: 'DEBIT',
      keywords: searchWordsOf(basket),
    },
    'PENDING',
  );

/** Lists the orders that one purchase of a basket has placed as one: as the order that waited for it, if one did. */
export function groupAsBasketOrder(
  bank: Bank,
  basket: Basket,
  plan: PlanOfOrder,
  activityIds: readonly string[],
): void {
  const orders = findActivities(bank, activityIds);
  const basketOrder =
    findActivity(bank, plan.activityId) ?? group(bank, orders, kindOf(basket, plan), searchWordsOf(basket));
  if (!basketOrder) return;
  for (const order of orders) amend(bank, order, { parentId: basketOrder.id });
  updateBasketOrder(bank, basketOrder.id);
}
