/*
 * Fills the shared drawer with the choices for stocks: a sort order, a single market cap and any
 * number of sectors. The filter lives with the caller, so a press only sends up a copy with one
 * field changed. The caller's setter may adjust further fields before the copy comes back as
 * props.
 */
import '../texts';
import { StyleSheet } from 'react-native';
import { TapToggle } from '#/components/toggle/TapToggle';
import { InvestmentMarketCap } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { MultiselectFilter } from './controls/MultiselectFilter';
import { SortOptions } from './controls/SortOptions';
import { FilterDrawer, type FilterDrawerProps } from './FilterDrawer';
import { useMarketCapFilterOptions, useStockSectorFilterOptions, useStockSortingOptions } from './filterOptions';
import type { StockFilterState } from './filterStates';

export function FilterStocksDrawer(props: FilterDrawerProps<StockFilterState>) {
  const t = useTranslation();
  // Unlike the sectors, these options include All, because a toggle needs a visible choice for no
  // limit.
  const marketCaps = useMarketCapFilterOptions();
  const sectors = useStockSectorFilterOptions();
  const orders = useStockSortingOptions();
  const { drawerFilterInput: filter, setDrawerFilterInput: setFilter } = props;

  // The filter holds market caps as a list, but the toggle picks one, so a press replaces the list
  // with a single entry. Only the first entry is shown as selected, and an empty list shows All.
  return (
    <FilterDrawer {...props}>
      <SortOptions
        options={orders}
        selected={filter.orderBy}
        onSelect={(orderBy) => setFilter({ ...filter, orderBy })}
      />
      <Text type="Label1BoldBlack" mt="L" mb="S">
        {t('investments.explore.search.drawer.marketCap')}
      </Text>
      <TapToggle
        options={marketCaps}
        selectedKey={filter.marketCaps[0] ?? InvestmentMarketCap.All}
        onPressTap={(marketCap) => setFilter({ ...filter, marketCaps: [marketCap] })}
        optionsContainerStyle={styles.options}
        optionContentStyle={styles.option}
      />
      <MultiselectFilter
        title={t('investments.explore.search.drawer.sectors')}
        placeholder={t('investments.explore.search.drawer.sectors.all')}
        options={sectors}
        chosen={filter.industrySectors}
        onChange={(industrySectors) => setFilter({ ...filter, industrySectors })}
      />
    </FilterDrawer>
  );
}

const styles = StyleSheet.create({
  options: { width: '100%', justifyContent: 'space-between' },
  option: { paddingHorizontal: Spacings.M },
});
