/*
 * Paints a single icon with a gradient from corner to corner, through `GradientComponent`. No
 * `angle` is passed, since it would take the place of these points.
 */
import type { GradientColors } from '#/designKit/colors/Gradients';
import { getGradientPoints } from '#/designKit/gradientView/gradientDirections';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { circularIconStyles } from '#/designKit/iconSizes/circularIconStyles';
import { GradientComponent } from './GradientComponent';

interface GradientIconProps {
  iconName: KivIconName;
  /**
   * Also sets the size of the icon; `height` affects the box alone, so 24 by 32 holds an icon of
   * size 24.
   */
  width: number;
  height: number;
  gradient: GradientColors;
}

export function GradientIcon({ iconName, width, height, gradient }: GradientIconProps) {
  return (
    <GradientComponent
      colors={gradient}
      {...getGradientPoints('topLeftToBottomRight')}
      style={[circularIconStyles.container, { width, height }]}
    >
      <Icon name={iconName} size={width} forceWidthHeight />
    </GradientComponent>
  );
}
