/*
 * Raises shouldRedirectToZephyr for a customer whose invitation is about the miles. hasChosenMiles
 * makes one or two queries in turn and boils them down to a yes or no, while the thunk owns the
 * flag and the handling of errors.
 */
import { apolloClient } from '#/core/graphql/apolloClient';
import { RewardSelectionRewardType } from '#/core/graphql/schema.generated';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import type { AppThunk } from '#/core/state/types';
import {
  GetInvitationCodeConfigDocument,
  GetOnboardingInvitationCodeDocument,
  GetRefereeRewardSelectionDocument,
} from '#/domain/rewards/invitation/invitation.generated';
import {
  InvitationCodeRelatedCampaign,
  isMGMCode,
  parseInvitationCodeFromBe,
} from '#/domain/rewards/invitation/invitationCode';
import { setShouldRedirectToZephyr } from '#/domain/rewards/zephyr/cashbackSlice';

async function hasChosenMiles(): Promise<boolean> {
  // The second query depends on this answer, so the two cannot run side by side.
  const { data } = await apolloClient.query({ query: GetOnboardingInvitationCodeDocument, fetchPolicy: 'no-cache' });
  const codes = data?.customer.invitationCodes;
  const invitationCode = parseInvitationCodeFromBe(codes);
  if (!invitationCode) return false;
  // The kind of the first code decides what to ask next: the reward the customer selected, or the
  // campaign the code belongs to.
  if (isMGMCode(codes?.[0])) {
    const reward = await apolloClient.query({ query: GetRefereeRewardSelectionDocument, fetchPolicy: 'no-cache' });
    // Missing data compares as undefined and so counts as no.
    return reward.data?.customer.refereeRewardSelection === RewardSelectionRewardType.Zephyr;
  }
  // This local `config` is the query's answer, not the app's configuration.
  const config = await apolloClient.query({
    query: GetInvitationCodeConfigDocument,
    variables: { invitationCode },
    fetchPolicy: 'no-cache',
  });
  return config.data?.getInvitationCodeConfig?.relatedCampaign === InvitationCodeRelatedCampaign.ZEPHYR;
}

/** Asks while the success page shows: whoever joined for the miles is offered to link a membership. */
export function prepareZephyrOffer(): AppThunk<Promise<void>> {
  return async (dispatch) => {
    // Starts from false, so a failure in the queries below leaves the offer off.
    dispatch(setShouldRedirectToZephyr(false));
    try {
      if (await hasChosenMiles()) dispatch(setShouldRedirectToZephyr(true));
    } catch (error) {
      Logger.warn('The miles offer is left out', { error }, { squad: Squad.CARDS, journey: Journey.POST_ONBOARDING });
    }
  };
}
