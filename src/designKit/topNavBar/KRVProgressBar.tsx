/*
 * Draws a horizontal progress bar that screen readers can read. The share is limited once to a
 * percentage, which sets both the width of the fill and the announced value. With a duration, a
 * keyframe animation plays the first growth and a width transition carries later changes. Without
 * one, or when the user has asked for reduced motion, the fill takes its length at once.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import './texts';

export type KRVProgressBarProps = {
  /** The filled share. What lies outside 0 to 1 shows as empty or full. */
  progress: number;
  height?: number;
  filledColor?: string;
  unfilledColor?: string;
  isBgRoundCornered?: boolean;
  /** Milliseconds in which the fill grows to its length, at first and at every change. */
  animationDuration?: number;
  /** Milliseconds. */
  delay?: number;
  'aria-label'?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/**
 * Scales the fill from nothing to its full width, whatever that is. It needs the fill's left
 * `transformOrigin`, or the growth would start from the middle, and the 'backwards' fill mode, or
 * the full length would show during the delay.
 */
const GROW = { from: { transform: [{ scaleX: 0 }] }, to: { transform: [{ scaleX: 1 }] } };

export function KRVProgressBar({
  progress,
  height = 4,
  filledColor = Colors.Primary.brand,
  unfilledColor = Colors.Supporting.grey200,
  isBgRoundCornered = true,
  animationDuration = 0,
  delay = 0,
  'aria-label': label,
  style,
  testID,
}: KRVProgressBarProps) {
  const t = useTranslation();
  const isMotionReduced = useReducedMotion();
  // `|| 0` catches NaN, which would pass through both limits and give an invalid width. Thus 1.4
  // gives 100, -0.3 gives 0 and infinity gives 100. Only the announced value is rounded.
  const percent = Math.min(1, Math.max(0, progress || 0)) * 100;
  const borderRadius = isBgRoundCornered ? height / 2 : 0;

  return (
    <View
      accessible
      role="progressbar"
      aria-label={label ?? t('designKit.progressBar.label')}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(percent)}
      style={[{ height, borderRadius, backgroundColor: unfilledColor, overflow: 'hidden' }, style]}
      testID={testID}
    >
      <Animated.View
        style={[
          { width: `${percent}%`, height, borderRadius, backgroundColor: filledColor, transformOrigin: 'left' },
          animationDuration > 0 &&
            !isMotionReduced && {
              animationName: GROW,
              animationDuration,
              animationDelay: delay,
              animationFillMode: 'backwards',
              transitionProperty: 'width',
              transitionDuration: animationDuration,
              transitionDelay: delay,
            },
        ]}
      />
    </View>
  );
}
