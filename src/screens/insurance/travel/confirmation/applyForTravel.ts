import { apolloClient } from '#/core/graphql/apolloClient';
import type { PaymentMethod, TravelQuoteInput } from '#/core/graphql/schema.generated';
import { definePolicySubmission } from '../../common/purchase/definePolicySubmission';
import { ApplyForTravelDocument } from '../travel.generated';

export type TravelOrder = { input: TravelQuoteInput; amount: number; paymentMethod: PaymentMethod };

export const applyForTravel = definePolicySubmission<TravelOrder>({
  name: 'ApplyForTravel',
  // Entered again after a restart, the same people may stand in another order.
  identify: ({ input }) => ({
    ...input,
    travelInsuredPersons: input.travelInsuredPersons.map(({ idNumber }) => idNumber).sort(),
  }),
  async apply(order, requestId) {
    const { data } = await apolloClient.mutate({
      mutation: ApplyForTravelDocument,
      variables: { ...order, requestId },
      context: { requestId },
    });
    return data?.applyForTravel;
  },
});
