import { type ReactNode, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { PressableOverlay } from '#/designKit/button/PressableOverlay';
import { Colors } from '#/designKit/colors/Colors';

const DEFAULT_SCALE = 1;
const PRESSED_SCALE = 0.98;
const DEFAULT_DURATION = 250;

interface PressableCardProps {
  onPress?: () => void;
  disabled?: boolean;
  overlayOpacity: number;
  style?: StyleProp<ViewStyle>;
  pressedStyle?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  testID?: string;
  children?: ReactNode;
}

const AnimatedPressable = Animated.createAnimatedComponent(Pressable);

/** A surface that shrinks a little and darkens under the finger. */
export function PressableCard({
  onPress,
  disabled,
  overlayOpacity,
  style,
  pressedStyle,
  accessibilityLabel,
  testID,
  children,
}: PressableCardProps) {
  const [isPressed, setIsPressed] = useState(false);
  const scale = useSharedValue(DEFAULT_SCALE);
  const scaleStyle = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));

  function showPressed(pressed: boolean) {
    setIsPressed(pressed);
    scale.set(
      withTiming(pressed ? PRESSED_SCALE : DEFAULT_SCALE, {
        duration: DEFAULT_DURATION,
        easing: Easing.out(Easing.cubic),
      }),
    );
  }

  // Nothing waits to be pressed here, which a disabled button would promise to a screen reader.
  if (disabled && !onPress) {
    return (
      <View testID={testID} style={[styles.clip, style]}>
        {children}
      </View>
    );
  }
  return (
    <AnimatedPressable
      role="button"
      aria-label={accessibilityLabel}
      testID={testID}
      disabled={disabled}
      onPress={onPress}
      onPressIn={() => showPressed(true)}
      onPressOut={() => showPressed(false)}
      style={[styles.clip, style, isPressed && pressedStyle, scaleStyle]}
    >
      {children}
      {isPressed && overlayOpacity > 0 && <PressableOverlay color={Colors.Primary.black} opacity={overlayOpacity} />}
    </AnimatedPressable>
  );
}

const styles = StyleSheet.create({ clip: { overflow: 'hidden' } });
