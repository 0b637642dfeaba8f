/*
 * Draws a round account picture with an optional progress ring and corner badge. The picture is
 * either a currency flag or a clipped circle with an avatar, a pattern and an icon on top. The
 * ring takes its room from the picture and not from the surroundings, so the whole keeps the same
 * size with or without it. The group is hidden from screen readers, so the account's name has to
 * be given in text nearby.
 */
import { StyleSheet, View } from 'react-native';
import { BOTTOM_RIGHT_ICON_BACKGROUND, BOTTOM_RIGHT_ICON_COLOR } from '#/components/cornerIcon/cornerPlacement';
import { Flag } from '#/components/cornerIcon/Flag';
import { CircleView } from '#/components/gradientShapes/CircleView';
import { AnimatedCustomProgressCircle } from '#/components/progressCircle/AnimatedCustomProgressCircle';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import type { BackgroundPatternType } from './patterns';
import { type AvatarProps, SubAccountAvatar } from './SubAccountAvatar';

export const ICON_SIZE = 48;

const RING_WIDTH = 3;
const RING_GAP = 2;
const RING_DURATION = 800;
const BADGE_SIZE = 20;

export type AccountIconProps = {
  /** A currency code. Its flag wins over everything else. */
  backgroundFlag?: string;
  /**
   * Also sets the icon's colour: white on a pattern, the brand colour on the plain ground.
   */
  backgroundPattern?: BackgroundPatternType;
  avatarProps?: AvatarProps;
  /** Drawn on the pattern, or on a soft ground without one. */
  icon?: KivIconName;
  bottomRightIcon?: KivIconName;
  /** From 0 to 1: a ring that fills around the picture. */
  progress?: number;
  progressColor?: string;
};

export function AnimatedAccountIcon({
  radius = ICON_SIZE / 2,
  progress,
  progressColor = Colors.Accounts.debit,
  bottomRightIcon,
  ...picture
}: AccountIconProps & { radius?: number }) {
  // The outer diameter, 48 by default. With a ring the picture shrinks by its width and gap on
  // both sides: 48 - 2 * (3 + 2) = 38.
  const size = radius * 2;

  // Only an undefined `progress` leaves out the ring, so 0 still shows the empty track. The badge
  // is a sibling of the picture, because the picture's clipping would cut it off at the edge.
  return (
    <View aria-hidden>
      {progress === undefined ? (
        <Picture size={size} {...picture} />
      ) : (
        <AnimatedCustomProgressCircle
          maxProgress={progress}
          duration={RING_DURATION}
          reanimateOnFocus={false}
          size={size}
          strokeWidth={RING_WIDTH}
          progressColor={progressColor}
          backgroundColor={Colors.Supporting.grey200}
        >
          <Picture size={size - 2 * (RING_WIDTH + RING_GAP)} {...picture} />
        </AnimatedCustomProgressCircle>
      )}

      {bottomRightIcon && (
        <CircleView size={BADGE_SIZE} backgroundColor={BOTTOM_RIGHT_ICON_BACKGROUND} style={styles.badge}>
          <Icon name={bottomRightIcon} size={BADGE_SIZE / 2} color={BOTTOM_RIGHT_ICON_COLOR} />
        </CircleView>
      )}
    </View>
  );
}

/**
 * Everything scales with `size`: the icon is half of it, so 24 in a picture of 48 and 19 in one of
 * 38 inside a ring.
 */
function Picture({ size, backgroundFlag, backgroundPattern, avatarProps, icon }: AccountIconProps & { size: number }) {
  // Returns before the avatar, the pattern and the icon, so these are ignored when a flag is
  // given.
  if (backgroundFlag) return <Flag currency={backgroundFlag} size={size} />;

  // The avatar fills the circle from behind and the icon follows it, which keeps the icon on top.
  // The clip cuts the square pattern to the circle.
  return (
    <CircleView size={size} backgroundColor={Colors.Supporting.selection} style={styles.clip}>
      <View style={StyleSheet.absoluteFill}>
        <SubAccountAvatar {...avatarProps} backgroundPattern={backgroundPattern} />
      </View>
      {icon && (
        <Icon name={icon} size={size / 2} color={backgroundPattern ? Colors.Primary.white : Colors.Primary.brand} />
      )}
    </CircleView>
  );
}

const styles = StyleSheet.create({
  clip: { overflow: 'hidden' },
  badge: { position: 'absolute', right: -3, bottom: -3, borderWidth: 2, borderColor: Colors.Primary.white },
});
