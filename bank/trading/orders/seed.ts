import { Decimal } from 'decimal.js';
import { fundFromOtherBank } from '../../accounts/transfers.ts';
import { CAST, type CastName } from '../../customer/cast.ts';
import type { Bank } from '../../frame/bank.ts';
import { daysAgo } from '../../frame/seeding.ts';
import { DAY, HOUR, later } from '../../frame/time.ts';
import { cashAccountOf } from '../../investments/cash/cashAccount.ts';
import { findInstrument, type TradingCurrency } from '../../investments/instruments/catalogue.ts';
import { toGrid } from '../../investments/instruments/priceGrid.ts';
import { priceOf } from '../../investments/instruments/prices.ts';
import { addUnits } from '../holdings/holdings.ts';
import { latestMoveAt } from '../market/hours.ts';
import { orderDaysOf } from '../market/orderDays.ts';
import { nextRunOf } from '../plans/runDays.ts';
import { endOrder, fillOrder } from './execution.ts';
import { costOf, openCostOf, quantityFor } from './orderCost.ts';
import { instrumentOfOrder, type Order } from './orders.ts';
import { draftOrder, type OrderDraft, openOrder } from './placeOrder.ts';

type Ending = 'FILLED' | 'OPEN' | 'PARTLY' | 'CANCELLED' | 'EXPIRED' | 'REJECTED';

type Row = readonly [
  age: number,
  direction: 'BUY' | 'SELL',
  ric: string,
  quantity: string,
  ending?: Ending,
  /** Of a limit order, as a share of the market's price. */
  limit?: string,
  /** The plan that placed it; its quantity is then an amount of money. */
  ruleId?: string,
];

/** In days, as the rows count it. */
const ageOf = (bank: Bank, at: string) => (bank.clock.now().getTime() - Date.parse(at)) / DAY;

/** What would fall on a day off, or between two sessions, was ordered an hour before the last close. */
function inSession(bank: Bank, row: Row): Row {
  const [age, direction, ric, ...rest] = row;
  const orderedAt = later(bank.clock.now(), -age * DAY);
  const movedAt = latestMoveAt(findInstrument(ric)?.market ?? 'HK', orderedAt);
  return movedAt === orderedAt ? row : [ageOf(bank, later(movedAt, -HOUR)), direction, ric, ...rest];
}

export const planIdOf = (name: CastName, productCode: string) => `plan-${name}-${productCode}`;

export const ADA_PLAN = { ric: 'FRNU.P', amount: '100', daysOfMonth: [1, 15], age: 75 };

function purchasesByPlan(bank: Bank): Row[] {
  const now = bank.clock.now().toISOString();
  const rows: Row[] = [];
  let at = later(now, -ADA_PLAN.age * DAY);
  while (true) {
    at = nextRunOf('US', ADA_PLAN, at);
    if (at >= now) return rows;
    rows.push([
      ageOf(bank, at),
      'BUY',
      ADA_PLAN.ric,
      ADA_PLAN.amount,
      'FILLED',
      undefined,
      planIdOf('ada', ADA_PLAN.ric),
    ]);
  }
}

const ADA: readonly Row[] = [
  [212, 'BUY', '00005.HK', '400'],
  [205, 'BUY', 'BRMB.O', '6.25'],
  [190, 'BUY', '00700.HK', '200'],
  [171, 'BUY', '02800.HK', '1500'],
  [158, 'BUY', 'FRNU.P', '4.5'],
  [140, 'BUY', 'BTCUSD.DA', '0.13'],
  [127, 'BUY', '02822.HK', '100'],
  [118, 'BUY', 'ETHUSD.DA', '0.68'],
  [96, 'BUY', 'WYVN.O', '12'],
  [64, 'SELL', 'WYVN.O', '4'],
  [58, 'BUY', 'GENR.O', '500'],
  [40, 'BUY', '00857.HK', '2000', 'EXPIRED', '0.94'],
  [33, 'BUY', 'VNTR.O', '3', 'REJECTED'],
  [21, 'BUY', '01299.HK', '200', 'CANCELLED', '0.96'],
  [3, 'BUY', 'ORRL.O', '5', 'OPEN', '0.9'],
  [2, 'BUY', '01810.HK', '600', 'PARTLY', '0.92'],
  [1, 'SELL', '02800.HK', '500'],
];

const CARMEN: readonly Row[] = [
  [400, 'BUY', '00388.HK', '800'],
  [380, 'BUY', 'THSL.O', '150'],
  [352, 'BUY', '02800.HK', '20000'],
  [310, 'BUY', 'FRNT.O', '60'],
  [274, 'BUY', 'BTCUSD.DA', '0.9'],
  [233, 'BUY', '03690.HK', '1500'],
  [180, 'BUY', 'HAZL.O', '85.5'],
  [133, 'BUY', '02688.HK', '3000'],
  [77, 'BUY', 'TNLB.O', '200'],
  [45, 'SELL', '03690.HK', '500'],
  [4, 'BUY', 'LMCH.P', '20', 'OPEN', '0.93'],
];

function draftOf(bank: Bank, name: CastName, [, direction, ric, size, ending, limit, ruleId]: Row): Order {
  const instrument = findInstrument(ric);
  if (!instrument) throw new Error(`There is no instrument ${ric}.`);
  const { startDate, endDate } = orderDaysOf(bank, instrument.market);
  const terms: Partial<OrderDraft> = limit
    ? {
        type: 'LIMIT',
        limit: toGrid(instrument, priceOf(bank, ric).times(limit)),
        term: 'GTD',
        expiryDate: ending === 'EXPIRED' ? startDate : endDate,
      }
    : {};
  const quantity = ruleId
    ? quantityFor({ instrument, direction, price: priceOf(bank, ric) }, new Decimal(size))
    : new Decimal(size);
  return draftOrder(bank, CAST[name].id, { ric, direction, type: 'MARKET', quantity, ruleId, ...terms });
}

/** What an order takes from the cash that the customer would have without it. */
function cashTakenBy(bank: Bank, order: Order, ending: Ending): Decimal {
  if (!['FILLED', 'OPEN', 'PARTLY'].includes(ending)) return new Decimal(0);
  return order.direction === 'BUY' ? openCostOf(bank, order) : costOf(bank, order).total.negated();
}

function carryOut(bank: Bank, order: Order, ending: Ending) {
  openOrder(bank, order);
  const price = new Decimal(order.limit ?? order.quotedPrice);
  if (ending === 'FILLED') fillOrder(bank, order, price);
  else if (ending === 'PARTLY') fillOrder(bank, order, price, Decimal.div(order.quantity, 3));
  else if (ending !== 'OPEN') endOrder(bank, order, ending);
}

/** Brings in the cash for all orders first, so that the account ends with what it was opened with. */
function seedInvestor(bank: Bank, name: CastName, rows: readonly Row[]) {
  const needs: Record<TradingCurrency, Decimal> = { HKD: new Decimal(0), USD: new Decimal(0) };
  const orders = rows
    .map((row) => (row[6] ? row : inSession(bank, row)))
    .sort(([age], [otherAge]) => otherAge - age)
    .map((row) => ({
      age: row[0],
      ending: row[4] ?? 'FILLED',
      order: daysAgo(bank, row[0], () => draftOf(bank, name, row)),
    }));
  for (const { age, ending, order } of orders) {
    const { currency } = instrumentOfOrder(order);
    needs[currency] = needs[currency].plus(daysAgo(bank, age, () => cashTakenBy(bank, order, ending)));
  }

  const account = cashAccountOf(bank, CAST[name].id);
  daysAgo(bank, (orders[0]?.age ?? 0) + 1, () => {
    fundFromOtherBank(bank, account, 'HKD', needs.HKD);
    fundFromOtherBank(bank, account, 'USD', needs.USD);
  });
  for (const { age, ending, order } of orders) daysAgo(bank, age, () => carryOut(bank, order, ending));
}

export function seedOrders(bank: Bank): void {
  bank.state.investmentOrders = [];
  seedInvestor(bank, 'ada', [...ADA, ...purchasesByPlan(bank)]);
  seedInvestor(bank, 'carmen', CARMEN);
  // A dividend taken in shares leaves her with an odd lot.
  daysAgo(bank, 88, () => addUnits(bank, CAST.ada.id, '00005.HK', 50, 3000));
}
