import '#/domain/orders/texts';
import { apolloClient } from '#/core/graphql/apolloClient';
import { refetchActivitiesAndBalances } from '#/core/graphql/refetchActivitiesAndBalances';
import { type CasaNewFundCampaignRewardType, CasaNewFundEnrolmentStatus, Event } from '#/core/graphql/schema.generated';
import type { Submission } from '#/core/submission/Submission';
import { done, over, processing, refused } from '#/core/submission/Submission';
import type { CasaNewFundEnrolmentFragment } from '#/domain/deposits/newFunds/enrolments.generated';
import {
  CasaNewFundEnrolmentOfRequestDocument,
  EnrolCasaNewFundCampaignV6Document,
} from '#/domain/deposits/newFunds/enrolments.generated';
import type { Campaign } from '#/domain/deposits/newFunds/useCasaNewFundCampaign';
import { RampletErrorCodes } from '../RampletErrors';

export type Registration = {
  campaign: Campaign;
  rewardType: CasaNewFundCampaignRewardType;
  newFundAmount: number;
  enrolmentAmount: number;
  sourceAccountId: string;
};

function verdictOf(enrolment: CasaNewFundEnrolmentFragment | null | undefined) {
  if (!enrolment) return undefined;
  if (enrolment.status === CasaNewFundEnrolmentStatus.Active) return done(enrolment);
  // All was moved out since, so that the same can be wanted again.
  if (enrolment.status === CasaNewFundEnrolmentStatus.Completed) return over();
  return enrolment.status === CasaNewFundEnrolmentStatus.Rejected
    ? refused(RampletErrorCodes.refused)
    : processing(enrolment);
}

export const enrolInCampaign: Submission<Registration, CasaNewFundEnrolmentFragment> = {
  name: 'EnrolCasaNewFundCampaignV6',
  title: 'order.ramplet',
  // The first enrolment uses up new funds, and may have emptied the account that it was paid from.
  tellsApart: {
    campaign: ({ id }) => id,
    enrolmentAmount: true,
    rewardType: false,
    newFundAmount: false,
    sourceAccountId: false,
  },

  async send({ campaign, rewardType, newFundAmount, enrolmentAmount, sourceAccountId }, requestId) {
    const input = { campaignId: campaign.id, selectedBonusDenomination: rewardType };
    const { data } = await apolloClient.mutate({
      mutation: EnrolCasaNewFundCampaignV6Document,
      variables: { input: { ...input, newFundAmount, enrolmentAmount, sourceAccountId } },
      context: { requestId },
    });
    return verdictOf(data?.enrolCasaNewFundCampaignV6);
  },

  async find({ requestId }) {
    const { data } = await apolloClient.query({
      query: CasaNewFundEnrolmentOfRequestDocument,
      variables: { requestId },
      fetchPolicy: 'no-cache',
    });
    return verdictOf(data?.casaNewFundEnrolmentOfRequest);
  },

  events: [Event.ActivityUpdatedEvent],
  patience: 8000,
  refresh: refetchActivitiesAndBalances,
};
