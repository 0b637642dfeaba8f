import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

export function SectionHeader({ title, rightElement }: { title: string; rightElement?: ReactNode }) {
  return (
    <View style={styles.row}>
      <View style={styles.title}>
        <Text type="H4BoldBlack" role="heading">
          {title}
        </Text>
      </View>
      {rightElement}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.S,
    marginHorizontal: Spacings.L,
    marginBottom: Spacings.S,
  },
  title: { flex: 1 },
});
