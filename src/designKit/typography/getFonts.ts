/*
 * Builds a table of text styles, one for each joined name of level, weight and colour, and keeps
 * it for later calls. Sizes pass through the caller's responsive function, while weights and
 * colours come from fixed maps. That function is also the cache key, so callers must hand in the
 * same function object as long as the screen stays the same.
 */
import { Colors } from '#/designKit/colors/Colors';
import { ColorsHex } from '#/designKit/colors/ColorsHex';
import type { GetResponsiveFontValue } from '#/designKit/theme/screenDimensions';
import { ColorType, FontHierarchy, type FontType, FontWeight, getFontType } from './FontType';
import { FONT_FAMILY } from './fontFamily';

export type FontStyle = Readonly<{
  fontFamily: string;
  fontWeight: '400' | '500' | '700';
  fontSize: number;
  lineHeight: number;
  color: string;
}>;

type Fonts = Readonly<Record<FontType, FontStyle>>;

/**
 * Sizes before scaling. H4 and Body share 16 over 24, so only weight and colour can tell them
 * apart.
 */
const LEVELS: Record<FontHierarchy, { fontSize: number; lineHeight: number }> = {
  [FontHierarchy.Display]: { fontSize: 40, lineHeight: 48 },
  [FontHierarchy.H1]: { fontSize: 32, lineHeight: 40 },
  [FontHierarchy.H2]: { fontSize: 24, lineHeight: 32 },
  [FontHierarchy.H3]: { fontSize: 20, lineHeight: 28 },
  [FontHierarchy.H4]: { fontSize: 16, lineHeight: 24 },
  [FontHierarchy.Body]: { fontSize: 16, lineHeight: 24 },
  [FontHierarchy.Label1]: { fontSize: 14, lineHeight: 20 },
  [FontHierarchy.Label2]: { fontSize: 12, lineHeight: 18 },
  [FontHierarchy.Label3]: { fontSize: 10, lineHeight: 14 },
};

export const TEXT_COLORS: Record<ColorType, string> = {
  [ColorType.Black]: Colors.Primary.black,
  [ColorType.White]: Colors.Primary.white,
  [ColorType.Positive]: Colors.State.positive,
  [ColorType.Negative]: Colors.State.negative,
  [ColorType.Grey400]: Colors.Supporting.grey400,
  [ColorType.Grey500]: Colors.Supporting.grey500,
  [ColorType.Grey700]: Colors.Supporting.grey700,
  [ColorType.Grey200]: Colors.Supporting.grey200,
  [ColorType.Grey100]: Colors.Supporting.grey100,
  [ColorType.Brand]: Colors.Primary.brand,
  [ColorType.Blue]: Colors.Primary.blue,
  [ColorType.Increase]: Colors.Investment.ChartPositive,
  [ColorType.Decrease]: Colors.Investment.ChartNegative,
  [ColorType.Zephyr]: Colors.MoneyInCategories.Zephyr,
  [ColorType.KivPlus]: Colors.KivPlus.kivPlus,
  [ColorType.CashBack]: ColorsHex.CASHBACK,
};

/**
 * Scales a level's base size, so Label2 passes 12 to the responsive function. The table is built
 * with it too, so both give the same size.
 */
export function getFontSize(level: FontHierarchy, getResponsiveFontValue: GetResponsiveFontValue): number {
  return getResponsiveFontValue(LEVELS[level].fontSize);
}

export function getLineHeight(level: FontHierarchy, getResponsiveFontValue: GetResponsiveFontValue): number {
  return getResponsiveFontValue(LEVELS[level].lineHeight);
}

/**
 * Light is 400, the weight that CSS calls normal, so no style is thinner than regular text.
 */
const FONT_WEIGHTS = { [FontWeight.Light]: '400', [FontWeight.Medium]: '500', [FontWeight.Bold]: '700' } as const;

/**
 * Fills 9 levels by 3 weights by 16 colours, which makes 432 styles.
 */
function buildFonts(getResponsiveFontValue: GetResponsiveFontValue): Fonts {
  const fonts: Partial<Record<FontType, FontStyle>> = {};
  for (const level of Object.values(FontHierarchy)) {
    for (const weight of Object.values(FontWeight)) {
      for (const color of Object.values(ColorType)) {
        fonts[getFontType(level, weight, color)] = {
          fontFamily: FONT_FAMILY,
          fontWeight: FONT_WEIGHTS[weight],
          fontSize: getFontSize(level, getResponsiveFontValue),
          lineHeight: getLineHeight(level, getResponsiveFontValue),
          color: TEXT_COLORS[color],
        };
      }
    }
  }
  // The cast holds because the loops visit every combination that the name type allows.
  return fonts as Fonts;
}

/**
 * Weak keys let a table go once nothing else holds its responsive function.
 */
const tables = new WeakMap<GetResponsiveFontValue, Fonts>();

/** The text style of every typography name, built once per screen size. */
export function getFonts(getResponsiveFontValue: GetResponsiveFontValue): Fonts {
  const fonts = tables.get(getResponsiveFontValue) ?? buildFonts(getResponsiveFontValue);
  // On a hit this stores the same table again. Callers share its objects, so a changed style has
  // to be a copy.
  tables.set(getResponsiveFontValue, fonts);
  return fonts;
}
