/*
 * Builds a switch for the browser from a pressable track and a sliding thumb. It keeps no state: a
 * press or the space key reports the opposite value, and the thumb moves once the owner passes
 * that value back.
 */
import { Pressable, StyleSheet, type SwitchProps } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { TouchTarget } from '#/designKit/button/TouchTarget';
import { Colors } from '#/designKit/colors/Colors';
import { colorOfOpacity } from '#/designKit/colors/colorOfOpacity';
import { Theme } from '#/designKit/theme/Theme';
import { EASE_OUT } from '#/platform/animation/motion';
import { onKeys } from '#/platform/keyboard/onKeys';

const THUMB_SIZE = 26;
const INSET = 2;
const TRAVEL = 20;
const TIMING = { duration: Theme.duration.quick, easing: EASE_OUT };

/** A browser has no switch of its own. As a pressable, this one keeps its click from the row around it. */
export function Switch({ value = false, onValueChange, disabled, style, testID, 'aria-label': label }: SwitchProps) {
  // A change of `value` slides the thumb between 0 and 20 instead of making it jump.
  const position = useAnimatedStyle(() => ({ transform: [{ translateX: withTiming(value ? TRAVEL : 0, TIMING) }] }));
  // Checks `disabled` itself, because the key handler calls it directly and not through the press.
  const flip = () => {
    if (!disabled) onValueChange?.(!value);
  };

  return (
    <Pressable
      role="switch"
      aria-label={label}
      aria-checked={value}
      disabled={disabled}
      onPress={flip}
      onKeyDown={onKeys({ ' ': flip })}
      testID={testID}
      style={[styles.track, value && styles.on, disabled && styles.disabled, style]}
    >
      <TouchTarget />
      <Animated.View style={[styles.thumb, position]} />
    </Pressable>
  );
}

/**
 * The width comes to 26 + 20 + 2 * 2 = 50, so the thumb keeps a gap of 2 at either end. A change
 * of thumb size or travel carries through to the track.
 */
const styles = StyleSheet.create({
  track: {
    width: THUMB_SIZE + TRAVEL + 2 * INSET,
    padding: INSET,
    borderRadius: THUMB_SIZE,
    backgroundColor: Colors.Supporting.grey200,
  },
  on: { backgroundColor: Colors.Primary.brand },
  disabled: { opacity: 0.5 },
  thumb: {
    width: THUMB_SIZE,
    height: THUMB_SIZE,
    borderRadius: THUMB_SIZE / 2,
    backgroundColor: Colors.Primary.white,
    boxShadow: `0 1px 3px ${colorOfOpacity(Colors.Primary.black, 0.3)}`,
  },
});
