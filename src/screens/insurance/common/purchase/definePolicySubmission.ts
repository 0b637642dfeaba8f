import '#/domain/orders/texts';
import { GQLError } from '#/core/errors/GQLError';
import { apolloClient } from '#/core/graphql/apolloClient';
import { refetchActivitiesAndBalances } from '#/core/graphql/refetchActivitiesAndBalances';
import { done, over, processing, type Submission, type Verdict } from '#/core/submission/Submission';
import {
  type InsurancePolicyFieldsFragment,
  InsurancePolicyOfRequestDocument,
} from '#/domain/insurance/insurance.generated';
import {
  ENDED_STATUSES,
  FAILED_OR_REJECTED_STATUSES,
  hasStatusIn,
  isHeldPolicy,
} from '#/domain/insurance/insuranceConstants';
import { REFUSAL_CODE } from './refusalTexts';

export type PurchasedPolicy = InsurancePolicyFieldsFragment;

function verdictOf(policy: PurchasedPolicy | null | undefined): Verdict<PurchasedPolicy> | undefined {
  if (!policy) return undefined;
  if (isHeldPolicy(policy)) return done(policy);
  // Cover that has been cancelled since covers nobody.
  if (hasStatusIn(ENDED_STATUSES)(policy)) return over();
  if (!hasStatusIn(FAILED_OR_REJECTED_STATUSES)(policy)) return processing(policy);
  return { kind: 'refused', error: new GQLError(REFUSAL_CODE, { additionalData: { reason: policy.policyStatus } }) };
}

type Definition<Order> = Pick<Submission<Order, PurchasedPolicy>, 'name' | 'tellsApart'> & {
  /** Sends the product's mutation, which selects `InsurancePolicyFields`. */
  apply(order: Order, requestId: string): Promise<PurchasedPolicy | null | undefined>;
};

export const definePolicySubmission = <Order>({
  apply,
  ...rest
}: Definition<Order>): Submission<Order, PurchasedPolicy> => ({
  ...rest,
  title: 'order.policy',
  send: async (order, requestId) => verdictOf(await apply(order, requestId)),
  async find({ requestId }) {
    const { data } = await apolloClient.query({
      query: InsurancePolicyOfRequestDocument,
      variables: { requestId },
      fetchPolicy: 'no-cache',
    });
    return verdictOf(data?.insurancePolicyOfRequest);
  },
  // The policy list is among what changes with money.
  refresh: refetchActivitiesAndBalances,
});
