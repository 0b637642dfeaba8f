import { randomUUID } from 'node:crypto';
import { Decimal } from 'decimal.js';
import { BankAccounts, type Transfer } from '../../activities/ledger.ts';
import { shortLast } from '../../activities/shortLast.ts';
import { forbidden } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import type { DueWork } from '../../frame/domain.ts';
import type { CreateRecurringOrderInput, RecurringFxOrderStatus } from '../../frame/schema.generated.ts';
import { addDays, addMonths, dayOf, HOUR, later, startOfDay } from '../../frame/time.ts';
import { notify } from '../../notifications/notify.ts';
import { GIVEN_UP, MADE_UP_FOR, MISSES_UNTIL_GIVEN_UP, withReason } from '../../notifications/reasons.ts';
import { makeDeal, type Obstacle, obstacleTo, reasonOf, refusalOf } from '../deal.ts';
import type { Pair } from '../market.ts';
import { amountsOf, pairOf, priceOf } from '../pricing.ts';

interface Execution {
  id: string;
  fxOrderId: string;
  buyAmount: string;
  sellAmount: string;
  fxRate: string;
  feeAmount: string;
  feePercentage: string;
  createdAt: string;
  executionStatus: 'SUCCESSFUL' | 'FAILED';
  errorType?: Obstacle;
}

export interface RecurringOrder extends Pair, Omit<CreateRecurringOrderInput, keyof Pair | 'tradeAmount'> {
  id: string;
  customerId: string;
  requestId?: string;
  status: RecurringFxOrderStatus;
  tradeAmount: string;
  createdAt: string;
  executions: Execution[];
}

declare module '../../frame/domain.ts' {
  interface BankState {
    fxRecurringOrders: RecurringOrder[];
  }
  interface Sources {
    FxRecurringOrder: RecurringOrder;
  }
}

declare module '../../notifications/notify.ts' {
  interface NotificationData {
    FX_RECURRING_ORDER_FAILED: { id: string };
  }
}

const EXECUTION_TIME = 10 * HOUR;
const MAX_EXECUTION_COUNT = 999;
const DAYS_APART = { DAILY: 1, WEEKLY: 7, FORTNIGHTLY: 14 };

export const recurringOrdersOf = (bank: Bank, customerId: string) =>
  bank.state.fxRecurringOrders.filter((order) => order.customerId === customerId);

export function ownRecurringOrder(bank: Bank, customerId: string, orderId: string): RecurringOrder {
  const order = recurringOrdersOf(bank, customerId).find(({ id }) => id === orderId);
  if (!order) throw forbidden('order');
  return order;
}

/** Counted from the first day, so that a short month does not move the later ones. */
export function nextDayOf({ createdAt, executionFrequency, executions: { length } }: RecurringOrder): string {
  const first = addDays(dayOf(createdAt), 1);
  return executionFrequency === 'MONTHLY'
    ? addMonths(first, length)
    : addDays(first, length * DAYS_APART[executionFrequency]);
}

export const nextMomentOf = (order: RecurringOrder) => later(startOfDay(nextDayOf(order)), EXECUTION_TIME);

/** The customer chose a number of exchanges, so one that failed does not count. */
function hasRunOut(order: RecurringOrder): boolean {
  const { endDate, executionCount } = order.expiration;
  if (endDate) return nextDayOf(order) > endDate;
  const made = order.executions.filter(({ executionStatus }) => executionStatus === 'SUCCESSFUL');
  return made.length >= (executionCount ?? Number.POSITIVE_INFINITY);
}

/** What the order comes to at the price of an instant. */
function dealOf(bank: Bank, order: RecurringOrder, at?: string) {
  const price = priceOf(bank, order.customerId, order, { at });
  return { ...order, ...amountsOf(price, order, order.tradeType, order.tradeAmount), rate: price.rate, fee: price.fee };
}

export function draftExecution(bank: Bank, order: RecurringOrder, errorType?: Obstacle): Execution {
  const createdAt = nextMomentOf(order);
  const deal = dealOf(bank, order, createdAt);
  return {
    id: randomUUID(),
    fxOrderId: order.id,
    buyAmount: deal.buyAmount.toFixed(),
    sellAmount: deal.sellAmount.toFixed(),
    fxRate: deal.rate,
    feeAmount: deal.feeAmount.toFixed(),
    feePercentage: Decimal.mul(deal.fee, 100).toFixed(),
    executionStatus: errorType ? 'FAILED' : 'SUCCESSFUL',
    createdAt,
    errorType,
  };
}

export const draftRecurringOrder = (
  bank: Bank,
  customerId: string,
  input: CreateRecurringOrderInput,
): RecurringOrder => ({
  ...input,
  ...pairOf(input),
  id: randomUUID(),
  status: 'OPEN',
  tradeAmount: input.tradeAmount.toFixed(),
  createdAt: bank.clock.now().toISOString(),
  executions: [],
  customerId,
});

export function createRecurringOrder(
  bank: Bank,
  customerId: string,
  requestId: string,
  input: CreateRecurringOrderInput,
) {
  const order = draftRecurringOrder(bank, customerId, input);
  const obstacle = obstacleTo(bank, dealOf(bank, order));
  // The money has to be there on each day of execution, not today.
  if (obstacle && obstacle !== 'INSUFFICIENT_BALANCE') throw refusalOf(obstacle);
  const { endDate, executionCount } = order.expiration;
  const isCountWrong = typeof executionCount === 'number' && (endDate || executionCount > MAX_EXECUTION_COUNT);
  if (isCountWrong || hasRunOut(order)) throw refusalOf('INVALID_EXPIRY');
  bank.state.fxRecurringOrders.push({ ...order, requestId });
  return { id: order.id };
}

/** Cancelling twice does no harm. */
export function cancelRecurringOrder(order: RecurringOrder): RecurringOrder {
  if (order.status === 'COMPLETED') throw refusalOf('NOT_OPEN');
  order.status = 'CANCELLED';
  return order;
}

/** Who asked for a number of exchanges would otherwise be told of failures for ever. The bank's own maintenance is none. */
function hasGivenUp({ expiration, executions }: RecurringOrder): boolean {
  const last = executions.filter(({ errorType }) => errorType !== 'MAINTENANCE').slice(-MISSES_UNTIL_GIVEN_UP);
  const isMissed = ({ executionStatus }: Execution) => executionStatus === 'FAILED';
  return Boolean(expiration.executionCount) && last.length === MISSES_UNTIL_GIVEN_UP && last.every(isMissed);
}

function notifyFailed(bank: Bank, order: RecurringOrder, obstacle: Obstacle) {
  const { id, customerId, sellCurrency, buyCurrency } = order;
  notify(bank, customerId, 'FX_RECURRING_ORDER_FAILED', {
    title: { en: 'Recurring exchange not made', zh: '定期兌換未能執行' },
    body: withReason(
      {
        en: `We couldn’t exchange ${sellCurrency} for ${buyCurrency} today. No money has moved.`,
        zh: `今日未能以 ${sellCurrency} 兌換 ${buyCurrency}，戶口並無扣款。`,
      },
      reasonOf(obstacle),
      order.expiration.executionCount ? (hasGivenUp(order) ? GIVEN_UP : MADE_UP_FOR) : undefined,
    ),
    data: { id },
  });
}

function execute(bank: Bank, order: RecurringOrder) {
  const deal = dealOf(bank, order, nextMomentOf(order));
  const obstacle = obstacleTo(bank, deal);
  if (!obstacle) makeDeal(bank, deal, { conversionTransactionType: 'RECURRING_ORDER', orderId: order.id });
  order.executions.push(draftExecution(bank, order, obstacle));
  if (obstacle) notifyFailed(bank, order, obstacle);
  if (hasRunOut(order)) order.status = 'COMPLETED';
  else if (hasGivenUp(order)) order.status = 'CANCELLED';
}

function movesOf(bank: Bank, order: RecurringOrder): Transfer[] {
  const deal = dealOf(bank, order);
  const obstacle = obstacleTo(bank, deal);
  if (obstacle && obstacle !== 'INSUFFICIENT_BALANCE') return [];
  return [
    { from: deal.fromAccountId, to: BankAccounts.exchange, unit: deal.sellCurrency, amount: deal.sellAmount },
    { from: BankAccounts.exchange, to: deal.toAccountId, unit: deal.buyCurrency, amount: deal.buyAmount },
  ];
}

export const dueRecurringOrders = (bank: Bank): DueWork[] =>
  shortLast(
    bank,
    bank.state.fxRecurringOrders
      .filter(({ status }) => status === 'OPEN')
      .map((order) => ({
        at: nextMomentOf(order),
        run: () => execute(bank, order),
        moves: () => movesOf(bank, order),
        // Its price is worked out only when it is due.
        get debit() {
          const { fromAccountId, sellCurrency, sellAmount } = dealOf(bank, order, this.at);
          return { from: fromAccountId, unit: sellCurrency, amount: sellAmount };
        },
      })),
  );
