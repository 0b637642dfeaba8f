import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { BackgroundPattern } from '#/domain/accounts/avatar/BackgroundPattern';

/** The ground of a page's main figure, in the main account's colours. Its texts are white. */
export function BrandCard({ children }: { children: ReactNode }) {
  return (
    <View style={styles.card}>
      <BackgroundPattern type="KivAccount" />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: Spacings.XS, padding: Spacings.ML, borderRadius: Theme.borderRadius.xl, overflow: 'hidden' },
});
