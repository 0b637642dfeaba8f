import { StyleSheet } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useReducedMotion } from 'react-native-reanimated';
import { useGroundColors } from '#/designKit/styleThemes/ground';
import { useLoop } from '#/platform/animation/useLoop';

const STEP_DURATION = 700;
const STEPS = 3;
const ease = Easing.inOut(Easing.quad);

/** The cursor of a code's cell: fades in twice, then out. */
export function FakeCursor() {
  const phase = useLoop(STEP_DURATION * STEPS);
  const { accent } = useGroundColors();
  const isStill = useReducedMotion();
  const blink = useAnimatedStyle(() => {
    const step = Math.min(Math.floor(phase.get() * STEPS), STEPS - 1);
    const rise = ease(phase.get() * STEPS - step);
    return { opacity: step === STEPS - 1 ? 1 - rise : rise };
  });
  return <Animated.View style={[styles.cursor, { backgroundColor: accent }, !isStill && blink]} />;
}

const styles = StyleSheet.create({
  cursor: { width: 2, height: '100%', borderRadius: 1 },
});
