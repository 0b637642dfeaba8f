/*
 * Builds the printed tables of a customer's investments: what was held at the end of a period and
 * what came or went within it. linesOf brings three sources, security trades, moves of units
 * without a trade and fund orders, to one row shape, then filters them by day and sorts them by
 * time. tradesTable and holdingsTable turn such rows into text, and each gives an empty array when
 * it has no rows, so investmentTables can spread both and no empty table is printed. Nothing here
 * changes the bank's state.
 */
import { Decimal } from 'decimal.js';
import type { Customer } from '../../customer/customer.ts';
import { printedAmount, printedMoney } from '../../documents/printed.ts';
import type { Column, Table } from '../../documents/writePdf.ts';
import type { Bank } from '../../frame/bank.ts';
import { dayOf } from '../../frame/time.ts';
import { findFund } from '../../funds/catalogue.ts';
import { fundUnitsBefore } from '../../funds/holdings.ts';
import { dealtUntil, navOn } from '../../funds/navs.ts';
import { fundOrdersOf } from '../../funds/orderBook.ts';
import type { Currency } from '../../fx/rates.ts';
import { endOf, type Period } from '../../statements/periods.ts';
import { averageOf, type MoveCause, unitsBefore } from '../../trading/holdings/holdings.ts';
import { instrumentOf } from '../instruments/catalogue.ts';
import { priceOf } from '../instruments/prices.ts';
import { SIDES, securityName } from './printedNames.ts';

/**
 * Cells have no names of their own, so this order has to match the arrays that tradesTable builds.
 */
const TRADE_COLUMNS: Column[] = [
  { heading: 'Date 日期', share: 14 },
  { heading: 'Transaction 交易', share: 32 },
  { heading: 'Quantity 數量', share: 14, align: 'right' },
  { heading: 'Price 價格', share: 14, align: 'right' },
  { heading: 'Fees 費用', share: 11, align: 'right' },
  { heading: 'Amount 金額', share: 18, align: 'right' },
];

/**
 * In step with the rows of holdingsTable: name, quantity, price, value.
 */
const HOLDING_COLUMNS: Column[] = [
  { heading: 'Investment 投資', share: 44 },
  { heading: 'Quantity 數量', share: 16, align: 'right' },
  { heading: 'Price 價格', share: 18, align: 'right' },
  { heading: 'Value 市值', share: 22, align: 'right' },
];

/** Units that came or went without a trade. */
const MOVES: Record<Exclude<MoveCause, 'TRADE'>, { came: string; went: string }> = {
  ALLOTMENT: { came: 'Allotted 獲配新股', went: '' },
  CORPORATE_ACTION: {
    came: 'Corporate action: received 公司行動：獲發',
    went: 'Corporate action: given 公司行動：交出',
  },
  TRANSFER_OUT: { came: '', went: 'Transferred out 轉出' },
};

/**
 * The common shape of trades, moves and fund orders before they are merged. A move never has fees,
 * and one without a cost has no price or amount either; tradesTable prints a dash for each gap.
 */
interface Line {
  at: string;
  what: string;
  name: string;
  quantity: Decimal.Value;
  price?: Decimal.Value;
  fees?: Decimal.Value;
  /** With the fees of a purchase, and less those of a sale. */
  amount?: Decimal.Value;
  currency: Currency;
}

/** The share classes of a fund have one name. */
const fundName = (isin: string) => `${isin} ${findFund(isin).group.en} ${findFund(isin).group.zh}`;

function linesOf(bank: Bank, customerId: string, { first, last }: Period): Line[] {
  // With an amount of 1000 and fees of 15, a purchase is listed at 1015 and a sale at 985. What is
  // not renamed or recalculated here, such as the time, quantity and currency, comes through the
  // spread.
  const securities = bank.state.trades
    .filter((trade) => trade.customerId === customerId)
    .map(({ ric, amount, fees, side, ...trade }) => ({
      ...trade,
      what: SIDES[side],
      name: securityName(ric),
      fees,
      amount: side === 'BUY' ? Decimal.add(amount, fees) : Decimal.sub(amount, fees),
    }));
  // Moves caused by a trade are skipped, as the trade is already listed above and would appear
  // twice. The sign of the quantity picks the wording and is then dropped: -50 with TRANSFER_OUT
  // reads as transferred out, 50 units.
  const moves = bank.state.unitMoves.flatMap(({ cause, ric, quantity, cost, at, ...move }) =>
    move.customerId === customerId && cause !== 'TRADE'
      ? [
          {
            at,
            what: new Decimal(quantity).gt(0) ? MOVES[cause].came : MOVES[cause].went,
            name: securityName(ric),
            quantity: new Decimal(quantity).abs(),
            price: cost && averageOf(cost, quantity),
            amount: cost,
            currency: instrumentOf(ric).currency,
          },
        ]
      : [],
  );
  // An order is listed once it has both units and a price and its execution date is not ahead of
  // the bank's clock. Its amount is taken as the order holds it; the fee is shown beside it and
  // not added or subtracted here.
  const funds = fundOrdersOf(bank, customerId).flatMap(({ isin, side, units, price, fee, amount, executionDate }) =>
    units && price && executionDate <= bank.clock.now().toISOString()
      ? [
          {
            at: executionDate,
            what: SIDES[side],
            name: fundName(isin),
            quantity: units,
            price,
            fees: fee,
            amount,
            currency: findFund(isin).currency,
          },
        ]
      : [],
  );
  // Both the first and the last day count. Times are compared as text, which gives the order in
  // time as long as the three sources write them in one ISO format. Lines with equal times stay in
  // the order securities, moves, funds, because the sort is stable.
  return [...securities, ...moves, ...funds]
    .filter(({ at }) => dayOf(at) >= first && dayOf(at) <= last)
    .sort((a, b) => a.at.localeCompare(b.at));
}

/**
 * toFixed without a number of digits keeps all decimal places and never uses an exponent, so a
 * small fraction of a unit stays readable.
 */
function tradesTable(bank: Bank, customerId: string, period: Period): Table[] {
  const rows = linesOf(bank, customerId, period).map(({ at, what, name, quantity, price, fees, amount, currency }) => [
    dayOf(at),
    `${what} · ${name}`,
    new Decimal(quantity).toFixed(),
    price ? new Decimal(price).toFixed() : '–',
    fees ? printedAmount(fees, currency) : '–',
    amount ? printedMoney(amount, currency) : '–',
  ]);
  return rows.length > 0 ? [{ title: 'Transactions 交易', columns: TRADE_COLUMNS, rows }] : [];
}

/**
 * Both sources are asked for the units before the end of the period, not for those of today. The
 * last cell is quantity times price in the currency of the row, so 12.5 units at 8 give 100. Rows
 * can differ in currency, so no total is made.
 */
function holdingsTable(bank: Bank, customerId: string, period: Period): Table[] {
  const end = endOf(period);
  const securities = unitsBefore(bank, customerId, end).map(({ ric, quantity, averageCost }) => ({
    name: securityName(ric),
    quantity,
    price: averageCost ?? priceOf(bank, ric, end),
    currency: instrumentOf(ric).currency,
  }));
  const funds = fundUnitsBefore(bank, customerId, end).map(({ fund, units }) => ({
    name: fundName(fund.isin),
    quantity: units,
    price: navOn(fund, dealtUntil(period.last)),
    currency: fund.currency,
  }));
  const rows = [...securities, ...funds].map(({ name, quantity, price, currency }) => [
    name,
    quantity.toFixed(),
    price.toFixed(),
    printedMoney(quantity.times(price), currency),
  ]);
  return rows.length > 0 ? [{ title: `Holdings 持倉 · ${period.last}`, columns: HOLDING_COLUMNS, rows }] : [];
}

/** What was traded in a period, and what was held at its end. */
export const investmentTables = (bank: Bank, { id }: Customer, period: Period): Table[] => [
  ...holdingsTable(bank, id, period),
  ...tradesTable(bank, id, period),
];
