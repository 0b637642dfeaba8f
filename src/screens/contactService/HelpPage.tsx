import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { SAFE_AREA_BOTTOM_PADDING } from '#/designKit/theme/safeArea';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import type { TopNavBarSlot } from '#/designKit/topNavBar/types';

type Props = {
  title?: string;
  leave?: TopNavBarSlot;
  action?: TopNavBarSlot;
  /** The content keeps clear of the bottom edge itself. */
  hasOwnFooter?: boolean;
  children: ReactNode;
};

export function HelpPage({ title, leave = BackButtonProps, action, hasOwnFooter, children }: Props) {
  return (
    <View style={[styles.page, !hasOwnFooter && styles.clearOfEdge]}>
      <TopNavBar leftComponent={leave} centerComponent={title} rightComponent={action} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.Primary.white },
  clearOfEdge: { paddingBottom: SAFE_AREA_BOTTOM_PADDING },
});
