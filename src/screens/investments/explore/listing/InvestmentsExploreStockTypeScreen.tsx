/*
 * Shows the full listing of stocks or funds for one market, with a toolbar that opens the filter
 * drawer. The route's stock type picks one of two thin components, which run the hooks for their
 * kind and hand the results to a shared layout. The applied filter drives the list, the toolbar's
 * count and the row order, while the drawer edits a separate copy. That copy reaches the list only
 * when it is applied, or when a reset changes both.
 */
import '../texts';
import { type ComponentType, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PagedList } from '#/components/pagedList/usePagedList';
import type { InvestmentExchangeCountryCode } from '#/core/graphql/schema.generated';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Spacings } from '#/designKit/theme/Spacings';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { ExploreToolbar } from '../ExploreToolbar';
import type { StockRowFragment } from '../explore.generated';
import type { FilterDrawerProps } from '../filters/FilterDrawer';
import { FilterEtfsDrawer } from '../filters/FilterEtfsDrawer';
import { FilterStocksDrawer } from '../filters/FilterStocksDrawer';
import {
  countActiveFilters,
  type EtfFilterState,
  type FilterState,
  type StockFilterState,
} from '../filters/filterStates';
import { useFilterEtfDrawer } from '../filters/useFilterEtfDrawer';
import type { useFilterInputs } from '../filters/useFilterInputs';
import { useFilterStockDrawer } from '../filters/useFilterStockDrawer';
import { PagedStockList } from './PagedStockList';
import { usePagedEtfs, usePagedStocks } from './usePagedExplore';

/** All stocks or all exchange-traded funds of a market, by a filter that can be changed here. */
export function InvestmentsExploreStockTypeScreen({ route }: ScreenProps<'InvestmentsExploreStockTypeScreen'>) {
  const t = useTranslation();
  const { params } = route;
  const market = t(`investments.explore.market.${params.exchangeCountryCode}`);

  // Each kind has its own component because its hooks differ, and hooks cannot be called
  // conditionally within one. Any type other than Stock gets the funds.
  return (
    <View style={styles.page}>
      <TopNavBar
        leftComponent={BackButtonProps}
        centerComponent={t(`investments.explore.listing.title.${params.stockType}`, { market })}
      />
      {params.stockType === 'Stock' ? (
        <StockListing exchangeCountryCode={params.exchangeCountryCode} initialFilter={params.filter} />
      ) : (
        <EtfListing exchangeCountryCode={params.exchangeCountryCode} initialFilter={params.filter} />
      )}
    </View>
  );
}

type Props<Filter> = { exchangeCountryCode: InvestmentExchangeCountryCode; initialFilter: Filter };

/**
 * Whether the drawer is open is kept here and not in Listing, because the counting query above the
 * layout needs it: it is skipped until the drawer opens. The list takes filterInput, so edits in
 * the drawer do not reload it.
 */
function StockListing({ exchangeCountryCode, initialFilter }: Props<StockFilterState>) {
  const [isFiltering, setIsFiltering] = useState(false);
  const filters = useFilterStockDrawer({ ...initialFilter, exchangeCountryCode, skip: !isFiltering });
  const list = usePagedStocks(exchangeCountryCode, filters.filterInput);
  return <Listing {...{ filters, list, isFiltering, setIsFiltering }} FilterDrawer={FilterStocksDrawer} />;
}

function EtfListing({ exchangeCountryCode, initialFilter }: Props<EtfFilterState>) {
  const [isFiltering, setIsFiltering] = useState(false);
  const filters = useFilterEtfDrawer({ ...initialFilter, exchangeCountryCode, skip: !isFiltering });
  const list = usePagedEtfs(exchangeCountryCode, filters.filterInput);
  return <Listing {...{ filters, list, isFiltering, setIsFiltering }} FilterDrawer={FilterEtfsDrawer} />;
}

/**
 * The type parameter ties the drawer to the filters, so a drawer for funds cannot be given the
 * state of stocks.
 */
type ListingProps<Filter extends FilterState> = {
  filters: ReturnType<typeof useFilterInputs<Filter>> &
    Pick<FilterDrawerProps<Filter>, 'totalCount' | 'loading'> & { resetFilters: () => void };
  list: PagedList<StockRowFragment>;
  isFiltering: boolean;
  setIsFiltering: (isFiltering: boolean) => void;
  FilterDrawer: ComponentType<FilterDrawerProps<Filter>>;
};

function Listing<Filter extends FilterState>({
  filters,
  list,
  isFiltering,
  setIsFiltering,
  FilterDrawer,
}: ListingProps<Filter>) {
  // The badge counts the applied filter, so it stays the same during editing.
  const { filterInput, setFilterInput, drawerFilterInput, setDrawerFilterInput, discardEdits, resetFilters } = filters;

  return (
    <>
      <View style={styles.toolbar}>
        <ExploreToolbar
          activeFilterCount={countActiveFilters(filterInput)}
          onPressFilter={() => setIsFiltering(true)}
        />
      </View>
      <PagedStockList list={list} orderBy={filterInput.orderBy} />
      <FilterDrawer
        isVisible={isFiltering}
        totalCount={filters.totalCount}
        loading={filters.loading}
        drawerFilterInput={drawerFilterInput}
        setDrawerFilterInput={setDrawerFilterInput}
        onReset={resetFilters}
        onDismiss={() => {
          // Closing without applying puts the drawer's copy back to the applied filter. Otherwise
          // abandoned edits would show up the next time it opens.
          setIsFiltering(false);
          discardEdits();
        }}
        onApply={() => {
          // The drawer's filter becomes the applied one, and the list reloads by it. The setter
          // compares it with no earlier filter, so a new direction with events chosen for it keeps
          // those events.
          setFilterInput(drawerFilterInput);
          setIsFiltering(false);
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.Primary.white },
  toolbar: { paddingVertical: Spacings.S },
});
