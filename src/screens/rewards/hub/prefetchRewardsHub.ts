import { apolloClient } from '#/core/graphql/apolloClient';
import { GetPersonalizedCampaignSlugsDocument } from '../campaigns/records/eligibleCampaigns.generated';
import { RegisteredInvitationCodesDocument } from '../campaigns/registration/registration.generated';

/** Which campaigns there are for the customer decides what else the hub reads. It asks again for what has failed here. */
export function prefetchRewardsHub() {
  void Promise.allSettled([
    apolloClient.query({ query: GetPersonalizedCampaignSlugsDocument }),
    apolloClient.query({ query: RegisteredInvitationCodesDocument }),
  ]);
}
