import { type Activity, childrenOf, group, restate } from '../../activities/activities.ts';
import { sum } from '../../activities/ledger.ts';
import type { Bank } from '../../frame/bank.ts';
import type {
  ActivityStatus,
  InvestmentBasketTemplateSource,
  InvestmentRuleFrequency,
} from '../../frame/schema.generated.ts';
import type { Basket } from './baskets.ts';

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

function statusOf(orders: readonly Activity[]): ActivityStatus {
  if (!orders.some(({ status }) => OPEN_STATUSES.includes(status))) return 'COMPLETED';
  return orders.some(({ status }) => status !== 'OPEN_ORDER') ? 'PARTIALLY_EXECUTED' : 'PENDING';
}

/** Follows the orders of a basket. */
export function updateBasketOrder(bank: Bank, id: string): void {
  const basketOrder = bank.state.activities.find((activity) => activity.id === id);
  if (!basketOrder) return;
  const orders = childrenOf(bank, basketOrder);
  restate(bank, basketOrder, statusOf(orders), sum(orders.map(({ amount }) => amount)).toFixed());
}

/** Lists the orders that one purchase of a basket has placed as one. */
export function groupAsBasketOrder(
  bank: Bank,
  { templateSource, templateName }: Basket,
  plan: { id: string; frequency: InvestmentRuleFrequency },
  activityIds: readonly string[],
): void {
  const orders = bank.state.activities.filter(({ id }) => activityIds.includes(id));
  const basketOrder = group(bank, orders, {
    __typename: 'ActivityInvestmentBasketOrder',
    templateSource,
    templateName,
    frequency: plan.frequency,
    customFields: [{ keyString: 'INVESTMENT_BASKET_ORDER_RULE_ID', fieldValue: plan.id }],
  });
  if (basketOrder) updateBasketOrder(bank, basketOrder.id);
}
