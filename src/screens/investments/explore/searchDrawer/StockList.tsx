/*
 * Shows the found stocks as a scrolling list below a header, with ric as the key, so a ric may
 * occur once per list. A press travels from StockListItem straight to the caller.
 */
import type { ReactElement } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { Divider } from '#/designKit/divider/Divider';
import { Spacings } from '#/designKit/theme/Spacings';
import { iPhoneXPadding } from '#/designKit/theme/safeArea';
import type { RecentlyViewedStock } from '../../lists/recent/recentStocksSlice';
import type { SearchStocksQuery } from '../explore.generated';
import { StockListItem } from './StockListItem';

type Props = {
  header: ReactElement;
  stocks: SearchStocksQuery['searchStocks'];
  onItemPress: (stock: RecentlyViewedStock) => void;
};

/**
 * With "handled" taps, a row reacts to the first touch while the keyboard is still up, instead of
 * that touch just closing it.
 */
export function StockList({ header, stocks, onItemPress }: Props) {
  return (
    <FlatList
      data={stocks}
      keyExtractor={({ ric }) => ric}
      renderItem={({ item }) => <StockListItem {...item} onPress={onItemPress} />}
      ItemSeparatorComponent={Separator}
      ListHeaderComponent={header}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.list}
    />
  );
}

/**
 * Kept outside the component so that its identity is stable; a new function per render would
 * remount the dividers.
 */
const Separator = () => <Divider mx="L" />;

const styles = StyleSheet.create({ list: { paddingBottom: iPhoneXPadding('lg') + Spacings.M } });
