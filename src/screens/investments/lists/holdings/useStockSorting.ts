/*
 * Keeps the chosen order of the holdings and offers the options that suit the market.
 */
import './texts';
import { useState } from 'react';
import type { TextKey } from '#/core/texts/defineTexts';
import { useTranslation } from '#/core/texts/useTranslation';
import type { PortfolioMarket } from './usePortfolioCountryOptions';

export type StockSortKey = 'TOP_GAINERS' | 'TOP_LOSERS' | 'TOP_MARKET_VALUE' | 'TOP_SECTORS' | 'TOP_MARKETS';

type StockSortOption = { key: StockSortKey; title: string };

/**
 * The sequence is that of the drawer, and the first entry is the default. It must stay available
 * for all markets, since the fallback relies on `options[0]`.
 */
const TITLES: readonly (readonly [StockSortKey, TextKey])[] = [
  ['TOP_GAINERS', 'investments.stockHoldings.sortBy.topGainers'],
  ['TOP_LOSERS', 'investments.stockHoldings.sortBy.topLosers'],
  ['TOP_MARKET_VALUE', 'investments.stockHoldings.sortBy.topMarketValue'],
  ['TOP_SECTORS', 'investments.stockHoldings.sortBy.topSectors'],
  ['TOP_MARKETS', 'investments.stockHoldings.sortBy.topMarkets'],
];

/** How the holdings are ordered. One market alone cannot be ordered by market, and the choice then starts afresh. */
export function useStockSorting(market: PortfolioMarket, initialKey?: string) {
  const t = useTranslation();
  const options = TITLES.filter(([key]) => key !== 'TOP_MARKETS' || market === 'ALL').map(
    ([key, title]): StockSortOption => ({ key, title: t(title) }),
  );
  const [selectedKey, setSelectedKey] = useState(initialKey);
  // An unknown key from the route finds no option either, and ends at the first one.
  const selectedOption = options.find(({ key }) => key === selectedKey) ?? (options[0] as StockSortOption);
  // Setting state during render makes React render again at once; the condition stops that from
  // repeating. Storing the fallback is what makes the choice by market stay forgotten after a
  // return to ALL.
  if (selectedOption.key !== selectedKey) setSelectedKey(selectedOption.key);

  return { options, selectedOption, setSelectedOption: ({ key }: StockSortOption) => setSelectedKey(key) };
}
