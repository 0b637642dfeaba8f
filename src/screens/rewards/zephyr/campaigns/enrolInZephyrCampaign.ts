import { apolloClient } from '#/core/graphql/apolloClient';
import { done, type Submission } from '#/core/submission/Submission';
import { EnrolZephyrCampaignDocument } from '#/domain/rewards/zephyr/zephyrCampaigns.generated';

type Enrolment = { campaignId: string };

export const enrolInZephyrCampaign: Submission<Enrolment, Enrolment> = {
  name: 'EnrolZephyrCampaign',
  async send({ campaignId }, requestId) {
    const { data } = await apolloClient.mutate({
      mutation: EnrolZephyrCampaignDocument,
      variables: { campaignId },
      context: { requestId },
    });
    return data && done({ campaignId });
  },
};
