/*
 * Builds the two states of the post-onboarding drawer: a short preview with the opt-in toggle, and
 * a scrolling detail view with benefits, documents and disclaimer. Both show OfferHighlightCard,
 * cut down in the preview and complete in the details. The opt-in choice is not kept here but
 * handed in by the caller, and the buttons of the detail view come from outside too. Both states
 * report to Tagger with the same NEW_CUSTOMER attributes.
 */
import './texts';
import { type ReactNode, useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ToggleItem } from '#/components/toggle/ToggleItem';
import { EventTaggingAttributeName } from '#/core/analytics/EventTaggingAttributeName';
import { Tagger } from '#/core/analytics/Tagger';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Module } from '#/designKit/moduleContainer/Module';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { AccidentProductHead } from '../accident/AccidentProductHead';
import { InsuranceProductBulletPoints } from '../accident/cover/InsuranceProductBulletPoints';
import {
  InsurancePersonalAccidentMoEnageEventNames,
  InsuranceTaggingsAttributeMap,
  personalAccidentTaggings,
} from '../common/insuranceTaggings';
import { InsuranceDisclaimerLink } from '../common/legal/InsuranceDisclaimerLink';
import { PlanDocumentModule } from '../common/legal/PlanDocumentModule';
import { OfferHighlightCard } from './OfferHighlightCard';

const { Flow } = EventTaggingAttributeName;
const Names = InsurancePersonalAccidentMoEnageEventNames;

/**
 * The computed key makes this an object with the Flow attribute's own name as its key, as
 * Tagger.track gets it below. Shared so that events from this flow carry the same value.
 */
export const NEW_CUSTOMER = { [Flow]: InsuranceTaggingsAttributeMap[Flow].NTB };

/**
 * The caller owns this state, so the choice outlives the preview when the drawer swaps its
 * content.
 */
export type OptIn = { canContinue: boolean; setCanContinue: (canContinue: boolean) => void };

export function InsurancePostOnboardingPreviewDrawerContent({ canContinue, setCanContinue }: OptIn) {
  const t = useTranslation();

  // Passes on the opposite of the current prop; the toggle moves only once the caller has stored
  // that and rendered again.
  function toggle() {
    setCanContinue(!canContinue);
    Tagger.track(personalAccidentTaggings[Names.DISABLE_OPT_IN_TOGGLE_PACC], NEW_CUSTOMER);
  }

  return (
    <View style={styles.preview}>
      <OfferHighlightCard isPreview />
      <ToggleItem
        title={t('insurance.postOnboarding.cta.title')}
        value={canContinue}
        onToggle={toggle}
        containerStyle={styles.toggle}
      />
    </View>
  );
}

export function ProductDetailsBenefitsModule() {
  const t = useTranslation();
  return (
    <Module headerTitle={t('insurance.postOnboarding.detailedView.title')}>
      <Text type="BodyLightBlack" mb="M">
        {t('insurance.postOnboarding.detailedView.description')}
      </Text>
      <InsuranceProductBulletPoints />
      <OfferHighlightCard isPreview={false} />
    </Module>
  );
}

/**
 * Has no scrolling of its own, so that a page or drawer around it can provide it.
 */
export function PostOnboardingProductDetailsViewContent() {
  return (
    <View style={styles.details}>
      <AccidentProductHead />
      <ProductDetailsBenefitsModule />
      <PlanDocumentModule flow="NTB" />
      <InsuranceDisclaimerLink />
    </View>
  );
}

export function InsurancePostOnboardingDrawerDetailViewContent({ buttonSection }: { buttonSection: ReactNode }) {
  // The empty dependency list ties the event to mounting: one per opening of the details, none for
  // later renders, such as when buttonSection changes.
  useEffect(() => Tagger.track(personalAccidentTaggings[Names.VIEW_NTB_PRODUCT_DETAILS_PACC], NEW_CUSTOMER), []);
  return (
    <ScrollView nestedScrollEnabled>
      <PostOnboardingProductDetailsViewContent />
      {buttonSection}
    </ScrollView>
  );
}

/**
 * The preview has the same corner radius as the card on top of it, so its background does not
 * stick out at the card's upper corners. The toggle's side padding equals the card's padding.
 */
const styles = StyleSheet.create({
  preview: {
    marginHorizontal: Spacings.L,
    borderRadius: Theme.borderRadius.l,
    backgroundColor: Colors.Supporting.selection,
  },
  toggle: { marginHorizontal: 0, paddingHorizontal: Spacings.M },
  details: { gap: Spacings.L, paddingHorizontal: Spacings.L },
});
