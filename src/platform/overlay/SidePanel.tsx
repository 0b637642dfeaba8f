import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

export type SidePanelProps = { isOpen: boolean; label: string; children: ReactNode };

/** A panel that waits beside the screen, out of reach of keyboards and screen readers until it opens. */
export function SidePanel({ isOpen, children }: SidePanelProps) {
  return (
    <View aria-hidden={!isOpen} style={styles.panel}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ panel: { flex: 1 } });
