import { BlurView } from 'expo-blur';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { type BlurProps, DEFAULT_BLUR_RADIUS } from './types';
import { useOpacityStyle } from './useOpacityStyle';

const INTENSITY_PER_POINT = 4;
const MAX_INTENSITY = 100;

export function Blur({ tint = 'light', radius = DEFAULT_BLUR_RADIUS, opacity, style, testID, children }: BlurProps) {
  const fade = useOpacityStyle(opacity);
  const intensity = Math.min(radius * INTENSITY_PER_POINT, MAX_INTENSITY);

  return (
    <Animated.View style={[style, fade]} testID={testID}>
      <BlurView tint={tint} intensity={intensity} style={StyleSheet.absoluteFill} />
      {children}
    </Animated.View>
  );
}
