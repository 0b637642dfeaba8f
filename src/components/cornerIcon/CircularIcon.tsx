/*
 * Draws a glyph in a circle, with an optional white ring and an optional flag at the lower right.
 * One size class selects the circle, the glyph, the flag and the flag's overflow from shared
 * tables, so the four stay in proportion.
 */
import { StyleSheet, View } from 'react-native';
import { CircleView } from '#/components/gradientShapes/CircleView';
import { Colors } from '#/designKit/colors/Colors';
import { isDarkColor } from '#/designKit/colors/contrast';
import { KivIcon } from '#/designKit/icon/KivIcon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import {
  type IconSizeClass,
  iconContainerSizes,
  iconSizes,
  RIGHT_BOTTOM_FLAG_OVERFLOW,
  RIGHT_BOTTOM_FLAG_SIZE,
} from '#/designKit/iconSizes/iconSizes';
import { Flag } from './Flag';

/**
 * Thickness of the white ring; without the ring the border is 0.
 */
const RING_WIDTH = 2;

interface CircularIconProps {
  icon: KivIconName;
  size?: IconSizeClass;
  backgroundColor?: string;
  /** Sets the circle off from one that it overlaps. */
  withWhiteBorder?: boolean;
  /** A currency, whose flag is the badge. */
  rightBottomFlag?: string;
}

/** A glyph in a filled circle. The flag badge reaches past the circle without taking room. */
export function CircularIcon({
  icon,
  size = 'SM',
  backgroundColor = Colors.Supporting.selection,
  withWhiteBorder,
  rightBottomFlag,
}: CircularIconProps) {
  const diameter = iconContainerSizes[size];
  // Left and top of the badge, measured from the circle's upper left. With a diameter of 40 and an
  // overflow of 12 the badge would start at 28 both ways.
  const corner = diameter - RIGHT_BOTTOM_FLAG_OVERFLOW[size];
  // Follows the fill, so the glyph stands out on dark and light backgrounds alike.
  const color = isDarkColor(backgroundColor) ? Colors.Primary.white : Colors.Primary.black;

  // The outer box is fixed to the diameter, and the badge is positioned absolutely within it. The
  // badge comes after the circle so that it is painted on top.
  return (
    <View style={{ width: diameter, height: diameter }}>
      <CircleView
        size={diameter}
        backgroundColor={backgroundColor}
        borderColor={Colors.Primary.white}
        borderWidth={withWhiteBorder ? RING_WIDTH : 0}
      >
        <KivIcon name={icon} size={iconSizes[size]} color={color} />
      </CircleView>
      {rightBottomFlag ? (
        <View style={[styles.badge, { left: corner, top: corner }]}>
          <Flag currency={rightBottomFlag} size={RIGHT_BOTTOM_FLAG_SIZE[size]} />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ badge: { position: 'absolute' } });
