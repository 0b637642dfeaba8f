/*
 * Assembles the second version of the accident product page. The plan picked in the carousel is
 * held by the presenter hook and goes to the quote query; plan and quote then go to
 * `useAccidentApplication`, which drives the footer button and the drawers. `PurchaseFrame`
 * surrounds them with the same purchase object, and both leaving and finishing lead to
 * `showInsuranceHub`.
 */
import '../texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { useComponentLayout } from '#/designKit/theme/useComponentLayout';
import { InsuranceDisclaimerLink } from '../../common/legal/InsuranceDisclaimerLink';
import { PlanDocumentModule } from '../../common/legal/PlanDocumentModule';
import { InsuranceProductHighlightCarousel } from '../../common/productPage/InsuranceProductHighlightCarousel';
import { LifeInsuranceProductOverviewModule } from '../../common/productPage/LifeInsuranceProductOverviewModule';
import { ProductDetailsLayout } from '../../common/productPage/ProductDetailsLayout';
import { PurchaseFrame } from '../../common/purchase/PurchaseFrame';
import { showInsuranceHub } from '../../common/purchase/showInsuranceHub';
import { AccidentProductHead } from '../AccidentProductHead';
import { AccidentInsuranceDrawers } from '../application/AccidentInsuranceDrawers';
import { useAccidentApplication } from '../application/useAccidentApplication';
import { PersonalAccidentInsurancePlanCarousel } from '../plans/PersonalAccidentInsurancePlanCarousel';
import {
  refreshAccidentQuotes,
  usePersonalAccidentInsuranceQuoteQuery,
} from '../quotes/usePersonalAccidentInsuranceQuoteQuery';
import { AccidentInsuranceCtaFooter } from './AccidentInsuranceCtaFooter';
import { AccidentInsuranceSpecialOfferSection } from './AccidentInsuranceSpecialOfferSection';
import {
  ACCIDENT_HIGHLIGHTS,
  usePersonalAccidentProductDetailScreenPresenter,
} from './usePersonalAccidentProductDetailScreenPresenter';

export function AccidentInsuranceProductDetailsScreenV2() {
  const t = useTranslation();
  // Passes the footer's height to the layout, although the footer itself is drawn only under the
  // condition further down.
  const footer = useComponentLayout();
  // With the selection taken out, `content` is left to supply the highlight and overview modules.
  const { selectedPlanId, setSelectedPlanId, ...content } = usePersonalAccidentProductDetailScreenPresenter();
  // Receives only the selected plan, or undefined before a choice, whereas the first version of
  // the page asks for all tiers together.
  const quote = usePersonalAccidentInsuranceQuoteQuery(selectedPlanId);
  // `confirm` sends the plan and the price in one order, so both must follow the same
  // `selectedPlanId`. The refresh is the function that the footer's retry calls.
  const application = useAccidentApplication({
    flow: 'ETB',
    selectedPlanId,
    quote: quote.data,
    refreshQuotes: refreshAccidentQuotes,
  });

  // The footer appears once it is known that no plan is held, or as soon as one is selected. While
  // the held plan is unknown and nothing is selected, it stays away; a holder who does select a
  // plan gets it.
  return (
    <PurchaseFrame purchase={application.purchase} isMonthly onLeave={showInsuranceHub}>
      <ProductDetailsLayout title={t('insurance.personalAccident.name')} footerHeight={footer.height}>
        <AccidentProductHead />
        <PersonalAccidentInsurancePlanCarousel selectedPlanId={selectedPlanId} setSelectedPlanId={setSelectedPlanId} />
        <AccidentInsuranceSpecialOfferSection />
        <InsuranceProductHighlightCarousel items={content.productHighlightItems} textsKey={ACCIDENT_HIGHLIGHTS} />
        <LifeInsuranceProductOverviewModule
          headerTitle={content.overviewModuleTitle}
          items={content.overviewModuleItems}
        />
        <PlanDocumentModule />
        <InsuranceDisclaimerLink />
      </ProductDetailsLayout>
      {/* Somebody who holds a plan has nothing to choose. */}
      {((!application.currentPlan && !application.isCurrentPlanUnknown) || selectedPlanId) && (
        <AccidentInsuranceCtaFooter
          selectedPlanId={selectedPlanId}
          quote={quote}
          isStarting={application.isStarting}
          onContinue={application.start}
          onLayout={footer.onLayout}
        />
      )}
      <AccidentInsuranceDrawers application={application} onFinished={showInsuranceHub} />
    </PurchaseFrame>
  );
}
