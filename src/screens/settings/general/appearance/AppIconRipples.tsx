/*
 * Animates four circles that grow and fade without end. One looping phase drives them all, and
 * each circle adds its own start to it, which keeps them a fixed distance apart.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { Colors } from '#/designKit/colors/Colors';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { useLoop } from '#/platform/animation/useLoop';

const PERIOD = 6000;
/**
 * The gaps are 0.25, also from 0.95 round to 0.2, so the circles follow each other evenly. The
 * values serve as React keys too and must stay distinct.
 */
const STARTS = [0.2, 0.45, 0.7, 0.95];

/** Circles that spread from the centre of its parent to the width of the screen, behind what stands there. */
export function AppIconRipples() {
  const { width } = useDimensions();
  const phase = useLoop(PERIOD);

  return (
    <View aria-hidden style={styles.centre}>
      {STARTS.map((start) => (
        <Ripple key={start} phase={phase} start={start} size={width} />
      ))}
    </View>
  );
}

function Ripple({ phase, start, size }: { phase: SharedValue<number>; start: number; size: number }) {
  const spreading = useAnimatedStyle(() => {
    // The remainder wraps a full-grown circle back to the centre: phase 0.5 with start 0.7 gives
    // 1.2, so scale 0.2 and opacity 0.128. Opacity nears 0 as scale nears 1, which hides the jump.
    const scale = (phase.get() + start) % 1;
    return { opacity: 0.16 * (1 - scale), transform: [{ scale }] };
  });

  return <Animated.View style={[styles.ripple, { width: size, height: size, borderRadius: size / 2 }, spreading]} />;
}

const styles = StyleSheet.create({
  centre: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  ripple: { position: 'absolute', backgroundColor: Colors.Primary.brand },
});
