import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { type GradientColors, Gradients } from '#/designKit/colors/Gradients';
import { type GradientDirection, getGradientPoints } from '#/designKit/gradientView/gradientDirections';
import { GRADIENT_COLORS_MAP, type GradientName } from '#/designKit/gradientView/gradientNames';
import { SafeLinearGradient } from '#/designKit/theme/SafeLinearGradient';

export interface GradientProps {
  gradient: GradientName | GradientColors;
  direction?: GradientDirection;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const FILLS: Record<GradientName, GradientColors> = { ...GRADIENT_COLORS_MAP, ...Gradients.Main };

export function Gradient({ gradient, direction = 'leftToRight', style, children }: GradientProps) {
  const colors = typeof gradient === 'string' ? FILLS[gradient] : gradient;
  return (
    <SafeLinearGradient colors={colors} {...getGradientPoints(direction)} style={style}>
      {children}
    </SafeLinearGradient>
  );
}
