/*
 * Fills the bank with fund orders of two customers, placed in the past by setting the clock back.
 * `seed` first resets the fund state, since the purchases are added to it, then buys for both
 * customers and groups two of Carmen's funds into a portfolio. Only then does it pay the last
 * dividends, which need the holdings to be there. The orders placed after that are not caught up
 * and stay open.
 */
import { Decimal } from 'decimal.js';
import { fundFromOtherBank } from '../accounts/transfers.ts';
import { isKind } from '../activities/activities.ts';
import { sum } from '../activities/ledger.ts';
import { CAST, type CastName } from '../customer/cast.ts';
import type { Bank } from '../frame/bank.ts';
import { daysAgo } from '../frame/seeding.ts';
import { startOfDay } from '../frame/time.ts';
import { cashAccountOf } from '../investments/cash/cashAccount.ts';
import { findFund } from './catalogue.ts';
import { groupAsInstruction } from './corePortfolio.ts';
import { payDividends } from './dividends.ts';
import { OPEN_FOR_TRADING } from './gates.ts';
import { findFundHolding } from './holdings.ts';
import type { FundOrder } from './orderBook.ts';
import { catchUpOrder, redeem, subscribe } from './orders.ts';
import { lastPaymentDay } from './paymentDays.ts';

/**
 * The amount is in the fund's own currency, and the age is in days before today.
 */
type Purchase = [isin: string, amount: string, age: number];

/**
 * In days, and more than the age of the oldest purchase, 385, so that the money is there before it
 * is spent. An older purchase needs a higher number.
 */
const OLDEST = 390;

const buy = (bank: Bank, name: CastName, isin: string, amount: Decimal.Value) =>
  subscribe(bank, CAST[name].id, {
    isin,
    currency: findFund(isin).currency,
    amount: new Decimal(amount),
    accountId: cashAccountOf(bank, CAST[name].id).id,
  });

/** Brings the money for the purchases with it, so that the cash stays as it was given. */
function seedInvestor(bank: Bank, name: CastName, purchases: Purchase[]) {
  const account = cashAccountOf(bank, CAST[name].id);
  // One transfer for each currency, of exactly what the purchases in it add up to.
  for (const currency of ['HKD', 'USD'] as const) {
    const amounts = purchases.filter(([isin]) => findFund(isin).currency === currency).map(([, amount]) => amount);
    daysAgo(bank, OLDEST, () => fundFromOtherBank(bank, account, currency, sum(amounts)));
  }
  for (const [isin, amount, age] of purchases) {
    // The order is placed in the past, but caught up once the clock is back at the present.
    catchUpOrder(
      bank,
      daysAgo(bank, age, () => buy(bank, name, isin, amount)),
    );
  }
}

const ADA: Purchase[] = [
  ['KVCLNENGHD01', '8000', 385],
  ['KVGLBTECHA01', '20000', 370],
  ['KVHKDIVIHD01', '15000', 350],
  ['KVASIGROHD01', '12000', 345],
  ['KVUSLEADUA01', '2500', 320],
  ['KVGLBBNDHD01', '10000', 300],
  ['KVASIHYBHD01', '6000', 280],
  ['KVBALINCHD01', '18000', 260],
  ['KVGLBMLTHA01', '9000', 230],
  ['KVCIOBALHD01', '20000', 190],
  ['KVDEFALLUA01', '1200', 150],
  ['KVHKDMMFHA01', '25000', 120],
];

const CARMEN: Purchase[] = [
  ['KVUSLEADUA01', '60000', 380],
  ['KVCIOGROHA01', '400000', 365],
  ['KVCIOINCHD01', '350000', 365],
  ['KVHKDMMFHA01', '500000', 95],
];

/** Carmen's bank manages two of her funds as one portfolio, and has brought them back into balance since. */
function seedCorePortfolio(bank: Bank) {
  const [growth, income] = ['KVCIOGROHA01', 'KVCIOINCHD01'] as const;
  const { id: customerId } = CAST.carmen;
  const placed = (age: number, place: () => FundOrder) => {
    const order = daysAgo(bank, age, place);
    catchUpOrder(bank, order);
    return order;
  };

  // Picked out before the sale below is placed, so that the first instruction holds just the two
  // original purchases.
  const purchases = bank.state.fundOrders.filter(
    (order) => order.customerId === customerId && [growth, income].some((isin) => isin === order.isin),
  );
  daysAgo(bank, 365, () => groupAsInstruction(bank, 'BUY', purchases));

  const sale = placed(182, () => redeem(bank, customerId, { isin: growth, units: new Decimal(1500) }));
  // Spends what the sale brought in. The sale must be placed and caught up first, as its amount is
  // read here.
  const purchase = placed(172, () => buy(bank, 'carmen', income, sale.amount));
  daysAgo(bank, 172, () => groupAsInstruction(bank, 'REBALANCE', [sale, purchase]));
}

export function seed(bank: Bank): void {
  // The same day is kept as paid and used for the payment below, so the state and the booked
  // dividends agree.
  const paidOn = lastPaymentDay(bank.clock.today());
  Object.assign(bank.state, {
    fundOrders: [],
    fundTrading: { status: OPEN_FOR_TRADING, blockages: {} },
    fundsPaidOn: paidOn,
  });

  seedInvestor(bank, 'ada', ADA);
  seedInvestor(bank, 'carmen', CARMEN);
  seedCorePortfolio(bank);
  // Paid with the clock at the start of that day, so the dividends are dated then and not today.
  bank.clock.at(startOfDay(paidOn), () => payDividends(bank, paidOn));
  // The dividends go straight into another fund, with an order that is still open.
  for (const name of ['ada', 'carmen'] as const) {
    const dividends = bank.state.activities.filter(isKind('ActivityMutualFundDividend'));
    // Only this customer's dividends, added up into one purchase.
    const received = dividends.filter(({ customerId }) => customerId === CAST[name].id).map(({ amount }) => amount);
    buy(bank, name, 'KVCIOINCHA01', sum(received));
  }

  const held = findFundHolding(bank, CAST.ada.id, 'KVGLBMLTHA01');
  // Sells a third in whole units: of 100 units, 33. Like the purchases just above, this order
  // stays open.
  if (held) redeem(bank, CAST.ada.id, { isin: held.fund.isin, units: held.units.div(3).toDecimalPlaces(0) });
}
