import { Decimal } from 'decimal.js';
import type { Activity } from '../../activities/activities.ts';
import { balanceOf, canAfford, sum, type Transfer } from '../../activities/ledger.ts';
import type { Wording } from '../../content/DomainContent.ts';
import type { Customer } from '../../customer/customer.ts';
import { invalidInput } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import type { InvestmentRuleProductType } from '../../frame/schema.generated.ts';
import { findFund } from '../../funds/catalogue.ts';
import { checkFundPlan, subscribeByPlan } from '../../funds/orders.ts';
import { canBePlanned, findInstrument, type Market } from '../../investments/instruments/catalogue.ts';
import { priceOf } from '../../investments/instruments/prices.ts';
import { checkMayTrade } from '../../investments/permissions/permissions.ts';
import { groupAsBasketOrder, noteBasketOrder } from '../baskets/basketOrders.ts';
import { checkBasketAmount, ownBasket, splitAmount, templateOf } from '../baskets/baskets.ts';
import { totalOfFees } from '../orders/fees.ts';
import { costOf, openCostOf, quantityFor } from '../orders/orderCost.ts';
import { type Order, orderRefusal } from '../orders/orders.ts';
import { draftOrder, sendOrder } from '../orders/placeOrder.ts';
import { findVirtualAsset } from '../virtualAssets/assets.ts';
import { checkVirtualAssetPlan } from '../virtualAssets/orderRules.ts';
import type { Plan } from './plans.ts';

export interface PlanProduct {
  /** Its trading days are the plan's. */
  market: Market;
  /** Refuses a plan that could not run as things are, but for the cash. */
  check(bank: Bank, customer: Customer, plan: Plan): void;
  /** What one purchase comes to at today's prices, fees included. */
  costOf(bank: Bank, customer: Customer, plan: Plan): Decimal;
  /** One purchase. Throws the refusal that it meets. */
  run(bank: Bank, customer: Customer, plan: Plan): void;
  /** The record of an order that buys once, and whose money has been set aside. */
  note?(bank: Bank, plan: Plan, cost: Transfer): Activity;
}

const MIN_STOCK_AMOUNT = 10;
/** More than the smallest fractions of a basket's shares are worth, in US dollars. */
const ROUNDING = 1;

type Payer = Partial<Pick<Plan, 'id' | 'accountId' | 'agreedTier'>>;

function draftPurchase(bank: Bank, customer: Customer, plan: Payer, ric: string, amount: Decimal): Order {
  const instrument = findInstrument(ric);
  if (!instrument) throw invalidInput(`There is no instrument ${ric}.`);
  const quantity = quantityFor({ instrument, direction: 'BUY', price: priceOf(bank, ric) }, amount);
  return draftOrder(bank, customer.id, {
    ric,
    direction: 'BUY',
    type: 'MARKET',
    quantity,
    accountId: plan.accountId,
    ruleId: plan.id,
    agreedTier: plan.agreedTier,
  });
}

/** The fees that come on top of what a purchase puts into each security. */
export const feesOnParts = (
  bank: Bank,
  customer: Customer,
  parts: readonly { ric: string; amount: Decimal }[],
): Decimal =>
  sum(parts.map(({ ric, amount }) => totalOfFees(costOf(bank, draftPurchase(bank, customer, {}, ric, amount)).fees)));

const costOfOne: PlanProduct['costOf'] = (bank, customer, { productCode: ric, ...plan }) => {
  const amount = new Decimal(plan.amount);
  return amount.plus(feesOnParts(bank, customer, [{ ric, amount }]));
};

/** Buys for a fixed amount; fees come on top. */
const buyFor = (bank: Bank, customer: Customer, plan: Plan, ric: string, amount: Decimal): void =>
  sendOrder({ bank, customer }, draftPurchase(bank, customer, plan, ric, amount));

const usStocks: PlanProduct = {
  market: 'US',
  check(bank, customer, { productCode, amount, currency }) {
    const instrument = findInstrument(productCode);
    if (instrument?.market !== 'US' || currency !== 'USD') throw invalidInput('Only US stocks can be bought by plan.');
    if (!canBePlanned(instrument)) throw orderRefusal(instrument.isSuspended ? 'SUSPENDED' : 'TYPE_NOT_OFFERED');
    if (new Decimal(amount).lt(MIN_STOCK_AMOUNT)) throw orderRefusal('AMOUNT_TOO_SMALL');
    checkMayTrade(bank, customer, { side: 'BUY', ric: instrument.ric });
  },
  costOf: costOfOne,
  run: (bank, customer, plan) => buyFor(bank, customer, plan, plan.productCode, new Decimal(plan.amount)),
};

const funds: PlanProduct = {
  market: 'HK',
  check: (bank, customer, { productCode: isin, amount, currency, accountId }) =>
    checkFundPlan(bank, customer.id, { isin, amount, currency, accountId }),
  // The fee is taken out of the amount.
  costOf: (_, __, { amount }) => new Decimal(amount),
  run: (bank, customer, { id: ruleId, productCode: isin, amount, currency, accountId }) =>
    void subscribeByPlan(bank, customer.id, { isin, amount, currency, accountId, ruleId }),
};

const virtualAssets: PlanProduct = {
  market: 'DA',
  check(bank, customer, { productCode: ric, amount, currency }) {
    if (!findVirtualAsset(ric) || currency !== 'USD') throw invalidInput('There is no such virtual asset.');
    checkMayTrade(bank, customer, { side: 'BUY', ric });
    checkVirtualAssetPlan(bank, customer, { ric, amount: new Decimal(amount) });
  },
  costOf: costOfOne,
  run: (bank, customer, plan) => buyFor(bank, customer, plan, plan.productCode, new Decimal(plan.amount)),
};

const baskets: PlanProduct = {
  market: 'US',
  check(bank, customer, { productCode, amount, currency }) {
    const basket = ownBasket(bank, customer.id, productCode);
    if (currency !== 'USD') throw invalidInput('Baskets are bought for US dollars.');
    checkBasketAmount(basket, new Decimal(amount));
    for (const { ric } of basket.allocations) checkMayTrade(bank, customer, { side: 'BUY', ric });
  },
  costOf(bank, customer, { productCode, amount }) {
    const parts = splitAmount(ownBasket(bank, customer.id, productCode), new Decimal(amount));
    return feesOnParts(bank, customer, parts).plus(amount);
  },
  note: (bank, plan, cost) =>
    noteBasketOrder(bank, plan.customerId, ownBasket(bank, plan.customerId, plan.productCode), plan, cost),
  run(bank, customer, plan) {
    const basket = ownBasket(bank, customer.id, plan.productCode);
    const draft = (total: Decimal) =>
      splitAmount(basket, total).map(({ ric, amount }) => draftPurchase(bank, customer, plan, ric, amount));
    const costOfAll = (orders: readonly Order[]) => sum(orders.map((order) => openCostOf(bank, order)));

    let orders = draft(new Decimal(plan.amount));
    const missing = costOfAll(orders).minus(balanceOf(bank, plan.accountId, 'USD'));
    // Shares that have become cheaper are more shares, with higher fees than were set aside.
    if (plan.frequency === 'ONE_TIME' && missing.gt(0)) {
      orders = draft(Decimal.sub(plan.amount, missing).minus(ROUNDING));
    }
    // The whole basket or nothing.
    if (!canAfford(bank, plan.accountId, 'USD', costOfAll(orders))) throw orderRefusal('INSUFFICIENT_CASH');
    for (const order of orders) sendOrder({ bank, customer }, order);
    const placed = orders.flatMap(({ activityId }) => activityId ?? []);
    groupAsBasketOrder(bank, basket, plan, placed);
  },
};

/** What a plan buys, for messages about it. */
export function nameOf(bank: Bank, { customerId, productType, productCode }: Plan): Wording {
  if (productType === 'FUND_EXCLUSIVE') return findFund(productCode).group;
  if (productType === 'BASKET') {
    const { templateSource, templateName } = ownBasket(bank, customerId, productCode);
    const {
      en: [en],
      zh: [zh],
    } = templateOf(templateSource, templateName) ?? { en: [templateName], zh: [templateName] };
    return { en, zh };
  }
  const { nameEn = productCode, nameZh } = findInstrument(productCode) ?? {};
  return { en: nameEn, zh: nameZh ?? nameEn };
}

export const planProducts: Partial<Record<InvestmentRuleProductType, PlanProduct>> = {
  SECURITIES_US: usStocks,
  FUND_EXCLUSIVE: funds,
  DIGITAL_ASSET: virtualAssets,
  BASKET: baskets,
};
