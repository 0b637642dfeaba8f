import { Decimal } from 'decimal.js';
import type { Bank } from '../../frame/bank.ts';
import { charged, credited } from '../../frame/rounding.ts';
import type { InvestmentOrderDirection } from '../../frame/schema.generated.ts';
import type { Instrument } from '../../investments/instruments/catalogue.ts';
import { findVirtualAsset } from '../virtualAssets/assets.ts';
import { type Fee, feesOn, notBelow, totalOfFees } from './fees.ts';
import { instrumentOfOrder, type Order, unexecutedOf } from './orders.ts';

const US_FRACTION_DIGITS = 4;

/** Of the smallest fraction of a share or a coin. */
export function quantityDigitsOf({ ric, isFractional }: Instrument): number {
  const asset = findVirtualAsset(ric);
  if (asset) return new Decimal(asset.quantityStep).decimalPlaces();
  return isFractional ? US_FRACTION_DIGITS : 0;
}

interface Sizing {
  instrument: Instrument;
  direction: InvestmentOrderDirection;
  price: Decimal;
}

export const amountOf = (direction: InvestmentOrderDirection, price: Decimal.Value, quantity: Decimal.Value): Decimal =>
  (direction === 'BUY' ? charged : credited)(Decimal.mul(price, quantity));

const withFees = (direction: InvestmentOrderDirection, amount: Decimal, fees: Decimal) =>
  direction === 'BUY' ? amount.plus(fees) : amount.minus(fees);

export interface Cost {
  amount: Decimal;
  fees: Fee[];
  /** What a purchase costs, or what a sale brings, after fees. */
  total: Decimal;
}

/** What the whole order comes to; parts that have traded count at their own price. */
export function costOf(bank: Bank, order: Order): Cost {
  const instrument = instrumentOfOrder(order);
  const { customerId, direction, agreedTier } = order;
  const quantity = new Decimal(order.quantity);
  const amount = amountOf(direction, order.limit ?? order.quotedPrice, unexecutedOf(order)).plus(order.executedAmount);
  const fees = notBelow(order.fees, feesOn(bank, customerId, { instrument, direction, quantity, amount, agreedTier }));
  return { amount, fees, total: withFees(direction, amount, totalOfFees(fees)) };
}

/** What the part that has not traded yet comes to. Fees that are charged already are not due again. */
export function costOfRest(bank: Bank, order: Order): Cost {
  const whole = costOf(bank, order);
  const amount = whole.amount.minus(order.executedAmount);
  const chargedFor = (name: string) => order.fees.find((fee) => fee.name === name)?.amount ?? 0;
  const fees = whole.fees.map((fee) => ({ ...fee, amount: Decimal.sub(fee.amount, chargedFor(fee.name)).toFixed() }));
  return { amount, fees, total: withFees(order.direction, amount, totalOfFees(fees)) };
}

export const openCostOf = (bank: Bank, order: Order): Decimal => costOfRest(bank, order).total;

/** Whole lots, whole shares or the smallest fractions that fit in. */
function roundDown({ lotSize, market, ...instrument }: Instrument, quantity: Decimal): Decimal {
  if (market === 'HK') return quantity.div(lotSize).floor().times(lotSize);
  return quantity.toDecimalPlaces(quantityDigitsOf({ lotSize, market, ...instrument }), Decimal.ROUND_DOWN);
}

/** The size of a purchase for about this much money. Shares that cannot be split are rounded up. */
export function quantityFor({ instrument, price }: Sizing, amount: Decimal): Decimal {
  const quantity = amount.div(price);
  const isWhole = instrument.market === 'US' && !instrument.isFractional;
  return isWhole ? quantity.ceil() : roundDown(instrument, quantity);
}

/** The most that this much money pays for, fees included. */
export function affordableQuantity(bank: Bank, customerId: string, sizing: Sizing, money: Decimal): Decimal {
  const { instrument, direction, price } = sizing;
  const step =
    instrument.market === 'HK' ? new Decimal(instrument.lotSize) : Decimal.pow(10, -quantityDigitsOf(instrument));
  const totalOf = (quantity: Decimal) => {
    const amount = amountOf(direction, price, quantity);
    return amount.plus(totalOfFees(feesOn(bank, customerId, { instrument, direction, quantity, amount })));
  };

  let quantity = roundDown(instrument, money.div(price));
  for (let tries = 0; tries < 50 && quantity.gt(0) && totalOf(quantity).gt(money); tries++) {
    const excess = totalOf(quantity).minus(money).div(price);
    quantity = roundDown(instrument, Decimal.min(quantity.minus(excess), quantity.minus(step)));
  }
  return Decimal.max(quantity, 0);
}
