/*
 * Reads and saves the reward an invited applicant has chosen. The hook gives the screen its saved
 * starting value, and the thunk sends a new one and then advances the flow.
 */
import { apolloClient } from '#/core/graphql/apolloClient';
import type { RewardSelectionRewardType } from '#/core/graphql/schema.generated';
import type { AppThunk } from '#/core/state/types';
import { requireData } from '#/domain/onboarding/OnboardingErrors';
import { OnboardingStates } from '#/domain/onboarding/OnboardingStates';
import { moveToNextStateWithoutSideEffects } from '#/domain/onboarding/stateMachine';
import {
  SelectReferralRewardDocument,
  useGetRefereeRewardSelectionQuery,
} from '#/domain/rewards/invitation/invitation.generated';
import { runStep } from '../flow/runStep';

/**
 * Turns both a missing answer and a `null` selection into `undefined`, so callers have a single
 * empty case to handle.
 */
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
        // Checks the answer before the move below, so a throw here leaves the applicant on the
        // reward step.
        requireData(answer, 'Failed to save the reward type');
        dispatch(moveToNextStateWithoutSideEffects());
      }),
    );
