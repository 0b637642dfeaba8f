/*
 * Filters, orders and groups holdings into the sections of a list. Sorting comes before grouping,
 * and groups are filled in that order, so rows inside a section need no second sort. Totals use
 * Decimal, which avoids the rounding errors of adding binary fractions.
 */
import { Decimal } from 'decimal.js';
import type { InvestmentExchangeCountryCode, InvestmentIndustrySector } from '#/core/graphql/schema.generated';
import type { StockHoldingFragment } from './stockHoldings.generated';
import type { PortfolioMarket } from './usePortfolioCountryOptions';
import type { StockSortKey } from './useStockSorting';

export type HoldingGroup = { sector: InvestmentIndustrySector | null } | { market: InvestmentExchangeCountryCode };

export type HoldingSection = {
  /** Orders that do not group give one section without a header. */
  group?: HoldingGroup;
  valueHkd: Decimal;
  /** Of all holdings shown, in percent. */
  share?: Decimal;
  data: readonly StockHoldingFragment[];
};

const byValue = (a: StockHoldingFragment, b: StockHoldingFragment) => b.marketValueHkd - a.marketValueHkd;
const byGain = (a: StockHoldingFragment, b: StockHoldingFragment) =>
  b.unrealizedPnlPercentage - a.unrealizedPnlPercentage;

const ORDERS: Record<StockSortKey, typeof byValue> = {
  TOP_GAINERS: byGain,
  // Swapped arguments turn the order round: -3 comes before 5.
  TOP_LOSERS: (a, b) => byGain(b, a),
  TOP_MARKET_VALUE: byValue,
  TOP_SECTORS: byValue,
  TOP_MARKETS: byValue,
};

/**
 * The leading 0 makes the sum of no holdings zero.
 */
const worthOf = (holdings: readonly StockHoldingFragment[]) =>
  Decimal.sum(0, ...holdings.map(({ marketValueHkd }) => marketValueHkd));

function getGroup({ industrySector, exchangeCountryCode }: StockHoldingFragment, sortKey: StockSortKey) {
  if (sortKey === 'TOP_SECTORS') return { sector: industrySector };
  if (sortKey === 'TOP_MARKETS') return { market: exchangeCountryCode };
  return undefined;
}

/** The holdings of a market in the chosen order; the group that is worth most comes first. */
export function getHoldingSections(
  holdings: readonly StockHoldingFragment[],
  market: PortfolioMarket,
  sortKey: StockSortKey,
): HoldingSection[] {
  // `filter` returns a new array, so `sort` does not reorder the caller's holdings.
  const shown = holdings
    .filter(({ exchangeCountryCode }) => market === 'ALL' || exchangeCountryCode === market)
    .sort(ORDERS[sortKey]);
  const total = worthOf(shown);

  const groups = new Map<string, StockHoldingFragment[]>();
  for (const holding of shown) {
    // Equal groups are different objects, so their JSON text serves as the key. Orders without
    // groups all share `null`.
    const key = JSON.stringify(getGroup(holding, sortKey) ?? null);
    groups.set(key, [...(groups.get(key) ?? []), holding]);
  }
  // With 250 in US and 150 in HK the total is 400: US comes first with 62.5, then HK with 37.5.
  return [...groups.values()]
    .map((data) => {
      const valueHkd = worthOf(data);
      return {
        group: data[0] && getGroup(data[0], sortKey),
        valueHkd,
        share: total.isZero() ? undefined : valueHkd.div(total).times(100),
        data,
      };
    })
    .sort((a, b) => b.valueHkd.cmp(a.valueHkd));
}
