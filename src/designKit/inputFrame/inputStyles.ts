import { StyleSheet } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { type Ground, getGroundColors, getInk } from '#/designKit/styleThemes/ground';
import { MAX_TEXT_GROWTH } from '#/designKit/text/textGrowth';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';

export const RIGHT_ICON_SIZE = 24;
export const UNDERLINE_WIDTH = 1;
export const LABEL_TOP_MARGIN = Spacings.XL;
export const CONTENT_BOTTOM_MARGIN = Spacings.S;

/** Of a field's value. */
export const DEFAULT_FONT = 'H3LightBlack';
export const DEFAULT_DISABLED_FONT = 'H3LightGrey500';

/** On each side of the text line. A small phone needs the room for the text. */
export function useContentSideMargin(): number {
  return useDimensions().selectOnScreenSize(Spacings.L, { SMALL: Spacings.XS });
}

export function getUnderlineColor(isActive: boolean, hasError = false, ground: Ground = 'light'): string {
  if (hasError) return getInk(Colors.State.negative, ground);
  const { accent, line } = getGroundColors(ground);
  return isActive ? accent : line;
}

/** What every platform input of the kit takes. */
export const PLATFORM_INPUT_PROPS = {
  maxFontSizeMultiplier: MAX_TEXT_GROWTH,
  cursorColor: Colors.Primary.brand,
  selectionColor: Colors.Primary.brand,
  placeholderTextColor: Colors.Supporting.grey500,
  underlineColorAndroid: Colors.Primary.transparent,
} as const;

export const inputStyles = StyleSheet.create({
  // A field shows its focus with its underline and cursor, so the browser's ring is left out.
  bare: { padding: 0, includeFontPadding: false, minWidth: 0, outlineStyle: 'solid', outlineWidth: 0 },
  // Not 0, or iOS would let no touch reach it. Phone browsers zoom in on a smaller font.
  invisible: {
    position: 'absolute',
    width: '100%',
    height: '100%',
    opacity: 0.011,
    color: Colors.Primary.transparent,
    fontSize: 16,
  },
});
