import { createContext, type ReactNode, use } from 'react';
import { SubmissionFrame } from '#/components/submission/SubmissionFrame';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ButtonRecord } from '#/designKit/button/types';
import { useJoinWithAlert } from '#/domain/rewards/campaigns/registration/useJoinWithAlert';
import { useRegisteredInvitationMainCode } from '#/domain/rewards/campaigns/registration/useRegisteredInvitationMainCode';
import { useCampaignQuota } from '#/domain/rewards/campaigns/useFillEnrolmentStatus';
import { useTryAgain } from './useTryAgain';

type RewardChoice = {
  isSubmitting: boolean;
  choose: (code: string) => void;
  enrolledCodes: readonly string[] | undefined;
  fullCodes: ReadonlySet<string>;
  /** When nobody knows what has been joined. */
  tryAgain?: ButtonRecord;
};

const RewardChoiceContext = createContext<RewardChoice | undefined>(undefined);

/** How a reward of the post is chosen. Nothing where the post's own button joins its one campaign. */
export const useRewardChoice = () => use(RewardChoiceContext);

type Props = {
  codes: readonly string[];
  children: (refetch: () => Promise<unknown>) => ReactNode;
};

/** Stands around a post that lets the customer choose among rewards, each with a campaign of its own. */
export function RewardChoiceFrame({ codes, children }: Props) {
  const { submission, alert } = useJoinWithAlert();
  const { isSubmitting, submit } = submission;
  const { enrolledCodes, ...registration } = useRegisteredInvitationMainCode();
  const { quotaFullSet: fullCodes, ...quota } = useCampaignQuota(codes);
  const tryAgain = useTryAgain(!enrolledCodes, registration.error, registration.refetch);
  const choose = (code: string) => void submit([code]);
  return (
    <SubmissionFrame submission={submission} onLeave={NavigationService.goBack}>
      <RewardChoiceContext value={{ isSubmitting, choose, enrolledCodes, fullCodes, tryAgain }}>
        {children(() => Promise.all([registration.refetch(), quota.refetch()]))}
      </RewardChoiceContext>
      {alert}
    </SubmissionFrame>
  );
}
