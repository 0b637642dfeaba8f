/*
 * Draws a glyph in a circle, with an optional fill, border and pressed shade. Glyph and shade
 * colours depend on what lies behind the glyph: the circle's own fill, or the surrounding ground
 * when it has none.
 */
import { StyleSheet, View } from 'react-native';
import { PressableOverlay } from '#/designKit/button/PressableOverlay';
import { Colors } from '#/designKit/colors/Colors';
import { isDarkColor } from '#/designKit/colors/contrast';
import { KivIcon } from '#/designKit/icon/KivIcon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { getInk, useGround } from '#/designKit/styleThemes/ground';
import { Spacings } from '#/designKit/theme/Spacings';

const BORDER_WIDTH = 2;
const OVERLAY_ON_LIGHT = { color: Colors.Primary.black, opacity: 0.15 };
const OVERLAY_ON_DARK = { color: Colors.Primary.white, opacity: 0.3 };

export type IconCircleProps = {
  icon: KivIconName;
  size?: number;
  color?: string;
  backgroundColor?: string;
  borderColor?: string;
  /** Between glyph and edge; 0 gives a bare glyph. */
  padding?: number;
};

export function IconCircle({
  icon,
  size = Spacings.L,
  color,
  backgroundColor = Colors.Primary.transparent,
  borderColor,
  padding = Spacings.S,
  isPressed,
}: IconCircleProps & { isPressed?: boolean }) {
  // Size is the glyph's, not the circle's: 24 with a padding of 8 gives a circle 40 wide with a
  // radius of 20.
  const diameter = size + 2 * padding;
  const shape = { width: diameter, height: diameter, borderRadius: diameter / 2 };
  const ground = useGround();
  // Compares with this one constant, so a transparent colour written another way is treated as a
  // fill.
  const isBare = backgroundColor === Colors.Primary.transparent;
  const isDark = isBare ? ground === 'kivPlus' || ground === 'brand' : isDarkColor(backgroundColor);
  // An explicit colour wins over the choice of black or white.
  const ink = color ?? (isDark ? Colors.Primary.white : Colors.Primary.black);

  // The border and the shade are laid over the circle, so neither changes its size or moves the
  // glyph. Only a bare glyph has its ink fitted to the ground, since a filled circle hides the
  // ground.
  return (
    <View style={[styles.circle, shape, { backgroundColor }]}>
      {borderColor !== undefined && (
        <View style={[StyleSheet.absoluteFill, shape, { borderColor, borderWidth: BORDER_WIDTH }]} />
      )}
      <KivIcon name={icon} size={size} color={isBare ? getInk(ink, ground) : ink} />
      {isPressed && (
        <View style={[StyleSheet.absoluteFill, shape, styles.clip]}>
          <PressableOverlay {...(isDark ? OVERLAY_ON_DARK : OVERLAY_ON_LIGHT)} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  circle: { alignItems: 'center', justifyContent: 'center' },
  clip: { overflow: 'hidden', pointerEvents: 'none' },
});
