/*
 * Draws one found stock as a pressable row: its title derived from ric, and below it the name that
 * useListedStockName picks. A press hands back the whole stock with both names, so the receiver
 * can store it without looking it up again.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { ListItemPressedOverlay } from '#/components/pressableCard/ListItemPressedOverlay';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { formatStockTitle } from '#/domain/investments/instruments/stockTitles';
import type { RecentlyViewedStock } from '../../lists/recent/recentStocksSlice';
import { useListedStockName } from '../../lists/rows/listedStock';

type Props = {
  ric: string;
  ticker: string;
  /**
   * Either name may be null or left out.
   */
  stockNameEn?: string | null;
  stockNameZhHk?: string | null;
  onPress: (stock: RecentlyViewedStock) => void;
};

/** A stock in the search drawer, with its names in both languages for the list of those last viewed. */
export function StockListItem({ ric, ticker, stockNameEn, stockNameZhHk, onPress }: Props) {
  // Missing names become '', so a stock with just the English name "A" gives { stockNameEn: 'A',
  // stockNameZhHk: '' }. The same object feeds the visible name and the pressed stock.
  const names = { stockNameEn: stockNameEn ?? '', stockNameZhHk: stockNameZhHk ?? '' };
  const getName = useListedStockName();

  return (
    <Pressable role="button" onPress={() => onPress({ ticker, ric, ...names })}>
      {({ pressed }) => (
        <>
          {pressed && <ListItemPressedOverlay />}
          <View style={styles.row}>
            <Text type="Label1MediumBlack">{formatStockTitle(ric)}</Text>
            <Text type="Label2LightGrey700" numberOfLines={1}>
              {getName(names)}
            </Text>
          </View>
        </>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { justifyContent: 'center', minHeight: 56, paddingVertical: Spacings.S, paddingHorizontal: Spacings.L },
});
