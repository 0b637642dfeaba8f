/*
 * Draws a vertical line with a dot that follows one pointer over the chart. Both animated styles
 * read the pointer's shared values, so the cursor moves without a React render.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { Colors } from '#/designKit/colors/Colors';
import { CURSOR_SIZE } from './chartDefaults';
import { Dot } from './Dot';
import type { Pointer } from './usePointer';

interface ChartCursorProps {
  pointer: Pointer;
  color: string;
}

/**
 * Stays mounted while the pointer is inactive and is only made transparent.
 */
export function ChartCursor({ pointer, color }: ChartCursorProps) {
  const column = useAnimatedStyle(() => ({
    opacity: pointer.isActive.get() ? 1 : 0,
    transform: [{ translateX: pointer.x.get() }],
  }));
  // The height is applied to the dot alone, so the line keeps spanning the chart while the dot
  // moves along it.
  const dot = useAnimatedStyle(() => ({ transform: [{ translateY: pointer.y.get() }] }));
  return (
    <Animated.View style={[styles.column, column]}>
      <View style={styles.rule} />
      <Animated.View style={[styles.dot, dot]}>
        <Dot color={color} />
      </Animated.View>
    </Animated.View>
  );
}

/**
 * The negative half sizes centre the cursor on the pointer. If the size were 12, an x of 100 would
 * place the column from 94 to 106. It takes no touches, so they reach what lies beneath.
 */
const styles = StyleSheet.create({
  column: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: -CURSOR_SIZE / 2,
    width: CURSOR_SIZE,
    alignItems: 'center',
    pointerEvents: 'none',
  },
  rule: { flex: 1, width: 1, backgroundColor: Colors.Supporting.grey300 },
  dot: { position: 'absolute', top: -CURSOR_SIZE / 2 },
});
