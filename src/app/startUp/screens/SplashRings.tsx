import { StyleSheet } from 'react-native';
import Animated, { type CSSAnimationKeyframes, useReducedMotion } from 'react-native-reanimated';
import { Colors } from '#/designKit/colors/Colors';

const SIZE = 160;
const DURATION = 2400;
const DELAYS = [0, DURATION / 3, (2 * DURATION) / 3];

// The last scale reaches the corners of a tall phone.
const spread = {
  from: { opacity: 0.7, transform: [{ scale: 0.5 }] },
  to: { opacity: 0, transform: [{ scale: 6 }] },
} satisfies CSSAnimationKeyframes;

export function SplashRings() {
  if (useReducedMotion()) return null;
  return DELAYS.map((delay) => (
    <Animated.View
      key={delay}
      style={[
        styles.ring,
        {
          animationName: spread,
          animationDuration: DURATION,
          animationDelay: delay,
          animationIterationCount: 'infinite',
          animationTimingFunction: 'ease-out',
        },
      ]}
    />
  ));
}

const styles = StyleSheet.create({
  // Unseen until its turn comes.
  ring: {
    position: 'absolute',
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    borderWidth: 2,
    borderColor: Colors.Supporting.highlight,
    opacity: 0,
  },
});
