import { randomUUID } from 'node:crypto';
import { Decimal } from 'decimal.js';
import { BankError, forbidden } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import type { DueWork } from '../../frame/domain.ts';
import type { CreateLimitOrderInput, FxInputType, FxLimitOrderStatus } from '../../frame/schema.generated.ts';
import { addDays, startOfDay } from '../../frame/time.ts';
import { notify } from '../../notifications/notify.ts';
import { withReason } from '../../notifications/reasons.ts';
import { type Deal, makeDeal, type Obstacle, obstacleTo, reasonOf, refusalOf } from '../deal.ts';
import { momentOfRates } from '../market.ts';
import { amountsOf, pairOf, priceOf } from '../pricing.ts';

interface LimitOrder extends Deal {
  id: string;
  requestId?: string;
  status: FxLimitOrderStatus;
  inputType: FxInputType;
  expiry: string;
  createdAt: string;
  activityId?: string;
  failureReason?: Obstacle;
}

declare module '../../frame/domain.ts' {
  interface BankState {
    fxLimitOrders: LimitOrder[];
  }
  interface Sources {
    FxLimitOrder: LimitOrder;
  }
}

declare module '../../notifications/notify.ts' {
  interface NotificationData {
    FX_LIMIT_ORDER_ENDED: { id: string };
  }
}

const ENDINGS = {
  SUCCESSFUL: { en: 'was executed', zh: '已執行' },
  ON_ERROR: { en: 'couldn’t be executed. No money has moved', zh: '未能執行，戶口並無扣款' },
  EXPIRED: { en: 'has expired. No money has moved', zh: '已到期，戶口並無扣款' },
};

const MAX_OPEN_ORDERS = 10;

const isOpen = ({ status }: LimitOrder) => status === 'ACTIVE' || status === 'IN_EXECUTION';

export const limitOrdersOf = (bank: Bank, customerId: string) =>
  bank.state.fxLimitOrders
    .filter((order) => order.customerId === customerId)
    .reverse()
    .sort((a, b) => b.createdAt.localeCompare(a.createdAt));

export function ownLimitOrder(bank: Bank, customerId: string, orderId: string): LimitOrder {
  const order = limitOrdersOf(bank, customerId).find(({ id }) => id === orderId);
  if (!order) throw forbidden('order');
  return order;
}

export function draftLimitOrder(bank: Bank, customerId: string, input: CreateLimitOrderInput): LimitOrder {
  const { fromAccountId, toAccountId, inputType, expiry } = input;
  const pair = pairOf(input);
  const rate = input.targetRate.toFixed();
  const { sellAmount, buyAmount } = amountsOf({ rate, fee: '0' }, pair, inputType, input.amount);
  return {
    ...pair,
    id: randomUUID(),
    status: 'ACTIVE',
    createdAt: bank.clock.now().toISOString(),
    sellAmount: sellAmount.toFixed(),
    buyAmount: buyAmount.toFixed(),
    customerId,
    fromAccountId,
    toAccountId,
    inputType,
    rate,
    expiry,
  };
}

/** A target has no fee beside it, so it is held against the rate that has the bank's margin in it. */
const livePriceOf = (bank: Bank, order: LimitOrder) =>
  priceOf(bank, order.customerId, order, { pricingMode: 'MARKUP' }).rate;

const isMet = (bank: Bank, order: LimitOrder) => new Decimal(livePriceOf(bank, order)).lte(order.rate);

export function createLimitOrder(bank: Bank, customerId: string, requestId: string, input: CreateLimitOrderInput) {
  if (input.targetRate.lte(0)) throw refusalOf('INVALID_TARGET');
  const order = draftLimitOrder(bank, customerId, input);
  const obstacle = obstacleTo(bank, order);
  if (obstacle) throw refusalOf(obstacle);
  if (order.expiry < bank.clock.today()) throw refusalOf('INVALID_EXPIRY');
  if (isMet(bank, order)) throw new BankError('ERR_FXTRD_102', 'The live rate is as good as the target already.');
  if (limitOrdersOf(bank, customerId).filter(isOpen).length >= MAX_OPEN_ORDERS) {
    throw new BankError('ERR_FXTRD_101', 'Too many open orders.');
  }
  bank.state.fxLimitOrders.push({ ...order, requestId });
  return { id: order.id };
}

/** Cancelling twice does no harm. */
export function cancelLimitOrder(order: LimitOrder): LimitOrder {
  if (order.status !== 'ACTIVE' && order.status !== 'CANCELLED') throw refusalOf('NOT_OPEN');
  order.status = 'CANCELLED';
  return order;
}

function end(bank: Bank, order: LimitOrder, status: keyof typeof ENDINGS) {
  const { id, customerId, sellCurrency, buyCurrency } = order;
  order.status = status;
  notify(bank, customerId, 'FX_LIMIT_ORDER_ENDED', {
    title: { en: 'Target price order', zh: '目標價指示' },
    body: withReason(
      {
        en: `Your order to exchange ${sellCurrency} for ${buyCurrency} ${ENDINGS[status].en}.`,
        zh: `你以 ${sellCurrency} 兌換 ${buyCurrency} 的指示${ENDINGS[status].zh}。`,
      },
      order.failureReason && reasonOf(order.failureReason),
    ),
    data: { id },
  });
}

/** At the target, or at the live rate if that is better. The amount that the customer named stays. */
function dealOf(bank: Bank, order: LimitOrder): Deal {
  const { inputType } = order;
  const rate = Decimal.min(order.rate, livePriceOf(bank, order)).toFixed();
  const named = inputType === 'SELL' ? order.sellAmount : order.buyAmount;
  const { sellAmount, buyAmount } = amountsOf({ rate, fee: '0' }, order, inputType, named);
  return { ...order, rate, sellAmount: sellAmount.toFixed(), buyAmount: buyAmount.toFixed() };
}

function execute(bank: Bank, order: LimitOrder) {
  const deal = dealOf(bank, order);
  order.failureReason = obstacleTo(bank, deal);
  if (order.failureReason) return end(bank, order, 'ON_ERROR');
  order.activityId = makeDeal(bank, deal, { conversionTransactionType: 'LIMIT_ORDER', orderId: order.id }).id;
  Object.assign(order, { sellAmount: deal.sellAmount, buyAmount: deal.buyAmount });
  end(bank, order, 'SUCCESSFUL');
}

export function* dueLimitOrders(bank: Bank): Iterable<DueWork> {
  for (const order of bank.state.fxLimitOrders) {
    if (order.status !== 'ACTIVE') continue;

    yield { at: startOfDay(addDays(order.expiry, 1)), run: () => end(bank, order, 'EXPIRED') };
    // An order waits out the maintenance, rather than fail for it.
    if (isMet(bank, order) && obstacleTo(bank, order) !== 'MAINTENANCE') {
      yield { at: momentOfRates(bank, order.createdAt), run: () => execute(bank, order) };
    }
  }
}
