/*
 * Wraps a page in an opening animation: a coloured circle runs first, and the children fade in
 * once the hook reports that the entry is complete. Until then the children aren't mounted, so
 * their own effects and queries wait too.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { Colors } from '#/designKit/colors/Colors';
import { useSuccessAnimation } from '#/designKit/confirmationTemplate/useSuccessAnimation';
import { useDimensions } from '#/designKit/theme/useDimensions';

/**
 * Built once at module level, so renders share one animation of 500 ms.
 */
const FADE_IN = FadeIn.duration(500);

type Props = { isGradientBackground?: boolean; children: ReactNode };

/** Reveals a page of its own the way that result pages open. */
export function ConfirmationAnimationContainer({ isGradientBackground, children }: Props) {
  const { width } = useDimensions();
  const { isRunning, isEntryAnimationCompleted, circularOverlayAnimation } = useSuccessAnimation(true);
  const backgroundColor = isGradientBackground ? Colors.Primary.white : Colors.Primary.brand;
  // At a width of 390 the radius is 195; the height comes from the stylesheet.
  const circle = { width, borderRadius: width / 2, backgroundColor };
  return (
    <View style={styles.page}>
      {isRunning && <Animated.View style={[styles.circle, circle, circularOverlayAnimation]} />}
      {isEntryAnimationCompleted && (
        <Animated.View entering={FADE_IN} style={styles.page}>
          {children}
        </Animated.View>
      )}
    </View>
  );
}

/**
 * `overflow: 'hidden'` cuts off whatever part of the circle passes the edges of the page.
 */
const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: Colors.Primary.white },
  circle: { position: 'absolute', height: '100%' },
});
