/*
 * Lists a product's special offers as pressable rows, each with a gift icon, a title and a
 * description. Pressing a row hands its slug to openPromotion, which chooses between an insurance
 * document section and a featured post.
 */
import '../texts';
import { StyleSheet, View } from 'react-native';
import { CircleView } from '#/components/gradientShapes/CircleView';
import { InsuranceContentfulSectionIds } from '#/components/legalDocument/sectionIds';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Module } from '#/designKit/moduleContainer/Module';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { openInsuranceDocument } from '../legal/openInsuranceDocument';

/**
 * The slug is both the row's key and its destination, so two promotions in one list must not share
 * it.
 */
type InsurancePromotion = { slug: string; title: string; description: string };

/** A slug names a section of the insurance document, or else a featured post. */
function openPromotion(slug: string) {
  // Looks at own keys only, so a slug such as "constructor" is not mistaken for a section through
  // the object's prototype. A slug that matches no section goes to the featured post page, without
  // a check that such a post exists.
  if (Object.hasOwn(InsuranceContentfulSectionIds, slug)) openInsuranceDocument(slug);
  else NavigationService.navigateWithParams(Routes.DiscoverFeatured, { featuredPostMetadata: { slug } });
}

export function InsuranceSpcialOfferSectionUi({ promotions }: { promotions: readonly InsurancePromotion[] }) {
  const t = useTranslation();
  // The slug is trimmed when pressed, since a stray space would make the section lookup miss and
  // send the customer to the featured post page instead. An empty list still draws the module with
  // its header, so a caller that wants nothing shown has to leave the component out.
  return (
    <Module headerTitle={t('insurance.productDetail.specialOffer')} moduleBodyStyle={styles.body}>
      {promotions.map(({ slug, title, description }) => (
        <PressableOpacity key={slug} onPress={() => openPromotion(slug.trim())} viewStyle={styles.row}>
          <CircleView size={44} backgroundColor={Colors.Label.progress}>
            <Icon name="gift" size={24} />
          </CircleView>
          <View style={styles.words}>
            <Text type="Label1BoldBlack">{title}</Text>
            <Text type="Label2LightGrey700">{description}</Text>
          </View>
          <Icon name="chevronForward" size={16} />
        </PressableOpacity>
      ))}
    </Module>
  );
}

/**
 * The words fill the space between the icon and the chevron, which keeps the chevrons aligned at
 * the right edge.
 */
const styles = StyleSheet.create({
  body: { gap: Spacings.M, padding: Spacings.M },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM },
  words: { flex: 1 },
});
