/*
 * Wraps components of the insurance hub, the claims and the cancellation flow so that each can be
 * drawn with no props. A wrapper supplies sample data, keeps in local state what the component
 * expects its owner to hold, and passes the setter back as the callback. Where an action would
 * leave the demo, doNothing takes its place. The bare import of ./texts runs its text definitions,
 * which the cross-sell banner needs for its image path.
 */
import './texts';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Slider } from '#/components/slider/Slider';
import { config } from '#/core/config/config';
import { PolicyCancellationQuestionEnum } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { colorOfOpacity } from '#/designKit/colors/colorOfOpacity';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { getCategoryColor } from '#/domain/activities/records/activityCategories';
import { FailedPaymentStates } from '#/domain/credit/repayment/useFailedRepayment';
import { InsuranceProduct, LifePlanId } from '#/domain/insurance/insuranceConstants';
import { FailedPaymentNoticeInsightBox } from '#/screens/credit/repayment/home/FailedPaymentNoticeInsightBox';
import { ClaimSelectBottomSheet } from '#/screens/insurance/claims/hub/ClaimSelectBottomSheet';
import { InsuranceProductHighlightCarousel } from '#/screens/insurance/common/productPage/InsuranceProductHighlightCarousel';
import { InsuranceSpcialOfferSectionUi } from '#/screens/insurance/common/productPage/InsuranceSpcialOfferSectionUi';
import {
  HOME_HIGHLIGHTS,
  useHomeInsuranceProductHighlightItems,
} from '#/screens/insurance/home/product/useHomeInsuranceProductHighlightItems';
import { LifeInsuranceCalculatorModule } from '#/screens/insurance/hub/lifeCalculator/LifeInsuranceCalculatorModule';
import { CrossSalesBannerUi } from '#/screens/insurance/hub/overviews/CrossSalesBannerUi';
import { InsuranceProductOverviewsModule } from '#/screens/insurance/hub/overviews/InsuranceProductOverviewsModule';
import { useHomeInsuranceProductOverviews } from '#/screens/insurance/hub/overviews/useHomeInsuranceProductOverviews';
import { InsuranceHubPlansV2 } from '#/screens/insurance/hub/plans/InsuranceHubPlansV2';
import { InsurancePlanSelectModule } from '#/screens/insurance/hub/plans/InsurancePlanSelectModule';
import type { ProductOffer } from '#/screens/insurance/hub/products/useInsuranceProductCardMappingV2';
import { policiesResponseToPolicyListItemProps } from '#/screens/insurance/hub/rows/policiesResponseToPolicyListItemProps';
import { PLAIN, WITH_TEXT } from '#/screens/insurance/policies/cancellation/questionnaire/formatAndValidateResponse';
import { PolicyCancellationQuestionList } from '#/screens/insurance/policies/cancellation/questionnaire/PolicyCancellationQuestionList';
import { KeyPicker } from '../KeyPicker';
import { claimablePolicies, insuranceHubPlansV2DemoPolicies } from './samplePolicies';

/**
 * Fills the callbacks that the components require but a demo has no use for.
 */
const doNothing = () => {};

const insuranceHubPlansV2DemoHeaderButtonProps = { label: 'Make a claim', onPress: doNothing };

/**
 * Only the first offer has a highlight, so the module can be seen with and without one.
 */
const insurancePlanSelectModuleDemoItems: ProductOffer[] = [
  {
    productId: InsuranceProduct.TRAVEL,
    title: 'Travel insurance',
    shortName: 'Travel',
    description: 'For a weekend or a whole year of trips',
    icon: 'travel',
    highlight: 'Popular',
    onPress: doNothing,
  },
  {
    productId: InsuranceProduct.HOME,
    title: 'Home insurance',
    shortName: 'Home',
    description: 'What you own, and what you owe others',
    icon: 'home',
    onPress: doNothing,
  },
];

/**
 * The sample policies are raw records, so each goes through the same mapper as real rows. The
 * mapper takes t, which comes from a hook, and so the mapping is done during render and not once
 * at module level.
 */
export function InsurehubV2Demo() {
  const t = useTranslation();
  return (
    <>
      <InsuranceHubPlansV2
        title="Your plans"
        policies={insuranceHubPlansV2DemoPolicies.map((policy) => policiesResponseToPolicyListItemProps(policy, t))}
        headerButtonProps={insuranceHubPlansV2DemoHeaderButtonProps}
        onMoreButtonPress={doNothing}
      />
      <InsurancePlanSelectModule title="Your plans" items={insurancePlanSelectModuleDemoItems} />
    </>
  );
}

/**
 * One source for both ends of the slider and for its starting value, so the first value is always
 * within the range.
 */
const DAYS_LEFT = { min: 1, max: 6 };

/**
 * The state and the days left vary independently, so each failure state can be tried with 1 to 6
 * days. The amount stays at 20 throughout, which leaves any change in the box to the two controls.
 */
export function FailedPaymentInsightsDemo() {
  const [status, setStatus] = useState<FailedPaymentStates>(FailedPaymentStates.FAILED_CASA_ADD_MONEY);
  const [daysLeft, setDaysLeft] = useState(DAYS_LEFT.min);
  return (
    <>
      <KeyPicker title="Failed Payment State" source={FailedPaymentStates} onPick={setStatus} />
      <Slider
        aria-label="Days left"
        minValue={DAYS_LEFT.min}
        maxValue={DAYS_LEFT.max}
        value={daysLeft}
        onValueChange={setDaysLeft}
        getLabel={String}
      />
      <FailedPaymentNoticeInsightBox status={status} amount={20} daysLeft={daysLeft} fromAccountId="" at="" />
    </>
  );
}

/**
 * The sheet stays mounted and is shown or hidden through isVisible. Choosing a policy calls
 * doNothing, so a choice alone does not change isVisible; this demo hides the sheet only through
 * onDismiss.
 */
export function ClaimSelectBottomSheetDemo() {
  const sheet = useIsVisible();
  return (
    <>
      <Button label="Open" onPress={sheet.show} />
      <ClaimSelectBottomSheet
        isVisible={sheet.isVisible}
        title="Select a coverage"
        policies={claimablePolicies}
        onSelect={doNothing}
        onDismiss={sheet.hide}
      />
    </>
  );
}

/**
 * The image address is built from a translated path and the configured content address. The path
 * begins with a slash, so new URL keeps the host of contentUrl but drops any path it has: a base
 * ending in /app/ still gives /static/landing.png at the root. The ScrollView has a fixed height
 * of 500, which makes it a window of its own within the page.
 */
export function InsuranceCrossSellDemo() {
  const t = useTranslation();
  return (
    <ScrollView tabIndex={0} style={styles.window}>
      <CrossSalesBannerUi
        variant="fullSize"
        title="Cross-sell banner"
        // A tint: on the full colour the text could not be read.
        backgroundColor={colorOfOpacity(getCategoryColor('TimeDeposit'), 0.2)}
        image={{ uri: new URL(t('payment.billPayment.generic.banner.url'), config.contentUrl).href }}
        onPress={doNothing}
      />
    </ScrollView>
  );
}

/**
 * Nothing is chosen at first, so both questions start unselected. The free text has its own state:
 * going from Other to TooExpensive and back keeps what was typed.
 */
export function PolicyCancellationDemo() {
  const [chosen, setChosen] = useState<PolicyCancellationQuestionEnum>();
  const [freeText, setFreeText] = useState('');
  // Builds the part that both questions share. Selection is worked out by comparison with the one
  // chosen value, so two can never be selected together: after a press on Other, TooExpensive
  // compares as false. The discriminator is left to each caller, since it decides whether the free
  // text fields belong to the question.
  const choiceOf = (value: PolicyCancellationQuestionEnum, description: string) => ({
    value,
    description,
    isSelected: value === chosen,
    onPress: () => setChosen(value),
  });

  return (
    <View style={styles.panel}>
      <PolicyCancellationQuestionList
        aria-label="Why do you cancel?"
        questions={[
          {
            ...choiceOf(PolicyCancellationQuestionEnum.TooExpensive, 'It costs too much'),
            discriminator: PLAIN,
          },
          {
            ...choiceOf(PolicyCancellationQuestionEnum.Other, 'Something else'),
            discriminator: WITH_TEXT,
            freeText,
            onFreeTextChange: setFreeText,
            freeTextPlaceholder: 'Tell us more',
          },
        ]}
      />
    </View>
  );
}

/**
 * The hook is called inside the JSX but still runs on every render in the same order, as React
 * requires; do not put it behind a condition.
 */
export function InsuranceProductOverviewsModuleDemo() {
  return <InsuranceProductOverviewsModule items={useHomeInsuranceProductOverviews()} />;
}

/**
 * The quote grows more slowly than the sum insured: for each million it is 96, 92 and 88 from the
 * first offer to the last.
 */
const LIFE_OFFERS = [
  { planId: LifePlanId.L1, sumInsured: 500_000, quote: 48, termYears: 10 },
  { planId: LifePlanId.L2, sumInsured: 1_000_000, quote: 92, termYears: 10 },
  { planId: LifePlanId.L3, sumInsured: 2_000_000, quote: 176, termYears: 10 },
];

/**
 * Starts on the middle offer, so there is one to move to on either side. The state is a plain
 * string, which lets setPlanId serve directly as onSelect.
 */
export function LifeInsuranceCalculatorDemo() {
  const [planId, setPlanId] = useState<string>(LifePlanId.L2);
  return <LifeInsuranceCalculatorModule quotes={LIFE_OFFERS} selectedPlanId={planId} onSelect={setPlanId} />;
}

const PROMOTIONS = [
  { slug: 'first-promotion', title: 'First special offer', description: 'First offer description' },
  { slug: 'second-promotion', title: 'Second special offer', description: 'Second offer description' },
];

export const InsuranceSpcialOfferSectionDemo = () => <InsuranceSpcialOfferSectionUi promotions={PROMOTIONS} />;

/**
 * The items and the texts key come from the same module and belong together; replace both when
 * showing another product.
 */
export function ProductHighlightCarouselDemo() {
  return (
    <InsuranceProductHighlightCarousel items={useHomeInsuranceProductHighlightItems()} textsKey={HOME_HIGHLIGHTS} />
  );
}

const styles = StyleSheet.create({
  window: { height: 500 },
  panel: { padding: Spacings.M, borderRadius: Theme.borderRadius.xl, backgroundColor: Colors.Primary.white },
});
