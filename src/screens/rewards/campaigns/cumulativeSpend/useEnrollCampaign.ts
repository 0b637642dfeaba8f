import { useState } from 'react';
import type { AppError } from '#/core/errors/AppError';
import { apolloClient } from '#/core/graphql/apolloClient';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { done, type Submission } from '#/core/submission/Submission';
import { useSubmission } from '#/core/submission/useSubmission';
import { EnrollPromoCampaignDocument } from '#/domain/cards/feeWaiver/feeWaiver.generated';
import { GetPersonalizedCampaignSlugsDocument } from '#/domain/rewards/campaigns/eligibleCampaigns.generated';
import { refetchCumulativeCampaignsProgress } from './refetchCumulativeCampaignsProgress';

const enrollPromoCampaign: Submission<string, string> = {
  name: 'EnrollPromoCampaign',
  async send(campaignId) {
    const { data } = await apolloClient.mutate({ mutation: EnrollPromoCampaignDocument, variables: { campaignId } });
    return data?.enrollPromoCampaign && done(campaignId);
  },
  // The bank keeps one enrolment for each campaign, however often it is asked.
  hasNoRequestId: true,
  async find({ order: campaignId }) {
    const { data } = await refetchCumulativeCampaignsProgress();
    const enrolled = data?.cumulativeSpendCampaignsWithProgress.some(
      ({ promoCampaign }) => promoCampaign.id === campaignId,
    );
    return enrolled ? done(campaignId) : undefined;
  },
  refresh: () =>
    Promise.all([
      refetchCumulativeCampaignsProgress(),
      apolloClient.query({ query: GetPersonalizedCampaignSlugsDocument, fetchPolicy: 'network-only' }),
    ]),
};

export function useEnrollCampaign(campaignId: string, onRefused: (error: AppError) => void) {
  const [hasEnrolled, setHasEnrolled] = useState(false);
  const submission = useSubmission(enrollPromoCampaign, {
    onDone() {
      setHasEnrolled(true);
      NavigationService.navigateWithParams(Routes.CumulativeSpendCampaignEnrolled, { campaignId });
    },
    onRefused,
  });
  const enrollCampaign = () => submission.submit(campaignId);
  return { submission, enrollCampaign, hasEnrolled, loading: submission.isSubmitting };
}
