/*
 * Holds the pieces that the top-up drawers are built from: the scrolling shell, a line with a
 * label and an amount, a boxed form of that line, and a row for an old loan that takes such lines
 * as children. None of them keeps state.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { inHkd } from '#/components/numbers/inHkd';
import { Colors } from '#/designKit/colors/Colors';
import { IconCircle } from '#/designKit/iconButton/IconCircle';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';

/**
 * The caller owns the visibility, so onDismiss has to set isVisible to false there for the drawer
 * to close.
 */
export type DrawerState = { isVisible: boolean; onDismiss: () => void };

/**
 * The gap in the content style spaces the children, so the drawers add no margins of their own.
 */
export function TopUpDrawer({ children, ...drawer }: DrawerState & { title: string; children: ReactNode }) {
  return (
    <ScrollViewDrawer {...drawer}>
      <View style={styles.content}>{children}</View>
    </ScrollViewDrawer>
  );
}

/**
 * The label takes the width that the amount leaves, so a long label wraps and the amount stays at
 * the right edge.
 */
export function AmountLine({ label, amount, isTotal }: { label: string; amount: number; isTotal?: boolean }) {
  return (
    <View style={styles.line}>
      <View style={styles.fill}>
        <Text type={isTotal ? 'Label1BoldBlack' : 'Label1LightGrey700'}>{label}</Text>
      </View>
      <Text type={isTotal ? 'H4BoldBlack' : 'Label1MediumBlack'} hasTabularFigures>
        {inHkd(amount)}
      </Text>
    </View>
  );
}

/**
 * isTotal comes after the spread, so a boxed line has the total's bold type.
 */
export const BoxedAmountLine = (line: { label: string; amount: number }) => (
  <View style={styles.box}>
    <AmountLine {...line} isTotal />
  </View>
);

export function OldLoanRow({ name, children }: { name: string; children: ReactNode }) {
  return (
    <View style={styles.loan}>
      <IconCircle icon="cashLoan" color={Colors.Primary.brand} backgroundColor={Colors.Supporting.selection} />
      <View style={styles.fill}>
        <Text type="Label1BoldBlack">{name}</Text>
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: Spacings.M, paddingHorizontal: Spacings.L, paddingBottom: Spacings.L },
  line: { flexDirection: 'row', alignItems: 'baseline', gap: Spacings.S },
  fill: { flex: 1 },
  box: {
    padding: Spacings.M,
    borderWidth: 1,
    borderColor: Colors.Supporting.grey200,
    borderRadius: Theme.borderRadius.l,
  },
  loan: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM },
});
