/*
 * Connects the quotes, the application and the layout of the first product page.
 * `useSelectInsuranceQuote` is given all tiers and holds the selection; the selected entry yields
 * the plan and the quote for `useAccidentApplication`, whose result drives the continue button and
 * the drawers.
 */
import { Tagger } from '#/core/analytics/Tagger';
import { ORDERED_PLAN_TIERS, type Plan } from '#/domain/insurance/insuranceConstants';
import { PLAN_CHOICE_EVENTS, personalAccidentTaggings } from '../../common/insuranceTaggings';
import { PurchaseFrame } from '../../common/purchase/PurchaseFrame';
import { showInsuranceHub } from '../../common/purchase/showInsuranceHub';
import { AccidentInsuranceDrawers } from '../application/AccidentInsuranceDrawers';
import { useAccidentApplication } from '../application/useAccidentApplication';
import { getQuoteInput, toAccidentQuote } from '../quotes/accidentQuote';
import { planOfEntry, useSelectInsuranceQuote } from '../quotes/useSelectInsuranceQuote';
import { EtbProductDetailsViewContent } from './EtbProductDetailsViewContent';

/**
 * Built once, so the hook receives the same array on each render. The tier order matters, because
 * the plan module matches prices to tiers by index.
 */
const PLANS = ORDERED_PLAN_TIERS.map(getQuoteInput);

export function InsuranceProductDetailsScreen() {
  const quotes = useSelectInsuranceQuote({ plans: PLANS });
  // Derived from the selected entry rather than stored, so the plan and the quote below come from
  // the same entry.
  const selectedPlanId = planOfEntry(quotes.selectedQuote);
  const application = useAccidentApplication({
    flow: 'ETB',
    selectedPlanId,
    quote: toAccidentQuote(quotes.selectedQuote.bancassuranceQuoteData?.bancassuranceQuote),
    refreshQuotes: quotes.refetch,
  });

  // Selecting and tagging belong together, so the page gets this function instead of
  // `setSelectedQuote`.
  function choosePlan(planId: Plan) {
    quotes.setSelectedQuote(planId);
    Tagger.track(personalAccidentTaggings[PLAN_CHOICE_EVENTS[planId]]);
  }

  return (
    <PurchaseFrame purchase={application.purchase} isMonthly onLeave={showInsuranceHub}>
      <EtbProductDetailsViewContent
        quoteList={quotes.quoteList}
        quoteListHasErrors={quotes.quoteListHasErrors}
        selectedQuote={selectedPlanId}
        setSelectedQuote={choosePlan}
        currentPlan={application.currentPlan}
        isCurrentPlanUnknown={application.isCurrentPlanUnknown}
        retryCurrentPlan={application.retryCurrentPlan}
        isLoading={quotes.loading}
        onRetry={quotes.refetch}
        canSubmit={application.isPriced}
        isSubmitting={application.isStarting}
        onSubmit={application.start}
      />
      <AccidentInsuranceDrawers application={application} onFinished={showInsuranceHub} />
    </PurchaseFrame>
  );
}
