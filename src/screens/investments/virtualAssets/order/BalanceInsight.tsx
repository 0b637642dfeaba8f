/*
 * Draws a grey box with one label and value row per entry, in the order given. It keeps no state
 * and formats nothing, since the values arrive as finished text. The label doubles as the React
 * key, so labels within one box have to differ.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';

/** What the order draws on, and what the asset costs. */
export function BalanceInsight({ rows }: { rows: readonly { label: string; value: string }[] }) {
  return (
    <View style={styles.box}>
      {rows.map(({ label, value }) => (
        <View key={label} style={styles.row}>
          <Text type="Label1LightGrey700">{label}</Text>
          <View style={styles.value}>
            <Text type="Label1MediumBlack" textAlign="right" hasTabularFigures>
              {value}
            </Text>
          </View>
        </View>
      ))}
    </View>
  );
}

/**
 * A floor, not a fixed width: a short value sits at the right edge of its column. It stands above
 * the styles because StyleSheet.create reads it while the module loads.
 */
const MIN_VALUE_WIDTH = 109;

const styles = StyleSheet.create({
  box: {
    alignSelf: 'center',
    gap: Spacings.XS,
    marginVertical: Spacings.M,
    paddingVertical: Spacings.SM,
    paddingHorizontal: Spacings.M,
    borderRadius: Theme.borderRadius.l,
    backgroundColor: Colors.Supporting.grey100,
  },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: Spacings.M },
  value: { minWidth: MIN_VALUE_WIDTH, alignItems: 'flex-end' },
});
