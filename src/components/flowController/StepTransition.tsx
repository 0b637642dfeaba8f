/*
 * Mounts a fresh `SlideIn` for each new step by using the step as its key, so the entrance runs
 * once per step. The step before is kept in state just to ask `getDirection` for the side. The
 * very first step has no direction and stands in place from the start.
 */
import { type ComponentRef, type ReactNode, type Ref, useEffect, useState } from 'react';
import { StyleSheet, type View } from 'react-native';
import Animated, { useAnimatedStyle, useReducedMotion, useSharedValue, withTiming } from 'react-native-reanimated';
import { Directions } from '#/components/flowController/Directions';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { useStepFocus } from '#/platform/accessibility/useStepFocus';

type Props<Step> = { step: Step; getDirection: (previous: Step, next: Step) => Directions; children: ReactNode };

/** Slides each new step in from its side. */
export function StepTransition<Step extends string>({ step, getDirection, children }: Props<Step>) {
  const [shown, setShown] = useState<{ step: Step; direction?: Directions }>({ step });
  // Setting state while rendering makes React render again at once, so the new step is not painted
  // under the old key.
  if (shown.step !== step) setShown({ step, direction: getDirection(shown.step, step) });

  const view = useStepFocus(step);

  return (
    <SlideIn key={shown.step} ref={view} direction={shown.direction}>
      {children}
    </SlideIn>
  );
}

type SlideInProps = { ref: Ref<ComponentRef<typeof View>>; direction?: Directions; children: ReactNode };

function SlideIn({ ref, direction, children }: SlideInProps) {
  const distance = useReducedMotion() ? 0 : Spacings.XL;
  // LEFT starts to the right of its place and moves left to 0; RIGHT starts on the other side.
  // With reduced motion the distance is 0 and nothing shifts.
  const start = direction === Directions.LEFT ? distance : -distance;
  const progress = useSharedValue(direction ? 0 : 1);
  // A new step's button stands where the last one's did, and must not take the second half of a double tap.
  const [isMoving, setIsMoving] = useState(direction !== undefined);

  // The timer runs as long as the animation and then lets touches in. The cleanup stops it when
  // the step is left earlier.
  useEffect(() => {
    progress.set(withTiming(1, { duration: Theme.duration.calm }));
    const timer = setTimeout(() => setIsMoving(false), Theme.duration.calm);
    return () => clearTimeout(timer);
  }, [progress]);

  const motion = useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [{ translateX: start * (1 - progress.get()) }],
  }));

  return (
    <Animated.View ref={ref} style={[styles.step, isMoving && styles.untouchable, motion]}>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ step: { flex: 1 }, untouchable: { pointerEvents: 'none' } });
