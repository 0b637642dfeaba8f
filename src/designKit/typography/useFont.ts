import { useDimensions } from '#/designKit/theme/useDimensions';
import type { FontType } from './FontType';
import { type FontStyle, getFonts } from './getFonts';

/** The text style of one typography name on this screen. */
export function useFont(type: FontType): FontStyle {
  return getFonts(useDimensions().getResponsiveFontValue)[type];
}
