/*
 * Shows search results as rows with dividers, or the caller's element when there are none. The
 * name is worked out here, once per rendered row, so StockListItem gets a ready string and needs
 * no language logic.
 */
import type { ReactElement } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { Divider } from '#/designKit/divider/Divider';
import { SAFE_AREA_BOTTOM_PADDING } from '#/designKit/theme/safeArea';
import { useListedStockName } from '../../lists/rows/listedStock';
import type { SearchStocksQuery } from '../explore.generated';
import { type FoundStock, StockListItem } from './StockListItem';

type Props = {
  stocks: SearchStocksQuery['searchStocks'];
  onItemPress: (stock: FoundStock) => void;
  header?: ReactElement;
  /**
   * Required, since the caller alone knows whether an empty list means waiting, failure or no
   * match.
   */
  emptyState: ReactElement;
};

export function StockList({ stocks, onItemPress, header, emptyState }: Props) {
  const getName = useListedStockName();
  return (
    <FlatList
      data={stocks}
      keyExtractor={({ ric }) => ric}
      renderItem={({ item }) => (
        <StockListItem ric={item.ric} ticker={item.ticker} name={getName(item)} onPress={onItemPress} />
      )}
      ItemSeparatorComponent={Separator}
      ListHeaderComponent={header}
      ListEmptyComponent={emptyState}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.list}
    />
  );
}

/**
 * A stable component outside StockList, so dividers aren't remounted on each render.
 */
const Separator = () => <Divider mx="L" />;

/**
 * Growing lets the content fill the list's height even without rows, which gives the empty state
 * the whole area.
 */
const styles = StyleSheet.create({ list: { flexGrow: 1, paddingBottom: SAFE_AREA_BOTTOM_PADDING } });
