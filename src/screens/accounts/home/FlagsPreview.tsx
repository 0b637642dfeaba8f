/*
 * Draws a row of overlapping currency flags, followed by a circle that counts those left out. The
 * row is hidden from screen readers, so the caller has to name the currencies in some other way if
 * they matter.
 */
import { StyleSheet, View } from 'react-native';
import { Flag } from '#/components/cornerIcon/Flag';
import { CircleView } from '#/components/gradientShapes/CircleView';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

type Props = { currencies: readonly string[]; flagSize: number; maxShownFlags?: number };

/**
 * The default limit applies to undefined only; a limit of 0 is kept and shows just the counter.
 * Currencies must be unique, as they serve as keys.
 */
export function FlagsPreview({ currencies, flagSize, maxShownFlags = 5 }: Props) {
  const shown = currencies.slice(0, maxShownFlags);
  // Nine currencies with a limit of 5 leave 4, shown as "4+"; with five, nothing is left and the
  // circle is omitted.
  const hiddenCount = currencies.length - shown.length;
  return (
    <View aria-hidden style={styles.row}>
      {shown.map((currency, index) => (
        <View key={currency} style={index > 0 && styles.overlapping}>
          <Flag currency={currency} size={flagSize} />
        </View>
      ))}
      {hiddenCount > 0 && (
        <View style={styles.overlapping}>
          <CircleView size={flagSize} borderWidth={1} borderColor={Colors.Supporting.grey200}>
            <Text type="Label2LightGrey700" textAlign="center" allowFontScaling={false}>{`${hiddenCount}+`}</Text>
          </CircleView>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  overlapping: { marginLeft: -Spacings.XS },
});
