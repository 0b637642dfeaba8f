/*
 * Shows the help centre's features by category in a two-column grid, with the contact bar below
 * the scrolling part. The hook supplies the sections already cut into rows, and pressing a card
 * opens its article through openFeature.
 */
import '../helpCentreTexts';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useOptionalText } from '#/core/texts/optionalText';
import { useTranslation } from '#/core/texts/useTranslation';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { HelpPage } from '../../HelpPage';
import { FeatureBottomContactView } from './FeatureBottomContactView';
import { FeatureCard, openFeature } from './FeatureCard';
import { useSectionedHelpCentreFeatureItems } from './useHelpCentreFeatures';

export function HelpCentreAllFeaturesScreen() {
  const t = useTranslation();
  const optionalText = useOptionalText();
  // The loading flag goes to the cards, not the page, so the sections present during a load appear
  // as skeletons in the same grid.
  const { sections, loading, hasError, refetch } = useSectionedHelpCentreFeatureItems();

  // An error block stands above the sections and does not replace them. A heading uses the
  // translated category name and falls back to the raw title. A row with a single feature gets an
  // empty second cell, so its card stays half as wide instead of stretching across. The contact
  // bar gets no category here and therefore no topic.
  return (
    <HelpPage title={t('contactService.helpCentre.features.title')}>
      <ScrollView contentContainerStyle={styles.content}>
        {hasError && <ErrorBlock onRetryPress={refetch} />}
        {sections.map(({ key, title, data }) => (
          <View key={key}>
            {title ? (
              <Text type="H4MediumBlack" role="heading">
                {optionalText(`contactService.helpCentre.featureCategories.${title}`) || title}
              </Text>
            ) : null}
            {data.map((row) => (
              <View key={row[0]?.contentfulId} style={styles.row}>
                {row.map((feature) => (
                  <View key={feature.contentfulId} style={styles.cell}>
                    <FeatureCard feature={feature} isLoading={loading} onPress={openFeature} />
                  </View>
                ))}
                {row.length === 1 && <View style={styles.cell} />}
              </View>
            ))}
          </View>
        ))}
      </ScrollView>
      <FeatureBottomContactView hasBothChatVoiceButtons={false} />
    </HelpPage>
  );
}

/**
 * Cells in a row share its width equally, which is why the empty cell is enough to hold the second
 * column.
 */
const styles = StyleSheet.create({
  content: { gap: Spacings.L, paddingTop: Spacings.M, paddingHorizontal: Spacings.L, paddingBottom: 56 },
  row: { flexDirection: 'row', gap: Spacings.SM, marginTop: Spacings.M },
  cell: { flex: 1 },
});
