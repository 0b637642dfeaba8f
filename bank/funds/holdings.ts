import { Decimal } from 'decimal.js';
import { sum } from '../activities/ledger.ts';
import type { Bank } from '../frame/bank.ts';
import { worthInHkd } from '../fx/market.ts';
import { type Fund, type FundCurrency, findFund } from './catalogue.ts';
import { latestNavDay, NAV_DIGITS, navOn } from './navs.ts';
import { type FundOrder, fundOrdersOf, isOpen } from './orderBook.ts';

export interface FundHolding {
  readonly fund: Fund;
  readonly units: Decimal;
  /** Without those that are being sold. */
  readonly tradableUnits: Decimal;
  /** What the units were bought for. Fees are no part of any investment's cost. */
  readonly cost: Decimal;
}

const isExecuted = ({ status }: FundOrder) => status === 'EXECUTED' || status === 'COMPLETED';

interface FundSale {
  readonly currency: FundCurrency;
  readonly amount: Decimal;
  /** What it brought beyond what the units had cost. */
  readonly gain: Decimal;
}

/** What the customer's orders have come to: a sale takes its share of the cost away. */
function holdingOf(fund: Fund, orders: readonly FundOrder[]): FundHolding & { sales: readonly FundSale[] } {
  const byExecution = orders.filter(isExecuted).sort((a, b) => a.executionDate.localeCompare(b.executionDate));
  let [units, cost] = [new Decimal(0), new Decimal(0)];
  const sales: FundSale[] = [];
  for (const order of byExecution) {
    const moved = new Decimal(order.units ?? 0);
    if (order.side === 'SELL') {
      const sold = cost.times(moved).div(units);
      const amount = new Decimal(order.amount);
      sales.push({ currency: fund.currency, amount, gain: amount.minus(sold).toDecimalPlaces(2) });
      cost = cost.minus(sold);
      units = units.minus(moved);
    } else {
      cost = cost.plus(order.amount).minus(order.fee);
      units = units.plus(moved);
    }
  }
  const onSale = orders.filter((order) => order.side === 'SELL' && isOpen(order)).map((order) => order.units ?? 0);
  return { fund, units, cost, tradableUnits: units.minus(sum(onSale)), sales };
}

function historiesOf(bank: Bank, customerId: string) {
  const orders = Map.groupBy(fundOrdersOf(bank, customerId), ({ isin }) => isin);
  return [...orders].map(([isin, ofFund]) => holdingOf(findFund(isin), ofFund));
}

/** What was held just before an instant. */
export const fundUnitsBefore = (
  bank: Bank,
  customerId: string,
  instant: string,
): Pick<FundHolding, 'fund' | 'units'>[] =>
  [...Map.groupBy(fundOrdersOf(bank, customerId), ({ isin }) => isin)]
    .map(([isin, orders]) =>
      holdingOf(
        findFund(isin),
        orders.filter(({ executionDate }) => executionDate < instant),
      ),
    )
    .filter(({ units }) => units.gt(0));

export const fundHoldingsOf = (bank: Bank, customerId: string): FundHolding[] =>
  historiesOf(bank, customerId).filter(({ units }) => units.gt(0));

export const fundSalesOf = (bank: Bank, customerId: string): FundSale[] =>
  historiesOf(bank, customerId).flatMap(({ sales }) => sales);

export const findFundHolding = (bank: Bank, customerId: string, isin: string) =>
  fundHoldingsOf(bank, customerId).find(({ fund }) => fund.isin === isin);

export const worthOf = (bank: Bank, { fund, units }: Pick<FundHolding, 'fund' | 'units'>): Decimal =>
  navOn(fund, latestNavDay(bank)).times(units).toDecimalPlaces(2);

export function describeHolding(bank: Bank, holding: FundHolding) {
  const { fund, units, tradableUnits, cost } = holding;
  const fundValue = worthOf(bank, holding);
  const gain = fundValue.minus(cost);
  return {
    isin: fund.isin,
    fundName: fund.group.en,
    currency: fund.currency,
    shareClass: fund.shareClass,
    fundValue,
    fundValueHkd: worthInHkd(bank, fundValue, fund.currency),
    totalUnits: units,
    tradableUnits,
    averageCost: cost.div(units).toDecimalPlaces(NAV_DIGITS),
    latestPrice: navOn(fund, latestNavDay(bank)),
    unrealizedPnl: gain.toDecimalPlaces(2),
    unrealizedPnlPercentage: gain.div(cost).times(100).toDecimalPlaces(2),
  };
}
