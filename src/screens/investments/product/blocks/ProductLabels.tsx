import { StyleSheet, View } from 'react-native';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';

export type LabelProps = { label: string; color: string };

export function ProductLabels({ labels = [] }: { labels?: readonly LabelProps[] }) {
  return (
    <View style={styles.row}>
      {labels.map(({ label, color }) => (
        <View key={label} style={[styles.pill, { backgroundColor: color }]}>
          <Text type="Label2MediumBlack">{label}</Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacings.XS },
  pill: { paddingHorizontal: Spacings.S, paddingVertical: Spacings.XXS, borderRadius: Theme.borderRadius.xxl },
});
