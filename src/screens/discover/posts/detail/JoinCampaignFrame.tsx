/*
 * Turns the state of a post's campaign into one button and hands it, with a refetch, to the page
 * that children draws. Eligibility and the joined codes are two separate answers; formatCampaign
 * puts them together with the post into a status and the codes to register. The status picks the
 * button, and its press submits those codes. The submission also drives the SubmissionFrame around
 * the page.
 */
import '#/domain/rewards/texts';
import type { ReactNode } from 'react';
import { SubmissionFrame } from '#/components/submission/SubmissionFrame';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useTranslation } from '#/core/texts/useTranslation';
import type { ButtonRecord } from '#/designKit/button/types';
import { CampaignEnrolmentStatus } from '#/domain/rewards/campaigns/CampaignRecord';
import { type CampaignPost, formatCampaign } from '#/domain/rewards/campaigns/formatCampaign';
import { useJoinWithAlert } from '#/domain/rewards/campaigns/registration/useJoinWithAlert';
import { useRegisteredInvitationMainCode } from '#/domain/rewards/campaigns/registration/useRegisteredInvitationMainCode';
import { useEligibleCampaign } from '#/domain/rewards/campaigns/useEligibleCampaign';
import { useTryAgain } from './useTryAgain';

const { canJoin, joined, quotaFull } = CampaignEnrolmentStatus;

type Props = {
  post: CampaignPost | null | undefined;
  /** Draws the page. It gets no button for a post whose campaign nobody joins with a code. */
  children: (joinButton: ButtonRecord | undefined, refetch: () => Promise<unknown>) => ReactNode;
};

/** Stands around a campaign's own page, and lets the customer join from there. */
export function JoinCampaignFrame({ post, children }: Props) {
  const t = useTranslation();
  const hasNoCode = !post?.invitationCode;
  const { eligibleCampaigns, ...eligibility } = useEligibleCampaign(hasNoCode);
  const { enrolledCodes, ...registration } = useRegisteredInvitationMainCode(hasNoCode);
  const { submission, alert } = useJoinWithAlert();

  const { enrolmentStatus, invitationCodesToRegister } = formatCampaign(post, eligibleCampaigns, enrolledCodes);
  // Both answers are needed. With only one of them the status could offer joining to a customer
  // who has already joined.
  const isUnknown = !enrolledCodes || !eligibility.isKnown;
  // For a post without a code there is nothing to ask again, so the promise resolves without a
  // request.
  const refetch = async () => {
    if (!hasNoCode) await Promise.all([eligibility.refetch(), registration.refetch()]);
  };
  const tryAgain = useTryAgain(isUnknown, eligibility.error ?? registration.error, refetch);
  // Only these three statuses have a button. Any other finds no entry, and the page gets
  // undefined.
  const buttons: Partial<Record<CampaignEnrolmentStatus, ButtonRecord>> = {
    [canJoin]: {
      label: t('rewards.joinByCode.join'),
      isLoading: submission.isSubmitting,
      isDisabled: invitationCodesToRegister.length === 0,
      onPress: () => submission.submit(invitationCodesToRegister),
    },
    [joined]: { label: t('discover.rewards.campaigns.enrolment.joined'), isDisabled: true },
    [quotaFull]: { label: t('discover.rewards.campaigns.enrolment.noQuota'), isDisabled: true },
  };

  // While an answer is missing the status is not used at all. The page has no button then, until
  // an error brings the one to try again.
  const button = isUnknown ? tryAgain : enrolmentStatus && buttons[enrolmentStatus];

  return (
    <SubmissionFrame submission={submission} onLeave={NavigationService.goBack}>
      {children(hasNoCode ? undefined : button, refetch)}
      {alert}
    </SubmissionFrame>
  );
}
