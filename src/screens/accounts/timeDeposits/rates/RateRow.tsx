/*
 * Lays out four cells in a row, for the table's headings and its rates alike.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Spacings } from '#/designKit/theme/Spacings';

type Props = { left: ReactNode; centerLeft: ReactNode; centerRight: ReactNode; right: ReactNode };

export function RateRow({ left, centerLeft, centerRight, right }: Props) {
  return (
    <View style={styles.row}>
      <View style={styles.cell}>{left}</View>
      <View style={styles.cell}>{centerLeft}</View>
      <View style={styles.cell}>{centerRight}</View>
      <View style={styles.cell}>{right}</View>
    </View>
  );
}

/**
 * Every cell takes an equal share of the width whatever it holds, which lines the columns up from
 * row to row, even past an empty cell.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: Spacings.SM, paddingHorizontal: Spacings.S },
  cell: { flex: 1, alignItems: 'center' },
});
