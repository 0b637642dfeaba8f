/*
 * Stacks a background of a fixed size and puts the content after it. The picture comes first, then
 * the gradient, then the tint and the blur if they are asked for. Later layers lie over earlier
 * ones, so their order in the code is their order on screen.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Gradient } from '#/designKit/card/Gradient';
import { Colors } from '#/designKit/colors/Colors';
import { colorOfOpacity } from '#/designKit/colors/colorOfOpacity';
import type { GradientColors } from '#/designKit/colors/Gradients';
import { getImage } from '#/designKit/theme/getImage';
import type { ImageType } from '#/designKit/theme/ImageType';
import { Blur } from '#/platform/blur/Blur';

export const DEFAULT_BLUR_COLOR = colorOfOpacity(Colors.Primary.black, 0.2);

interface BackgroundBlurProps {
  image?: ImageType;
  width: number;
  height: number;
  /**
   * Has an effect only with both `isBlurred` and `image`, since without them no blur is drawn.
   */
  blurRadius?: number;
  blurColor?: string;
  /**
   * Adds the tint of `blurColor` even when there is no picture.
   */
  isBlurred?: boolean;
  linearGradient?: GradientColors;
  /** Follow the background; to lie over it, they place themselves absolutely. */
  children?: ReactNode;
}

export function BackgroundBlur({
  image,
  width,
  height,
  blurRadius = 4,
  blurColor = DEFAULT_BLUR_COLOR,
  isBlurred = false,
  linearGradient,
  children,
}: BackgroundBlurProps) {
  // Both the outer view and the background take this size. Only the background is hidden from
  // screen readers; the children stand outside it and can still be read out.
  const size = { width, height };
  return (
    <View style={size}>
      <View aria-hidden style={size}>
        {image && <Image source={getImage(image)} resizeMode="cover" style={size} />}
        {linearGradient && (
          <Gradient gradient={linearGradient} direction="topLeftToBottomRight" style={StyleSheet.absoluteFill} />
        )}
        {isBlurred && <View style={[StyleSheet.absoluteFill, { backgroundColor: blurColor }]} />}
        {isBlurred && image && (
          <Blur
            tint="light"
            radius={blurRadius}
            fallbackColor={Colors.Primary.transparent}
            style={StyleSheet.absoluteFill}
          />
        )}
      </View>
      {children}
    </View>
  );
}
