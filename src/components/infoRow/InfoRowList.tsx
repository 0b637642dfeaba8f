/*
 * Draws groups of rows with a divider between them. Empty groups are dropped before positions are
 * counted, so they leave no stray divider. Keys are built from positions, so a row that moves
 * within its group takes over the state of the row that stood there.
 */
import { Fragment, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { generateShortId } from './generateShortId';
import { InfoRow, type InfoRowProps } from './InfoRow';
import { InfoRowSeparator } from './InfoRowSeparator';

export interface InfoRowListProps {
  /** Groups of rows; a divider stands between two groups. */
  rows: readonly (readonly InfoRowProps[])[];
  rowSeparatorHeight?: number;
}

export function InfoRowList({ rows, rowSeparatorHeight }: InfoRowListProps) {
  // Passed as a function, it runs at mount and the id then stays; a new id in each render would
  // mount the rows again.
  const [id] = useState(generateShortId);
  const groups = rows
    .filter((group) => group.length > 0)
    .map((group, position) => ({
      key: `group-of-rows-${position}`,
      entries: group.map((row, index) => ({ key: `row-${id}-${index}`, row })),
    }));

  return groups.map(({ key, entries }, position) => (
    <Fragment key={key}>
      {position > 0 && <InfoRowSeparator />}
      <View style={[styles.group, { gap: rowSeparatorHeight }]}>
        {entries.map((entry) => (
          <InfoRow key={entry.key} {...entry.row} />
        ))}
      </View>
    </Fragment>
  ));
}

const styles = StyleSheet.create({ group: { flexGrow: 1 } });
