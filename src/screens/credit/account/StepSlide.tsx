import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { FadeInLeft, FadeInRight } from 'react-native-reanimated';
import { Directions } from '#/components/flowController/Directions';
import { Theme } from '#/designKit/theme/Theme';
import { DoubleTapShield } from '#/platform/overlay/DoubleTapShield';

/** Brings a step in from the side that its direction calls for. Give it the step as its `key`. */
export function StepSlide({ direction, children }: { direction: Directions; children: ReactNode }) {
  const entering = (direction === Directions.LEFT ? FadeInRight : FadeInLeft).duration(Theme.duration.calm);
  return (
    <Animated.View entering={entering} style={styles.step}>
      {children}
      <DoubleTapShield />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ step: { flex: 1 } });
