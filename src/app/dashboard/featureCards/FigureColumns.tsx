/*
 * Lays out a row of figures with their labels, on a dark background.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

type Props = { figures: readonly { label: string; value: string }[] };

/** Figures side by side, each over its name. */
export function FigureColumns({ figures }: Props) {
  // The label is also the React key, so labels within one row must differ. A value too long for
  // its column is set smaller rather than cut, while a long label is cut to one line.
  return (
    <View style={styles.row}>
      {figures.map(({ label, value }) => (
        <View key={label} style={styles.column}>
          <Text type="H4BoldWhite" hasTabularFigures numberOfLines={1} adjustsFontSizeToFit>
            {value}
          </Text>
          <Text type="Label2LightWhite" numberOfLines={1}>
            {label}
          </Text>
        </View>
      ))}
    </View>
  );
}

/**
 * Columns may shrink below the width of their content, which is what makes the font adjustment
 * take effect.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: Spacings.S },
  column: { flexShrink: 1 },
});
