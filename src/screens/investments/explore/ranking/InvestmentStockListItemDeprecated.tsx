/*
 * Draws one pressable row: logo, title and name, then price and change at the right. It holds no
 * state of its own and leaves navigation to the `onPress` it is given; the pressed state comes
 * from `Pressable`.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { ListItemPressedOverlay } from '#/components/pressableCard/ListItemPressedOverlay';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { formatStockTitle } from '#/domain/investments/instruments/stockTitles';
import { DeltaLabel } from '../../common/DeltaLabel';
import { formatListedPrice, useListedStockName } from '../../lists/rows/listedStock';
import type { StockRowFragment } from '../explore.generated';
import { LogoCircle } from '../LogoCircle';

type Props = StockRowFragment & { onPress: () => void };

/**
 * `onPress` is taken out by name so that the rest, `names`, holds stock fields alone when it goes
 * to `getName`. A null change becomes undefined for the label, and 0 is kept.
 */
export function InvestmentStockListItemDeprecated({
  ric,
  ticker,
  currency,
  price,
  percentageChange,
  onPress,
  ...names
}: Props) {
  const getName = useListedStockName();

  return (
    <Pressable role="button" onPress={onPress}>
      {({ pressed }) => (
        <>
          {pressed && <ListItemPressedOverlay />}
          <View style={styles.row}>
            <LogoCircle ticker={ticker} />
            <View style={styles.names}>
              <Text type="Label1MediumBlack">{formatStockTitle(ric)}</Text>
              <Text type="Label2LightGrey700" numberOfLines={1}>
                {getName(names)}
              </Text>
            </View>
            <View style={styles.figures}>
              <Text type="Label1MediumBlack" hasTabularFigures>
                {formatListedPrice(price, currency)}
              </Text>
              <DeltaLabel deltaPercentage={percentageChange ?? undefined} fontType="Label2MediumGrey700" />
            </View>
          </View>
        </>
      )}
    </Pressable>
  );
}

/**
 * `names` takes the width that logo and figures leave over, so a long name is cut to one line
 * instead of pushing the price out. `space-between` over the minimum height sets the price at the
 * top and the change at the bottom.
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
  figures: { alignItems: 'flex-end', justifyContent: 'space-between', minHeight: 40 },
});
