/*
 * Tells the shared purchase code how an accident policy is applied for: a name, the order fields
 * that tell two orders apart, and the mutation that sends an order.
 */
import { apolloClient } from '#/core/graphql/apolloClient';
import type { ApplyForPersonalAccidentInput } from '#/core/graphql/schema.generated';
import { definePolicySubmission } from '../../common/purchase/definePolicySubmission';
import { ApplyForPersonalAccidentDocument } from '../accident.generated';

/**
 * `requestId` is left out because `apply` receives it on its own and merges it into the input.
 */
type AccidentOrder = Omit<ApplyForPersonalAccidentInput, 'requestId'>;

export const applyForPersonalAccident = definePolicySubmission<AccidentOrder>({
  name: 'ApplyForPersonalAccident',
  // A first policy uses up the promotion, so the same order is quoted differently afterwards.
  tellsApart: { planId: true, quote: false, hasPromotion: false, paymentMethod: false },
  async apply(order, requestId) {
    const { data } = await apolloClient.mutate({
      mutation: ApplyForPersonalAccidentDocument,
      variables: { input: { ...order, requestId } },
      context: { requestId },
    });
    // Undefined when the reply carries no data.
    return data?.applyForPersonalAccident;
  },
});
