/*
 * Draws the gradient circle that stands for a basket. One size class picks both the circle and the
 * icon inside it, so the two keep their proportions.
 */
import { GradientCircleIcon } from '#/components/gradientShapes/GradientCircleIcon';
import { type IconSizeClass, iconContainerSizes, iconSizes } from '#/designKit/iconSizes/iconSizes';

export function AssetBasketIcon({ size }: { size: IconSizeClass }) {
  return (
    <GradientCircleIcon
      iconName="dynamic"
      backgroundGradient="Gradients.Investments.Stock.Fill"
      gradientDirection="topLeftToBottomRight"
      circleSize={iconContainerSizes[size]}
      iconSize={iconSizes[size]}
    />
  );
}
