/*
 * Sums up a customer's holdings in HKD, with the gain on what is still held and, for the summary,
 * the gain from sales. The holdings come valued from holdingsByClass; latestValueOf totals each
 * class, while portfolioSummaryOf totals them together and adds the sales.
 */
import { Decimal } from 'decimal.js';
import { sum } from '../../activities/ledger.ts';
import type { Bank } from '../../frame/bank.ts';
import { fundSalesOf } from '../../funds/holdings.ts';
import { worthInHkd } from '../../fx/market.ts';
import { holdingsByClass, holdingsWorthInHkd, percentageOf, type Valued } from './holdingValues.ts';

const costInHkd = (bank: Bank, holdings: readonly Valued[]) =>
  sum(holdings.map(({ cost, currency }) => worthInHkd(bank, cost, currency)));

/**
 * The gain is the difference of two converted sums: a worth of 550 and a cost of 500 give 50, or
 * 10 percent.
 */
function worthOf(bank: Bank, holdings: readonly Valued[]) {
  const totalHoldingsValue = holdingsWorthInHkd(bank, holdings);
  const cost = costInHkd(bank, holdings);
  const unrealizedPnl = totalHoldingsValue.minus(cost);
  return {
    displayCurrency: 'HKD',
    totalHoldingsValue,
    unrealizedPnl,
    unrealizedPnlPercentage: percentageOf(unrealizedPnl, cost),
  } as const;
}

export function latestValueOf(bank: Bank, customerId: string) {
  const { stock, singleFund, crypto } = holdingsByClass(bank, customerId);
  return { stock: worthOf(bank, stock), singleFund: worthOf(bank, singleFund), crypto: worthOf(bank, crypto) };
}

/** What sales have brought beyond what the units had cost, and that cost. */
function realizedOf(bank: Bank, customerId: string) {
  const trades = bank.state.trades.filter((trade) => trade.customerId === customerId && trade.side === 'SELL');
  // Both kinds of sale carry amount, gain and currency. The cost is the amount less the gain:
  // units sold for 130 with a gain of 30 had cost 100.
  const sales = [...trades, ...fundSalesOf(bank, customerId)];
  return {
    gain: sum(sales.map(({ gain, currency }) => worthInHkd(bank, gain, currency))),
    cost: sum(sales.map(({ amount, gain, currency }) => worthInHkd(bank, Decimal.sub(amount, gain), currency))),
  };
}

export function portfolioSummaryOf(bank: Bank, customerId: string) {
  const holdings = Object.values(holdingsByClass(bank, customerId)).flat();
  const value = worthOf(bank, holdings);
  const realized = realizedOf(bank, customerId);
  // The two percentages cannot simply be added. A gain of 50 on 500 held and 30 on 100 sold make
  // 80 on 600, or 13.33 percent.
  const totalPnl = value.unrealizedPnl.plus(realized.gain);
  return {
    ...value,
    realizedPnl: realized.gain,
    realizedPnlPercentage: percentageOf(realized.gain, realized.cost),
    totalPnl,
    totalPnlPercentage: percentageOf(totalPnl, costInHkd(bank, holdings).plus(realized.cost)),
  };
}
