import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';

/** Keeps the place of a notice until the bank has said whether it is due. Its buttons have to be disabled. */
export function AwaitedNotice({ children }: { children: ReactNode }) {
  return (
    <View aria-hidden>
      <View style={styles.unseen}>{children}</View>
      <RectangleLoadingSkeleton width="100%" height="100%" borderRadius="xl" containerStyle={StyleSheet.absoluteFill} />
    </View>
  );
}

const styles = StyleSheet.create({ unseen: { opacity: 0, pointerEvents: 'none' } });
