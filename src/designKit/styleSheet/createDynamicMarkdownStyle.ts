/*
 * Maps markdown elements to the kit's fonts and spacings, with font sizes fitted to the screen by
 * the function passed in. Each call builds a new object, so a caller that needs a stable reference
 * has to keep the result.
 */
import { Spacings } from '#/designKit/theme/Spacings';
import type { GetResponsiveFontValue } from '#/designKit/theme/screenDimensions';
import { getFonts } from '#/designKit/typography/getFonts';

/** The base styles of markdown, by the name of the element. */
export function createDynamicMarkdownStyle(getResponsiveFontValue: GetResponsiveFontValue) {
  const fonts = getFonts(getResponsiveFontValue);
  const headingSpace = { marginTop: Spacings.S, marginBottom: Spacings.S };

  // Bold text and links take no size from their fonts, so inside a heading they can keep the
  // heading's size.
  return {
    body: fonts.BodyLightGrey700,
    paragraph: { marginBottom: Spacings.SM },
    heading1: { ...fonts.H2BoldBlack, ...headingSpace },
    heading2: { ...fonts.H3MediumBlack, ...headingSpace },
    heading3: { ...fonts.H4MediumBlack, ...headingSpace },
    strong: { fontWeight: fonts.BodyBoldBlack.fontWeight, color: fonts.BodyBoldBlack.color },
    em: { fontStyle: 'italic' },
    link: { color: fonts.BodyLightBlue.color, textDecorationLine: 'underline' },
    listItem: { marginBottom: Spacings.XS },
  } as const;
}
