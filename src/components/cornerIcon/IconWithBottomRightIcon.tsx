/*
 * Draws an icon on a gradient tile with a small round badge at the lower right. Both glyphs share
 * one colour, while the gradient, its direction and the corner radius pass through to the tile.
 */
import { StyleSheet, View } from 'react-native';
import { CircleView } from '#/components/gradientShapes/CircleView';
import { GradientPatternCard, type GradientPatternCardProps } from '#/components/gradientShapes/GradientPatternCard';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { circularIconStyles } from '#/designKit/iconSizes/circularIconStyles';
import { BOTTOM_RIGHT_ICON_BACKGROUND, BOTTOM_RIGHT_ICON_COLOR } from './cornerPlacement';

/**
 * The badge glyph is half of this, 11, which fits inside the badge of 17.
 */
const ICON_SIZE = 22;
const TILE_SIZE = 40;
const BADGE_SIZE = 17;

interface IconWithBottomRightIconProps
  extends Pick<GradientPatternCardProps, 'gradient' | 'direction' | 'borderRadius'> {
  primaryIcon: KivIconName;
  secondaryIcon: KivIconName;
  iconColor?: string;
}

export function IconWithBottomRightIcon({
  primaryIcon,
  secondaryIcon,
  iconColor = BOTTOM_RIGHT_ICON_COLOR,
  ...tile
}: IconWithBottomRightIconProps) {
  // The outer view and the tile have the same fixed size, so the badge's offsets count from the
  // edges of the tile.
  return (
    <View style={styles.size}>
      <GradientPatternCard {...tile} style={[circularIconStyles.container, styles.size]}>
        <Icon name={primaryIcon} size={ICON_SIZE} color={iconColor} />
      </GradientPatternCard>
      <CircleView size={BADGE_SIZE} backgroundColor={BOTTOM_RIGHT_ICON_BACKGROUND} style={styles.badge}>
        <Icon name={secondaryIcon} size={ICON_SIZE / 2} color={iconColor} />
      </CircleView>
    </View>
  );
}

/**
 * With `right` at -8 the badge of 17 reaches 8 past the tile and covers its last 9. Being absolute
 * it takes no room, so neighbours need to leave that space.
 */
const styles = StyleSheet.create({
  size: { width: TILE_SIZE, height: TILE_SIZE },
  badge: { position: 'absolute', right: -8, bottom: 0, paddingLeft: 1 },
});
