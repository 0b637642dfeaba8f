/*
 * Builds the styles of the Markdown elements for a given text size and ground. A base set made
 * with the font function supplies the text styles, and the entries here replace or extend it with
 * spacing, lines and bands. Colours of text pass through the ink function, so that they suit the
 * ground. Each call makes a new object and keeps nothing.
 */
import { Colors } from '#/designKit/colors/Colors';
import { createDynamicMarkdownStyle } from '#/designKit/styleSheet/createDynamicMarkdownStyle';
import { type Ground, getGroundColors, getInk } from '#/designKit/styleThemes/ground';
import { Spacings } from '#/designKit/theme/Spacings';
import type { GetResponsiveFontValue } from '#/designKit/theme/screenDimensions';
import { Theme } from '#/designKit/theme/Theme';
import { getFonts } from '#/designKit/typography/getFonts';
import type { MarkdownStyles } from './types';

export const markdownExtraStyles = {
  listUnorderedItemFirstIcon: { marginTop: 26 },
  listOrderedItemFirstIcon: { marginTop: Theme.spacing.m },
  paragraphWithoutPadding: { marginTop: 0 },
  tableRowNoBorder: { borderColor: Colors.Primary.transparent },
  listItem: { flexDirection: 'row' },
} as const;

/**
 * The space is below only, so the margins of neighbours don't add up.
 */
const blockSpace = { marginBottom: Spacings.SM };

export function createDynamicStyles(getResponsiveFontValue: GetResponsiveFontValue, ground: Ground = 'light') {
  const { line, band } = getGroundColors(ground);
  // The style is spread first, as otherwise its old colour would win over the ink.
  const inked = <Style extends { color: string }>(style: Style) => ({ ...style, color: getInk(style.color, ground) });
  const fonts = getFonts(getResponsiveFontValue);
  const base = createDynamicMarkdownStyle(getResponsiveFontValue);
  // Equal shares keep the columns in line from row to row without measuring, because the parser
  // gives the rows of a table the same number of cells.
  const cell = { flex: 1, paddingVertical: Spacings.S, paddingHorizontal: Spacings.SM };

  // An entry here replaces the whole base entry of that name. One that should keep base values has
  // to spread them itself, as listItem does.
  const combinedMarkdownStyles: MarkdownStyles = {
    ...base,
    body: inked(base.body),
    heading1: inked(base.heading1),
    heading2: inked(base.heading2),
    heading3: inked(base.heading3),
    strong: inked(base.strong),
    link: inked(base.link),
    strikethrough: { textDecorationLine: 'line-through' },
    code: { backgroundColor: band },
    blockquote: { ...blockSpace, paddingLeft: Spacings.SM, borderLeftWidth: 3, borderColor: Colors.Supporting.grey300 },
    hr: { ...blockSpace, height: 1, backgroundColor: line },
    bulletList: blockSpace,
    orderedList: blockSpace,
    listItem: { ...base.listItem, ...markdownExtraStyles.listItem },
    listMarker: { minWidth: Spacings.L, paddingRight: Spacings.XS },
    listItemContent: { flex: 1 },
    table: {
      ...blockSpace,
      overflow: 'hidden',
      borderWidth: 1,
      borderColor: line,
      borderRadius: Theme.borderRadius.ml,
    },
    tr: { flexDirection: 'row', borderColor: line },
    th: { ...inked(fonts.Label1MediumBlack), ...cell, backgroundColor: band },
    td: { ...inked(fonts.Label1LightGrey700), ...cell },
  };

  return { combinedMarkdownStyles };
}
