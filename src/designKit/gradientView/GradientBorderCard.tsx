/*
 * Draws a gradient border over its children and clips them to the same rounded corners. The border
 * lies in a layer that fills the card and comes after the children, so it covers their edges
 * instead of taking room from them. That layer ignores touches, which therefore reach the
 * children.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type CornerRadius, getCornerRadius } from '#/designKit/card/getCornerRadius';
import type { GradientColors } from '#/designKit/colors/Gradients';
import { MaskedBorder } from '#/platform/masked/Masked';
import { type GradientDirection, getGradientPoints } from './gradientDirections';
import { GRADIENT_COLORS_MAP, type GradientName } from './gradientNames';

const BORDER_WIDTH = 2;

export interface GradientBorderCardProps {
  /**
   * A name is looked up in the colour map; a list of colours is used as it is.
   */
  gradient: GradientName | GradientColors;
  borderRadius?: CornerRadius;
  direction?: GradientDirection;
  containerStyle?: StyleProp<ViewStyle>;
  maskContainerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export function GradientBorderCard({
  gradient,
  borderRadius = 'xl',
  direction = 'topLeftToBottomRight',
  containerStyle,
  maskContainerStyle,
  children,
}: GradientBorderCardProps) {
  // Shared by the clip and the border. Change corners through borderRadius, since a radius in
  // containerStyle would reach only the clip.
  const radius = getCornerRadius(borderRadius);
  return (
    <View style={[styles.clip, { borderRadius: radius }, containerStyle]}>
      {children}
      <View style={[StyleSheet.absoluteFill, styles.border, maskContainerStyle]}>
        <MaskedBorder
          colors={typeof gradient === 'string' ? GRADIENT_COLORS_MAP[gradient] : gradient}
          {...getGradientPoints(direction)}
          borderWidth={BORDER_WIDTH}
          borderRadius={radius}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  clip: { overflow: 'hidden' },
  border: { pointerEvents: 'none' },
});
