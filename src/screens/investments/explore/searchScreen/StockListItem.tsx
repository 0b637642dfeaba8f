/*
 * Draws one search result with a logo, a title derived from ric and a name cut to one line. A
 * press reports just ric and ticker, so whoever needs the names must look the stock up.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { ListItemPressedOverlay } from '#/components/pressableCard/ListItemPressedOverlay';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { formatStockTitle } from '#/domain/investments/instruments/stockTitles';
import { LogoCircle } from '../LogoCircle';

/**
 * The least that identifies a stock in the lists of this screen; the recently viewed items use it
 * as well.
 */
export type FoundStock = { ric: string; ticker: string };

type Props = FoundStock & { name: string; onPress: (stock: FoundStock) => void };

/** A result of the search screen. */
export function StockListItem({ ric, ticker, name, onPress }: Props) {
  return (
    <Pressable role="button" onPress={() => onPress({ ric, ticker })}>
      {({ pressed }) => (
        <>
          {pressed && <ListItemPressedOverlay />}
          <View style={styles.row}>
            <LogoCircle ticker={ticker} />
            <View style={styles.names}>
              <Text type="Label1LightBlack">{formatStockTitle(ric)}</Text>
              <Text type="Label2LightGrey700" numberOfLines={1}>
                {name}
              </Text>
            </View>
          </View>
        </>
      )}
    </Pressable>
  );
}

/**
 * The names take the width left beside the logo, which bounds the line and lets a long name be cut
 * off instead of widening the row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.SM,
    paddingVertical: Spacings.SM,
    paddingHorizontal: Spacings.L,
  },
  names: { flex: 1 },
});
