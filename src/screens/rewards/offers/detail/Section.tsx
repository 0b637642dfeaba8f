/*
 * Stacks a heading above its children with one even gap, which also separates the children from
 * each other when several are passed.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

export function Section({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={styles.column}>
      <Text type="H4BoldBlack" role="heading">
        {title}
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: Spacings.SM } });
