/*
 * Draws an advantage as an icon beside its title and subtitle. An empty or missing subtitle leaves
 * out both the second text and the line under the icon, so the two appear together or not at all.
 */
import { StyleSheet, View } from 'react-native';
import { GradientIcon } from '#/components/gradientShapes/GradientIcon';
import { Colors } from '#/designKit/colors/Colors';
import type { GradientColors } from '#/designKit/colors/Gradients';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

type Props = { title: string; subtitle?: string; iconName: KivIconName; gradient: GradientColors };

/** One advantage. A line runs down to the next one from those that have something to add. */
export function BalanceTransferFeatureLine({ title, subtitle, iconName, gradient }: Props) {
  return (
    <View style={styles.row}>
      <View style={styles.rail}>
        <GradientIcon iconName={iconName} width={24} height={24} gradient={gradient} />
        {subtitle ? <View style={styles.line} /> : null}
      </View>
      <View style={styles.words}>
        <Text type="Label1LightBlack">{title}</Text>
        {subtitle ? <Text type="Label2LightGrey700">{subtitle}</Text> : null}
      </View>
    </View>
  );
}

/**
 * The words take the width left by the icon and wrap within it. The line has a fixed height of 48
 * and does not grow with a longer subtitle; the padding below the words separates the rows.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Spacings.SM },
  rail: { alignItems: 'center', gap: Spacings.XS },
  line: { width: 1, height: 48, backgroundColor: Colors.Supporting.grey300 },
  words: { flex: 1, gap: Spacings.XXS, paddingBottom: Spacings.M },
});
