/*
 * Paints a gradient, looked up by its name, with the disc pattern on it and the children on top.
 * The pattern has to come before the children, or it would be drawn over them.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Gradient } from '#/designKit/card/Gradient';
import { type CornerRadius, getCornerRadius } from '#/designKit/card/getCornerRadius';
import type { GradientDirection } from '#/designKit/gradientView/gradientDirections';
import { GRADIENT_COLORS_MAP, type GradientName } from '#/designKit/gradientView/gradientNames';
import { CardPattern } from './CardPattern';

export interface GradientPatternCardProps {
  gradient: GradientName;
  direction?: GradientDirection;
  borderRadius?: CornerRadius;
  /**
   * Comes last in the list, so it can override the corner radius and the clipping.
   */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export function GradientPatternCard({
  gradient,
  direction = 'topLeftToBottomRight',
  borderRadius = 'xl',
  style,
  children,
}: GradientPatternCardProps) {
  return (
    <Gradient
      gradient={GRADIENT_COLORS_MAP[gradient]}
      direction={direction}
      style={[styles.card, { borderRadius: getCornerRadius(borderRadius) }, style]}
    >
      <CardPattern />
      {children}
    </Gradient>
  );
}

/**
 * The pattern fills the whole rectangle, and without clipping it could show outside the rounded
 * corners.
 */
const styles = StyleSheet.create({ card: { overflow: 'hidden' } });
