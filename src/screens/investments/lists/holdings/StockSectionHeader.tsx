/*
 * Draws the band over a group of holdings: a coloured dot and the title on the left, the amount
 * and its share on the right. The texts arrive formatted, so no calculation happens here.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

/**
 * Amount and percentage may be empty strings. The slash appears only between two filled texts, so
 * an amount without a share stands alone.
 */
type Props = { title: string; color: string; amount: string; percentage: string };

export function StockSectionHeader({ title, color, amount, percentage }: Props) {
  return (
    <View style={styles.row}>
      <View style={styles.title}>
        <View style={[styles.dot, { backgroundColor: color }]} />
        <View style={styles.name}>
          <Text type="Label2BoldBlack" role="heading" numberOfLines={1}>
            {title}
          </Text>
        </View>
      </View>
      <Text type="Label2LightBlack" hasTabularFigures>
        <Text type="Label2BoldBlack">{amount}</Text>
        {amount && percentage ? ' / ' : ''}
        {percentage}
      </Text>
    </View>
  );
}

/**
 * The title takes the free width and is cut to one line, which leaves the figures whole.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacings.M,
    paddingVertical: Spacings.S,
    paddingHorizontal: Spacings.L,
    backgroundColor: Colors.Supporting.grey100,
  },
  title: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: Spacings.S },
  name: { flex: 1 },
  dot: { width: 8, height: 8, borderRadius: 4 },
});
