import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

const listeners = new Set<() => void>();

/** Hears every touch, until the function that it returns is called. */
export function onUserActivity(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

function reportTouch() {
  for (const listener of listeners) listener();
  return false;
}

/** Sees the touches on all that is inside it, and takes none of them. */
export function UserActivitySurface({ children }: { children: ReactNode }) {
  return (
    <View style={styles.surface} onStartShouldSetResponderCapture={reportTouch}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ surface: { flex: 1 } });
