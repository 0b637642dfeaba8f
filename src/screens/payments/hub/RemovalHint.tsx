/*
 * Shows a message over the bottom of its parent and fades it out with an animated opacity.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import { Hint } from '#/designKit/snackbar/Hint';
import { Spacings } from '#/designKit/theme/Spacings';

const FADE_DELAY = 2000;
const FADE_DURATION = 1000;

/** Shows at once and fades by itself. Give each message a `key` of its own. */
export function RemovalHint({ message }: { message: string }) {
  // Starts visible, and stays at 0 after the fade. A new message in the same instance would be
  // invisible, hence the need for a new `key`.
  const opacity = useSharedValue(1);
  const fading = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  // Fully visible for 2000 ms, then gone after another 1000 ms.
  useEffect(() => opacity.set(withDelay(FADE_DELAY, withTiming(0, { duration: FADE_DURATION }))), [opacity]);

  return (
    <Animated.View style={[styles.hint, fading]}>
      <Hint message={message} />
    </Animated.View>
  );
}

/**
 * The hint stays mounted after it has faded, so it must let touches through to what is below.
 */
const styles = StyleSheet.create({
  hint: { position: 'absolute', left: 0, right: 0, bottom: Spacings.XXL, pointerEvents: 'none' },
});
