/*
 * Stacks key and value fields with an even gap. keyTitle is the React key, so two rows must not
 * share a title.
 */
import { StyleSheet, View } from 'react-native';
import { KeyValueField, type KeyValueProps } from '#/designKit/keyValueField/KeyValueField';
import { Spacings } from '#/designKit/theme/Spacings';

export function KeyValueRows({ rows }: { rows: readonly KeyValueProps[] }) {
  return (
    <View style={styles.rows}>
      {rows.map((row) => (
        <KeyValueField key={row.keyTitle} {...row} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ rows: { gap: Spacings.SM } });
