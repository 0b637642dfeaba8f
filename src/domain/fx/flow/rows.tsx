import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';

export const CIRCLE_SIZE = 20;
const SKELETON_WIDTH = 102;

type RowProps = {
  left?: ReactNode;
  center?: ReactNode;
  right?: ReactNode;
  hasVerticalMargin?: boolean;
  backgroundColor?: string;
};

export function Row({ left, center, right, hasVerticalMargin = true, backgroundColor }: RowProps) {
  return (
    <View style={[styles.row, hasVerticalMargin && styles.spaced, { backgroundColor }]}>
      <View style={styles.left}>{left}</View>
      <View style={styles.center}>{center ?? <View style={[styles.line, styles.filling]} />}</View>
      <View style={styles.right}>{right}</View>
    </View>
  );
}

export function VerticalLineRow({ height = 16, ...row }: Omit<RowProps, 'center'> & { height?: number }) {
  return <Row {...row} center={height ? <View style={[styles.line, { height }]} /> : undefined} />;
}

export function InfoRow({ asciiSymbol, ...row }: RowProps & { asciiSymbol?: string }) {
  return <Row {...row} center={asciiSymbol ? <HollowCircle asciiSymbol={asciiSymbol} /> : undefined} />;
}

export function HollowCircle({ asciiSymbol }: { asciiSymbol: string }) {
  return (
    <View style={styles.circle} aria-hidden>
      <Text type="Label2MediumBlack">{asciiSymbol}</Text>
    </View>
  );
}

export function Skeleton({ width = 'full' }: { width?: 'full' | 'half' }) {
  const full = useDimensions().getResponsiveValue(SKELETON_WIDTH);
  return <RectangleLoadingSkeleton width={width === 'full' ? full : full / 2} height={12} borderRadius="circular" />;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  spaced: { paddingVertical: Spacings.XXS },
  left: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  center: { width: CIRCLE_SIZE, marginHorizontal: Spacings.S, alignItems: 'center', justifyContent: 'center' },
  right: { flex: 2, alignItems: 'flex-start', justifyContent: 'center' },
  line: { width: 1, backgroundColor: Colors.Supporting.grey300 },
  filling: { flex: 1 },
  circle: {
    width: CIRCLE_SIZE,
    height: CIRCLE_SIZE,
    borderRadius: CIRCLE_SIZE / 2,
    borderWidth: 1,
    borderColor: Colors.Supporting.grey300,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
