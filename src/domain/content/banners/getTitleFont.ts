import type { FontType } from '#/designKit/typography/FontType';

/** What editors may choose for a title. The white ones are for dark grounds. */
const TITLE_FONTS: readonly FontType[] = [
  'H4BoldBlack',
  'H4BoldWhite',
  'H4MediumBlack',
  'H4MediumWhite',
  'H3MediumBlack',
  'H3MediumWhite',
  'Label1MediumBlack',
  'Label1MediumWhite',
];

export const getTitleFont = (name: string | undefined, fallback: FontType): FontType =>
  TITLE_FONTS.find((font) => font === name) ?? fallback;
