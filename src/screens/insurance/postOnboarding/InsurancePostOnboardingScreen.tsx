/*
 * Offers accident cover to a new customer as one step of the post-onboarding flow. The quote feeds
 * the application, whose start method begins the purchase, and the drawer shows the offer in short
 * or in full with the same set of buttons. Refusing, leaving the purchase and finishing it all end
 * in goOn, which moves the flow on a single time. The screen owns the state of the drawer and of
 * the switch, because the buttons and the layout depend on both.
 */
import './texts';
import { PurchaseFrame } from '../common/purchase/PurchaseFrame';
import '../accident/cover/texts';
import { Decimal } from 'decimal.js';
import { use, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Tagger } from '#/core/analytics/Tagger';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Gradients } from '#/designKit/colors/Gradients';
import { GradientView } from '#/designKit/gradientView/GradientView';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { Spacings } from '#/designKit/theme/Spacings';
import { SAFE_AREA_BOTTOM_PADDING } from '#/designKit/theme/safeArea';
import { PLAN_ID } from '#/domain/insurance/insuranceConstants';
import { PostOnboardingContext } from '#/domain/onboarding/success/PostOnboardingContext';
import { AccidentInsuranceDrawers } from '../accident/application/AccidentInsuranceDrawers';
import { useAccidentApplication } from '../accident/application/useAccidentApplication';
import { AnnualPremiumDrawer } from '../accident/cover/AnnualPremiumDrawer';
import type { AccidentQuote } from '../accident/quotes/accidentQuote';
import {
  refreshAccidentQuotes,
  usePersonalAccidentInsuranceQuoteQuery,
} from '../accident/quotes/usePersonalAccidentInsuranceQuoteQuery';
import { WELCOME_OFFER } from '../accident/welcomeOffer';
import { InsurancePersonalAccidentMoEnageEventNames, personalAccidentTaggings } from '../common/insuranceTaggings';
import { NEW_CUSTOMER } from './drawerContents';
import { InsurancePostOnboardingDrawer } from './InsurancePostOnboardingDrawer';
import { InsurancePostOnboardingFeatureContent } from './InsurancePostOnboardingFeatureContent';

/**
 * Charges the promotion price for the free months and the normal price for the rest of the year.
 * If freeMonths were 2, a quote of 20 with a promotion quote of 0 would give 20 × 10 + 0 × 2 =
 * 200. Without a promotion quote the normal one counts for all 12 months, and without a quote the
 * result is 0. Decimal avoids the rounding errors of binary fractions.
 */
const getFirstYearPremium = ({ quote = 0, promotionQuote = quote }: AccidentQuote) =>
  Decimal.mul(quote, 12 - WELCOME_OFFER.freeMonths)
    .plus(Decimal.mul(promotionQuote, WELCOME_OFFER.freeMonths))
    .toNumber();

export function InsurancePostOnboardingScreen() {
  const t = useTranslation();
  const { onNextPostOnboardingStep } = use(PostOnboardingContext);
  // The offer starts opted in, so the customer can take it without touching the switch.
  const [canContinue, setCanContinue] = useState(true);
  // A ref and not state, since it changes at once: a second tap that comes before the next render
  // would still see the old state.
  const hasLeft = useRef(false);
  const details = useIsVisible();
  const annualPremium = useIsVisible();
  const { data: quote, hasError } = usePersonalAccidentInsuranceQuoteQuery(PLAN_ID);
  const application = useAccidentApplication({
    flow: 'NTB',
    selectedPlanId: PLAN_ID,
    quote,
    refreshQuotes: refreshAccidentQuotes,
  });

  // A second call would skip the next offer.
  function goOn() {
    if (hasLeft.current) return;
    hasLeft.current = true;
    onNextPostOnboardingStep();
  }

  // goOn doesn't tell whether it did anything, so the check is repeated here to keep a double tap
  // from being tracked twice. It has to come before goOn, which sets the flag.
  function onPressMissOut() {
    if (hasLeft.current) return;
    goOn();
    Tagger.track(personalAccidentTaggings[InsurancePersonalAccidentMoEnageEventNames.GIVE_UP_OFFER_PACC], NEW_CUSTOMER);
  }

  // With the switch off, the main button is closed in the preview but open in the details,
  // provided there is a price. When the quote has failed, a retry button takes its place. The
  // refusal stays in each case, so the customer can move on without a quote.
  const buttonSection = (
    <View style={styles.footer}>
      {hasError ? (
        <Button type="secondary" label={t('common.tryAgain')} onPress={refreshAccidentQuotes} />
      ) : (
        <Button
          label={t('insurance.postOnboarding.cta.take')}
          // The switch stands in the preview only.
          isDisabled={!(canContinue || details.isVisible) || !application.isPriced}
          isLoading={application.isStarting}
          onPress={application.start}
        />
      )}
      <Button type="tertiary" label={t('insurance.postOnboarding.cta.missOut')} onPress={onPressMissOut} />
      {details.isVisible && application.isPriced && (
        <Button
          type="tertiary"
          size="SM"
          rightIcon="moreInfo"
          label={t('insurance.common.annualPremium')}
          onPress={annualPremium.show}
        />
      )}
    </View>
  );

  // Page scrolling is off while the drawer is open, and the feature above it turns compact to make
  // room. goOn is given to both the frame and the drawers, so whichever ends the purchase first
  // moves the flow on and a later call does nothing.
  return (
    <PurchaseFrame purchase={application.purchase} isMonthly onLeave={goOn}>
      <GradientView colors={Gradients.Insurance.Background} style={StyleSheet.absoluteFill} />
      <ScrollView contentContainerStyle={styles.page} bounces={false} scrollEnabled={!details.isVisible}>
        <InsurancePostOnboardingFeatureContent isCompact={details.isVisible} />
        <InsurancePostOnboardingDrawer
          details={details}
          canContinue={canContinue}
          setCanContinue={setCanContinue}
          buttonSection={buttonSection}
        />
      </ScrollView>
      <AnnualPremiumDrawer
        modal={annualPremium}
        annualPremiumAmount={getFirstYearPremium(quote)}
        quoteAmount={quote.quote}
      />
      <AccidentInsuranceDrawers application={application} onFinished={goOn} />
    </PurchaseFrame>
  );
}

/**
 * flexGrow makes the page at least as tall as the window, which gives the feature the spare height
 * to fill.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  footer: {
    gap: Spacings.XS,
    paddingTop: Spacings.S,
    paddingHorizontal: Spacings.L,
    paddingBottom: SAFE_AREA_BOTTOM_PADDING,
  },
});
