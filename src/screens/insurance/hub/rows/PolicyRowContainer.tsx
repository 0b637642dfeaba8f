/*
 * Lays its children out in a pressable row, pushed to opposite ends.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';

/**
 * isExpanded is for rows that unfold; left undefined, it gives assistive technology no expanded or
 * collapsed state.
 */
type Props = { handleOnPress: () => void; isExpanded?: boolean; children: ReactNode };

export function PolicyRowContainer({ handleOnPress, isExpanded, children }: Props) {
  return (
    <PressableOpacity inValue={0.3} aria-expanded={isExpanded} onPress={handleOnPress} viewStyle={styles.row}>
      {children}
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 14 },
});
