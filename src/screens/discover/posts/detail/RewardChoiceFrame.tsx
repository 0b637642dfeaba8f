import { createContext, type ReactNode, use } from 'react';
import { SubmissionFrame } from '#/components/submission/SubmissionFrame';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useJoinWithAlert } from '#/domain/rewards/campaigns/registration/useJoinWithAlert';

type RewardChoice = { isSubmitting: boolean; choose: (code: string) => void };

const RewardChoiceContext = createContext<RewardChoice | undefined>(undefined);

/** How a reward of the post is chosen. Nothing where the post's own button joins its one campaign. */
export const useRewardChoice = () => use(RewardChoiceContext);

/** Stands around a post that lets the customer choose among rewards, each with a campaign of its own. */
export function RewardChoiceFrame({ children }: { children: ReactNode }) {
  const { submission, alert } = useJoinWithAlert();
  const { isSubmitting, submit } = submission;
  return (
    <SubmissionFrame submission={submission} onLeave={NavigationService.goBack}>
      <RewardChoiceContext value={{ isSubmitting, choose: (code) => void submit([code]) }}>
        {children}
      </RewardChoiceContext>
      {alert}
    </SubmissionFrame>
  );
}
