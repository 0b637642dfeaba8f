/*
 * Draws a score as a dot on a horizontal bar that fades from the negative colour through grey to
 * the positive one. Two equal halves each carry their own gradient, so the grey meets in the
 * middle, where a score of 0 lies. The dot is laid over them at a share of the width given by
 * getSignalPosition, in the colour given by getSignalLook.
 */
import { StyleSheet, View } from 'react-native';
import { CURSOR_SIZE } from '#/components/lineChart/chartDefaults';
import { Dot } from '#/components/lineChart/Dot';
import { Colors } from '#/designKit/colors/Colors';
import { SafeLinearGradient } from '#/designKit/theme/SafeLinearGradient';
import { getSignalLook, getSignalPosition } from './signalStyles';

const BAR_HEIGHT = 5;
/**
 * Shared by the inner ends of both gradients. With two different colours a seam would show in the
 * middle.
 */
const FAINT = Colors.Supporting.grey200;

/** Down on the left, up on the right, and a dot where the score lies. */
export function TradingSignalBar({ score }: { score: number }) {
  // A score of 6 gives (0.5 + 1) / 2 = 0.75, so the dot lies at 75%; -12 gives 0% and 12 gives
  // 100%.
  return (
    <View style={styles.bar}>
      <View style={styles.halves}>
        <SafeLinearGradient
          colors={[Colors.Investment.ChartNegative, FAINT]}
          useAngle
          angle={90}
          style={[styles.half, styles.left]}
        />
        <SafeLinearGradient
          colors={[FAINT, Colors.Investment.ChartPositive]}
          useAngle
          angle={90}
          style={[styles.half, styles.right]}
        />
      </View>
      <View style={[styles.cursor, { left: `${getSignalPosition(score) * 100}%` }]}>
        <Dot color={getSignalLook(score).color} />
      </View>
    </View>
  );
}

/**
 * The negative margin moves the dot back by half its size, so its centre and not its edge marks
 * the score. The bar's side margins of the same half leave room for the dot at 0% and 100%.
 */
const styles = StyleSheet.create({
  bar: { height: CURSOR_SIZE, justifyContent: 'center', marginHorizontal: CURSOR_SIZE / 2 },
  halves: { flexDirection: 'row' },
  half: { flex: 1, height: BAR_HEIGHT },
  left: { borderTopLeftRadius: BAR_HEIGHT, borderBottomLeftRadius: BAR_HEIGHT },
  right: { borderTopRightRadius: BAR_HEIGHT, borderBottomRightRadius: BAR_HEIGHT },
  cursor: { position: 'absolute', marginLeft: -CURSOR_SIZE / 2 },
});
