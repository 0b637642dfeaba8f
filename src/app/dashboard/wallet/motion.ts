import { Easing, withTiming } from 'react-native-reanimated';

/** Takes a card's offset, or the stack's height, to `value`. */
export function getOffsetAnimation(value: number, duration: number): number {
  'worklet';
  return withTiming(value, { duration, easing: Easing.inOut(Easing.cubic) });
}
