/*
 * Draws one animated bar and works out pale colours. The bar itself always has the full height;
 * what shows of it depends on how far it is shifted inside a box that clips it. An effect runs the
 * shared value growth from 0 to the height fraction, and the animated style turns that value into
 * the shift.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import { getChannels } from '#/designKit/colors/colorOfOpacity';
import { Theme } from '#/designKit/theme/Theme';
import { EASE_OUT } from '#/platform/animation/motion';
import { IS_IOS } from '#/platform/device/operatingSystem';

const GROWTH_TIME = 1000;
const DELAY_STEP = 100;
const PALE_LIGHTNESS = 0.9;

/** The same hue and saturation, much lighter. */
export function getPaleTint(color: string): string {
  // Channels become fractions from 0 to 1. A colour that getChannels gives nothing for counts as
  // black, and anything after the third channel is dropped.
  const channels = (getChannels(color) ?? [0, 0, 0]).slice(0, 3).map((channel) => channel / 255);
  const lightness = (Math.max(...channels) + Math.min(...channels)) / 2;
  // Scaling each channel's distance from the lightness keeps hue and saturation: rgb(255, 0, 0)
  // has lightness 0.5 and scale 0.2, which gives rgb(255, 204, 204). For black and white the
  // divisor would be 0, hence the 1; their distances are 0 anyway.
  const scale = (2 - 2 * PALE_LIGHTNESS) / (1 - Math.abs(2 * lightness - 1) || 1);
  return `rgb(${channels.map((channel) => Math.round(255 * (PALE_LIGHTNESS + (channel - lightness) * scale))).join(', ')})`;
}

type Props = {
  /** From 0 to 1. */
  height: number;
  fullHeight: number;
  width: number;
  color: string;
  /** While another bar has the focus. */
  paleColor: string;
  animationDelayFactor: number;
  /** Hangs from the baseline. */
  isNegative?: boolean;
  isFocused: boolean;
};

/** A bar that slides out from behind its baseline. */
export function Column({
  height,
  fullHeight,
  width,
  color,
  paleColor,
  animationDelayFactor,
  isNegative = false,
  isFocused,
}: Props) {
  const growth = useSharedValue(0);
  // A new height runs this again, and growth moves on from where it stands instead of starting at
  // 0. Bars start one after another only on iOS, where a factor of 3 waits 300 ms.
  useEffect(() => {
    const delay = IS_IOS ? animationDelayFactor * DELAY_STEP : 0;
    growth.set(withDelay(delay, withTiming(height, { duration: GROWTH_TIME, easing: EASE_OUT })));
  }, [growth, height, animationDelayFactor]);
  // With a height of 0.25 and a fullHeight of 100 the shift goes from 100, where the bar is wholly
  // hidden, to 75, where 25 of it shows. A negative bar is shifted upwards instead.
  const slide = useAnimatedStyle(() => ({
    transform: [{ translateY: (isNegative ? -1 : 1) * (1 - growth.get()) * fullHeight }],
  }));

  return (
    <View style={[styles.half, { width, height: fullHeight }]}>
      <Animated.View
        style={[
          styles.bar,
          isNegative ? styles.hanging : styles.standing,
          { backgroundColor: isFocused ? color : paleColor },
          slide,
        ]}
      />
    </View>
  );
}

const radius = Theme.borderRadius.m;

const styles = StyleSheet.create({
  half: { overflow: 'hidden' },
  bar: { flex: 1 },
  standing: { borderTopLeftRadius: radius, borderTopRightRadius: radius },
  hanging: { borderBottomLeftRadius: radius, borderBottomRightRadius: radius },
});
