import { apolloClient } from '#/core/graphql/apolloClient';
import type { RewardSelectionRewardType } from '#/core/graphql/schema.generated';
import type { AppThunk } from '#/core/state/types';
import { OnboardingStates } from '#/store/onboarding/OnboardingStates';
import { runStep } from '#/store/onboarding/runStep';
import { moveToNextStateWithoutSideEffects } from '#/store/onboarding/stateMachine';
import { requireData } from '../OnboardingErrors';
import { SelectReferralRewardDocument, useGetRefereeRewardSelectionQuery } from './invitation.generated';

export function useRefereeRewardSelection() {
  const { data } = useGetRefereeRewardSelectionQuery();
  return { refereeRewardSelection: data?.customer.refereeRewardSelection ?? undefined };
}

export const updateRefereeRewardType =
  (rewardType: RewardSelectionRewardType): AppThunk<Promise<void>> =>
  (dispatch) =>
    dispatch(
      runStep([OnboardingStates.INVITATION_CODE_REWARD_TYPE], async () => {
        const answer = await apolloClient.mutate({
          mutation: SelectReferralRewardDocument,
          variables: { input: { rewardType } },
        });
        requireData(answer, 'Failed to save the reward type');
        dispatch(moveToNextStateWithoutSideEffects());
      }),
    );
