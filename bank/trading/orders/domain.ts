/*
 * Ties orders to the API: it estimates costs and quantities, previews, confirms, changes and
 * cancels orders, and turns the stored order into the fields a client reads. The rules, sums and
 * trades come from the neighbouring modules; the resolvers find the current customer's own order,
 * call them in turn and convert stored strings to decimals and money. Confirming and changing run
 * through executePayment with the client's request id, while previews, estimates and cancelling do
 * not. The domain also reports open orders to the rest of the bank, and hands over dueOrders as
 * the work that time brings.
 */
import { Decimal } from 'decimal.js';
import { executePayment } from '../../activities/executePayment.ts';
import { balanceOf } from '../../activities/ledger.ts';
import { currentCustomer } from '../../customer/customer.ts';
import type { Bank } from '../../frame/bank.ts';
import type { Context, Domain } from '../../frame/domain.ts';
import type { EstimateOrderCostInput, EstimateOrderQuantityInput } from '../../frame/schema.generated.ts';
import { findCashAccount } from '../../investments/cash/cashAccount.ts';
import { findInstrument } from '../../investments/instruments/catalogue.ts';
import { priceOf } from '../../investments/instruments/prices.ts';
import { purchaseOf } from '../../investments/permissions/endOfBuying.ts';
import { availableOf } from '../holdings/holdings.ts';
import { sessionDayFrom } from '../market/orderDays.ts';
import { cancelOrder, changedOrder, modifyOrder } from './changeOrder.ts';
import { checkTerms, MAX_LOTS } from './checkOrder.ts';
import { dueOrders, endOrder } from './execution.ts';
import { type Fee, totalOfFees } from './fees.ts';
import { affordableQuantity, type Cost, costOf, costOfRest, openCostOf, quantityFor } from './orderCost.ts';
import {
  instrumentOfOrder,
  isOpenOrder,
  type Order,
  orderRefusal,
  ordersOf,
  ownOrder,
  unexecutedOf,
} from './orders.ts';
import { confirmOrder, draftOrder, MOST_SLIPPAGE, previewOrder } from './placeOrder.ts';
import { seedOrders } from './seed.ts';

declare module '../../frame/domain.ts' {
  interface Sources {
    InvestmentOrder: Order;
  }
}

declare module '../../activities/kinds.ts' {
  interface ActivityKinds {
    /** Its `originalId` is the order's id. */
    ActivityInvestmentOrder: { customFields?: { keyString: string; fieldValue: string }[] };
  }
}

/**
 * Amounts are stored without a currency; it comes from the order's instrument.
 */
const moneyOf = (order: Order, amount: Decimal.Value) => ({
  amount: new Decimal(amount),
  currency: instrumentOfOrder(order).currency,
});

const feeTotalOf = (order: Order, fees: readonly Fee[]) => ({
  totalAmount: moneyOf(order, totalOfFees(fees)),
  fees: fees.map(({ name, amount }) => ({ name, amount: moneyOf(order, amount) })),
});

/** An estimate until a part has traded, and what that has cost from then on. */
const figuresOf = (bank: Bank, order: Order): Pick<Cost, 'amount' | 'fees'> =>
  Number(order.executedQuantity) === 0 && (order.status === 'PENDING_CONFIRMATION' || isOpenOrder(order))
    ? costOf(bank, order)
    : { amount: new Decimal(order.executedAmount), fees: order.fees };

/**
 * Prices either a change to an existing order, when an order id is given, or a new order that is
 * drafted from the input. Both take the same path from there: check the terms, then cost what is
 * still to trade.
 */
function estimateCost(context: Context, { orderId, sharesQuantity, priceLimit, ...input }: EstimateOrderCostInput) {
  const { bank } = context;
  const { id: customerId } = currentCustomer(context);
  const current = orderId ? ownOrder(bank, customerId, orderId) : undefined;
  // For an existing order the input counts the shares still open, while an order's quantity
  // includes those traded. With 200 traded and 300 asked for, the quantity becomes 500 and the
  // rest is 300 again. The spread makes a copy, so the estimate leaves the stored order untouched.
  const order = current
    ? {
        ...current,
        agreedTier: undefined,
        quantity: sharesQuantity.plus(current.executedQuantity).toFixed(),
        limit: priceLimit?.toFixed() ?? current.limit,
      }
    : draftOrder(bank, customerId, {
        ric: input.ric,
        direction: input.orderDirection,
        type: input.orderType,
        quantity: sharesQuantity,
        limit: priceLimit,
        isOddLot: input.isOddLotOrder,
      });
  // An estimate is given no expiry date, and as a DAY order it passes the expiry check without
  // one.
  checkTerms(bank, { ...order, term: 'DAY' });

  const { amount, fees, total } = costOfRest(bank, order);
  // What the change adds to the cost of the open part, negative when it makes it cheaper. A new
  // order has nothing to compare with and gets no delta.
  const delta = current && total.minus(openCostOf(bank, current));
  return {
    estimatedCost: moneyOf(order, amount),
    estimatedFees: feeTotalOf(order, fees),
    totalEstimatedCost: moneyOf(order, total),
    totalDeltaCost: delta && moneyOf(order, delta),
    tradingDay: sessionDayFrom(instrumentOfOrder(order).market, bank.clock.now().toISOString()),
  };
}

/** All the cash would no longer do for a market order once the price has risen a little. */
function spendable(context: Context, { ric, orderType, amount }: EstimateOrderQuantityInput): Decimal {
  const { bank } = context;
  const account = findCashAccount(bank, currentCustomer(context).id);
  // A limit order cannot cost more per share than its limit, so it needs no margin. Without a cash
  // account there is no balance to cap the amount by.
  if (orderType === 'LIMIT' || !account) return amount;
  const cash = balanceOf(bank, account.id, instrumentOfOrder({ ric }).currency);
  // Were the margin 5%, a balance of 1,050 would allow 1,000, so an amount of 1,020 is cut to
  // 1,000 and one of 900 stays as it is.
  return Decimal.min(amount, cash.div(Decimal.add(1, MOST_SLIPPAGE)));
}

export const investmentOrders: Domain = {
  name: 'investmentOrders',
  // Orders alone do not make a customer invested; they report here just whether one is still open.
  investmentsOf: (bank, customerId) => ({
    isInvested: false,
    hasOpenOrders: ordersOf(bank, customerId).some(isOpenOrder),
  }),
  // Lists the open purchases that stand in the way when the right to buy ends, each with a
  // function that cancels it. Sales are left out, and so is any other kind of dependence.
  dependents: (bank, { kind, customerId }) =>
    ordersOf(bank, customerId)
      .filter((order) => kind === 'buying' && isOpenOrder(order) && order.direction === 'BUY')
      .map((order) => purchaseOf(customerId, order.ric, () => endOrder(bank, order, 'CANCELLED'))),
  schema: new URL('./schema.graphql', import.meta.url),
  seed: seedOrders,
  dueWork: dueOrders,
  resolvers: {
    Query: {
      investmentFeatureFlags: () => ({ orderModificationEnabled: true }),
      // Searches the customer's own orders, so an id that belongs to somebody else finds nothing.
      investmentOrder: (_, { id }, context) =>
        ordersOf(context.bank, currentCustomer(context).id).find((order) => order.id === id),
      investmentOrderOfRequest: (_, { requestId }, context) =>
        ordersOf(context.bank, currentCustomer(context).id).find((order) => order.requestId === requestId),
      estimateOrderCost: (_, { input }, context) => estimateCost(context, input),
      estimateOrderQuantity(_, { input }, context) {
        const instrument = findInstrument(input.ric);
        if (!instrument) throw orderRefusal('TYPE_NOT_OFFERED');
        const { bank } = context;
        const price = input.priceLimit ?? priceOf(bank, instrument.ric);
        // A price of zero or less gives no quantity for an amount, so it is refused before any
        // sizing.
        if (price.lte(0)) throw orderRefusal('PRICE_OUT_OF_RANGE');
        const sizing = { instrument, direction: input.orderDirection, price };
        const sharesQuantity = input.includesFees
          ? affordableQuantity(bank, currentCustomer(context).id, sizing, spendable(context, input))
          : quantityFor(sizing, input.amount);
        // The same ceiling as in checkTerms, so a quantity proposed here does not fail there for
        // its number of lots. With lots of 100 the most is 300,000 shares.
        if (instrument.market === 'HK' && sharesQuantity.div(instrument.lotSize).gt(MAX_LOTS)) {
          throw orderRefusal('QUANTITY_OUT_OF_RANGE');
        }
        return { sharesQuantity };
      },
      investmentStockSellingPowerV2(_, { input }, context) {
        // A known instrument gives its ric as the catalogue spells it; an unknown one is looked up
        // as it came.
        const ric = findInstrument(input.ric)?.ric ?? input.ric;
        return { sellingPower: availableOf(context.bank, currentCustomer(context).id, ric) };
      },
    },
    Mutation: {
      createInvestmentOrderV2: (_, { input }, context) =>
        previewOrder(context.bank, currentCustomer(context), {
          ric: input.ric,
          direction: input.orderDirection,
          type: input.orderType,
          quantity: input.sharesQuantity,
          limit: input.priceLimit?.amount,
          isOddLot: input.isOddLotOrder,
          term: input.orderTerm,
          expiryDate: input.expiryDate,
        }),
      async confirmInvestmentOrder(_, { input }, context) {
        const { bank } = context;
        const order = ownOrder(bank, currentCustomer(context).id, input.orderId);
        // The order is found first, since the payment needs its amount. The id that comes back
        // then leads to the order as it stands after the execution.
        const { id } = await executePayment(context, {
          operation: 'confirmInvestmentOrder',
          requestId: input.requestId,
          amount: costOf(bank, order).amount,
          knownRefusal: () => orderRefusal('DECLINED'),
          execute: (execution) => confirmOrder(execution, order, input.requestId),
        });
        return ownOrder(bank, currentCustomer(context).id, id);
      },
      async modifyInvestmentOrder(_, { input }, context) {
        const order = ownOrder(context.bank, currentCustomer(context).id, input.orderId);
        await executePayment(context, {
          operation: 'modifyInvestmentOrder',
          requestId: input.requestId,
          amount: null,
          knownRefusal: () => orderRefusal('DECLINED'),
          // The changed copy is worked out here, not before executePayment, so that it starts from
          // the order as it is when the change takes effect. Nothing is awaited between the
          // comparisons and modifyOrder, so the order cannot change in between.
          execute({ bank, customer }) {
            const changed = changedOrder(bank, order, input);
            // A part may have traded, and another phone may have changed the order.
            const areSharesOther = input.reviewedShares?.eq(unexecutedOf(changed)) === false;
            // A value the client did not send gives undefined, not false, and so is not compared.
            const isLimitOther = input.reviewedLimit?.eq(changed.limit ?? 0) === false;
            if (areSharesOther || isLimitOther) throw orderRefusal('CHANGED_SINCE');
            // Lower fees than reviewed go through: with 50 reviewed, 49 passes and 50.01 is
            // refused.
            if (input.reviewedFees?.lt(totalOfFees(costOfRest(bank, changed).fees))) throw orderRefusal('FEES_ROSE');
            // A DAY order takes the session that is on or comes next. If the customer reviewed it
            // before the close and sends it after, the day has moved on and they must look again.
            // Without a reviewed day the date is compared with itself and passes.
            if (changed.term === 'DAY' && changed.expiryDate !== (input.reviewedDay ?? changed.expiryDate)) {
              throw orderRefusal('DAY_IS_OVER');
            }
            modifyOrder(bank, customer, order, changed);
            return { id: order.id };
          },
        });
        // modifyOrder writes into this same object, so it already shows the new terms.
        return order;
      },
      cancelInvestmentOrder: (_, { orderId }, context) =>
        cancelOrder(context.bank, ownOrder(context.bank, currentCustomer(context).id, orderId)),
    },
    InvestmentOrder: {
      instrument: instrumentOfOrder,
      orderDirection: ({ direction }) => direction,
      orderType: ({ type }) => type,
      orderTerm: ({ term }) => term,
      // The expiry of a market order is kept from the client, in line with dueOrders, which lets
      // limit orders alone expire.
      expiryDate: ({ expiryDate, type }) => (type === 'LIMIT' ? expiryDate : null),
      sharesQuantity: ({ quantity }) => new Decimal(quantity),
      executedQuantity: ({ executedQuantity }) => new Decimal(executedQuantity),
      unexecutedQuantity: unexecutedOf,
      exchangeSharePrice: ({ quotedPrice }) => new Decimal(quotedPrice),
      priceLimit: (order) => (order.limit ? moneyOf(order, order.limit) : null),
      averagePrice: ({ averagePrice }) => (averagePrice ? new Decimal(averagePrice) : null),
      currency: (order) => instrumentOfOrder(order).currency,
      estimatedCost: (order, _, { bank }) => moneyOf(order, figuresOf(bank, order).amount),
      estimatedFees: (order, _, { bank }) => feeTotalOf(order, figuresOf(bank, order).fees),
      // Worked out afresh from the open part, not read from the hold. A sale holds shares instead
      // of cash, so it shows no amount.
      heldAmount: (order, _, { bank }) =>
        isOpenOrder(order) && order.direction === 'BUY' ? moneyOf(order, openCostOf(bank, order)) : null,
    },
    ActivityInvestmentOrder: {
      investmentOrder: ({ customerId, originalId }, _, { bank }) => ownOrder(bank, customerId, originalId),
    },
  },
};
