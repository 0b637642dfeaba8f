import { Decimal } from 'decimal.js';
import { countryOf, HOME_COUNTRY } from '../../base/whereabouts.ts';
import type { Customer } from '../../customer/customer.ts';
import { BankError } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import { ageOn } from '../../frame/time.ts';
import { priceOf } from '../../investments/instruments/prices.ts';
import { answersOf } from '../../investments/profile/answers.ts';
import { availableOf } from '../holdings/holdings.ts';
import {
  MAX_ORDER_VALUE,
  MIN_ORDER_VALUE,
  MIN_PLAN_VALUE,
  type VirtualAsset,
  virtualAsset,
  virtualAssets,
} from './assets.ts';
import { exceedsCutLimit, exposureLimitOf, type Units } from './exposure.ts';
import { readinessOf } from './readiness.ts';

interface VirtualAssetOrder {
  ric: string;
  side: 'BUY' | 'SELL';
  type: 'MARKET' | 'LIMIT';
  quantity: Decimal;
  /** The limit, or what the asset costs now. */
  price: Decimal;
  /** A standing plan runs wherever the customer is. */
  isByPlan?: boolean;
}

const LIMIT_PRICE_GUARD = '0.2';
const AGE_THAT_NEEDS_EXPERIENCE = 60;
const MIN_AGE = 20;

const outOfRange = (what: string) => new BankError('ERR_INVEST_OMS_121', `The ${what} is out of range.`);

export const isOldEnough = (bank: Bank, { dateOfBirth }: Customer) => ageOn(dateOfBirth, bank.clock.today()) >= MIN_AGE;

const unsuitable = () => new BankError('ERR_INVEST_OMS_122', 'The customer may not buy this asset.');

export const isWithinRiskTolerance = (bank: Bank, customerId: string, { productVar }: VirtualAsset) =>
  new Decimal(productVar).lte(answersOf(bank, customerId).MAXIMUM_LOSS_PER_YEAR?.answer ?? 0);

/** Whether there is any asset that may lose no more than the customer accepts. */
export const acceptsSomeAsset = (bank: Bank, customerId: string) =>
  virtualAssets().some((asset) => isWithinRiskTolerance(bank, customerId, asset));

/** What suits the customer is worked out here again, whatever the app let through. */
function checkMayBuy(bank: Bank, customer: Customer, ric: string) {
  const { id, dateOfBirth } = customer;
  const { hasTradingExperience, hasAcceptedDisclosure } = readinessOf(bank, id);
  const age = ageOn(dateOfBirth, bank.clock.today());
  const isExperienced = hasTradingExperience || age < AGE_THAT_NEEDS_EXPERIENCE;
  const isWithinTolerance = isWithinRiskTolerance(bank, id, virtualAsset(ric));
  if (!hasAcceptedDisclosure || !isExperienced || !isWithinTolerance || !isOldEnough(bank, customer))
    throw unsuitable();
}

const aboveLimit = () => new BankError('ERR_INVEST_OMS_123', 'This is more than the exposure limit leaves.');

/** Whoever is away may neither buy nor plan to. */
function checkIsHome(bank: Bank, { id }: Customer) {
  if (countryOf(bank, id) !== HOME_COUNTRY) throw unsuitable();
}

/** For an open purchase that is about to trade: answers and limit can have changed since it was placed. */
export function checkOpenPurchase(bank: Bank, customer: Customer, purchase: Units, allowedBefore?: string): void {
  checkMayBuy(bank, customer, purchase.ric);
  if (exceedsCutLimit(bank, customer.id, purchase, allowedBefore)) throw aboveLimit();
}

/** For an order before it is confirmed and again when it is: money and shares are somebody else's to check. */
export function checkVirtualAssetOrder(bank: Bank, customer: Customer, order: VirtualAssetOrder): void {
  const { ric, side, type, quantity, price } = order;
  const { quantityStep, minQuantity, maxQuantity } = virtualAsset(ric);
  const market = priceOf(bank, ric);
  if (type === 'LIMIT' && price.minus(market).abs().gt(market.times(LIMIT_PRICE_GUARD))) throw outOfRange('price');
  if (!quantity.mod(quantityStep).isZero() || quantity.lt(minQuantity) || quantity.gt(maxQuantity)) {
    throw outOfRange('quantity');
  }
  const value = quantity.times(price);
  if (value.gt(MAX_ORDER_VALUE[type])) throw outOfRange('value');

  if (side === 'SELL') {
    // What other open sales hold goes too.
    const left = availableOf(bank, customer.id, ric).minus(quantity);
    if (left.gt(0) && left.lt(minQuantity)) {
      throw new BankError('ERR_INVEST_OMS_078', 'The sale leaves less than can be sold.');
    }
    return;
  }
  // Whoever pays exactly the minimum gets a quantity that is rounded down.
  if (quantity.plus(quantityStep).times(price).lte(MIN_ORDER_VALUE)) throw outOfRange('value');
  if (!order.isByPlan) checkIsHome(bank, customer);
  checkMayBuy(bank, customer, ric);
  if (value.gt(exposureLimitOf(bank, customer.id).remaining)) throw aboveLimit();
}

/** For a plan that is made or changed. Each of its purchases is an order like any other. */
export function checkVirtualAssetPlan(bank: Bank, customer: Customer, plan: { ric: string; amount: Decimal }): void {
  if (plan.amount.lt(MIN_PLAN_VALUE) || plan.amount.gt(MAX_ORDER_VALUE.MARKET)) throw outOfRange('amount');
  checkIsHome(bank, customer);
  checkMayBuy(bank, customer, plan.ric);
}
