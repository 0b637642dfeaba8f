/*
 * Draws a wrapping row of filter buttons in the order the caller gives, and adds a button that
 * clears them once at least one is set. The shape of the filter stays unknown here: the caller
 * hands over the value along with the functions that render a filter, tell which names are in use
 * and clear them. The row keeps no state of its own, so it follows the filter prop on each render.
 */
import './texts';
import { Fragment, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { DropdownFilterName } from './DropdownFilterName';

export type DropdownFilterProps<Filter, Name extends DropdownFilterName> = {
  filter: Filter;
  /**
   * The names also serve as React keys, so none may appear twice.
   */
  orderedFilters: readonly Name[];
  /** A filter's button together with what it opens. */
  renderFilter: (name: Name) => ReactNode;
  isFilteredBy: (filter: Filter) => Record<Name, boolean>;
  clearFilter: () => void;
  filtersContainerStyle?: StyleProp<ViewStyle>;
};

export function DropdownFilter<Filter, Name extends DropdownFilterName>({
  filter,
  orderedFilters,
  renderFilter,
  isFilteredBy,
  clearFilter,
  filtersContainerStyle,
}: DropdownFilterProps<Filter, Name>) {
  // A record of { Date: false, Amount: true } gives [false, true], so the clear button shows.
  // Names in the record count even if orderedFilters leaves them out.
  const isFiltered = Object.values(isFilteredBy(filter)).includes(true);

  return (
    <View style={[styles.bar, filtersContainerStyle]}>
      {orderedFilters.map((name) => (
        <Fragment key={name}>{renderFilter(name)}</Fragment>
      ))}
      {isFiltered && <ClearFiltersButton onPress={clearFilter} />}
    </View>
  );
}

function ClearFiltersButton({ onPress }: { onPress: () => void }) {
  const t = useTranslation();

  return (
    <PressableOpacity onPress={onPress} viewStyle={styles.clear} testID="ActivityListClearAll">
      <Text type="Label1MediumBrand">{t('transactions.filter.clearAll')}</Text>
      <Icon name="clear" size={16} color={Colors.Primary.brand} />
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: Spacings.S, paddingHorizontal: Spacings.L },
  clear: { flexDirection: 'row', alignItems: 'center', gap: Spacings.XS, padding: Spacings.XS },
});
