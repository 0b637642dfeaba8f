/*
 * Defines how a home policy application is sent and connects it to the confirmation drawer. The
 * drawer's visibility starts the detailed quote, and usePolicyPurchase gets the submission
 * together with callbacks that hide the drawer and refresh prices. The hook returns purchase and
 * pricing together, in the shape that the drawer takes as props.
 */
import { apolloClient, invalidateCacheAndRefetchQueries } from '#/core/graphql/apolloClient';
import type { HomeDetailQuoteInput, PaymentMethod } from '#/core/graphql/schema.generated';
import { useJourneyGate } from '../../common/purchase/ApplicationGateProvider';
import { definePolicySubmission } from '../../common/purchase/definePolicySubmission';
import { useLateRefusal } from '../../common/purchase/useLateRefusal';
import { usePolicyPurchase } from '../../common/purchase/usePolicyPurchase';
import { ApplyForHomeDocument } from '../home.generated';
import { useHomeInsuranceConfirmPolicyDrawer } from '../journey/HomeInsuranceConfirmPolicyDrawerProvider';
import { useHomeInsuranceDetailQuoteQuery } from '../quote/homeQuotes';

/**
 * Fields set to false under tellsApart do not make an order a different one, so the same
 * application at a new amount or with another payment method still counts as the same.
 */
export const applyForHome = definePolicySubmission<{
  input: HomeDetailQuoteInput;
  amount: number;
  paymentMethod: PaymentMethod;
}>({
  name: 'ApplyForHome',
  tellsApart: {
    input: {
      floorArea: true,
      occupancyType: true,
      homePlan: true,
      // A first policy uses it up.
      usePromotion: false,
      productId: true,
      clientAddress: true,
      insuredAddress: true,
      effectiveDate: true,
      expiryDate: true,
      buildingType: true,
    },
    amount: false,
    paymentMethod: false,
  },
  // The request id goes out twice, as a mutation variable and in the Apollo context, where links
  // can read it.
  async apply(order, requestId) {
    const { data } = await apolloClient.mutate({
      mutation: ApplyForHomeDocument,
      variables: { ...order, requestId },
      context: { requestId },
    });
    return data?.applyForHome;
  },
});

/** The application, and the price that it is confirmed at. That is asked for when the confirmation opens. */
export function useHomePurchase() {
  const { isConfirmHomePolicyVisible, hideConfirmHomePolicy } = useHomeInsuranceConfirmPolicyDrawer();
  const pricing = useHomeInsuranceDetailQuoteQuery({ skip: !isConfirmHomePolicyVisible });
  const purchase = usePolicyPurchase(applyForHome, {
    hideConfirmation: hideConfirmHomePolicy,
    // Both quotes are refreshed, since a changed price can make the fast one as outdated as the
    // detailed one.
    onPriceChanged: () => invalidateCacheAndRefetchQueries(['homeFastQuote', 'homeDetailQuote']),
  });
  const confirmation = { isVisible: isConfirmHomePolicyVisible, hide: hideConfirmHomePolicy };
  useLateRefusal(useJourneyGate(), confirmation, purchase.submission);
  return { purchase, pricing };
}

export type HomePurchase = ReturnType<typeof useHomePurchase>;
