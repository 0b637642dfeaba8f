import Animated from 'react-native-reanimated';
import { type BlurProps, type BlurTint, DEFAULT_BLUR_RADIUS, FALLBACK_COLORS } from './types';
import { useOpacityStyle } from './useOpacityStyle';

const TINT_COLORS: Record<BlurTint, string> = {
  light: 'rgba(255, 255, 255, 0.45)',
  dark: 'rgba(15, 28, 36, 0.4)',
};

export function Blur({
  tint = 'light',
  tintColor = TINT_COLORS[tint],
  radius = DEFAULT_BLUR_RADIUS,
  fallbackColor,
  opacity,
  style,
  testID,
  children,
}: BlurProps) {
  const fade = useOpacityStyle(opacity);
  const backdropFilter = `blur(${radius}px)`;
  const backgroundColor = CSS.supports('backdrop-filter', backdropFilter)
    ? tintColor
    : (fallbackColor ?? FALLBACK_COLORS[tint]);
  const veil = { backdropFilter, backgroundColor };

  return (
    <Animated.View style={[veil, style, fade]} testID={testID}>
      {children}
    </Animated.View>
  );
}
