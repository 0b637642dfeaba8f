/*
 * Renders the content sections in the order given, each in a frame of its own. ContentSection
 * picks the look: a dark list of benefits or Markdown followed by timelines.
 */
import { View } from 'react-native';
import { TimelineSection } from '#/components/campaignPage/TimelineSection';
import { Markdown } from '#/designKit/markdown/Markdown';
import { KivPlusSection } from './KivPlusSection';
import { MGMSection } from './MGMSection';
import type { MgmContentQuery } from './mgmPage.generated';

type Section = NonNullable<MgmContentQuery['mgmContent']>['sections'][number];
type Props = { sections: readonly Section[]; theme?: string | null };

const KIV_PLUS_ENDING = '_KIV_PLUS_STYLED';

export const MGMContentSections = ({ sections, theme }: Props) =>
  sections.map((section) => (
    <MGMSection key={section.id}>
      <ContentSection section={section} theme={theme} />
    </MGMSection>
  ));

function ContentSection({ section: { slug, content, items }, theme }: { section: Section; theme?: string | null }) {
  // Both conditions must hold, so a section with the marked slug falls back to the plain look
  // under any other theme.
  if (theme === 'kiv_plus' && slug.endsWith(KIV_PLUS_ENDING)) {
    // This look uses the first timeline only and leaves out the section's own content.
    const [first] = items;
    return first ? <KivPlusSection timeline={first} /> : null;
  }
  return (
    <View>
      {content ? <Markdown>{content}</Markdown> : null}
      {items.map((timeline, index) => (
        <TimelineSection key={timeline.slug ?? index} timeline={timeline} isTitleMarkdown theme={theme} />
      ))}
    </View>
  );
}
