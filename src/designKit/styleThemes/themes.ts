/*
 * Defines the two style themes as constant data: a palette, a few font names and the tone of a bar
 * over the background. StyleRegistry hands out one of the two whole themes, while the ground
 * helpers read the palettes directly. A third palette serves the brand colour and belongs to
 * neither theme.
 */
import { Colors } from '#/designKit/colors/Colors';
import { ColorsHex } from '#/designKit/colors/ColorsHex';
import type { ContentTheme } from '#/designKit/theme/types';
import type { FontType } from '#/designKit/typography/FontType';

/**
 * Keys of both ColorPalette and the registry's table, so a new name does not compile until each of
 * them has an entry.
 */
export type StyleThemeName = 'default' | 'kivPlus';

/**
 * The values are complete font names with the colour in them, so switching themes swaps the font
 * type and not just a colour.
 */
type ThemeTypography = Record<'Label1Light' | 'Label1Medium' | 'H3Light', FontType>;

/**
 * Every palette has to fill every role, which lets a component read any of them without a
 * fallback.
 */
export type ThemeColors = Readonly<{
  /** Behind cards. */
  background: string;
  /** Behind a form, which has no cards. */
  page: string;
  /** Cards, modules and rows. */
  surface: string;
  /** The strip above a group of rows. */
  band: string;
  text: string;
  secondaryText: string;
  /** Hairlines, underlines and skeletons. */
  line: string;
  /** The highlight that sweeps a skeleton. */
  shimmer: string;
  accent: string;
  /**
   * White by default and the KivPlus colour in KivPlus, unlike accent, which is the brand colour
   * by default.
   */
  actionOnDark: string;
}>;

export type StyleTheme = Readonly<{
  name: StyleThemeName;
  typography: ThemeTypography;
  colors: ThemeColors;
  /** What a bar over this theme's background takes as its `theme`. */
  contentTheme: ContentTheme;
}>;

export const TYPOGRAPHY_DEFAULT: ThemeTypography = {
  Label1Light: 'Label1LightBlack',
  Label1Medium: 'Label1MediumBlack',
  H3Light: 'H3LightBlack',
};

export const TYPOGRAPHY_KIVPLUS: ThemeTypography = {
  Label1Light: 'Label1LightWhite',
  Label1Medium: 'Label1MediumWhite',
  H3Light: 'H3LightWhite',
};

/**
 * By default a page is white and the background behind cards is not. In KivPlus both are black, so
 * cards stand out by their surface colour alone.
 */
export const ColorPalette: Record<StyleThemeName, ThemeColors> = {
  default: {
    background: Colors.Supporting.background,
    page: Colors.Primary.white,
    surface: Colors.Primary.white,
    band: Colors.Supporting.grey100,
    text: Colors.Primary.black,
    secondaryText: Colors.Supporting.grey700,
    line: Colors.Supporting.grey200,
    shimmer: Colors.Primary.white,
    accent: Colors.Primary.brand,
    actionOnDark: Colors.Primary.white,
  },
  kivPlus: {
    background: Colors.Primary.black,
    page: Colors.Primary.black,
    surface: ColorsHex.GRADIENT_KIV_PLUS_FILL_END,
    band: ColorsHex.KIV_PLUS_BAND,
    text: Colors.Primary.white,
    secondaryText: Colors.Supporting.grey400,
    line: ColorsHex.KIV_PLUS_LINE,
    shimmer: Colors.Supporting.grey500,
    accent: Colors.KivPlus.kivPlus,
    actionOnDark: Colors.KivPlus.kivPlus,
  },
};

/** Of what stands on the full brand colour, whichever theme runs. */
export const BRAND_COLORS: ThemeColors = {
  background: Colors.Primary.brand,
  page: Colors.Primary.brand,
  surface: Colors.Primary.brand,
  band: ColorsHex.BRAND_PRESSED,
  text: Colors.Primary.white,
  secondaryText: Colors.Primary.white,
  line: ColorsHex.BRAND_PRESSED,
  shimmer: Colors.Primary.brand,
  accent: Colors.Primary.white,
  actionOnDark: Colors.Primary.white,
};

/**
 * useStyleTheme compares themes by identity, so they are built once here and must not be copied on
 * each read.
 */
export const defaultTheme: StyleTheme = {
  name: 'default',
  typography: TYPOGRAPHY_DEFAULT,
  colors: ColorPalette.default,
  contentTheme: 'dark',
};

/**
 * contentTheme names the tone of the content, not of the ground: light content over the black
 * background.
 */
export const kivPlusTheme: StyleTheme = {
  name: 'kivPlus',
  typography: TYPOGRAPHY_KIVPLUS,
  colors: ColorPalette.kivPlus,
  contentTheme: 'light',
};
