/**
 * Turns a screen's width, height and pixel density into one record of functions that scale sizes
 * or choose values. The scale factors and size classes are worked out once per record, and the
 * functions close over them, so they can be passed around without the record. Boxes scale against
 * the design screen within 0.85 to 1.15.
 */
type ScaleAxis = 'width' | 'height';
export type GetResponsiveValue = (size: number, axis?: ScaleAxis) => number;
export type GetResponsiveFontValue = (size: number) => number;
export type SelectOnScreenSize = <T>(fallback: T, values?: { XLARGE?: T; LARGE?: T; MEDIUM?: T; SMALL?: T }) => T;
export type SelectOnScreenHeightSize = <T>(values: { LARGE: T; MEDIUM: T; SMALL: T }) => T;
export type SelectOnDensity = <T>(fallback: T, values?: { '3x'?: T; '2x'?: T }) => T;

export type ScreenDimensions = Readonly<{
  width: number;
  height: number;
  scale: number;
  getResponsiveValue: GetResponsiveValue;
  getResponsiveFontValue: GetResponsiveFontValue;
  selectOnScreenSize: SelectOnScreenSize;
  selectOnScreenHeightSize: SelectOnScreenHeightSize;
  select: SelectOnDensity;
}>;

export const DESIGN_SCREEN = { width: 375, height: 812 } as const;
export const IMAGE_SIZE_MULTIPLIER_2X = 0.85;

const MIN_FACTOR = 0.85;
const MAX_FACTOR = 1.15;
const MIN_FONT_SIZE = 10;

const limitFactor = (factor: number) => Math.min(MAX_FACTOR, Math.max(MIN_FACTOR, factor));

export function createScreenDimensions(width: number, height: number, scale: number): ScreenDimensions {
  const factors = {
    width: limitFactor(width / DESIGN_SCREEN.width),
    height: limitFactor(height / DESIGN_SCREEN.height),
  };
  // Type follows the screen half as much as boxes do, so that it stays legible on small phones.
  const fontFactor = (1 + factors.width) / 2;
  const widthClass = width < 360 ? 'SMALL' : width < 390 ? 'MEDIUM' : width < 428 ? 'LARGE' : 'XLARGE';
  const heightClass = height < 700 ? 'SMALL' : height < 800 ? 'MEDIUM' : 'LARGE';
  // Android densities can be fractions: 2.625 rounds to 3 and counts as "3x". At 1 or 4 there is
  // no class, and `select` gives its fallback.
  const density = Math.round(scale) === 3 ? '3x' : Math.round(scale) === 2 ? '2x' : undefined;

  return {
    width,
    height,
    scale,
    getResponsiveValue: (size, axis = 'width') => {
      const scaled = size * factors[axis];
      // Sizes under one point stay unrounded, or a line of 0.5 scaled to 0.425 would vanish.
      return Math.abs(scaled) < 1 ? scaled : Math.round(scaled);
    },
    // Shrinking stops at 10, yet a smaller size is never raised to 10. At a width of 320 the font
    // factor is about 0.93: 10 would round to 9 and is held at 10, while 8 stays 8.
    getResponsiveFontValue: (size) => Math.max(Math.round(size * fontFactor), Math.min(size, MIN_FONT_SIZE)),
    selectOnScreenSize: (fallback, values) => values?.[widthClass] ?? fallback,
    selectOnScreenHeightSize: (values) => values[heightClass],
    select: (fallback, values) => (density && values?.[density]) ?? fallback,
  };
}
