/*
 * Draws the row above the explore lists: a wide search field and a filter button with a count. The
 * search field is really a button that opens a drawer, and the drawer's visibility is the one
 * state kept here. Filtering is left to the caller.
 */
import './texts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Spacings } from '#/designKit/theme/Spacings';
import { PlaceholderButton } from './searchDrawer/PlaceholderButton';
import { SearchStocksDrawer } from './searchDrawer/SearchStocksDrawer';

type Props = { activeFilterCount?: number; onPressFilter: () => void };

/** The way to one stock, and the way to fewer of them. */
export function ExploreToolbar({ activeFilterCount = 0, onPressFilter }: Props) {
  const t = useTranslation();
  const [isSearching, setIsSearching] = useState(false);

  // The drawer stays in the tree and is shown through isVisible. It has to report its dismissal,
  // or isSearching would stay true and another press would change nothing.
  return (
    <View style={styles.toolbar}>
      <View style={styles.search}>
        <PlaceholderButton
          placeholder={t('investments.explore.search.placeholder')}
          icon="search"
          onPress={() => setIsSearching(true)}
        />
      </View>
      <PlaceholderButton
        aria-label={t('investments.explore.filter.title')}
        icon="filter"
        iconBadgeCount={activeFilterCount}
        onPress={onPressFilter}
      />
      <SearchStocksDrawer isVisible={isSearching} onDismiss={() => setIsSearching(false)} />
    </View>
  );
}

const styles = StyleSheet.create({
  toolbar: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S, paddingHorizontal: Spacings.L },
  search: { flex: 1 },
});
