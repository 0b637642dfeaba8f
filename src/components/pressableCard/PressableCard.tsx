import type { ReactNode } from 'react';
import { PressableCard as PressableSurface } from '#/designKit/card/PressableCard';
import { Colors } from '#/designKit/colors/Colors';
import { ShadowsGrouped } from '#/designKit/colors/Shadows';
import { Theme } from '#/designKit/theme/Theme';

interface PressableCardProps {
  onPress?: () => void;
  isDisabled?: boolean;
  borderRadius?: number;
  disableShadow?: boolean;
  useShadowB?: boolean;
  overlayOpacity?: number;
  accessibilityLabel?: string;
  testID?: string;
  children?: ReactNode;
}

export function PressableCard({
  isDisabled,
  borderRadius = Theme.borderRadius.xl,
  disableShadow,
  useShadowB: hasShadowB,
  overlayOpacity = 0.03,
  ...props
}: PressableCardProps) {
  const { ShadowA, ShadowB, ShadowBPressed } = ShadowsGrouped.card;
  return (
    <PressableSurface
      {...props}
      disabled={isDisabled}
      overlayOpacity={overlayOpacity}
      style={[
        { borderRadius, backgroundColor: Colors.Primary.white },
        !disableShadow && (hasShadowB ? ShadowB : ShadowA),
      ]}
      pressedStyle={!disableShadow && hasShadowB && ShadowBPressed}
    />
  );
}
