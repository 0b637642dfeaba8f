import { StyleSheet, View } from 'react-native';
import type { OverlayRootProps } from './types';

export function OverlayRoot({ isCovered, children }: OverlayRootProps) {
  return (
    <View style={styles.root} aria-hidden={isCovered} collapsable={false}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ root: { flex: 1 } });
