/*
 * Shows an icon on a patterned gradient in a disc, with a ring if a border is given. `CircleView`
 * stays transparent and supplies the ring, while `GradientPatternCard` inside it paints the
 * colours.
 */
import { Colors } from '#/designKit/colors/Colors';
import type { GradientDirection } from '#/designKit/gradientView/gradientDirections';
import type { GradientName } from '#/designKit/gradientView/gradientNames';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { circularIconStyles } from '#/designKit/iconSizes/circularIconStyles';
import { CircleView } from './CircleView';
import { GradientPatternCard } from './GradientPatternCard';

interface GradientCircleIconProps {
  iconName: KivIconName;
  iconColor?: string;
  backgroundGradient: GradientName;
  /**
   * Left out, it reaches the card as undefined, and the card's own default direction applies.
   */
  gradientDirection?: GradientDirection;
  iconSize: number;
  circleSize: number;
  borderColor?: string;
  borderWidth?: number;
}

export function GradientCircleIcon({
  iconName,
  iconColor = Colors.Primary.white,
  backgroundGradient,
  gradientDirection,
  iconSize,
  circleSize,
  ...ring
}: GradientCircleIconProps) {
  // A radius of 0 switches off the card's default corners and leaves the shape to the shared
  // circle style. The card is given the full `circleSize` even when a ring makes the disc around
  // it smaller.
  return (
    <CircleView
      size={circleSize}
      backgroundColor={Colors.Primary.transparent}
      style={circularIconStyles.circle}
      {...ring}
    >
      <GradientPatternCard
        gradient={backgroundGradient}
        direction={gradientDirection}
        borderRadius={0}
        style={[circularIconStyles.circle, { width: circleSize, height: circleSize }]}
      >
        <Icon name={iconName} size={iconSize} color={iconColor} />
      </GradientPatternCard>
    </CircleView>
  );
}
