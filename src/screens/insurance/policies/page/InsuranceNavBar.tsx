/*
 * Stacks a one-line heading over an optional subtitle, both centred, for the middle of a
 * navigation bar. An empty subtitle is left out like a missing one.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '#/designKit/text/Text';

export function InsuranceNavBar({ title, subtitle }: { title: string; subtitle?: string }) {
  return (
    <View style={styles.titles}>
      <Text type="H4MediumBlack" role="heading" aria-level={1} numberOfLines={1}>
        {title}
      </Text>
      {subtitle ? <Text type="Label2LightGrey700">{subtitle}</Text> : null}
    </View>
  );
}

const styles = StyleSheet.create({ titles: { alignItems: 'center' } });
