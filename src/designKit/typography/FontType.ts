/**
 * Turns three small enums, for text level, weight and colour, into one joined style name such as
 * "Label2LightGrey700". The name lists are read from the enum objects in declaration order, so the
 * numbers must run from 0 without gaps and in that same order.
 */
export const FontHierarchy = {
  Display: 0,
  H1: 1,
  H2: 2,
  H3: 3,
  H4: 4,
  Body: 5,
  Label1: 6,
  Label2: 7,
  Label3: 8,
} as const;
export type FontHierarchy = (typeof FontHierarchy)[keyof typeof FontHierarchy];

export const FontWeight = { Light: 0, Medium: 1, Bold: 2 } as const;
export type FontWeight = (typeof FontWeight)[keyof typeof FontWeight];

export const ColorType = {
  Black: 0,
  White: 1,
  Positive: 2,
  Negative: 3,
  Grey400: 4,
  Grey500: 5,
  Grey700: 6,
  Grey200: 7,
  Grey100: 8,
  Brand: 9,
  Blue: 10,
  Increase: 11,
  Decrease: 12,
  Zephyr: 13,
  KivPlus: 14,
  CashBack: 15,
} as const;
export type ColorType = (typeof ColorType)[keyof typeof ColorType];

/** Level, weight and colour joined, as in "Label2LightGrey700". */
export type FontType = `${keyof typeof FontHierarchy}${keyof typeof FontWeight}${keyof typeof ColorType}`;

const namesOf = <Name extends string>(members: Record<Name, number>) => Object.keys(members) as Name[];

// A member's number is its place in these lists.
const LEVEL_NAMES = namesOf(FontHierarchy);
const WEIGHT_NAMES = namesOf(FontWeight);
const COLOR_NAMES = namesOf(ColorType);

/**
 * Level 7, weight 0 and colour 6 give "Label2LightGrey700". A number outside a list falls back to
 * Body, Light or Black for its own part only.
 */
export function getFontType(level: FontHierarchy, weight: FontWeight, color: ColorType): FontType {
  return `${LEVEL_NAMES[level] ?? 'Body'}${WEIGHT_NAMES[weight] ?? 'Light'}${COLOR_NAMES[color] ?? 'Black'}`;
}
