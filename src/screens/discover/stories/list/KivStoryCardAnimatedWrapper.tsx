/*
 * Shrinks and shifts one page of the story list by its distance from the page in view. The scroll
 * position is a shared value read inside the animated style, so a swipe moves the cards without a
 * React render.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { Extrapolation, interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

const PARALLAX_OFFSET = 65;
const NEIGHBOUR_SCALE = 0.9;

type Props = { index: number; normalizedScrollOffset: SharedValue<number>; children: ReactNode };

/** Draws the neighbouring cards smaller, and near enough to peek in. */
export function KivStoryCardAnimatedWrapper({ index, normalizedScrollOffset, children }: Props) {
  const parallax = useAnimatedStyle(() => {
    // 0 for the card in view, 1 for the next, -1 for the previous. Halfway to card 1 its distance
    // is 0.5, which gives a shift of -32.5 and a scale of 0.95. Cards further away keep the values
    // of a direct neighbour.
    const distance = index - normalizedScrollOffset.get();
    const between = (values: number[]) => interpolate(distance, [-1, 0, 1], values, Extrapolation.CLAMP);
    return {
      transform: [
        { translateX: between([PARALLAX_OFFSET, 0, -PARALLAX_OFFSET]) },
        { scale: between([NEIGHBOUR_SCALE, 1, NEIGHBOUR_SCALE]) },
      ],
    };
  });

  return <Animated.View style={[styles.fill, parallax]}>{children}</Animated.View>;
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
