import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Spacings } from '#/designKit/theme/Spacings';

/** Keeps a field as wide as the page's text and button. */
export function ContactField({ children }: { children: ReactNode }) {
  return <View style={styles.field}>{children}</View>;
}

const styles = StyleSheet.create({ field: { marginTop: Spacings.M, marginHorizontal: Spacings.L } });
