/*
 * Lists recently viewed stocks below a heading with a link that clears them. It keeps no state:
 * the stocks come in as props, and pressing a row or the link is reported to the parent, which has
 * to pass a new `stocks` array for the list to change.
 */
import '../texts';
import { FlatList, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Divider } from '#/designKit/divider/Divider';
import { Text } from '#/designKit/text/Text';
import { TextLink } from '#/designKit/textLink/TextLink';
import { Spacings } from '#/designKit/theme/Spacings';
import { iPhoneXPadding } from '#/designKit/theme/safeArea';
import type { RecentlyViewedStock } from '../../lists/recent/recentStocksSlice';
import { StockListItem } from './StockListItem';

type Props = {
  /**
   * Shown in the order given. `ric` is the row key, so a stock may occur once.
   */
  stocks: readonly RecentlyViewedStock[];
  onItemPress: (stock: RecentlyViewedStock) => void;
  onClearItems: () => void;
};

export function RecentViewStockList({ stocks, onItemPress, onClearItems }: Props) {
  const t = useTranslation();
  // The header is drawn for an empty array too, so hiding title and link then is up to the parent.
  // With "handled", a tap on a row or link works at once while the keyboard is open, instead of
  // being spent on closing it.
  return (
    <FlatList
      data={stocks}
      keyExtractor={({ ric }) => ric}
      renderItem={({ item }) => <StockListItem {...item} onPress={onItemPress} />}
      ItemSeparatorComponent={Separator}
      ListHeaderComponent={
        <View style={styles.header}>
          <Text type="Label1BoldBlack" role="heading">
            {t('investments.recentViewStocks.title')}
          </Text>
          <TextLink
            type="Label1MediumGrey700"
            withUnderline={false}
            text={t('investments.explore.search.drawer.searchBar.clear')}
            onPress={onClearItems}
            style={styles.clear}
          />
        </View>
      }
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.list}
    />
  );
}

/**
 * Kept at module level so that its identity, and with it the mounted separators, survives a
 * render.
 */
const Separator = () => <Divider mx="L" />;

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: Spacings.L,
  },
  clear: { paddingVertical: Spacings.SM },
  list: { paddingBottom: iPhoneXPadding('lg') + Spacings.M },
});
