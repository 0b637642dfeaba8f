import { useEffect } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, { Easing, interpolate, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { Typography } from '#/designKit/text/Typography';
import { Spacings } from '#/designKit/theme/Spacings';
import { useComponentLayout } from '#/designKit/theme/useComponentLayout';
import { useFont } from '#/designKit/typography/useFont';
import { LABEL_TOP_MARGIN } from './inputStyles';
import { getFloatingLabelFont, type LabelProps } from './Label';

export const SCALE_FACTOR = 0.6;

const RISE = 26;
const TIMING = { duration: 200, easing: Easing.out(Easing.quad) };

export type AnimatedLabelProps = LabelProps & {
  /** Above the text of a focused or filled field, not in its place. */
  isExpanded: boolean;
  /** Keeps its full size when raised. */
  isNoneScale?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

/** Lies in a field's text line as its placeholder, and rises above it. */
export function AnimatedLabel({
  label,
  isExpanded,
  isNoneScale,
  containerStyle,
  testID,
  ...state
}: AnimatedLabelProps) {
  const type = getFloatingLabelFont(state);
  const { fontSize, lineHeight } = useFont(type);
  const { height, onLayout } = useComponentLayout();
  const hasTwoLines = height > lineHeight * 1.5;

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
      onLayout={onLayout}
      style={[
        styles.container,
        isExpanded && !isNoneScale && styles.raised,
        hasTwoLines && styles.twoLines,
        containerStyle,
        position,
      ]}
    >
      <Typography
        allowFontScaling={false}
        type={type}
        numberOfLines={2}
        testID={testID}
        style={[styles.text, hasTwoLines && { lineHeight: fontSize * 1.2 }]}
      >
        {label}
      </Typography>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  container: {
    position: 'absolute',
    top: LABEL_TOP_MARGIN,
    left: Spacings.L,
    right: Spacings.L,
    pointerEvents: 'none',
  },
  // As wide as the field once it is scaled, so that a long label needs one line.
  raised: { marginHorizontal: '-33%' },
  twoLines: { top: Spacings.M },
  text: { textAlign: 'center' },
});
