import {
  type InvestmentEtfAssetType,
  InvestmentEtfExploreOrderBy,
  type InvestmentEtfThemesStrategy,
  InvestmentEventType,
  type InvestmentIndustrySector,
  InvestmentMarketCap,
  InvestmentMarketDirectionOption,
  InvestmentStockExploreOrderBy,
  InvestmentTimeFrameOption,
} from '#/core/graphql/schema.generated';

export const LISTING_PAGE_SIZE = 20;
/** In lengths of the visible list: how near to its end the next page is asked for. */
export const PAGINATION_FETCH_THRESHOLD = 0.3;

type SignalFilter = {
  marketDirection: InvestmentMarketDirectionOption;
  timeFrame: InvestmentTimeFrameOption;
  eventType: readonly InvestmentEventType[];
  eligibleForSipOnly: boolean;
};

/** The fields are those of the search's input. What is not set restricts nothing. */
export type StockFilterState = SignalFilter & {
  industrySectors?: readonly InvestmentIndustrySector[];
  marketCaps: readonly InvestmentMarketCap[];
  orderBy: InvestmentStockExploreOrderBy;
};

export type EtfFilterState = SignalFilter & {
  assetTypes?: readonly InvestmentEtfAssetType[];
  themesStrategies?: readonly InvestmentEtfThemesStrategy[];
  orderBy: InvestmentEtfExploreOrderBy;
};

export type FilterState = StockFilterState | EtfFilterState;

const noSignals = {
  marketDirection: InvestmentMarketDirectionOption.Any,
  timeFrame: InvestmentTimeFrameOption.Any,
  eventType: [InvestmentEventType.Any],
  eligibleForSipOnly: false,
} as const;

export const initialStockFilterState: StockFilterState = {
  ...noSignals,
  marketCaps: [InvestmentMarketCap.All],
  orderBy: InvestmentStockExploreOrderBy.PricePercentageChange,
};

export const initialEtfFilterState: EtfFilterState = {
  ...noSignals,
  orderBy: InvestmentEtfExploreOrderBy.PricePercentageChange,
};

export const isStockFilterState = (filter: FilterState): filter is StockFilterState => 'marketCaps' in filter;

// Movers and turnover are figures of one day, which a signal of weeks or months would thin out to nothing.
export const STOCK_MARKET_DIRECTION_DISABLED_OPTIONS: readonly InvestmentStockExploreOrderBy[] = [
  InvestmentStockExploreOrderBy.PricePercentageChange,
  InvestmentStockExploreOrderBy.PricePercentageChangeAsc,
  InvestmentStockExploreOrderBy.TransactionVolumeByShares,
  InvestmentStockExploreOrderBy.MarketTurnoverByAmount,
];

export const ETF_MARKET_DIRECTION_DISABLED_OPTIONS: readonly InvestmentEtfExploreOrderBy[] = [
  InvestmentEtfExploreOrderBy.PricePercentageChange,
  InvestmentEtfExploreOrderBy.PricePercentageChangeAsc,
  InvestmentEtfExploreOrderBy.TransactionVolumeByShares,
  InvestmentEtfExploreOrderBy.MarketTurnoverByAmount,
];

export const getIsMarketDirectionDisabled = (filter: FilterState): boolean =>
  isStockFilterState(filter)
    ? STOCK_MARKET_DIRECTION_DISABLED_OPTIONS.includes(filter.orderBy)
    : ETF_MARKET_DIRECTION_DISABLED_OPTIONS.includes(filter.orderBy);

/**
 * Keeps a filter consistent: signals count only while a direction can be chosen and is. With the filter that it takes
 * the place of, a change of direction also clears the chosen events.
 */
export function normaliseFilter<Filter extends FilterState>(next: Filter, current?: Filter): Filter {
  if (getIsMarketDirectionDisabled(next)) return { ...next, ...noSignals };
  const { timeFrame, eventType } = noSignals;
  if (next.marketDirection === InvestmentMarketDirectionOption.Any) return { ...next, timeFrame, eventType };
  if (!current || next.marketDirection === current.marketDirection) return next;
  return { ...next, eventType };
}

/** How many of a filter's fields restrict the list, for the badge on its button. */
export function countActiveFilters(filter: FilterState): number {
  const own = isStockFilterState(filter)
    ? [filter.industrySectors?.length, !filter.marketCaps.includes(InvestmentMarketCap.All)]
    : [filter.assetTypes?.length, filter.themesStrategies?.length];
  return [
    ...own,
    filter.marketDirection !== InvestmentMarketDirectionOption.Any,
    filter.timeFrame !== InvestmentTimeFrameOption.Any,
    !filter.eventType.includes(InvestmentEventType.Any),
    filter.eligibleForSipOnly,
  ].filter(Boolean).length;
}
