import { useEffect } from 'react';
import Animated, { Easing, useAnimatedProps, useSharedValue, withTiming } from 'react-native-reanimated';
import { Circle } from 'react-native-svg';
import { Colors } from '#/designKit/colors/Colors';
import { ColorsHex } from '#/designKit/colors/ColorsHex';
import { BaseBackground } from './BaseBackground';
import { KIV_PLUS_PATH_FILL, KivPlusBaseBackground } from './KivPlusBaseBackground';

export const BACKGROUND_ANIMATION_SPEED_LONG = 2400;
export const MAX_PROGRESS = 1;

const AnimatedCircle = Animated.createAnimatedComponent(Circle);

interface AnimatedBackgroundProps {
  /** From 0 to `MAX_PROGRESS`; the shapes drift to their places for it, and rest there. */
  progress?: number;
  duration?: number;
  isKivPlus?: boolean;
}

/** Nothing uses it yet. */
export function AnimatedBackground({
  progress = MAX_PROGRESS,
  duration = BACKGROUND_ANIMATION_SPEED_LONG,
  isKivPlus = false,
}: AnimatedBackgroundProps) {
  const drift = useSharedValue(0);
  useEffect(() => {
    drift.set(withTiming(progress / MAX_PROGRESS, { duration, easing: Easing.out(Easing.cubic) }));
  }, [drift, progress, duration]);

  const upper = useAnimatedProps(() => ({ cx: 420 - 90 * drift.get(), cy: 40 + 90 * drift.get() }));
  const lower = useAnimatedProps(() => ({ cx: -80 + 100 * drift.get(), cy: 780 - 120 * drift.get() }));

  const Base = isKivPlus ? KivPlusBaseBackground : BaseBackground;
  return (
    <Base>
      <AnimatedCircle r={210} fill={isKivPlus ? KIV_PLUS_PATH_FILL : Colors.Primary.brand} animatedProps={upper} />
      <AnimatedCircle r={240} fill={isKivPlus ? KIV_PLUS_PATH_FILL : ColorsHex.HIGHLIGHT} animatedProps={lower} />
    </Base>
  );
}
