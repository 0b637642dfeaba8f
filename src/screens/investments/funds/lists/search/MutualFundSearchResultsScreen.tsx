/*
 * Lists the funds that match the applied filters, the return period and the sort order. These
 * three make up the query's input, so a change to one of them leads to a new search. The result
 * passes through a step that puts the deciding share class of each group first, and then goes to
 * the list. Two drawers lie over the page: one edits the filters, while the other searches by text
 * with a query of its own and leaves this list untouched.
 */
import '../texts';
import { StyleSheet, View } from 'react-native';
import { useQueryState } from '#/core/graphql/useQueryState';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { Spacings } from '#/designKit/theme/Spacings';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { PlaceholderButton } from '../../../explore/searchDrawer/PlaceholderButton';
import { useReturnPeriodFilter } from '../filters';
import { useMutualFundSearchQuery } from '../fundSearch.generated';
import { FundGroupList } from '../groupList/FundGroupList';
import { showSortedClassFirst } from '../showSortedClassFirst';
import { FilterFundsDrawer } from './FilterFundsDrawer';
import { SearchFundsDrawer } from './SearchFundsDrawer';
import { useFundsFiltersState } from './useFundsFiltersState';
import { useFundsSortingState } from './useFundsSortingState';

/** All funds, by a filter and an order that can be changed here. */
export function MutualFundSearchResultsScreen({ route }: ScreenProps<'MutualFundSearchResults'>) {
  const t = useTranslation();
  const search = useIsVisible();
  const filtering = useIsVisible();
  // The route's parameters only seed the filters when the screen mounts; after that the drawer
  // governs them.
  const state = useFundsFiltersState(route.params);
  const returnPeriodFilter = useReturnPeriodFilter();
  const { sortingState, toggleSortByReturn, toggleSortByDividend } = useFundsSortingState();
  // Built from the applied filters and not from the edited copy, so choices in the open drawer
  // cause no requests. The same sorting state is used below to order the classes within each
  // group. The two must agree, or a row could show a different class from the one that earned the
  // group its place.
  const input = { ...state.filters, returnPeriod: returnPeriodFilter.value, orderBy: sortingState };
  const { data, isLoading, hasError, refetch } = useQueryState(
    useMutualFundSearchQuery({ variables: { input } }),
    ({ mutualFundSearchResults }) => mutualFundSearchResults.fundGroupList,
  );

  return (
    <View style={styles.page}>
      <TopNavBar leftComponent={BackButtonProps} centerComponent={t('mutualFunds.search.title')} />
      <View style={styles.toolbar}>
        <View style={styles.search}>
          <PlaceholderButton placeholder={t('mutualFunds.search.placeholder')} icon="search" onPress={search.show} />
        </View>
        <PlaceholderButton
          aria-label={t('mutualFunds.filter.title')}
          icon="filter"
          iconBadgeCount={state.activeCount}
          onPress={filtering.show}
        />
      </View>
      <FundGroupList
        data={showSortedClassFirst(data ?? [], sortingState)}
        isLoading={isLoading}
        hasError={hasError}
        onPressErrorRetry={refetch}
        returnPeriodFilter={returnPeriodFilter}
        sortingState={sortingState}
        onPressReturn={toggleSortByReturn}
        onPressDividend={toggleSortByDividend}
      />
      <FilterFundsDrawer isVisible={filtering.isVisible} onClose={filtering.hide} state={state} />
      <SearchFundsDrawer isVisible={search.isVisible} onDismiss={search.hide} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.Supporting.background },
  toolbar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.M,
    paddingHorizontal: Spacings.M,
    paddingVertical: Spacings.S,
  },
  search: { flex: 1 },
});
