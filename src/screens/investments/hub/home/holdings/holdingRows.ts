import type { CurrencyCode, InvestmentCurrency } from '#/core/graphql/schema.generated';

/** One position, whatever its class. */
export type HoldingRow = {
  /** The RIC, or a fund's ISIN. */
  key: string;
  title: string;
  subtitle?: string;
  currency: InvestmentCurrency | CurrencyCode;
  marketValue: number;
  /** To compare positions in different currencies. */
  marketValueHkd?: number;
  quantity: number;
  averageCost: number | null;
  unrealizedPnl: number | null;
  unrealizedPnlPercentage: number | null;
  marketPrice: number | null;
  /** Those of the currency, when left out. */
  priceDecimalPlaces?: number;
  /** Funds have one price a day. */
  marketPriceDayChangePercentage: number | null;
  isin?: string;
  canOnlyBeSold?: boolean;
};

export type AssetClassSummary = {
  summary: {
    currency: InvestmentCurrency;
    totalValue: number;
    unrealizedPnl: number;
    unrealizedPnlPercentage: number;
  };
  isSummaryLoading: boolean;
  hasSummaryError: boolean;
  refetchSummary: () => Promise<unknown>;
};

export type SectionData = {
  query: { isLoading: boolean; hasError: boolean; refetch: () => Promise<unknown> };
  summary: AssetClassSummary['summary'];
  holdings: readonly { data: readonly HoldingRow[] }[];
};

export const HOLDING_SORTS = ['value', 'gain', 'name'] as const;
export type HoldingSort = (typeof HOLDING_SORTS)[number];

const ORDERS: Record<HoldingSort, (a: HoldingRow, b: HoldingRow) => number> = {
  value: (a, b) => (b.marketValueHkd ?? b.marketValue) - (a.marketValueHkd ?? a.marketValue),
  gain: (a, b) => (b.unrealizedPnlPercentage ?? 0) - (a.unrealizedPnlPercentage ?? 0),
  name: (a, b) => a.title.localeCompare(b.title),
};

export const sortHoldings = (rows: readonly HoldingRow[], sort: HoldingSort): HoldingRow[] =>
  [...rows].sort(ORDERS[sort]);

/** A section's list and its summary count as one: they load, fail and are read again together. */
export function combineSection(
  { summary, isSummaryLoading, hasSummaryError, refetchSummary }: AssetClassSummary,
  list: { rows: readonly HoldingRow[]; isLoading: boolean; hasError: boolean; refetch: () => Promise<unknown> },
): SectionData {
  return {
    query: {
      isLoading: isSummaryLoading || list.isLoading,
      hasError: hasSummaryError || list.hasError,
      refetch: () => Promise.allSettled([refetchSummary(), list.refetch()]),
    },
    summary,
    holdings: [{ data: list.rows }],
  };
}
