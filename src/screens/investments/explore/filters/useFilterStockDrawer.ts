/*
 * Keeps the applied and the edited filter of stocks, and counts the matches of the edited one with
 * a query of its own. The count is requested anew as the drawer's filter changes.
 */
import type { InvestmentExchangeCountryCode } from '#/core/graphql/schema.generated';
import { useStockExploreSearchQuery } from '../explore.generated';
import { initialStockFilterState, type StockFilterState } from './filterStates';
import { toSearchFilter } from './toSearchFilter';
import { useFilterInputs } from './useFilterInputs';

type Options = StockFilterState & { exchangeCountryCode: InvestmentExchangeCountryCode; skip?: boolean };

/** A page's filter of stocks, with the number of those that the edited one would show. */
export function useFilterStockDrawer({ exchangeCountryCode, skip, ...initialFilter }: Options) {
  // The initial filter only seeds the state on the first render. Later changes to it have no
  // effect.
  const inputs = useFilterInputs<StockFilterState>(initialFilter);
  // The network-only policy asks the server even if the cache holds an answer to the same filter.
  // One result is enough, as only the total is read.
  const { data, loading, error, refetch } = useStockExploreSearchQuery({
    variables: { input: { exchangeCountryCode, ...toSearchFilter(inputs.drawerFilterInput), size: 1 } },
    fetchPolicy: 'network-only',
    skip,
  });

  // Both states go to the defaults at once, so the list is reset while the drawer may still be
  // open.
  const resetFilters = () => {
    inputs.setFilterInput(initialStockFilterState);
    inputs.setDrawerFilterInput(initialStockFilterState);
  };

  return { totalCount: data?.investmentStockExplore.totalCount, loading, error, refetch, ...inputs, resetFilters };
}
