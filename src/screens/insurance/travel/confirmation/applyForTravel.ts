/*
 * Defines how a travel policy is applied for: which parts of an order tell it from another, and
 * the mutation that sends it.
 */
import { apolloClient } from '#/core/graphql/apolloClient';
import type { PaymentMethod, TravelQuoteInput } from '#/core/graphql/schema.generated';
import { asTyped } from '#/core/submission/tellApart';
import { definePolicySubmission } from '../../common/purchase/definePolicySubmission';
import { ApplyForTravelDocument } from '../travel.generated';

/**
 * The field names double as variables of the mutation, because apply spreads the order into them.
 */
export type TravelOrder = { input: TravelQuoteInput; amount: number; paymentMethod: PaymentMethod };

export const applyForTravel = definePolicySubmission<TravelOrder>({
  name: 'ApplyForTravel',
  tellsApart: {
    input: {
      productId: true,
      // A first policy uses it up.
      usePromotion: false,
      planId: true,
      travelRegion: true,
      effectiveDate: true,
      expiryDate: true,
      // Entered again after a restart, the same people may stand in another order.
      travelInsuredPersons: (people) =>
        people
          .map(({ idNumber, fullName, dateOfBirth }) => [asTyped(idNumber), asTyped(fullName), dateOfBirth].join())
          .sort(),
      // Sorted, so that ['b', 'a'] and ['a', 'b'] are the same choice. sort works in place, and
      // the copy keeps it from reordering the order's own list.
      addOnIds: (ids) => [...ids].sort(),
      isAutoRenew: true,
    },
    amount: false,
    paymentMethod: false,
  },
  // requestId travels twice, as a variable and as context for the Apollo links. An answer without
  // data gives undefined.
  async apply(order, requestId) {
    const { data } = await apolloClient.mutate({
      mutation: ApplyForTravelDocument,
      variables: { ...order, requestId },
      context: { requestId },
    });
    return data?.applyForTravel;
  },
});
