/*
 * Each text mounts under a new key, so it fades in afresh, and a timer of 3 seconds brings on the
 * next until none is left.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { Text, type TextProps } from '#/designKit/text/Text';
import { Theme } from '#/designKit/theme/Theme';
import { useAnnouncement } from '#/platform/accessibility/useAnnouncement';
import { FADE_IN } from '#/platform/animation/motion';
import { IS_IOS } from '#/platform/device/operatingSystem';

const SHOW_DURATION = 3000;

interface AnimatedTextProps {
  values: readonly string[];
  textProps: Omit<TextProps, 'children'>;
}

/** Shows texts in turn, as while a long request runs, and stays on the last. */
export function AnimatedText({ values, textProps }: AnimatedTextProps) {
  const [turn, setTurn] = useState(0);
  // Clamped, so a list that gets shorter still yields a text: turn 2 with two values gives index
  // 1. An empty list gives -1, for which there is no text.
  const index = Math.min(turn, values.length - 1);
  const hasNext = index < values.length - 1;

  useEffect(() => {
    if (!hasNext) return;
    // Counts on from the shown index and not from `turn`, which may lie beyond a list that got
    // shorter.
    const timer = setTimeout(() => setTurn(index + 1), SHOW_DURATION);
    return () => clearTimeout(timer);
  }, [index, hasNext]);

  // Android reads the live region below; iOS has none.
  useAnnouncement(IS_IOS ? values[index] : undefined);

  return (
    <View aria-live="polite">
      <Animated.View key={index} style={{ animationName: FADE_IN, animationDuration: Theme.duration.calm }}>
        <Text {...textProps}>{values[index]}</Text>
      </Animated.View>
    </View>
  );
}
