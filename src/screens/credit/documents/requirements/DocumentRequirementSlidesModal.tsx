/*
 * Moves the requirement slides up over the whole parent and down again, and keeps them mounted
 * until the way out has had its time.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { Colors } from '#/designKit/colors/Colors';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { DocumentRequirementSlides, type SlidesProps } from './DocumentRequirementSlides';

const DURATION = 300;

export function DocumentRequirementSlidesModal({ isVisible, ...slides }: SlidesProps & { isVisible: boolean }) {
  const { height } = useDimensions();
  const [isShown, setIsShown] = useState(isVisible);
  const progress = useSharedValue(0);
  // Progress 0 puts the layer a full height down and 1 puts it in place. At 0.25 with a height of
  // 800 it is moved by 600.
  const position = useAnimatedStyle(() => ({ transform: [{ translateY: (1 - progress.get()) * height }] }));

  useEffect(() => {
    progress.set(withTiming(isVisible ? 1 : 0, { duration: DURATION, easing: Easing.linear }));
    if (isVisible) return setIsShown(true);
    // Waits as long as the animation runs, or the slides would vanish halfway. Showing them again
    // in time cancels the removal, and they keep their index.
    const removal = setTimeout(() => setIsShown(false), DURATION);
    return () => clearTimeout(removal);
  }, [isVisible, progress]);

  // Testing isVisible too lets the slides mount in the very render that asks for them, before the
  // effect has set isShown.
  if (!isVisible && !isShown) return null;
  return (
    <Animated.View style={[StyleSheet.absoluteFill, styles.layer, position]}>
      <DocumentRequirementSlides {...slides} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ layer: { backgroundColor: Colors.Supporting.background } });
