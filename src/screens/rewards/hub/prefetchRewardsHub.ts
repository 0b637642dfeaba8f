import { apolloClient } from '#/core/graphql/apolloClient';
import { MonthlySummariesDocument } from '#/screens/activity/summary/summaries.generated';
import { GetPersonalizedCampaignSlugsDocument } from '../campaigns/records/eligibleCampaigns.generated';
import { RegisteredInvitationCodesDocument } from '../campaigns/registration/registration.generated';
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
