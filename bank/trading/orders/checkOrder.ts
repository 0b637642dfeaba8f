/*
 * Decides whether an order may stand, in two independent parts. checkTerms looks at the order
 * against its instrument and the market's calendar: quantity, price, type and expiry. checkMeans
 * looks at the customer: enough cash for a purchase, enough shares for a sale. Both return nothing
 * when all is well and throw a refusal otherwise, and neither changes the order or the bank's
 * state itself.
 */
import { Decimal } from 'decimal.js';
import { canAfford } from '../../activities/ledger.ts';
import type { Bank } from '../../frame/bank.ts';
import { cashAccountOf } from '../../investments/cash/cashAccount.ts';
import { isOnGrid } from '../../investments/instruments/priceGrid.ts';
import { availableOf } from '../holdings/holdings.ts';
import { isYetToBeListed } from '../ipos/offerings.ts';
import { isTradingDay } from '../market/calendar.ts';
import { orderDaysOf } from '../market/orderDays.ts';
import { openCostOf, quantityDigitsOf } from './orderCost.ts';
import { instrumentOfOrder, type Obstacle, type Order, orderRefusal, unexecutedOf } from './orders.ts';

export const MAX_LOTS = 3000;

function hasPossibleQuantity({ quantity, isOddLot, direction, ...order }: Order): boolean {
  const instrument = instrumentOfOrder(order);
  const shares = new Decimal(quantity);
  if (!shares.isFinite() || shares.lte(0) || shares.decimalPlaces() > quantityDigitsOf(instrument)) return false;
  if (instrument.market !== 'HK') return true;
  // An odd lot is less than one lot and can be sold but not bought: with lots of 100, 99 shares
  // pass and 100 do not.
  if (isOddLot) return direction === 'SELL' && shares.lt(instrument.lotSize);
  // With lots of 500, 1,500,000 shares are exactly 3000 lots and pass; 1,500,500 are one lot too
  // many, and 750 are no whole number of lots.
  return shares.mod(instrument.lotSize).isZero() && shares.div(instrument.lotSize).lte(MAX_LOTS);
}

function hasPossiblePrice({ type, limit, ...order }: Order): boolean {
  if (type === 'MARKET') return limit === undefined;
  // A limit order without a limit counts as priced at 0 and so fails the next test.
  const price = new Decimal(limit ?? 0);
  return price.isFinite() && price.gt(0) && isOnGrid(instrumentOfOrder(order), price);
}

function hasPossibleExpiry(bank: Bank, { expiryDate, term, ...order }: Order): boolean {
  if (term !== 'GTD') return true;
  const { market } = instrumentOfOrder(order);
  const { startDate, endDate } = orderDaysOf(bank, market);
  // Dates written year first compare as text in the order of time. Both ends are included.
  return expiryDate >= startDate && expiryDate <= endDate && isTradingDay(market, expiryDate);
}

/** Whether the market would take the order, whoever places it. */
export function checkTerms(bank: Bank, order: Order): void {
  const instrument = instrumentOfOrder(order);
  const failures: Partial<Record<Obstacle, boolean>> = {
    NOT_LISTED: isYetToBeListed(bank, instrument.ric),
    SUSPENDED: instrument.isSuspended,
    TYPE_NOT_OFFERED:
      !instrument.orderTypes.includes(order.type) || (instrument.isRightsIssue && order.direction === 'BUY'),
    COST_QUANTITY_OUT_OF_RANGE: !hasPossibleQuantity(order),
    PRICE_OUT_OF_RANGE: !hasPossiblePrice(order),
    INVALID_EXPIRY: !hasPossibleExpiry(bank, order),
  };
  // The checks have all run by now, and the first failure in the order written above is the one
  // told: an unlisted instrument with a bad price gives NOT_LISTED.
  for (const [reason, hasFailed] of Object.entries(failures)) if (hasFailed) throw orderRefusal(reason as Obstacle);
}

/** Cash for what a purchase still needs, shares for a sale. The order itself holds nothing at this moment. */
export function checkMeans(bank: Bank, order: Order): void {
  const { customerId, ric, direction } = order;
  if (direction === 'SELL') {
    // Shares already sold by this order are gone from the holding, so the rest alone is compared.
    if (availableOf(bank, customerId, ric).lt(unexecutedOf(order))) throw orderRefusal('INSUFFICIENT_SHARES');
    return;
  }
  const accountId = order.accountId ?? cashAccountOf(bank, customerId).id;
  if (!canAfford(bank, accountId, instrumentOfOrder(order).currency, openCostOf(bank, order))) {
    throw orderRefusal('INSUFFICIENT_CASH');
  }
}
