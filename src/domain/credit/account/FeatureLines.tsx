/*
 * Draws a list of features, each with an icon in a circle beside a bold title and a grey text.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { IconCircle } from '#/designKit/iconButton/IconCircle';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

export type FeatureLine = { icon: KivIconName; title: string; text: string };

/**
 * The title serves as React's key, so titles must differ within one list. An empty list still
 * takes up its padding.
 */
export function FeatureLines({ lines }: { lines: readonly FeatureLine[] }) {
  return (
    <View style={styles.lines}>
      {lines.map(({ icon, title, text }) => (
        <View key={title} style={styles.line}>
          <IconCircle icon={icon} color={Colors.Primary.brand} backgroundColor={Colors.Supporting.selection} />
          <View style={styles.texts}>
            <Text type="Label1BoldBlack">{title}</Text>
            <Text type="Label1LightGrey700">{text}</Text>
          </View>
        </View>
      ))}
    </View>
  );
}

/**
 * `flex: 1` gives the texts the width left beside the icon, so long ones wrap within the row, and
 * 'flex-start' keeps the icon level with the title.
 */
const styles = StyleSheet.create({
  lines: { gap: Spacings.M, paddingHorizontal: Spacings.L, paddingVertical: Spacings.M },
  line: { flexDirection: 'row', alignItems: 'flex-start', gap: Spacings.SM },
  texts: { flex: 1 },
});
