/*
 * Holds the state of one life cover application and the mutation that sends it. The plan and the
 * smoking answer are local state; the answer feeds the quote query, and offerOf picks a plan's
 * offer from the result. The gate, the confirmation and the purchase are wired together here, then
 * shared through a context with the page, the footer and the drawers.
 */
import { createContext, useState } from 'react';
import { apolloClient } from '#/core/graphql/apolloClient';
import type { ApplyForLifeInput } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { useComponentLayout } from '#/designKit/theme/useComponentLayout';
import { useBancassurancePolicyListQuery } from '#/domain/insurance/insurance.generated';
import { InsuranceProduct, isHeldPolicy, LifePlanId } from '#/domain/insurance/insuranceConstants';
import { definePolicySubmission } from '../common/purchase/definePolicySubmission';
import { useApplicationGate } from '../common/purchase/useApplicationGate';
import { useLateRefusal } from '../common/purchase/useLateRefusal';
import { usePolicyPurchase } from '../common/purchase/usePolicyPurchase';
import { useJourneyContext } from '../common/useJourneyContext';
import { ApplyForLifeDocument, useLifeQuoteQuery } from './life.generated';

export const LIFE_TIER_NAMES = { L1: 'basic', L2: 'value', L3: 'max' } as const satisfies Record<LifePlanId, string>;

export const applyForLife = definePolicySubmission<Omit<ApplyForLifeInput, 'requestId'>>({
  name: 'ApplyForLife',
  tellsApart: { planId: true, isSmoker: true, isInGoodHealth: true, quote: false, paymentMethod: false },
  // requestId goes out twice, in the input and in the request's context, and is set after the
  // spread so that the order cannot override it.
  async apply(order, requestId) {
    const { data } = await apolloClient.mutate({
      mutation: ApplyForLifeDocument,
      variables: { input: { ...order, requestId } },
      context: { requestId },
    });
    return data?.applyForLife;
  },
});

/** What the product page and the stack's footer share. */
export function useLifeApplicationState() {
  const [planId, setPlanId] = useState<LifePlanId>(LifePlanId.L2);
  const [isSmoker, setIsSmoker] = useState(false);
  const confirmation = useIsVisible();
  const footer = useComponentLayout();
  // isSmoker is a query variable, so a changed answer asks for new quotes; network-only keeps
  // cached prices from being read.
  const quotes = useQueryState(
    useLifeQuoteQuery({ variables: { input: { isSmoker } }, fetchPolicy: 'network-only' }),
    (data) => data.lifeQuotes,
  );
  // Until the policy list has data, nothing is found and the gate is told false. A cached list
  // answers first, and the network's follows.
  const held = useBancassurancePolicyListQuery({
    fetchPolicy: 'cache-and-network',
  }).data?.customer.bancassurancePolicies.policies.find(
    (policy) => policy.productId === InsuranceProduct.LIFE && isHeldPolicy(policy),
  );
  const gate = useApplicationGate(InsuranceProduct.LIFE, { isAlreadyCovered: held !== undefined });
  const purchase = usePolicyPurchase(applyForLife, {
    hideConfirmation: confirmation.hide,
    onPriceChanged: quotes.refetch,
  });
  useLateRefusal(gate, confirmation, purchase.submission);

  // While quotes load this answers undefined even if older data exist, so no price can be shown or
  // ordered until loading ends.
  const offerOf = (id: LifePlanId) =>
    quotes.isLoading ? undefined : quotes.data?.find((offer) => offer.planId === id);
  return {
    planId,
    setPlanId,
    isSmoker,
    setIsSmoker,
    quotes,
    offerOf,
    gate,
    confirmation,
    purchase,
    footer,
  };
}

export const LifeApplicationContext = createContext<ReturnType<typeof useLifeApplicationState> | undefined>(undefined);

export const useLifeApplication = () =>
  useJourneyContext(LifeApplicationContext, 'useLifeApplication', 'LifeInsuranceBuyJourneyStack');
