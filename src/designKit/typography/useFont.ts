import { useInk } from '#/designKit/styleThemes/ground';
import { useDimensions } from '#/designKit/theme/useDimensions';
import type { FontType } from './FontType';
import { type FontStyle, getFonts } from './getFonts';

/** The text style of one typography name on this screen and this ground. */
export function useFont(type: FontType): FontStyle {
  const font = getFonts(useDimensions().getResponsiveFontValue)[type];
  const color = useInk(font.color);
  return color === font.color ? font : { ...font, color };
}
