/*
 * Lays the texts over one another and fades them in turn, all driven by one looping phase. Each
 * text works out its own opacity from that phase and its position in the list. The texts are also
 * the React keys, so they must differ.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { Text } from '#/designKit/text/Text';
import type { FontType } from '#/designKit/typography/FontType';
import { useLoop } from '#/platform/animation/useLoop';

/**
 * The part of a turn spent on each fade: at an even pace, 400 of 4000 milliseconds to appear and
 * as many to vanish.
 */
const FADE_SHARE = 0.1;

type Props = { values: readonly string[]; type: FontType /** Milliseconds. */; timePerText?: number };

/** Shows its texts one at a time, again and again. It is as high as the longest of them. */
export function FadeInOutTextView({ values, type, timePerText = 4000 }: Props) {
  // One loop spans all the turns, so three texts at 4000 milliseconds take 12000.
  const phase = useLoop(values.length * timePerText, { isEssential: true });

  return (
    <View style={styles.row}>
      {values.map((text, turn) => (
        <Turn key={text} {...{ text, type, phase, turn }} turns={values.length} />
      ))}
    </View>
  );
}

type TurnProps = { text: string; type: FontType; phase: SharedValue<number>; turn: number; turns: number };

function Turn({ text, type, phase, turn, turns }: TurnProps) {
  // With three texts and a phase of 0.5, the inputs are 1.5, 0.5 and -0.5. Clamping gives
  // opacities of 0, 1 and 0, so just the second text shows.
  const fade = useAnimatedStyle(() => ({
    opacity: interpolate(phase.get() * turns - turn, [0, FADE_SHARE, 1 - FADE_SHARE, 1], [0, 1, 1, 0], 'clamp'),
  }));

  return (
    <Animated.View style={[styles.turn, turn > 0 && styles.overFirst, fade]}>
      <Text type={type} textAlign="center">
        {text}
      </Text>
    </Animated.View>
  );
}

/**
 * Each turn is as wide as the row, and the negative margin pulls the later ones back over the
 * first. They stay in the layout flow, unlike absolute boxes, so the tallest sets the row's
 * height.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch' },
  turn: { width: '100%' },
  overFirst: { marginLeft: '-100%' },
});
