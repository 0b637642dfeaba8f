import { StyleSheet, View } from 'react-native';
import Animated, { Easing, interpolate, useAnimatedStyle, useReducedMotion } from 'react-native-reanimated';
import { useGroundColors } from '#/designKit/styleThemes/ground';
import { useLoop } from '#/platform/animation/useLoop';

const BLINK_DURATION = 900;
const ease = Easing.inOut(Easing.quad);

/** The cursor between the digits of a number. It takes no room, so they stay put as it moves. */
export function InputCursor() {
  const phase = useLoop(BLINK_DURATION);
  const { accent } = useGroundColors();
  const isStill = useReducedMotion();
  const blink = useAnimatedStyle(() => ({ opacity: interpolate(ease(phase.get()), [0, 0.3, 0.7, 1], [0, 1, 1, 0]) }));
  return (
    <View style={styles.column}>
      <Animated.View style={[styles.cursor, { backgroundColor: accent }, !isStill && blink]} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignSelf: 'stretch' },
  cursor: {
    position: 'absolute',
    top: '10%',
    left: -1,
    width: 2,
    height: '80%',
    borderRadius: 1,
  },
});
