/*
 * Holds the measures and colours of buttons, apart from the component that draws them. Each table
 * gives a ground, a pressed ground and a content colour for the three button types and for the
 * disabled state. `getButtonLooks` chooses the table by ground and theme; the caller then picks
 * the entry, so the tables know nothing of loading or pressing. Three tables are constants, while
 * the one for dark surfaces is built on demand because its action colour varies with the style
 * theme.
 */
import { Colors } from '#/designKit/colors/Colors';
import { ColorsHex } from '#/designKit/colors/ColorsHex';
import { colorOfOpacity } from '#/designKit/colors/colorOfOpacity';
import type { Ground } from '#/designKit/styleThemes/ground';
import { kivPlusTheme, type StyleTheme } from '#/designKit/styleThemes/themes';
import { Spacings } from '#/designKit/theme/Spacings';
import type { GetResponsiveValue } from '#/designKit/theme/screenDimensions';
import { MIN_TOUCH_TARGET, Theme } from '#/designKit/theme/Theme';
import type { SurfaceTheme } from '#/designKit/theme/types';
import type { FontType } from '#/designKit/typography/FontType';
import type { ButtonSize, ButtonTypes } from './types';

/**
 * These set the size and weight of the label. The black in their names does not reach the screen,
 * as `Button` overrides it with the look's `content` colour.
 */
export const ButtonFontTypes: Record<ButtonSize, FontType> = { SM: 'Label1MediumBlack', LG: 'H4MediumBlack' };

/**
 * Sizes are scaled to the screen, while the corner radii stay fixed.
 */
export function getSizeStyles(size: ButtonSize, getResponsiveValue: GetResponsiveValue) {
  // Only `LG` is held to the minimum touch size after scaling. `SM` may come out smaller, for
  // instance 35 at a scale of 1, and `Button` then adds a `TouchTarget` whenever the height is
  // below that minimum.
  return size === 'LG'
    ? {
        height: Math.max(MIN_TOUCH_TARGET, getResponsiveValue(50)),
        paddingHorizontal: getResponsiveValue(Spacings.ML),
        borderRadius: Theme.borderRadius.l,
      }
    : {
        height: getResponsiveValue(35),
        paddingHorizontal: getResponsiveValue(Spacings.M),
        borderRadius: Theme.borderRadius.ml,
      };
}

type ButtonLook = { ground: string; pressedGround: string; content: string };
/**
 * Every table must fill in `disabled` beside the types, because it replaces the type's own look
 * rather than adjusting it.
 */
type ButtonLooks = Record<ButtonTypes | 'disabled', ButtonLook>;

const { black, brand, transparent, white } = Colors.Primary;

/**
 * A tertiary button has no ground until pressed, and then takes the resting ground of a secondary
 * one. The disabled entry repeats its ground for the pressed state, so it shows no reaction.
 */
const LOOKS_ON_LIGHT: ButtonLooks = {
  primary: { ground: brand, pressedGround: ColorsHex.BRAND_PRESSED, content: white },
  secondary: { ground: ColorsHex.BRAND_TINT, pressedGround: ColorsHex.BRAND_TINT_PRESSED, content: brand },
  tertiary: { ground: transparent, pressedGround: ColorsHex.BRAND_TINT, content: brand },
  disabled: {
    ground: Colors.Supporting.grey200,
    pressedGround: Colors.Supporting.grey200,
    content: Colors.Supporting.grey500,
  },
};

// The brand's tint is lost on a soft ground, or clashes with it.
const LOOKS_ON_TINTED: ButtonLooks = {
  ...LOOKS_ON_LIGHT,
  secondary: { ground: white, pressedGround: Colors.Supporting.grey100, content: brand },
};

/**
 * `action` fills only the primary button; the others are veils of white, which let the dark
 * surface show through. The pressed veil is denser, 0.26 against 0.14 for the secondary type.
 */
const getLooksOnDark = (action: string): ButtonLooks => ({
  primary: { ground: action, pressedGround: colorOfOpacity(action, 0.8), content: black },
  secondary: { ground: colorOfOpacity(white, 0.14), pressedGround: colorOfOpacity(white, 0.26), content: white },
  tertiary: { ground: transparent, pressedGround: colorOfOpacity(white, 0.14), content: white },
  disabled: {
    ground: colorOfOpacity(white, 0.1),
    pressedGround: colorOfOpacity(white, 0.1),
    content: colorOfOpacity(white, 0.5),
  },
});

/**
 * On the brand colour a brand button would vanish, so the primary one is inverted to brand on
 * white. The others darken the ground with veils of black instead of lightening it.
 */
const LOOKS_ON_BRAND: ButtonLooks = {
  primary: { ground: white, pressedGround: Colors.Supporting.grey100, content: brand },
  secondary: { ground: colorOfOpacity(black, 0.25), pressedGround: colorOfOpacity(black, 0.4), content: white },
  tertiary: { ground: transparent, pressedGround: colorOfOpacity(black, 0.25), content: white },
  disabled: {
    ground: colorOfOpacity(black, 0.15),
    pressedGround: colorOfOpacity(black, 0.15),
    content: colorOfOpacity(white, 0.6),
  },
};

/**
 * The order of the checks matters. The brand ground comes first and overrules even an explicit
 * light theme; next, a light theme gets a light table whatever the ground. Only dark themes reach
 * the last line, where the `kivPlus` ground uses its own action colour in place of the running
 * theme's.
 */
export function getButtonLooks(theme: SurfaceTheme, ground: Ground, runningTheme: StyleTheme): ButtonLooks {
  if (ground === 'brand') return LOOKS_ON_BRAND;
  if (theme === 'light') return ground === 'tinted' ? LOOKS_ON_TINTED : LOOKS_ON_LIGHT;
  return getLooksOnDark((ground === 'kivPlus' ? kivPlusTheme : runningTheme).colors.actionOnDark);
}
