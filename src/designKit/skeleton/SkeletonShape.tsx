/*
 * Draws a box in the primary colour and moves a gradient of the secondary colour across it without
 * end. The caller's `style` gives the box its size and shape, and comes last, so it can also
 * replace the background.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { type CSSAnimationKeyframes, useReducedMotion } from 'react-native-reanimated';
import { colorOfOpacity } from '#/designKit/colors/colorOfOpacity';
import { Coordinates } from '#/designKit/gradientView/gradientDirections';
import { SafeLinearGradient } from '#/designKit/theme/SafeLinearGradient';
import { ANIMATION_DURATION, type ShimmerProps, useShimmerColors } from './shimmer';

interface SkeletonShapeProps extends ShimmerProps {
  style: StyleProp<ViewStyle>;
}

/**
 * Percentages refer to the moving view itself, which fills the box. In a box 200 wide it goes from
 * -200 to 200, out of sight at both ends.
 */
const sweep = {
  from: { transform: [{ translateX: '-100%' }] },
  to: { transform: [{ translateX: '100%' }] },
} satisfies CSSAnimationKeyframes;

/** A grey box swept by a highlight. The sweep is a keyframe animation, so it costs the app's thread nothing. */
export function SkeletonShape({ style, duration = ANIMATION_DURATION, ...colors }: SkeletonShapeProps) {
  // With reduced motion the highlight is left out entirely, and the flat box remains.
  const isMotionReduced = useReducedMotion();
  const { primaryColor, secondaryColor } = useShimmerColors(colors);
  // The same colour at no opacity, so that the highlight fades out towards both sides.
  const edge = colorOfOpacity(secondaryColor, 0);

  return (
    <View style={[styles.shape, { backgroundColor: primaryColor }, style]}>
      {!isMotionReduced && (
        <Animated.View
          style={[
            StyleSheet.absoluteFill,
            {
              animationName: sweep,
              animationDuration: duration,
              animationIterationCount: 'infinite',
              animationTimingFunction: 'ease-in-out',
            },
          ]}
        >
          <SafeLinearGradient
            colors={[edge, secondaryColor, edge]}
            start={Coordinates.left}
            end={Coordinates.right}
            style={StyleSheet.absoluteFill}
          />
        </Animated.View>
      )}
    </View>
  );
}

/**
 * Cuts the highlight to the box and its round corners. Without it, the sweep would show beside the
 * box.
 */
const styles = StyleSheet.create({ shape: { overflow: 'hidden' } });
