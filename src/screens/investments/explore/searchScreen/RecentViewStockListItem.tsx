/*
 * Draws one recently viewed stock as a logo above its title, and reports its ric and ticker when
 * pressed.
 */
import { StyleSheet } from 'react-native';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { StockCompanyLogo } from '#/domain/investments/instruments/StockCompanyLogo';
import { formatStockTitle } from '#/domain/investments/instruments/stockTitles';
import type { FoundStock } from './StockListItem';

/**
 * Space after each item, and before the first. Two items are thus laid out as 28, item, 28, item,
 * 28, with equal gaps between them and at both ends.
 */
const GAP = 28;

type Props = FoundStock & { isFirst: boolean; onPress: (stock: FoundStock) => void };

export function RecentViewStockListItem({ ric, ticker, isFirst, onPress }: Props) {
  return (
    <PressableOpacity
      onPress={() => onPress({ ticker, ric })}
      rootStyle={[styles.item, isFirst && styles.first]}
      viewStyle={styles.column}
    >
      <StockCompanyLogo ticker={ticker} size="SM" fallbackIconBackgroundColor={Colors.Primary.transparent} />
      <Text type="Label2LightBlack">{formatStockTitle(ric)}</Text>
    </PressableOpacity>
  );
}

/**
 * The margins sit on the root and the centring on the inner view, so spacing and alignment stay
 * apart.
 */
const styles = StyleSheet.create({
  item: { marginRight: GAP, paddingVertical: Spacings.SM },
  first: { marginLeft: GAP },
  column: { alignItems: 'center', gap: Spacings.XS },
});
