/*
 * Carries an accident application from a selected plan to a submitted order. `start` passes the
 * gate and opens the confirmation, and `confirm` hands the order to the purchase, while `cancel`
 * and `editOccupation` close the confirmation again. The gate, the held policy, the customer and
 * the quote are read separately and meet in `isCleared`. The steps taken by the customer, apart
 * from `confirm`, are tagged with the same base attributes.
 */
import { EventTaggingAttributeName } from '#/core/analytics/EventTaggingAttributeName';
import { Tagger } from '#/core/analytics/Tagger';
import type { PaymentMethod } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useRefetchOnReturn } from '#/core/navigation/useRefetchOnReturn';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { PLAN_ID, type Plan, PRODUCT_ID } from '#/domain/insurance/insuranceConstants';
import { logInsuranceWarning } from '#/domain/insurance/logInsuranceWarning';
import {
  InsurancePersonalAccidentMoEnageEventNames,
  InsuranceTaggingsAttributeMap,
  MoenagePlanValueMap,
  personalAccidentTaggings,
} from '../../common/insuranceTaggings';
import { useApplicationGate } from '../../common/purchase/useApplicationGate';
import { useLateRefusal } from '../../common/purchase/useLateRefusal';
import { usePolicyPurchase } from '../../common/purchase/usePolicyPurchase';
import type { AccidentQuote } from '../quotes/accidentQuote';
import { useHasActivePersonalAccidentPolicy } from '../quotes/useHasActivePersonalAccidentPolicy';
import { applyForPersonalAccident } from './applyForPersonalAccident';
import { useCustomerInfoForInsurance } from './useCustomerInfoForInsurance';

const { Flow, EligibleForCampaign, OccupationCategory, OccupationIndustry, OccupationPosition } =
  EventTaggingAttributeName;
const Names = InsurancePersonalAccidentMoEnageEventNames;

type Options = {
  /** The offer after account opening, or a product page. */
  flow: 'NTB' | 'ETB';
  selectedPlanId: Plan | undefined;
  quote: AccidentQuote;
  refreshQuotes: () => unknown;
};

/** From a chosen plan to a sent application. `AccidentInsuranceDrawers` draws it. */
export function useAccidentApplication({ flow, selectedPlanId, quote, refreshQuotes }: Options) {
  const confirmation = useIsVisible();
  const hideConfirmPolicy = confirmation.hide;
  // Used three times: by the gate, for the current plan shown on the page, and in `isCleared`,
  // which waits until it has loaded.
  const held = useHasActivePersonalAccidentPolicy();
  const gate = useApplicationGate(PRODUCT_ID, { isAlreadyCovered: held.hasActivePersonalAccidentPolicy });
  const info = useCustomerInfoForInsurance({ fetchPolicy: 'network-only' });
  // A changed price refreshes the quotes, so the confirmation can be opened again with the new
  // amount.
  const purchase = usePolicyPurchase(applyForPersonalAccident, {
    hideConfirmation: hideConfirmPolicy,
    onPriceChanged: refreshQuotes,
  });

  // The customer may come back from the occupation screen with new details, so both the customer
  // and the prices are read again. A failure is only logged.
  useRefetchOnReturn(() => Promise.all([info.refetch(), refreshQuotes()]).catch(logInsuranceWarning));
  useLateRefusal(gate, confirmation, purchase.submission);

  const customer = info.data?.customer;
  // Gives the rows and tags a plan before one is selected. `isPriced` tests `selectedPlanId`
  // instead, so the fallback does not count as a choice.
  const plan = selectedPlanId ?? PLAN_ID;
  const attributes = {
    [Flow]: InsuranceTaggingsAttributeMap[Flow][flow],
    [EventTaggingAttributeName.Plan]: MoenagePlanValueMap[plan],
  };
  // Empty strings keep all three keys present when the customer is not read yet or has no
  // occupation.
  const occupation = {
    [OccupationCategory]: customer?.occupation?.status ?? '',
    [OccupationIndustry]: customer?.occupation?.sector ?? '',
    [OccupationPosition]: customer?.occupation?.subtype ?? '',
  };
  const hasPromotion = quote.hasPromotion ?? false;
  const isPriced = selectedPlanId !== undefined && quote.quote !== undefined;

  return {
    gate,
    purchase,
    plan,
    quote,
    customer,
    /** After a failure to read who the customer is. */
    retryCustomer: info.error && !customer ? () => void info.refetch().catch(logInsuranceWarning) : undefined,
    isPriced,
    currentPlan: held.activePersonalAccidentPolicy?.planId,
    isCurrentPlanUnknown: held.isUnknown,
    retryCurrentPlan: held.retry,
    isConfirming: confirmation.isVisible,
    isCleared: isPriced && gate.isEligible && !held.isLoading && customer !== undefined,
    isStarting: gate.isAskingAgain,
    // Tagging and opening sit in the callback given to the gate, so neither happens unless the
    // gate runs it.
    start: () =>
      gate.pass(() => {
        // Only the product pages add the promotion and the occupation; the `NTB` flow sends the
        // two base attributes.
        const more = flow === 'ETB' ? { [EligibleForCampaign]: String(hasPromotion), ...occupation } : {};
        Tagger.track(personalAccidentTaggings[Names.START_PA_APPLICATION_PACC], { ...attributes, ...more });
        confirmation.show();
      }),
    cancel() {
      hideConfirmPolicy();
      Tagger.track(personalAccidentTaggings[Names.CANCEL_PA_APPLICATION_PACC], attributes);
    },
    // Closes both the refusal and the confirmation before navigating, so neither is left open over
    // the occupation screen.
    editOccupation() {
      purchase.dismissRefusal();
      hideConfirmPolicy();
      NavigationService.navigateWithParams(Routes.EditOccupation);
      Tagger.track(personalAccidentTaggings[Names.CHANGE_OCCUPATION_PACC], { ...attributes, ...occupation });
    },
    trackDeclarations: () => Tagger.track(personalAccidentTaggings[Names.VIEW_DECLARATIONS_PACC], attributes),
    confirm(paymentMethod: PaymentMethod) {
      // Without a price there is nothing to order, so the call does nothing. Otherwise the quote
      // goes in twice, as part of the order and as the separate second argument.
      if (quote.quote === undefined) return;
      purchase.submit({ planId: plan, quote: quote.quote, hasPromotion, paymentMethod }, quote.quote);
    },
  };
}

/**
 * Derived from the hook, so the drawers' props follow whatever it returns.
 */
export type AccidentApplication = ReturnType<typeof useAccidentApplication>;
