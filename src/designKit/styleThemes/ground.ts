import { createContext, use } from 'react';
import { Colors } from '#/designKit/colors/Colors';
import { ColorsHex } from '#/designKit/colors/ColorsHex';
import { BRAND_COLORS, ColorPalette, type ThemeColors } from './themes';

/** What a component stands on: white, the pale grey behind cards, a soft colour, the brand's, or the ink of KivPlus. */
export type Ground = 'light' | 'grey' | 'tinted' | 'brand' | 'kivPlus';

/** `ThemedGround` sets it. A view that paints a light ground of its own sets it back. */
export const GroundContext = createContext<Ground>('light');

const INKS_ON_KIV_PLUS: Readonly<Record<string, string>> = {
  [Colors.Primary.black]: ColorPalette.kivPlus.text,
  [Colors.Supporting.grey700]: ColorPalette.kivPlus.secondaryText,
  [Colors.Primary.brand]: ColorPalette.kivPlus.accent,
  [Colors.Primary.blue]: ColorsHex.BLUE_ON_DARK,
  [Colors.State.positive]: Colors.Supporting.highlight,
  [Colors.State.negative]: ColorsHex.NEGATIVE_ON_DARK,
  [ColorsHex.ZEPHYR]: ColorsHex.BLUE_ON_DARK,
  [ColorsHex.CASHBACK]: Colors.State.attention,
};

/** A colour meant for texts and glyphs on white, as it can be read on this ground. */
export function getInk(color: string, ground: Ground): string {
  // Only white can be read on the brand colour.
  if (ground === 'brand') return Colors.Primary.white;
  return ground === 'kivPlus' ? (INKS_ON_KIV_PLUS[color] ?? color) : color;
}

const COLORS_ON_GREY: ThemeColors = { ...ColorPalette.default, page: ColorPalette.default.background };

export function getGroundColors(ground: Ground): ThemeColors {
  if (ground === 'grey') return COLORS_ON_GREY;
  if (ground === 'brand') return BRAND_COLORS;
  return ground === 'kivPlus' ? ColorPalette.kivPlus : ColorPalette.default;
}

export function useGround(): Ground {
  return use(GroundContext);
}

export function useInk(color: string): string {
  return getInk(color, useGround());
}

export function useGroundColors(): ThemeColors {
  return getGroundColors(useGround());
}
