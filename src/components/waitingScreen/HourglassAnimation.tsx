import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { useLoop } from '#/platform/animation/useLoop';

const TURN_PERIOD = 3200;
/** The glass rests for most of its round, and turns over at the end. */
const REST = 0.75;

/** An hourglass that turns over, once or again and again. */
export function HourglassAnimation({ isLoop }: { isLoop?: boolean }) {
  const round = useLoop(TURN_PERIOD);
  const once = useSharedValue(0);
  useEffect(() => once.set(withTiming(1, { duration: TURN_PERIOD })), [once]);

  const turn = useAnimatedStyle(() => {
    const phase = isLoop ? round.get() : once.get();
    return { transform: [{ rotate: `${(Math.max(0, phase - REST) / (1 - REST)) * 360}deg` }] };
  });

  return (
    <Animated.View style={[styles.centred, turn]}>
      <Illustration imageType="waiting2" imageSize="FULL_PAGE" />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ centred: { alignSelf: 'center' } });
