/*
 * Shows a Markdown text in a scrolling drawer, with headings and body set in the app's fonts.
 * Visibility, title and button pass straight through from the caller.
 */
import { Markdown } from '#/designKit/markdown/Markdown';
import type { MarkdownStyles } from '#/designKit/markdown/types';
import { ScrollViewDrawer, type ScrollViewDrawerProps } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { getFonts } from '#/designKit/typography/getFonts';

const HEADING_LINE_HEIGHT = 1.35;

type Props = Pick<ScrollViewDrawerProps, 'isVisible' | 'onDismiss' | 'title' | 'primaryBtn'> & {
  markdownContent: string;
};

export function TaxDeclarationDrawer({ markdownContent, ...drawer }: Props) {
  const { getResponsiveFontValue: scaled } = useDimensions();
  const fonts = getFonts(scaled);
  // Expects a size that is already scaled, and overrides the size and line height of the base
  // font. Unscaled, 28 gives 37.8, rounded to 38.
  const heading = (fontSize: number) => ({
    ...fonts.H3MediumBlack,
    fontSize,
    lineHeight: Math.round(fontSize * HEADING_LINE_HEIGHT),
  });
  const style: MarkdownStyles = {
    heading1: heading(scaled(28)),
    heading2: heading(scaled(24)),
    heading3: heading(scaled(20)),
    body: fonts.BodyLightBlack,
    paragraph: { marginTop: Spacings.XS, marginBottom: Spacings.SM },
  };

  // The tab index lets a keyboard reach the scrolling area, which may hold nothing else to focus.
  return (
    <ScrollViewDrawer
      {...drawer}
      contentContainerStyle={{ paddingHorizontal: Spacings.L }}
      scrollViewProps={{ tabIndex: 0 }}
    >
      <Markdown style={style}>{markdownContent}</Markdown>
    </ScrollViewDrawer>
  );
}
