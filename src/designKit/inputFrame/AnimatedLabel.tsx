import { useEffect } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import Animated, { Easing, interpolate, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { Typography } from '#/designKit/text/Typography';
import { CONTENT_TOP_MARGIN } from './inputStyles';
import { getFloatingLabelFont, type LabelProps } from './Label';

export const SCALE_FACTOR = 0.75;

const RISE = 13;
/** How far the label of an empty field lies above the text line: in the middle of the box. */
const LIFT = 8;
const TIMING = { duration: 200, easing: Easing.out(Easing.quad) };

export type AnimatedLabelProps = LabelProps & {
  /** Above the text of a focused or filled field, not in its place. */
  isExpanded: boolean;
  /** Keeps its full size when raised. */
  isNoneScale?: boolean;
  textAlign?: TextStyle['textAlign'];
  containerStyle?: StyleProp<ViewStyle>;
};

/** Lies in a field's text line as its placeholder, and rises above it. */
export function AnimatedLabel({
  label,
  isExpanded,
  isNoneScale,
  textAlign = 'left',
  containerStyle,
  testID,
  ...state
}: AnimatedLabelProps) {
  const progress = useSharedValue(isExpanded ? 1 : 0);
  useEffect(() => progress.set(withTiming(isExpanded ? 1 : 0, TIMING)), [isExpanded, progress]);
  const position = useAnimatedStyle(() => ({
    transform: [
      { translateY: -RISE * progress.get() },
      { scale: isNoneScale ? 1 : interpolate(progress.get(), [0, 1], [1, SCALE_FACTOR]) },
    ],
  }));

  return (
    <Animated.View
      aria-hidden
      style={[styles.container, textAlign === 'left' && styles.left, containerStyle, position]}
    >
      <Typography
        allowFontScaling={false}
        type={getFloatingLabelFont(state)}
        numberOfLines={1}
        testID={testID}
        style={{ textAlign }}
      >
        {label}
      </Typography>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  container: { position: 'absolute', top: CONTENT_TOP_MARGIN - LIFT, pointerEvents: 'none' },
  left: { transformOrigin: 'left' },
});
