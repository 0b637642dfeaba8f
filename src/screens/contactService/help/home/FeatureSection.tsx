/*
 * Draws the guides on the help centre's home page: a heading, a sideways row of cards and a button
 * to the full list. The hook's data, loading and error state pass through
 * getFeatureSectionDisplayData, and the row maps over whatever that returns, so what is shown in
 * each state is decided there and not in this component.
 */
import '../helpCentreTexts';
import { StyleSheet, View } from 'react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { SidewaysScrollView } from '#/designKit/sidewaysScroll/SidewaysScrollView';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { FeatureCard, openFeature } from '../articles/FeatureCard';
import { getFeatureSectionDisplayData } from '../articles/featureItems';
import { useHelpCentreFeatureItems } from '../articles/useHelpCentreFeatures';

export function FeatureSection() {
  const t = useTranslation();
  // The error state is used for nothing but that choice; this section has no message or retry of
  // its own. Cards are keyed by contentfulId during loading too, so the items returned for that
  // state also need distinct ids.
  const { data, loading, hasError } = useHelpCentreFeatureItems();

  return (
    <View style={styles.section}>
      <Text type="H4MediumBlack" role="heading" mx="L" my="SM">
        {t('contactService.helpCentre.features.title')}
      </Text>
      <SidewaysScrollView contentContainerStyle={styles.cards}>
        {getFeatureSectionDisplayData(data, loading, hasError).map((feature) => (
          <FeatureCard
            key={feature.contentfulId}
            feature={feature}
            horizontal
            isLoading={loading}
            marginRight="SM"
            onPress={openFeature}
          />
        ))}
      </SidewaysScrollView>
      <View style={styles.seeAll}>
        <Button
          type="tertiary"
          size="SM"
          label={t('contactService.helpCentre.features.seeAll')}
          onPress={() => NavigationService.navigateWithParams(Routes.HelpCentreAllFeatures)}
        />
      </View>
    </View>
  );
}

/**
 * Each card is given a right margin of SM, which adds to the row's right padding after the last
 * card.
 */
const styles = StyleSheet.create({
  section: { marginBottom: Spacings.M },
  cards: { paddingLeft: Spacings.L, paddingRight: Spacings.SM },
  seeAll: { height: 56, alignItems: 'center', justifyContent: 'center' },
});
