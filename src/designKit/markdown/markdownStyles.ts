import { Colors } from '#/designKit/colors/Colors';
import { createDynamicMarkdownStyle } from '#/designKit/styleSheet/createDynamicMarkdownStyle';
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

const line = Colors.Supporting.grey200;
const blockSpace = { marginBottom: Spacings.SM };

export function createDynamicStyles(getResponsiveFontValue: GetResponsiveFontValue) {
  const fonts = getFonts(getResponsiveFontValue);
  const base = createDynamicMarkdownStyle(getResponsiveFontValue);
  const cell = { flex: 1, paddingVertical: Spacings.S, paddingHorizontal: Spacings.SM };

  const combinedMarkdownStyles: MarkdownStyles = {
    ...base,
    strikethrough: { textDecorationLine: 'line-through' },
    code: { backgroundColor: Colors.Supporting.grey100 },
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
    th: { ...fonts.Label1MediumBlack, ...cell, backgroundColor: Colors.Supporting.grey100 },
    td: { ...fonts.Label1LightGrey700, ...cell },
  };

  return { combinedMarkdownStyles };
}
