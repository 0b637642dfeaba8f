/*
 * Joins the two filter states of a page to a query that counts the matches of the edited one. A
 * change to the drawer's filter changes the query's variables, so the count follows the edits
 * before they are applied.
 */
import type { InvestmentExchangeCountryCode } from '#/core/graphql/schema.generated';
import { useEtfExploreSearchQuery } from '../explore.generated';
import { type EtfFilterState, initialEtfFilterState } from './filterStates';
import { toSearchFilter } from './toSearchFilter';
import { useFilterInputs } from './useFilterInputs';

type Options = EtfFilterState & { exchangeCountryCode: InvestmentExchangeCountryCode; skip?: boolean };

/** A page's filter of exchange-traded funds, with the number of those that the edited one would show. */
export function useFilterEtfDrawer({ exchangeCountryCode, skip, ...initialFilter }: Options) {
  const inputs = useFilterInputs<EtfFilterState>(initialFilter);
  // Only the total is used, so one result per page is enough. While skip is set, nothing is
  // requested.
  const { data, loading, error, refetch } = useEtfExploreSearchQuery({
    variables: { input: { exchangeCountryCode, ...toSearchFilter(inputs.drawerFilterInput), size: 1 } },
    skip,
  });

  // Resets the applied filter too, so the list changes without a press on apply. It goes to the
  // general defaults, not to the filter that the page opened with.
  const resetFilters = () => {
    inputs.setFilterInput(initialEtfFilterState);
    inputs.setDrawerFilterInput(initialEtfFilterState);
  };

  return { totalCount: data?.investmentEtfExplore.totalCount, loading, error, refetch, ...inputs, resetFilters };
}
