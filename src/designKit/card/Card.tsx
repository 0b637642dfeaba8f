/*
 * Draws a rounded container that is filled either with the ground's surface colour or with a
 * gradient. The style and the content are built once and then handed to a plain view or to a
 * `PressableCard`, depending on whether there is an `onPress`. Both kinds therefore look alike at
 * rest.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ShadowsGrouped } from '#/designKit/colors/Shadows';
import type { GradientDirection } from '#/designKit/gradientView/gradientDirections';
import { useGroundColors } from '#/designKit/styleThemes/ground';
import { getSpacingStyle, type SpacingProps } from '#/designKit/theme/getSpacingStyle';
import { Gradient, type GradientProps } from './Gradient';
import { type CornerRadius, getCornerRadius } from './getCornerRadius';
import { PressableCard } from './PressableCard';

const WHITE_VEIL_OPACITY = 0.03;
/**
 * Stronger than the veil on a plain card, as a faint one is hard to see on a gradient.
 */
const GRADIENT_VEIL_OPACITY = 0.1;

export interface CardProps extends SpacingProps {
  borderRadius?: CornerRadius;
  disableShadow?: boolean;
  borderColor?: string;
  fullWidth?: boolean;
  fullHeight?: boolean;
  gradient?: GradientProps['gradient'];
  gradientDirection?: GradientDirection;
  onPress?: () => void;
  /**
   * Has an effect only together with `onPress`; without a handler the card is a plain view anyway.
   */
  disabled?: boolean;
  testID?: string;
  children?: ReactNode;
}

export function Card({
  borderRadius = 'xl',
  disableShadow,
  borderColor,
  fullWidth,
  fullHeight,
  gradient,
  gradientDirection,
  onPress,
  disabled,
  testID,
  children,
  ...spacing
}: CardProps) {
  const { surface } = useGroundColors();
  // Later entries win, so the spacing props come last and can override what stands before them.
  // The container clips its overflow, which is what rounds the corners of the gradient.
  const style = [
    styles.container,
    { borderRadius: getCornerRadius(borderRadius) },
    !disableShadow && ShadowsGrouped.card.ShadowA,
    borderColor !== undefined && { borderWidth: 1, borderColor },
    fullWidth && styles.fullWidth,
    fullHeight && styles.fullHeight,
    // White behind a gradient shows as a pale rim in the corners.
    !gradient && { backgroundColor: surface },
    getSpacingStyle(spacing),
  ];
  // The gradient has to come first: it is stretched over the whole card, and would cover the
  // children if it followed them.
  const content = (
    <>
      {gradient && <Gradient gradient={gradient} direction={gradientDirection} style={StyleSheet.absoluteFill} />}
      {children}
    </>
  );

  // The choice rests on the handler alone, so a disabled card that has one stays pressable in kind
  // and does not change its component when it is enabled.
  if (!onPress) {
    return (
      <View testID={testID} style={style}>
        {content}
      </View>
    );
  }
  return (
    <PressableCard
      testID={testID}
      style={style}
      onPress={onPress}
      disabled={disabled}
      overlayOpacity={gradient ? GRADIENT_VEIL_OPACITY : WHITE_VEIL_OPACITY}
    >
      {content}
    </PressableCard>
  );
}

const styles = StyleSheet.create({
  container: { overflow: 'hidden' },

  fullWidth: { width: '100%' },
  fullHeight: { height: '100%' },
});
