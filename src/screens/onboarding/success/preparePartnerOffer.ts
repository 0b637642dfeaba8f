/*
 * Works out which partner's rewards brought the customer in and prepares the matching offer.
 * findPartner reads the invitation code, then asks a second query that depends on the kind of
 * code. The thunk turns the result into a flag for ZEPHYR or a deeplink for LUMEN, to be used
 * after the success page.
 */
import { config } from '#/core/config/config';
import { apolloClient } from '#/core/graphql/apolloClient';
import { RewardSelectionRewardType } from '#/core/graphql/schema.generated';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { setInitialDeeplink } from '#/core/state/appSlice';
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

const LUMEN_LINK = `${config.appScheme}lumen-account-linkage`;

/** The partner whose rewards the customer's invitation code is about. */
async function findPartner(): Promise<string | null | undefined> {
  const { data } = await apolloClient.query({ query: GetOnboardingInvitationCodeDocument, fetchPolicy: 'no-cache' });
  const codes = data?.customer.invitationCodes;
  const invitationCode = parseInvitationCodeFromBe(codes);
  // Without a code there is no partner, and the second query is spared.
  if (!invitationCode) return undefined;
  // For an MGM code the reward the customer selected decides, not a campaign, so this branch can
  // lead to ZEPHYR but not to LUMEN.
  if (isMGMCode(codes?.[0])) {
    const reward = await apolloClient.query({ query: GetRefereeRewardSelectionDocument, fetchPolicy: 'no-cache' });
    const hasChosenMiles = reward.data?.customer.refereeRewardSelection === RewardSelectionRewardType.Zephyr;
    return hasChosenMiles ? InvitationCodeRelatedCampaign.ZEPHYR : undefined;
  }
  const campaign = await apolloClient.query({
    query: GetInvitationCodeConfigDocument,
    variables: { invitationCode },
    fetchPolicy: 'no-cache',
  });
  return campaign.data?.getInvitationCodeConfig?.relatedCampaign;
}

/** Asks while the success page shows: whoever joined for a partner's rewards is offered to link a membership. */
export function preparePartnerOffer(): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    // Reset before the first await, so that an old true is not acted on while the queries run or
    // after they fail.
    dispatch(setShouldRedirectToZephyr(false));
    try {
      const partner = await findPartner();
      // A deeplink that is already set is kept. It is looked up after the queries, so one that
      // arrived in the meantime counts too.
      if (partner === InvitationCodeRelatedCampaign.ZEPHYR) dispatch(setShouldRedirectToZephyr(true));
      // The club's pages lie above the home screen, and open with it.
      if (partner === InvitationCodeRelatedCampaign.LUMEN && !getState().app.initialDeeplink)
        dispatch(setInitialDeeplink(LUMEN_LINK));
    } catch (error) {
      // The error ends here: the customer simply gets no offer, and the caller need not handle a
      // rejection.
      Logger.warn('A partner’s offer is left out', { error }, { squad: Squad.CARDS, journey: Journey.POST_ONBOARDING });
    }
  };
}
