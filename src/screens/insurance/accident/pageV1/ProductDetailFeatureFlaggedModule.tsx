/*
 * Decides what fills the plan area of the first product page: an error, a skeleton, the carousel
 * or the plan selector with its comparison. The checks run in order: a held policy that can be
 * read again, then loading, then a failed list, then the plans. A single failed quote leaves the
 * plans in place and adds a retry below them. A feature flag picks the carousel or the selector.
 */
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { Module } from '#/designKit/moduleContainer/Module';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Spacings } from '#/designKit/theme/Spacings';
import { ORDERED_PLAN_TIERS, type Plan } from '#/domain/insurance/insuranceConstants';
import { QuoteFailure } from '../../common/purchase/QuoteFailure';
import { AccidentPlanComparison, useComparisonTable } from '../plans/AccidentPlanComparison';
import { PersonalAccidentInsurancePlanCarousel } from '../plans/PersonalAccidentInsurancePlanCarousel';
import { PlanSelectModulePersonalAccident } from '../plans/PlanSelectModulePersonalAccident';
import { toAccidentQuote } from '../quotes/accidentQuote';
import type { QuoteListEntry } from '../quotes/useSelectInsuranceQuote';

declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    insurance_plan_select_module: true;
  }
}

export type PlanModuleProps = {
  /** In the order of the tiers; empty until the quotes are in. */
  quoteList: readonly QuoteListEntry[];
  /**
   * Concerns the list as a whole and replaces the plans with an error, unlike the error on a
   * single entry.
   */
  quoteListHasErrors: boolean;
  selectedQuote: Plan | undefined;
  setSelectedQuote: (planId: Plan) => void;
  currentPlan: string | undefined;
  isCurrentPlanUnknown: boolean;
  /**
   * Its presence alone is enough to show an error in place of the plans.
   */
  retryCurrentPlan: (() => void) | undefined;
  isLoading: boolean;
  onRetry: () => void;
};

/** With its three plans to choose from. */
const PLANS_HEIGHT = 567;

export function ProductDetailFeatureFlaggedModule({
  quoteList,
  quoteListHasErrors,
  isCurrentPlanUnknown,
  retryCurrentPlan,
  isLoading,
  onRetry,
  ...choice
}: PlanModuleProps) {
  // The hooks stay above the early returns, since React needs the same ones on each render.
  const hasSelectModule = useIsCustomerFeatureFlagEnabled('insurance_plan_select_module');
  const comparison = useIsVisible();
  const table = useComparisonTable();

  // Comes before the skeleton: if `isCurrentPlanUnknown` were true as well, the retry would never
  // be reached.
  if (retryCurrentPlan) {
    return (
      <Module>
        <ErrorBlock imageSize="MODULE" onRetryPress={retryCurrentPlan} />
      </Module>
    );
  }
  // The last condition swaps the error for the skeleton while a retry runs. A refetch without list
  // errors keeps the plans on screen.
  if (quoteList.length === 0 || isCurrentPlanUnknown || (quoteListHasErrors && isLoading)) {
    return <RectangleLoadingSkeleton width="100%" height={PLANS_HEIGHT} borderRadius={Spacings.L} />;
  }
  if (quoteListHasErrors) {
    return (
      <Module>
        <ErrorBlock imageSize="MODULE" onRetryPress={onRetry} />
      </Module>
    );
  }
  // A plan without its price can't be chosen.
  const failure = quoteList.some((entry) => entry.bancassuranceQuoteError) && !isLoading && (
    <Module>
      <QuoteFailure onRetry={onRetry} />
    </Module>
  );
  // The carousel receives the selection only, not the prices or the current plan.
  if (!hasSelectModule) {
    return (
      <>
        <PersonalAccidentInsurancePlanCarousel
          selectedPlanId={choice.selectedQuote}
          setSelectedPlanId={choice.setSelectedQuote}
        />
        {failure}
      </>
    );
  }

  // Tiers and quotes are paired by position, so the second tier takes the second entry. A missing
  // entry is passed on as undefined, and its tier keeps its place.
  const planAmounts = ORDERED_PLAN_TIERS.map((tier, index) => {
    const { quote, hasPromotion } = toAccidentQuote(quoteList[index]?.bancassuranceQuoteData?.bancassuranceQuote);
    return { tier, price: quote, hasPromotion };
  });

  // The comparison and the button that opens it both depend on `table`, so the button never
  // appears alone. Both views select through the same setter.
  return (
    <>
      <PlanSelectModulePersonalAccident
        {...choice}
        planAmounts={planAmounts}
        onFooterButtonPress={table ? comparison.show : undefined}
      />
      {failure}
      {table && (
        <AccidentPlanComparison
          modal={comparison}
          table={table}
          plans={planAmounts}
          currentPlan={choice.currentPlan}
          onSelect={choice.setSelectedQuote}
        />
      )}
    </>
  );
}
