import { Children, isValidElement } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { COMPACT_ROW } from '#/components/listingCard/COMPACT_ROW';
import { Colors } from '#/designKit/colors/Colors';

/** The lines take no room, so the rows are exactly as high as the skeleton before them. */
export function DividedRows({ children, ...group }: Pick<ViewProps, 'role' | 'aria-label' | 'children'>) {
  const rows = Children.toArray(children).filter(isValidElement);
  return (
    <View {...group}>
      {rows.map((row, index) => (
        <View key={row.key}>
          {row}
          {index > 0 && <View style={styles.line} />}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  line: {
    position: 'absolute',
    top: 0,
    left: COMPACT_ROW.sidePadding,
    right: COMPACT_ROW.sidePadding,
    height: 1,
    backgroundColor: Colors.Supporting.grey200,
  },
});
