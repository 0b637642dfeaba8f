/*
 * Fills the shared drawer with the choices for exchange-traded funds: one sort order, then asset
 * types and themes, where several can be ticked. It keeps no state of its own. Each control reads
 * its field from the drawer's filter and hands back a full copy with that field replaced.
 */
import '../texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { MultiselectFilter } from './controls/MultiselectFilter';
import { SortOptions } from './controls/SortOptions';
import { FilterDrawer, type FilterDrawerProps } from './FilterDrawer';
import {
  useEtfAssetTypeFilterOptions,
  useEtfSortingOptions,
  useEtfThemesStrategiesFilterOptions,
} from './filterOptions';
import type { EtfFilterState } from './filterStates';

export function FilterEtfsDrawer(props: FilterDrawerProps<EtfFilterState>) {
  const t = useTranslation();
  const assetTypes = useEtfAssetTypeFilterOptions();
  const themes = useEtfThemesStrategiesFilterOptions();
  const orders = useEtfSortingOptions();
  const { drawerFilterInput: filter, setDrawerFilterInput: setFilter } = props;

  // The spread hands the filter, its setter and the callbacks on to the frame. Unticking the last
  // asset type or theme arrives here as undefined, which lifts the limit on that field.
  return (
    <FilterDrawer {...props}>
      <SortOptions
        options={orders}
        selected={filter.orderBy}
        onSelect={(orderBy) => setFilter({ ...filter, orderBy })}
      />
      <MultiselectFilter
        title={t('investments.explore.search.drawer.assetTypes')}
        placeholder={t('investments.explore.search.drawer.assetTypes.all')}
        options={assetTypes}
        chosen={filter.assetTypes}
        onChange={(chosen) => setFilter({ ...filter, assetTypes: chosen })}
      />
      <MultiselectFilter
        title={t('investments.explore.search.drawer.themes')}
        placeholder={t('investments.explore.search.drawer.themes.all')}
        options={themes}
        chosen={filter.themesStrategies}
        onChange={(themesStrategies) => setFilter({ ...filter, themesStrategies })}
      />
    </FilterDrawer>
  );
}
