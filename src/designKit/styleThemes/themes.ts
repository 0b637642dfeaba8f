import { Colors } from '#/designKit/colors/Colors';
import { ColorsHex } from '#/designKit/colors/ColorsHex';
import type { ContentTheme } from '#/designKit/theme/types';
import type { FontType } from '#/designKit/typography/FontType';

export type StyleThemeName = 'default' | 'kivPlus';

type ThemeTypography = Record<'Label1Light' | 'Label1Medium' | 'H3Light', FontType>;

type ThemeColors = Record<
  'background' | 'surface' | 'text' | 'secondaryText' | 'line' | 'accent' | 'actionOnDark',
  string
>;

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

export const ColorPalette: Record<StyleThemeName, ThemeColors> = {
  default: {
    background: Colors.Supporting.background,
    surface: Colors.Primary.white,
    text: Colors.Primary.black,
    secondaryText: Colors.Supporting.grey700,
    line: Colors.Supporting.grey200,
    accent: Colors.Primary.brand,
    actionOnDark: Colors.Primary.white,
  },
  kivPlus: {
    background: Colors.Primary.black,
    surface: ColorsHex.GRADIENT_KIV_PLUS_FILL_END,
    text: Colors.Primary.white,
    secondaryText: Colors.Supporting.grey400,
    line: Colors.Supporting.grey700,
    accent: Colors.KivPlus.kivPlus,
    actionOnDark: Colors.KivPlus.kivPlus,
  },
};

export const defaultTheme: StyleTheme = {
  name: 'default',
  typography: TYPOGRAPHY_DEFAULT,
  colors: ColorPalette.default,
  contentTheme: 'dark',
};

export const kivPlusTheme: StyleTheme = {
  name: 'kivPlus',
  typography: TYPOGRAPHY_KIVPLUS,
  colors: ColorPalette.kivPlus,
  contentTheme: 'light',
};
