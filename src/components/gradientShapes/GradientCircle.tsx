/*
 * Draws a thin ring coloured from top to bottom.
 */
import { View } from 'react-native';
import type { GradientColors } from '#/designKit/colors/Gradients';
import { getGradientPoints } from '#/designKit/gradientView/gradientDirections';
import { MaskedBorder } from '#/platform/masked/Masked';

interface GradientCircleProps {
  colors: GradientColors;
  size?: number;
}

export function GradientCircle({ colors, size = 20 }: GradientCircleProps) {
  // The view fixes the square that the border is drawn in, and a radius of half its side makes
  // that a circle: 20 gives 10.
  return (
    <View style={{ width: size, height: size }}>
      <MaskedBorder colors={colors} {...getGradientPoints('topToBottom')} borderWidth={1} borderRadius={size / 2} />
    </View>
  );
}
