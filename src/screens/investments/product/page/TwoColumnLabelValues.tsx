/*
 * Lays a flat list of labelled values out in two equal columns, read from left to right and then
 * down.
 */
import { StyleSheet, View } from 'react-native';
import type { KeyValueProps } from '#/designKit/keyValueField/KeyValueField';
import { KeyValue } from '../blocks/KeyValue';

const COLUMN_GAP = 22;

/** Pairs of rows side by side. */
export function TwoColumnLabelValues({ keyValueProps = [] }: { keyValueProps?: readonly KeyValueProps[] }) {
  // Even positions open a row and take the next entry as their right side. Five entries give 0
  // with 1, 2 with 3, and 4 alone beside an empty column. The row number in the id keeps keys
  // apart when titles repeat.
  const rows = keyValueProps.flatMap((left, index) =>
    index % 2 === 0 ? [{ id: `${left.keyTitle}_index${index / 2}`, left, right: keyValueProps[index + 1] }] : [],
  );
  return rows.map(({ id, left, right }) => (
    <View key={id} style={styles.row}>
      <View style={styles.column}>
        <KeyValue multipleLines {...left} />
      </View>
      <View style={styles.column}>{right && <KeyValue multipleLines {...right} />}</View>
    </View>
  ));
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: COLUMN_GAP }, column: { flex: 1 } });
