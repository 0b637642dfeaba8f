import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

const listeners = new Set<() => void>();

/** Hears every touch and every typed character, until the function that it returns is called. */
export function onUserActivity(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

function report() {
  for (const listener of listeners) listener();
  return false;
}

// The soft keyboard's touches never reach the app, but a field's change travels through the views around it. A screen
// reader on Android clicks without a touch.
const HANDLERS = { onStartShouldSetResponderCapture: report, onChangeCapture: report, onClickCapture: report };

/** Sees the touches and the typing in all that is inside it, and takes none of them. */
export function UserActivitySurface({ children }: { children: ReactNode }) {
  return (
    <View style={styles.surface} {...HANDLERS}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ surface: { flex: 1 } });
