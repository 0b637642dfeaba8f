import { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

export function useOpacityStyle(opacity: SharedValue<number> | undefined) {
  return useAnimatedStyle(() => ({ opacity: opacity?.get() ?? 1 }));
}
