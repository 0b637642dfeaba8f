import { Decimal } from 'decimal.js';
import { StyleSheet, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';

export const CreditTileType = { CREDIT: 'CREDIT', LOAN: 'LOAN' } as const;
export type CreditTileType = keyof typeof CreditTileType;

const COLORS = { CREDIT: Colors.Primary.brand, LOAN: Colors.Gradients.DarkPurple };
const BAR = { height: 12, inset: 64 };
const DOT_SIZE = 8;

/** All three as magnitudes, but for an overdrawn `availableToSpend`. */
type Shares = { creditUsed: number; loanLeft: number; availableToSpend: number };

/** In per cent. The loans' segment starts at the left too, under the other. */
export function getBarWidths({ creditUsed, loanLeft, availableToSpend }: Shares) {
  const total = Decimal.sum(Math.max(availableToSpend, 0), creditUsed, loanLeft);
  const shareOf = (amount: number) =>
    total.isZero() ? total : Decimal.abs(amount).times(100).div(total).toDecimalPlaces(2);
  return {
    credit: shareOf(creditUsed).toNumber(),
    loan: Math.min(100, shareOf(loanLeft).plus(shareOf(creditUsed)).toNumber()),
  };
}

type Props = Shares & {
  /** Leaves the track empty, since the proportions would tell what the hidden amounts do not. */
  isHidden: boolean;
  isInset?: boolean;
};

export function CreditProgressBar({ isHidden, isInset = true, ...shares }: Props) {
  const { credit, loan } = getBarWidths(shares);
  return (
    <View aria-hidden style={[styles.track, isInset && styles.inset]}>
      {!isHidden && shares.loanLeft > 0 && (
        <View style={[styles.segment, { width: `${loan}%`, backgroundColor: COLORS.LOAN }]} />
      )}
      {!isHidden && <View style={[styles.segment, { width: `${credit}%`, backgroundColor: COLORS.CREDIT }]} />}
    </View>
  );
}

/** Names a segment of the bar; without a type, its track. */
export function Dot({ type }: { type?: CreditTileType }) {
  return <View style={[styles.dot, type && { backgroundColor: COLORS[type] }]} />;
}

const styles = StyleSheet.create({
  track: {
    height: BAR.height,
    overflow: 'hidden',
    borderRadius: BAR.height / 2,
    backgroundColor: Colors.Supporting.grey300,
  },
  inset: { marginHorizontal: BAR.inset },
  segment: { position: 'absolute', left: 0, height: BAR.height, borderRadius: BAR.height / 2 },
  dot: { width: DOT_SIZE, height: DOT_SIZE, borderRadius: DOT_SIZE / 2, backgroundColor: Colors.Supporting.grey300 },
});
