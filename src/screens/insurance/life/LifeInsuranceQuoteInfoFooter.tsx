/*
 * Shows the monthly premium of the chosen plan with the button that leads on to the confirmation,
 * and reports its own layout to the shared state for the page to use.
 */
import '../common/texts';
import './texts';
import '../plans/texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { InsuranceCtaFooter } from '../common/productPage/InsuranceCtaFooter';
import { InsuranceQuoteInfoSection } from '../common/productPage/InsuranceQuoteInfoSection';
import { useLifeApplication } from './lifeApplication';

export function LifeInsuranceQuoteInfoFooter() {
  const t = useTranslation();
  const { planId, offerOf, quotes, gate, confirmation, footer } = useLifeApplication();
  const offer = offerOf(planId);

  return (
    <InsuranceCtaFooter
      onLayout={footer.onLayout}
      primaryBtn={{
        label: t('insurance.productDetail.continue'),
        isDisabled: !offer,
        isLoading: gate.isAskingAgain,
        // Hands confirmation.show to the gate instead of calling it, which leaves it to the gate
        // whether and when the drawer opens.
        onPress: () => gate.pass(confirmation.show),
      }}
    >
      <InsuranceQuoteInfoSection
        iconName="salary"
        loading={quotes.isLoading}
        quote={t('insurance.life.premium')}
        quoteAmount={offer?.quote}
        paymentFrequency={t('insurance.plans.frequency.monthly')}
      />
    </InsuranceCtaFooter>
  );
}
