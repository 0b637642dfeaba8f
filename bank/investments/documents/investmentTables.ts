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
import { unitsBefore } from '../../trading/holdings/holdings.ts';
import { instrumentOf } from '../instruments/catalogue.ts';
import { priceOf } from '../instruments/prices.ts';

const TRADE_COLUMNS: Column[] = [
  { heading: 'Date 日期', share: 14 },
  { heading: 'Transaction 交易', share: 32 },
  { heading: 'Quantity 數量', share: 14, align: 'right' },
  { heading: 'Price 價格', share: 14, align: 'right' },
  { heading: 'Fees 費用', share: 11, align: 'right' },
  { heading: 'Amount 金額', share: 18, align: 'right' },
];

const HOLDING_COLUMNS: Column[] = [
  { heading: 'Investment 投資', share: 44 },
  { heading: 'Quantity 數量', share: 16, align: 'right' },
  { heading: 'Price 價格', share: 18, align: 'right' },
  { heading: 'Value 市值', share: 22, align: 'right' },
];

const SIDES = { BUY: 'Buy 買入', SELL: 'Sell 賣出' };

interface Line {
  at: string;
  side: keyof typeof SIDES;
  name: string;
  quantity: Decimal.Value;
  price: Decimal.Value;
  fees: Decimal.Value;
  /** With the fees of a purchase, and less those of a sale. */
  amount: Decimal.Value;
  currency: Currency;
}

/** The share classes of a fund have one name. */
const fundName = (isin: string) => `${isin} ${findFund(isin).group.en} ${findFund(isin).group.zh}`;

function securityName(ric: string): string {
  const { ticker, nameEn, nameZh } = instrumentOf(ric);
  return [ticker, nameEn, nameZh].filter(Boolean).join(' ');
}

function linesOf(bank: Bank, customerId: string, { first, last }: Period): Line[] {
  const securities = bank.state.trades
    .filter((trade) => trade.customerId === customerId)
    .map(({ ric, quantity, amount, fees, side, ...trade }) => ({
      ...trade,
      side,
      name: securityName(ric),
      quantity,
      price: Decimal.div(amount, quantity).toDecimalPlaces(5),
      fees,
      amount: side === 'BUY' ? Decimal.add(amount, fees) : Decimal.sub(amount, fees),
    }));
  const funds = fundOrdersOf(bank, customerId).flatMap(({ isin, side, units, price, fee, amount, executionDate }) =>
    units && price && executionDate <= bank.clock.now().toISOString()
      ? [
          {
            at: executionDate,
            side,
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
  return [...securities, ...funds]
    .filter(({ at }) => dayOf(at) >= first && dayOf(at) <= last)
    .sort((a, b) => a.at.localeCompare(b.at));
}

function tradesTable(bank: Bank, customerId: string, period: Period): Table[] {
  const rows = linesOf(bank, customerId, period).map(({ at, side, name, quantity, price, fees, amount, currency }) => [
    dayOf(at),
    `${SIDES[side]} · ${name}`,
    new Decimal(quantity).toFixed(),
    new Decimal(price).toFixed(),
    printedAmount(fees, currency),
    printedMoney(amount, currency),
  ]);
  return rows.length > 0 ? [{ title: 'Transactions 交易', columns: TRADE_COLUMNS, rows }] : [];
}

function holdingsTable(bank: Bank, customerId: string, period: Period): Table[] {
  const end = endOf(period);
  const securities = unitsBefore(bank, customerId, end).map(({ ric, quantity }) => ({
    name: securityName(ric),
    quantity,
    price: priceOf(bank, ric, end),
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
