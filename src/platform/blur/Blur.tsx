import Animated from 'react-native-reanimated';
import { type BlurProps, FALLBACK_COLORS } from './types';
import { useOpacityStyle } from './useOpacityStyle';

/** Android blurs only by redrawing a chosen view on every frame, so it gets a plain veil. */
export function Blur({ tint = 'light', fallbackColor, opacity, style, testID, children }: BlurProps) {
  const fade = useOpacityStyle(opacity);
  const backgroundColor = fallbackColor ?? FALLBACK_COLORS[tint];

  return (
    <Animated.View style={[{ backgroundColor }, style, fade]} testID={testID}>
      {children}
    </Animated.View>
  );
}
