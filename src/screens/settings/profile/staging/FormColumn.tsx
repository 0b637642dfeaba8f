import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Spacings } from '#/designKit/theme/Spacings';

/** Keeps fields as wide as the page's text and button. */
export function FormColumn({ children }: { children: ReactNode }) {
  return <View style={styles.column}>{children}</View>;
}

const styles = StyleSheet.create({ column: { gap: Spacings.M, marginTop: Spacings.M, marginHorizontal: Spacings.L } });
