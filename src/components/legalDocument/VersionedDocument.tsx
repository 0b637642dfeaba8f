/*
 * Shows a legal document as one scrolling page: a Markdown summary, a row for each section and a
 * closing line about the last update. The sections are not opened here; a row only hands its
 * `sys.id` to the caller.
 */
import { Fragment } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Divider } from '#/designKit/divider/Divider';
import { ListItem } from '#/designKit/listItem/ListItem';
import { Markdown } from '#/designKit/markdown/Markdown';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { SAFE_AREA_BOTTOM_PADDING } from '#/designKit/theme/safeArea';
import type { LegalSection } from './types';

type Props = {
  summary: string;
  sections: readonly LegalSection[];
  /**
   * Called for each section while the page renders, so the outer call must only build the handler.
   * Navigating there would happen at once, without a press.
   */
  onPressSection: (sectionId: string) => () => void;
  /**
   * Drawn exactly as given, so the caller has to format and translate it.
   */
  lastUpdatedAt: string;
};

export function VersionedDocument({ summary, sections, onPressSection, lastUpdatedAt }: Props) {
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <View style={styles.summary}>
        <Markdown>{summary}</Markdown>
      </View>
      {sections.map(({ sys, title }) => (
        <Fragment key={sys.id}>
          <ListItem title={title} rightIcon="chevronForward" onPress={onPressSection(sys.id)} />
          <Divider mx="L" />
        </Fragment>
      ))}
      <Text type="Label2LightGrey700" mx="L" mt="L">
        {lastUpdatedAt}
      </Text>
    </ScrollView>
  );
}

/**
 * The bottom padding belongs to the content and not to the scroll view, so the last line can be
 * scrolled clear of the safe area.
 */
const styles = StyleSheet.create({
  content: { paddingBottom: SAFE_AREA_BOTTOM_PADDING },
  summary: { paddingVertical: Spacings.M, paddingHorizontal: Spacings.L },
});
