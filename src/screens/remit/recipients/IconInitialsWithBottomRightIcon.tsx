import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { GradientPatternCard, type GradientPatternCardProps } from '#/components/gradientShapes/GradientPatternCard';
import { IconInitials } from '#/components/initials/IconInitials';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';

const LG_ICON_SIZE = 32;
const LG_SMALL_ICON_SIZE = 19;
const SM_ICON_SIZE = 17;
const SM_SMALL_ICON_SIZE = 10;
const OVERHANG = -5;

type Props = ComponentProps<typeof IconInitials> &
  Partial<Pick<GradientPatternCardProps, 'gradient' | 'direction' | 'borderRadius'>> & { secondaryIcon: KivIconName };

export function IconInitialsWithBottomRightIcon({
  name,
  size = 'SM',
  isKiv = false,
  secondaryIcon,
  gradient = 'S5PurpleBlue',
  direction = 'topLeftToBottomRight',
  borderRadius = 'xl',
}: Props) {
  const isLarge = size === 'LG';
  return (
    <View>
      <IconInitials name={name} size={size} isKiv={isKiv} />
      <GradientPatternCard
        gradient={gradient}
        direction={direction}
        borderRadius={borderRadius}
        style={[styles.badge, isLarge ? styles.large : styles.small]}
      >
        <Icon
          name={secondaryIcon}
          size={isLarge ? LG_SMALL_ICON_SIZE : SM_SMALL_ICON_SIZE}
          color={Colors.Primary.white}
        />
      </GradientPatternCard>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { position: 'absolute', right: OVERHANG, alignItems: 'center', justifyContent: 'center' },
  large: { top: 45, width: LG_ICON_SIZE, height: LG_ICON_SIZE },
  small: { bottom: 0, width: SM_ICON_SIZE, height: SM_ICON_SIZE },
});
