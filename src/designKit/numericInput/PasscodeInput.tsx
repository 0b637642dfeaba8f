import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSequence, withTiming } from 'react-native-reanimated';
import { Colors } from '#/designKit/colors/Colors';
import { BottomText } from '#/designKit/inputFrame/BottomText';
import { useGround } from '#/designKit/styleThemes/ground';
import { Spacings } from '#/designKit/theme/Spacings';
import { MIN_TOUCH_TARGET } from '#/designKit/theme/Theme';
import type { SurfaceTheme } from '#/designKit/theme/types';
import { type CodeFieldProps, useCodeField } from './useCodeField';

const DOT_SIZE = 14;
const SHAKE_OFFSETS = [-10, 10, -6, 6, 0];
const SHAKE_STEP = { duration: 50 };

type PasscodeInputProps = Omit<CodeFieldProps, 'masked' | 'helperText'> & { theme?: SurfaceTheme };

/** A passcode as a row of dots that never shows a digit. A new error shakes them. */
export function PasscodeInput({ theme: givenTheme, ...props }: PasscodeInputProps) {
  const ground = useGround();
  const theme = givenTheme ?? (ground === 'kivPlus' ? 'dark' : 'light');
  const { value, errorMessage, isDisabled } = props;
  const { field, isFocused, positions, messageId } = useCodeField({ ...props, masked: true });

  const offset = useSharedValue(0);
  useEffect(() => {
    if (errorMessage) offset.set(withSequence(...SHAKE_OFFSETS.map((to) => withTiming(to, SHAKE_STEP))));
  }, [errorMessage, offset]);
  const shake = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));

  const colorOnLight = errorMessage ? Colors.State.negative : Colors.Primary.brand;
  const color = theme === 'dark' ? Colors.Primary.white : colorOnLight;

  return (
    <View style={styles.root}>
      <View>
        <Animated.View aria-hidden style={[styles.dots, isDisabled && styles.faint, shake]}>
          {positions.map((position) => {
            const isFilled = position < value.length;
            const isNext = isFocused && position === value.length;
            return (
              <View
                key={position}
                style={[
                  styles.dot,
                  { borderColor: color },
                  isFilled && { backgroundColor: color },
                  !isFilled && !isNext && styles.faint,
                ]}
              />
            );
          })}
        </Animated.View>
        {field}
      </View>
      <BottomText id={messageId} text={errorMessage} kind={theme === 'dark' ? 'errorOnDark' : 'error'} />
    </View>
  );
}

const styles = StyleSheet.create({
  root: { alignSelf: 'stretch' },
  dots: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacings.ML,
    height: MIN_TOUCH_TARGET,
  },
  dot: { width: DOT_SIZE, height: DOT_SIZE, borderRadius: DOT_SIZE / 2, borderWidth: 2 },
  faint: { opacity: 0.5 },
});
