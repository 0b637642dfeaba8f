/*
 * Draws a label followed by one dot for each colour, so that one entry can explain several
 * colours.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { dynamicContainer } from '#/components/gradientShapes/CircleView';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

const DOT_SIZE = 12;

type Props = { label: string; colors: readonly string[]; dotStyle?: StyleProp<ViewStyle> };

/** An entry of a chart's legend. */
export function DotReference({ label, colors, dotStyle }: Props) {
  // The colour is the key, so an entry may not repeat one. `dotStyle` comes last and wins over the
  // plain dot, which is how EarningsChart makes its ring.
  return (
    <View style={styles.row}>
      <Text type="Label2LightBlack">{label}</Text>
      <View style={styles.dots}>
        {colors.map((color) => (
          <View key={color} style={[dynamicContainer(DOT_SIZE, color), dotStyle]} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S },
  dots: { flexDirection: 'row', gap: Spacings.XS },
});
