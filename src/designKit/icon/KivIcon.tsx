/*
 * Draws a glyph as a character of the icon font, at a fixed size that ignores the system's text
 * scaling.
 */
import { StyleSheet, Text, type TextProps } from 'react-native';
import glyphMap from '#/assets/fonts/iconGlyphs.json';
import { isKivIcon, type KivIconName } from './KivIconName';

export const ICON_FONT_FAMILY = 'icomoon';

export type GlyphProps = Omit<TextProps, 'children'> & { name: KivIconName; size: number; color?: string };

/** One glyph of the icon font. Screen readers skip it unless it has a label. */
export function KivIcon({ name, size, color, style, ...rest }: GlyphProps) {
  // An empty label counts as none, so the glyph stays hidden.
  const isLabelled = Boolean(rest['aria-label']);

  // The name is checked again at run time: one without a glyph leaves the text empty, where
  // fromCodePoint would throw on undefined.
  return (
    <Text
      allowFontScaling={false}
      aria-hidden={!isLabelled}
      role={isLabelled ? 'img' : undefined}
      {...rest}
      style={[styles.glyph, { fontSize: size, lineHeight: size, color }, style]}
    >
      {isKivIcon(name) && String.fromCodePoint(glyphMap[name])}
    </Text>
  );
}

const styles = StyleSheet.create({
  glyph: {
    fontFamily: ICON_FONT_FAMILY,
    fontStyle: 'normal',
    fontWeight: '400',
    includeFontPadding: false,
    flexShrink: 0,
    userSelect: 'none',
  },
});
