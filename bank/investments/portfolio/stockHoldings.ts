/*
 * Describes a customer's stocks for display, either grouped by sector or one holding in detail.
 * Both start from the valued holdings of instrumentHoldingsOf; the sector view leaves virtual
 * assets out and ranks by worth in HKD, while the detail view stays in the trading currency and
 * adds the gain from sales.
 */
import { sum } from '../../activities/ledger.ts';
import type { Bank } from '../../frame/bank.ts';
import { worthInHkd } from '../../fx/market.ts';
import { findInstrument } from '../instruments/catalogue.ts';
import { dayChangeOf } from '../instruments/quotes.ts';
import { type InstrumentHolding, instrumentHoldingsOf, percentageOf } from './holdingValues.ts';

/**
 * Gain and percentage are in the trading currency; marketValueHkd is what makes stocks of
 * different currencies comparable. A market other than HK is reported as US.
 */
function describeStock(bank: Bank, holding: InstrumentHolding) {
  const { instrument, quantity, averageCost, price, value, cost, currency } = holding;
  const gain = value.minus(cost);
  return {
    ric: instrument.ric,
    ticker: instrument.ticker,
    exchangeCountryCode: instrument.market === 'HK' ? 'HK' : 'US',
    stockNameEn: instrument.nameEn,
    stockNameZhHk: instrument.nameZh,
    currency,
    industrySector: instrument.sector ?? null,
    sharesQuantity: quantity,
    averageBuyCostPerShare: averageCost,
    marketPrice: price,
    marketPriceDayChangePercentage: dayChangeOf(bank, instrument).percentageChange,
    totalMarketValue: value,
    marketValueHkd: worthInHkd(bank, value, currency),
    unrealizedPnl: gain,
    unrealizedPnlPercentage: percentageOf(gain, cost),
    isRightsIssue: instrument.isRightsIssue ?? false,
  } as const;
}

export function stockHoldingsBySector(bank: Bank, customerId: string) {
  // Sorted before grouping: the filter below keeps this order, so each sector lists its largest
  // holding first.
  const stocks = instrumentHoldingsOf(bank, customerId)
    .filter(({ instrument }) => instrument.kind !== 'virtualAsset')
    .map((holding) => describeStock(bank, holding))
    .sort((a, b) => b.marketValueHkd.cmp(a.marketValueHkd));
  const worthOf = (holdings: typeof stocks) => sum(holdings.map(({ marketValueHkd }) => marketValueHkd));
  // Stocks without a sector share the null group. The sectors are then ordered by their combined
  // worth, so two holdings of 300 come before a single one of 500.
  return [...new Set(stocks.map(({ industrySector }) => industrySector))]
    .map((industrySector) => ({
      industrySector,
      holdings: stocks.filter((stock) => stock.industrySector === industrySector),
    }))
    .sort((a, b) => worthOf(b.holdings).cmp(worthOf(a.holdings)));
}

export function stockHoldingDetailsOf(bank: Bank, customerId: string, ric: string) {
  // The catalogue's own spelling of the code is used for the comparisons. An unknown code gives
  // undefined, which matches no holding, and the answer is null.
  const code = findInstrument(ric)?.ric;
  const holding = instrumentHoldingsOf(bank, customerId).find(({ instrument }) => instrument.ric === code);
  if (!holding) return null;
  const gain = holding.value.minus(holding.cost);
  // These gains are added without conversion, unlike those in the portfolio summary, which are in
  // HKD.
  const sales = bank.state.trades.filter(
    (trade) => trade.customerId === customerId && trade.ric === code && trade.side === 'SELL',
  );
  return {
    ric: holding.instrument.ric,
    tradingCurrency: holding.currency,
    sharesQuantity: holding.quantity,
    averageBuyCostPerShare: holding.averageCost,
    totalMarketValue: holding.value,
    unrealizedPnl: gain,
    unrealizedPnlPercentage: percentageOf(gain, holding.cost),
    realizedPnl: sum(sales.map((sale) => sale.gain)),
  };
}
