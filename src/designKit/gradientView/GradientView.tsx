/*
 * Paints a gradient box behind its children, by default from the bottom left corner to the top
 * right, and wraps it in a gradient border on request.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { GradientColors } from '#/designKit/colors/Gradients';
import { type GradientPoint, SafeLinearGradient } from '#/designKit/theme/SafeLinearGradient';
import { GradientBorderCard, type GradientBorderCardProps } from './GradientBorderCard';
import { Coordinates } from './gradientDirections';

export interface GradientViewProps {
  colors: GradientColors;
  start?: GradientPoint;
  end?: GradientPoint;
  style?: StyleProp<ViewStyle>;
  /**
   * Children are left out because the box itself becomes the card's only child.
   */
  gradientBorderProps?: Omit<GradientBorderCardProps, 'children'>;
  children?: ReactNode;
}

export function GradientView({
  start = Coordinates.bottomLeft,
  end = Coordinates.topRight,
  gradientBorderProps,
  ...props
}: GradientViewProps) {
  // Colours, style and children travel in the remaining props.
  const box = <SafeLinearGradient start={start} end={end} {...props} />;
  return gradientBorderProps ? <GradientBorderCard {...gradientBorderProps}>{box}</GradientBorderCard> : box;
}
