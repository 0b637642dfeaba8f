import { GradientCircleIcon } from '#/components/gradientShapes/GradientCircleIcon';
import { iconContainerSizes, iconSizes } from '#/designKit/iconSizes/iconSizes';

/** For a fund without a logo. */
export function FundProductDefaultIcon({ size }: { size: 'XSM' | 'SM' | 'MD' | 'LG' }) {
  return (
    <GradientCircleIcon
      iconName="investmentFunds"
      backgroundGradient="Gradients.Investments.Fund.Fill"
      gradientDirection="topLeftToBottomRight"
      iconSize={iconSizes[size]}
      circleSize={iconContainerSizes[size]}
    />
  );
}
