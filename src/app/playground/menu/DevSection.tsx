/*
 * Draws a title on a grey band, announced as a heading, above a padded column that holds the
 * children. `centerContent` centres them across the column; without it the style entry is falsy,
 * which React Native skips, and the children stretch to the full width.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

type Props = { title: string; centerContent?: boolean; children: ReactNode };

export function DevSection({ title, centerContent, children }: Props) {
  return (
    <View>
      <View role="heading" style={styles.band}>
        <Text type="Label2LightBlack">{title}</Text>
      </View>
      <View style={[styles.content, centerContent && styles.centred]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  band: { paddingVertical: Spacings.XS, paddingHorizontal: Spacings.L, backgroundColor: Colors.Supporting.grey200 },
  content: { paddingVertical: Spacings.SM, paddingHorizontal: Spacings.L, gap: Spacings.SM },
  centred: { alignItems: 'center' },
});
