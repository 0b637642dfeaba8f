/*
 * Puts a search box and a toggle on one line, and the row of filter buttons beneath them while the
 * toggle is open. The number of set filters is worked out from the filter prop on each render, and
 * feeds both the badge on the toggle and the visibility hook. Typed text leaves through
 * updateFilter and returns in the filter prop, so the caller owns it.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { CountBadge } from '#/components/countBadge/CountBadge';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { SearchRow } from '#/designKit/drawer/SearchRow';
import { Icon } from '#/designKit/icon/Icon';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { DropdownFilterProps } from './DropdownFilter';
import { DropdownFilter } from './DropdownFilter';
import type { DropdownFilterName } from './DropdownFilterName';

/**
 * The search text is a field of the filter itself. Null and undefined both show as an empty box.
 */
type Searchable = { text?: string | null };

type Props<Filter, Name extends DropdownFilterName> = DropdownFilterProps<Filter, Name> & {
  /**
   * Receives the text field alone, so the caller has to keep the other fields of the filter when
   * applying it.
   */
  updateFilter?: (change: Searchable) => void;
};

/** A search box, with the filters folded away behind a toggle until one is in use. */
export function SearchableDropdownFilter<Filter extends Searchable, Name extends DropdownFilterName>({
  updateFilter,
  ...filters
}: Props<Filter, Name>) {
  const t = useTranslation();
  // With { Date: true, Status: false, Amount: true } the count is 2. Search text adds to it only
  // if isFilteredBy reports it under a name.
  const activeFilterCount = Object.values(filters.isFilteredBy(filters.filter)).filter(Boolean).length;
  // Folding hides the buttons but clears nothing: the badge goes on showing how many filters are
  // set.
  const { isVisible, toggle } = useIsVisible(activeFilterCount > 0);

  return (
    <View>
      <View style={styles.searchLine}>
        <SearchFilter filter={filters.filter} updateFilter={updateFilter} />
        <FilterButton
          title={t('transactions.filter.title')}
          activeFilterCount={activeFilterCount}
          isFilterShown={isVisible}
          onPress={toggle}
        />
      </View>
      {isVisible && <DropdownFilter {...filters} filtersContainerStyle={styles.filters} />}
    </View>
  );
}

/**
 * The box is controlled by filter.text, so typed text stays in it only if the caller stores what
 * updateFilter receives.
 */
function SearchFilter({ filter, updateFilter }: { filter: Searchable; updateFilter?: (change: Searchable) => void }) {
  const t = useTranslation();
  return (
    <View style={styles.search}>
      <SearchRow
        value={filter.text ?? ''}
        placeholder={t('transactions.filter.search.placeholder')}
        onChangeText={(text) => updateFilter?.({ text })}
      />
      <View style={styles.divider} />
    </View>
  );
}

type FilterButtonProps = { title: string; activeFilterCount: number; isFilterShown: boolean; onPress: () => void };

/**
 * The badge takes the place of the filter icon from a count of 1 up, so a 0 is not drawn. The
 * chevron and aria-expanded both follow isFilterShown, which keeps the picture and the screen
 * reader in step.
 */
function FilterButton({ title, activeFilterCount, isFilterShown, onPress }: FilterButtonProps) {
  return (
    <PressableOpacity
      aria-expanded={isFilterShown}
      onPress={onPress}
      rootStyle={styles.toggleCell}
      viewStyle={styles.toggle}
    >
      {activeFilterCount > 0 ? (
        <CountBadge mode="filter" count={activeFilterCount} />
      ) : (
        <Icon name="filter" size={16} />
      )}
      <Text type="Label1MediumBlack">{title}</Text>
      <Icon name={isFilterShown ? 'chevronUp' : 'chevronDown'} size={16} />
    </PressableOpacity>
  );
}

/**
 * Shared by the divider and the toggle's bottom border, so that both lines have one colour.
 */
const line = Colors.Supporting.grey200;

const styles = StyleSheet.create({
  searchLine: { flexDirection: 'row' },
  search: { flex: 1 },
  divider: { position: 'absolute', right: 0, top: Spacings.ML, bottom: Spacings.SM, width: 1, backgroundColor: line },
  toggleCell: { justifyContent: 'center', paddingTop: Spacings.S, borderBottomWidth: 1, borderBottomColor: line },
  toggle: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.XS,
    paddingLeft: Spacings.M,
    paddingRight: Spacings.L,
  },
  filters: { paddingVertical: Spacings.SM },
});
