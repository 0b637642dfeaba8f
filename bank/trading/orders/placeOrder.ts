import { randomUUID } from 'node:crypto';
import { Decimal } from 'decimal.js';
import type { Execution } from '../../activities/executePayment.ts';
import { BankAccounts, balanceOf, placeHold, releaseHold } from '../../activities/ledger.ts';
import type { Customer } from '../../customer/customer.ts';
import type { Bank } from '../../frame/bank.ts';
import type {
  InvestmentOrderDirection,
  InvestmentOrderTerm,
  InvestmentOrderType,
} from '../../frame/schema.generated.ts';
import { later, MINUTE, SECOND } from '../../frame/time.ts';
import { cashAccountOf } from '../../investments/cash/cashAccount.ts';
import { findInstrument, searchWordsOf } from '../../investments/instruments/catalogue.ts';
import { priceOf } from '../../investments/instruments/prices.ts';
import { checkMayTrade } from '../../investments/permissions/permissions.ts';
import { type Tier, tierOf } from '../../investments/tiers/tierFees.ts';
import { holdUnits, releaseUnits } from '../holdings/holdings.ts';
import { noteOrder } from '../holdings/trade.ts';
import { isOpen } from '../market/hours.ts';
import { sessionDayFrom } from '../market/orderDays.ts';
import { findVirtualAsset } from '../virtualAssets/assets.ts';
import { allowedExposureOf } from '../virtualAssets/exposure.ts';
import { checkVirtualAssetOrder } from '../virtualAssets/orderRules.ts';
import { checkMeans, checkTerms } from './checkOrder.ts';
import { totalOfFees } from './fees.ts';
import { costOf, openCostOf } from './orderCost.ts';
import { instrumentOfOrder, type Order, orderRefusal, unexecutedOf } from './orders.ts';

/** How long a preview can be confirmed. */
const PREVIEW_LIFE = 15 * MINUTE;
/** By how much the market may have moved against the customer since the review: they read "slightly different". */
export const MOST_SLIPPAGE = '0.005';
/** How long the market takes to carry out a market order. */
const EXECUTION_TIME = 3 * SECOND;

/** By which the page of a plan for one stock, or for a basket, finds what it has bought. */
const PLAN_FIELDS = ['INVESTMENT_STOCK_TRADING_RECURRING_RULE_ID', 'INVESTMENT_BASKET_ORDER_RULE_ID'];

export interface OrderDraft {
  ric: string;
  direction: InvestmentOrderDirection;
  type: InvestmentOrderType;
  quantity: Decimal;
  limit?: Decimal | null;
  isOddLot?: boolean | null;
  term?: InvestmentOrderTerm | null;
  expiryDate?: string | null;
  accountId?: string;
  ruleId?: string;
  agreedTier?: Tier;
}

export function draftOrder(bank: Bank, customerId: string, draft: OrderDraft): Order {
  const { direction, type, quantity, limit, isOddLot, term, accountId, ruleId, agreedTier } = draft;
  const instrument = findInstrument(draft.ric);
  if (!instrument) throw orderRefusal('TYPE_NOT_OFFERED');
  const now = bank.clock.now().toISOString();
  const isGoodTillDate = type === 'LIMIT' && term === 'GTD';
  return {
    id: randomUUID(),
    customerId,
    ric: instrument.ric,
    direction,
    type,
    isOddLot: isOddLot ?? false,
    createdAt: now,
    quotedPrice: priceOf(bank, instrument.ric).toFixed(),
    status: 'PENDING_CONFIRMATION',
    quantity: quantity.toFixed(),
    limit: type === 'LIMIT' ? limit?.toFixed() : undefined,
    term: type === 'LIMIT' ? (term ?? 'DAY') : undefined,
    expiryDate: (isGoodTillDate && draft.expiryDate) || sessionDayFrom(instrument.market, now),
    executedQuantity: '0',
    executedAmount: '0',
    fees: [],
    agreedTier,
    accountId,
    ruleId,
  };
}

function check(bank: Bank, customer: Customer, order: Order) {
  checkMayTrade(bank, customer, { side: order.direction, ric: order.ric });
  checkTerms(bank, order);
  if (findVirtualAsset(order.ric)) {
    checkVirtualAssetOrder(bank, customer, {
      ric: order.ric,
      side: order.direction,
      type: order.type,
      quantity: new Decimal(order.quantity),
      price: new Decimal(order.limit ?? order.quotedPrice),
      isByPlan: order.ruleId !== undefined,
    });
  }
  checkMeans(bank, order);
}

/** Moves nothing yet. Previews that nobody confirmed in time are forgotten. */
export function previewOrder(bank: Bank, customer: Customer, draft: OrderDraft): Order {
  const order = draftOrder(bank, customer.id, draft);
  check(bank, customer, order);
  order.reviewed = { price: order.quotedPrice, fees: totalOfFees(costOf(bank, order).fees).toFixed() };
  const oldest = later(bank.clock.now(), -PREVIEW_LIFE);
  bank.state.investmentOrders = bank.state.investmentOrders.filter(
    ({ status, createdAt }) => status !== 'PENDING_CONFIRMATION' || createdAt > oldest,
  );
  bank.state.investmentOrders.push(order);
  return order;
}

/** An open purchase holds its cash, an open sale its shares. */
export function holdMeans(bank: Bank, order: Order): void {
  const { customerId, ric, direction } = order;
  if (direction === 'SELL') {
    order.holdId = holdUnits(bank, customerId, ric, unexecutedOf(order));
    return;
  }
  const from = order.accountId ?? cashAccountOf(bank, customerId).id;
  const { currency: unit } = instrumentOfOrder(order);
  const amount = Decimal.min(openCostOf(bank, order), balanceOf(bank, from, unit));
  order.holdId = placeHold(bank, { from, to: BankAccounts.markets, unit, amount });
}

export function releaseMeans(bank: Bank, order: Order): void {
  if (!order.holdId) return;
  if (order.direction === 'SELL') releaseUnits(bank, order.holdId);
  else releaseHold(bank, order.holdId);
  order.holdId = undefined;
}

export const asTrade = (order: Order, quantity: Decimal.Value, amount: Decimal.Value, fees: Decimal.Value) => ({
  customerId: order.customerId,
  side: order.direction,
  ric: order.ric,
  quantity,
  currency: instrumentOfOrder(order).currency,
  amount,
  fees,
  accountId: order.accountId,
});

/** Puts an order on the market that has been checked. */
export function openOrder(bank: Bank, order: Order): void {
  order.agreedTier ??= tierOf(bank, order.customerId);
  holdMeans(bank, order);
  const { amount, total } = costOf(bank, order);
  const activity = noteOrder(bank, asTrade(order, order.quantity, amount, total.minus(amount).abs()), {
    __typename: 'ActivityInvestmentOrder',
    customerId: order.customerId,
    category: instrumentOfOrder(order).market === 'DA' ? 'InvestDigitalAssetTrading' : 'InvestStockTrading',
    movement: order.direction === 'BUY' ? 'DEBIT' : 'CREDIT',
    originalId: order.id,
    customFields: order.ruleId
      ? PLAN_FIELDS.map((keyString) => ({ keyString, fieldValue: order.ruleId ?? '' }))
      : undefined,
    keywords: searchWordsOf(order.ric),
  });
  order.status = 'CONFIRMED';
  order.activityId = activity.id;
  order.sentAt = later(bank.clock.now(), EXECUTION_TIME);
  if (findVirtualAsset(order.ric)) order.allowedExposure = allowedExposureOf(bank, order.customerId).toFixed();
  order.hasFirmQuote = order.type === 'MARKET' && isOpen(bank, instrumentOfOrder(order).market);
  if (!bank.state.investmentOrders.includes(order)) bank.state.investmentOrders.push(order);
}

/** Sends a previewed order, or a plan's, to the market. */
export function sendOrder({ bank, customer, pending }: Execution, order: Order, requestId?: string): void {
  check(bank, customer, order);
  openOrder(bank, order);
  order.requestId = requestId;
  order.isRejected = pending?.isRejected;
  if (pending) order.sentAt = pending.until;
}

/** A market order gets the price of this moment. One that has become worse than its review has to be reviewed again. */
function bringUpToDate(bank: Bank, order: Order) {
  const { ric, type, direction, term, expiryDate, reviewed } = order;
  const now = bank.clock.now();
  if (!reviewed || order.createdAt <= later(now, -PREVIEW_LIFE)) throw orderRefusal('PREVIEW_EXPIRED');
  const { market } = instrumentOfOrder(order);
  if (term === 'DAY' && expiryDate !== sessionDayFrom(market, now.toISOString())) throw orderRefusal('DAY_IS_OVER');
  const { fees } = costOf(bank, { ...order, quotedPrice: reviewed.price });
  if (totalOfFees(fees).gt(reviewed.fees)) throw orderRefusal('FEES_ROSE');
  if (type === 'LIMIT') return;

  const price = priceOf(bank, ric);
  const worsening = price.minus(reviewed.price).times(direction === 'BUY' ? 1 : -1);
  if (worsening.gt(Decimal.mul(reviewed.price, MOST_SLIPPAGE))) throw orderRefusal('PREVIEW_EXPIRED');
  order.quotedPrice = price.toFixed();
}

/** Confirming an order again changes nothing. */
export function confirmOrder(execution: Execution, order: Order, requestId: string): { id: string } {
  if (order.status !== 'PENDING_CONFIRMATION') return { id: order.id };
  bringUpToDate(execution.bank, order);
  sendOrder(execution, order, requestId);
  return { id: order.id };
}
