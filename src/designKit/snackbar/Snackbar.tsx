/*
 * Shows the store's current message in a bar that floats over the screens, and takes it away
 * again. A message that becomes visible mounts the bar, which fades in; a timer then marks it
 * invisible in the store, the bar fades out, and a second timer unmounts it. Visibility in the
 * store and presence on screen are therefore two separate states, and the second outlasts the
 * first by one fade.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useIsAppInFront } from '#/core/navigation/useIsAppInFront';
import { setSnackbarProps } from '#/core/state/appSlice';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { getSizeStyles } from '#/designKit/button/buttonStyles';
import { Shadows } from '#/designKit/colors/Shadows';
import { ANDROID_NAVIGATION_BAR_HEIGHT, SAFE_AREA_BOTTOM_PADDING } from '#/designKit/theme/safeArea';
import type { GetResponsiveValue } from '#/designKit/theme/screenDimensions';
import { Theme } from '#/designKit/theme/Theme';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { useAnnouncement } from '#/platform/accessibility/useAnnouncement';
import { fadeTiming } from '#/platform/animation/motion';
import { IS_IOS } from '#/platform/device/operatingSystem';
import { Hint } from './Hint';

export const DEFAULT_BOTTOM_POSITION = 40;
/**
 * Used both for the fade and for the delay before unmounting. A shorter delay would cut the fade
 * off.
 */
const FADE_DURATION = Theme.duration.calm;
const STANDS_FOR = 3000;

/**
 * Adds up the bottom safe area, one gap and the height of a large button, which varies with the
 * screen.
 */
export function getAboveCtaBottomPosition(getResponsiveValue: GetResponsiveValue): number {
  return SAFE_AREA_BOTTOM_PADDING + Theme.spacing.l + getSizeStyles('LG', getResponsiveValue).height;
}

function FadingBar({ isVisible, children }: { isVisible: boolean; children: ReactNode }) {
  // Starts at zero so that a newly mounted bar fades in instead of appearing at once.
  const opacity = useSharedValue(0);
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  useEffect(() => opacity.set(withTiming(isVisible ? 1 : 0, fadeTiming(FADE_DURATION))), [isVisible, opacity]);

  return (
    <Animated.View style={[styles.bar, Shadows.ShadowA, fade]} testID="Snackbar">
      {children}
    </Animated.View>
  );
}

type Props = {
  /** Clears what may float at the bottom of a screen, higher than its main button. */
  minBottom?: number;
};

/** Shows what `showSnackbar` was last given. Mounted once, above all screens. */
export function Snackbar({ minBottom = 0 }: Props) {
  // A message often comes as the next page does, whose main button it would cover.
  const snackbar = useTypedSelector((state) => state.app.snackbarProps);
  const { isVisible, message, isAboveCta = true, button } = snackbar;
  const dispatch = useTypedDispatch();
  const isAppInFront = useIsAppInFront();
  const { getResponsiveValue } = useDimensions();
  const [isOnScreen, setIsOnScreen] = useState(isVisible);
  // Set while rendering, not in an effect, so that React renders again at once with the bar
  // mounted.
  if (isVisible && !isOnScreen) setIsOnScreen(true);

  // Nobody reads it in the background.
  useEffect(() => {
    // The effect depends on the whole snackbar object, so a new message clears the old timer and
    // gets its full time. Going to the background clears it too, and the count starts over on
    // return. Spreading the old props keeps the text and button in place while the bar fades out.
    if (!snackbar.isVisible || !isAppInFront) return;
    const timer = setTimeout(() => dispatch(setSnackbarProps({ ...snackbar, isVisible: false })), STANDS_FOR);
    return () => clearTimeout(timer);
  }, [snackbar, isAppInFront, dispatch]);

  useEffect(() => {
    if (!isOnScreen || isVisible) return;
    // A message that arrives during the fade cancels this timer through the cleanup, so the bar
    // stays mounted and fades back in.
    const timer = setTimeout(() => setIsOnScreen(false), FADE_DURATION);
    return () => clearTimeout(timer);
  }, [isVisible, isOnScreen]);

  // Android reads the live region below; iOS has none.
  useAnnouncement(IS_IOS && isVisible ? message : undefined);

  // minBottom counts only above the main button: if that position came to 110, a minBottom of 140
  // would win and one of 90 would change nothing.
  const bottom = isAboveCta
    ? Math.max(getAboveCtaBottomPosition(getResponsiveValue), minBottom)
    : ANDROID_NAVIGATION_BAR_HEIGHT + DEFAULT_BOTTOM_POSITION;
  // Without a button, or once the fade-out has begun, taps go through to the screen below.
  const takesTaps = isVisible && button !== undefined;

  return (
    <View aria-live="polite" style={[styles.frame, { bottom }, !takesTaps && styles.untouchable]}>
      {isOnScreen && (
        <FadingBar isVisible={isVisible}>
          <Hint message={message} button={button} />
        </FadingBar>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { position: 'absolute', left: Theme.spacing.m, right: Theme.spacing.m, zIndex: 100 },
  untouchable: { pointerEvents: 'none' },
  bar: { borderRadius: Theme.borderRadius.xl },
});
