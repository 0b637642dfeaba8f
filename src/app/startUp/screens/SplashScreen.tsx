import { StyleSheet, View } from 'react-native';
import Animated, { type CSSAnimationKeyframes, useReducedMotion } from 'react-native-reanimated';
import { Colors } from '#/designKit/colors/Colors';
import { KivLogo } from '#/designKit/logo/KivLogo';

const RING_SIZE = 160;
const RING_DURATION = 2400;
const RING_DELAYS = [0, RING_DURATION / 3, (2 * RING_DURATION) / 3];

// The last scale reaches the corners of a tall phone.
const spread = {
  from: { opacity: 0.7, transform: [{ scale: 0.5 }] },
  to: { opacity: 0, transform: [{ scale: 6 }] },
} satisfies CSSAnimationKeyframes;

const appear = {
  from: { opacity: 0, transform: [{ scale: 0.8 }] },
  to: { opacity: 1, transform: [{ scale: 1 }] },
} satisfies CSSAnimationKeyframes;

/** Fills whatever holds it, above that one's other content. */
export function SplashScreen() {
  const isMotionReduced = useReducedMotion();

  return (
    <View style={styles.page} testID="SplashScreen">
      {!isMotionReduced &&
        RING_DELAYS.map((delay) => (
          <Animated.View
            key={delay}
            style={[
              styles.ring,
              {
                animationName: spread,
                animationDuration: RING_DURATION,
                animationDelay: delay,
                animationIterationCount: 'infinite',
                animationTimingFunction: 'ease-out',
              },
            ]}
          />
        ))}
      <Animated.View
        style={
          !isMotionReduced && { animationName: appear, animationDuration: 250, animationTimingFunction: 'ease-out' }
        }
      >
        <KivLogo aria-label="Kiv" style={styles.logo} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: Colors.Primary.black,
  },
  // Unseen until its turn comes.
  ring: {
    position: 'absolute',
    width: RING_SIZE,
    height: RING_SIZE,
    borderRadius: RING_SIZE / 2,
    borderWidth: 2,
    borderColor: Colors.Supporting.highlight,
    opacity: 0,
  },
  logo: { width: 111, height: 60 },
});
