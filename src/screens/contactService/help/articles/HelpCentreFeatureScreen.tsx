/*
 * Shows one help article. Its heading comes from the route params, while the sections are loaded
 * by id and rendered as Markdown beneath it.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import type { ScreenProps } from '#/core/navigation/routes';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { LoadingWheel } from '#/designKit/loadingWheel/LoadingWheel';
import { Markdown } from '#/designKit/markdown/Markdown';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { HelpPage } from '../../HelpPage';
import { FeatureBottomContactView } from './FeatureBottomContactView';
import { useHelpCentreFeature } from './useHelpCentreFeatures';

export function HelpCentreFeatureScreen({ route }: ScreenProps<'HelpCentreFeature'>) {
  // The title travels with the navigation, so the heading is there before the article has loaded.
  const { contentfulId, title, category, chatWithCsIsEnabled } = route.params;
  const { data, loading, refetch } = useHelpCentreFeature(contentfulId);

  // An article that has no sections once loading ends is treated as failed and offers a retry. The
  // sections do not depend on the loading flag, so any that are present stay visible beside the
  // wheel. A section without a title shows just its content. The contact bar appears only for
  // features with chat enabled, and there the category picks its topic.
  return (
    <HelpPage>
      <ScrollView contentContainerStyle={styles.content}>
        <Text type="H2BoldBlack" role="heading">
          {title}
        </Text>
        {loading && (
          <View style={styles.loading}>
            <LoadingWheel />
          </View>
        )}
        {!loading && data.sections.length === 0 && <ErrorBlock onRetryPress={refetch} />}
        {data.sections.map((section) => (
          <View key={section.title + section.content}>
            {section.title ? (
              <Text type="H4MediumBlack" role="heading" mb="XS">
                {section.title}
              </Text>
            ) : null}
            <Markdown>{section.content}</Markdown>
          </View>
        ))}
      </ScrollView>
      {chatWithCsIsEnabled && <FeatureBottomContactView category={category} hasBothChatVoiceButtons={false} />}
    </HelpPage>
  );
}

/**
 * The large bottom padding lets the end of the article scroll clear of the lower edge.
 */
const styles = StyleSheet.create({
  content: {
    gap: Spacings.L,
    paddingTop: Spacings.S,
    paddingHorizontal: Spacings.L,
    paddingBottom: Spacings.L + Spacings.XXL,
  },
  loading: { height: 200, alignItems: 'center', justifyContent: 'center' },
});
