import { useEffect } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import Animated, { Easing, interpolate, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { Typography } from '#/designKit/text/Typography';
import { Spacings } from '#/designKit/theme/Spacings';
import { useComponentLayout } from '#/designKit/theme/useComponentLayout';
import { useFont } from '#/designKit/typography/useFont';
import { useIsBoxed } from './BoxedFields';
import { BOXED, CONTENT_TOP_MARGIN } from './inputStyles';
import { getBoxedLabelFont, getLabelFont, type LabelProps } from './Label';

export const SCALE_FACTOR = 0.6;

const RAISED = { rise: 26, scale: SCALE_FACTOR };
const RAISED_IN_BOX = { rise: 13, scale: 0.75 };
const TIMING = { duration: 200, easing: Easing.out(Easing.quad) };

export type AnimatedLabelProps = LabelProps & {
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
  textAlign = 'center',
  containerStyle,
  testID,
  ...state
}: AnimatedLabelProps) {
  const isBoxed = useIsBoxed();
  const { rise, scale } = isBoxed ? RAISED_IN_BOX : RAISED;
  const type = isBoxed ? getBoxedLabelFont(state) : getLabelFont({ ...state, isExpanded: false });
  const { fontSize, lineHeight } = useFont(type);
  const { height, onLayout } = useComponentLayout();
  const hasTwoLines = height > lineHeight * 1.5;

  const progress = useSharedValue(isExpanded ? 1 : 0);
  useEffect(() => progress.set(withTiming(isExpanded ? 1 : 0, TIMING)), [isExpanded, progress]);
  const position = useAnimatedStyle(() => ({
    transform: [
      { translateY: -rise * progress.get() },
      { scale: isNoneScale ? 1 : interpolate(progress.get(), [0, 1], [1, scale]) },
    ],
  }));

  return (
    <Animated.View
      aria-hidden
      onLayout={onLayout}
      style={[
        styles.container,
        hasTwoLines && styles.twoLines,
        isBoxed && styles.boxed,
        (isBoxed || textAlign === 'left') && styles.left,
        containerStyle,
        position,
      ]}
    >
      <Typography
        allowFontScaling={false}
        type={type}
        numberOfLines={isBoxed ? 1 : 2}
        testID={testID}
        style={[{ textAlign: isBoxed ? 'left' : textAlign }, hasTwoLines && { lineHeight: fontSize * 1.2 }]}
      >
        {label}
      </Typography>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  container: {
    position: 'absolute',
    top: CONTENT_TOP_MARGIN,
    left: Spacings.L,
    right: Spacings.L,
    pointerEvents: 'none',
  },
  boxed: { top: BOXED.top - BOXED.labelLift },
  twoLines: { top: Spacings.M },
  left: { transformOrigin: 'left' },
});
