/*
 * Joins the customer to a campaign and keeps the cached lists in step. Pressing the button submits
 * the campaign id, the mutation's answer is written into the cache at once, and the success page
 * follows. As a second way to a result, find looks for the campaign in the server's list of joined
 * ones, and refresh reads both lists again.
 */
import '#/domain/orders/texts';
import type { ApolloCache, StoreObject } from '@apollo/client';
import type { AppError } from '#/core/errors/AppError';
import { apolloClient } from '#/core/graphql/apolloClient';
import { CampaignEnrolment } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { done, type Submission } from '#/core/submission/Submission';
import { useSubmission } from '#/core/submission/useSubmission';
import { EnrollPromoCampaignDocument } from '#/domain/cards/feeWaiver/feeWaiver.generated';
import { GetPersonalizedCampaignSlugsDocument } from '#/domain/rewards/campaigns/eligibleCampaigns.generated';
import { refetchCumulativeCampaignsProgress } from './refetchCumulativeCampaignsProgress';

/**
 * Changes only an entry that is already cached; otherwise nothing happens.
 */
const markAsJoined = (cache: ApolloCache, campaignId: string) =>
  cache.modify({
    id: cache.identify({ __typename: 'EligibleCampaign', campaignId }),
    fields: { enrolmentStatus: () => CampaignEnrolment.Enrolled },
  });

/** Every page knows at once, however late the lists are read again. Only they tell the progress. */
function addToJoined(cache: ApolloCache, campaign: { __typename: 'PromoCampaign'; id: string }) {
  // Without an id, modify works on the root query. The modifier runs for each cached variant of
  // the list, and not at all if the list was never read.
  cache.modify<{ cumulativeSpendCampaignsWithProgress: readonly StoreObject[] }>({
    fields: {
      // An entry for the same campaign is taken out first, so joining again does not list it
      // twice.
      cumulativeSpendCampaignsWithProgress: (joined, { readField, toReference }) => [
        ...joined.filter((each) => readField('id', readField('promoCampaign', each)) !== campaign.id),
        {
          __typename: 'CumulativeSpendCampaign',
          promoCampaign: toReference(campaign),
          promoCampaignCustomerProgress: null,
        },
      ],
    },
  });
  markAsJoined(cache, campaign.id);
}

const enrollPromoCampaign: Submission<string, string> = {
  name: 'EnrollPromoCampaign',
  title: 'order.campaign',
  tellsApart: true,
  async send(campaignId) {
    const { data } = await apolloClient.mutate({
      mutation: EnrollPromoCampaignDocument,
      variables: { campaignId },
      update: (cache, { data: answer }) => answer && addToJoined(cache, answer.enrollPromoCampaign),
    });
    // A missing answer gives undefined and is not reported as done.
    return data?.enrollPromoCampaign && done(campaignId);
  },
  // The bank keeps one enrolment for each campaign, however often it is asked.
  hasNoRequestId: true,
  // Asks the network, because the cache cannot tell whether an enrolment reached the server.
  async find({ order: campaignId }) {
    const { data } = await refetchCumulativeCampaignsProgress();
    const enrolled = data?.cumulativeSpendCampaignsWithProgress.some(
      ({ promoCampaign }) => promoCampaign.id === campaignId,
    );
    if (!enrolled) return undefined;
    // The reading above renewed the joined list only. The status of the eligible campaign is a
    // separate cache entry and is set by hand.
    markAsJoined(apolloClient.cache, campaignId);
    return done(campaignId);
  },
  refresh: () =>
    Promise.all([
      refetchCumulativeCampaignsProgress(),
      apolloClient.query({ query: GetPersonalizedCampaignSlugsDocument, fetchPolicy: 'network-only' }),
    ]),
};

export function useEnrollCampaign(campaignId: string, onRefused: (error: AppError) => void) {
  const submission = useSubmission(enrollPromoCampaign, {
    onDone: () => NavigationService.navigateWithParams(Routes.CumulativeSpendCampaignEnrolled, { campaignId }),
    onRefused,
  });
  // The id is bound here, so whatever the button passes to its handler is ignored.
  return { submission, enrollCampaign: () => submission.submit(campaignId), loading: submission.isSubmitting };
}
