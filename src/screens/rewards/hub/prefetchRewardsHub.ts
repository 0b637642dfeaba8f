import { apolloClient } from '#/core/graphql/apolloClient';
import { MonthlySummariesDocument } from '#/domain/activities/summary/summaries.generated';
import { GetPersonalizedCampaignSlugsDocument } from '#/domain/rewards/campaigns/eligibleCampaigns.generated';
import { RegisteredInvitationCodesDocument } from '#/domain/rewards/campaigns/registration/registration.generated';
import { EARNING_CATEGORIES, earningsOf } from './actions/earnings';

/** What the customer has earned comes first. The hub joins these requests, and asks again for what has failed here. */
export function prefetchRewardsHub() {
  void Promise.allSettled([
    ...EARNING_CATEGORIES.map((category) =>
      apolloClient.query({
        query: MonthlySummariesDocument,
        variables: earningsOf(category),
        fetchPolicy: 'network-only',
      }),
    ),
    apolloClient.query({ query: GetPersonalizedCampaignSlugsDocument }),
    apolloClient.query({ query: RegisteredInvitationCodesDocument }),
  ]);
}
