/*
 * Joins two answers about the customer, the campaigns open to them and the codes they have
 * registered, into the id lists by which the campaign hooks filter. The set work is in
 * combineCampaignIds, which needs no hook.
 */
import { useRegisteredInvitationMainCode } from '#/domain/rewards/campaigns/registration/useRegisteredInvitationMainCode';
import { useEligibleCampaign } from '#/domain/rewards/campaigns/useEligibleCampaign';

/**
 * Eligible ids come first, and an id in both lists appears once in the union.
 */
export function combineCampaignIds(eligibleIds: readonly string[], enrolledCodes: readonly string[] = []) {
  return {
    eligibleAndNotEnrolled: eligibleIds.filter((id) => !enrolledCodes.includes(id)),
    /** Whatever is either. */
    eligibleAndEnrolled: [...new Set([...eligibleIds, ...enrolledCodes])],
  };
}

/** The campaigns that the customer may join or has joined. */
export function useEligibleAndEnrolledCampaigns(skip = false) {
  const codes = useRegisteredInvitationMainCode(skip);
  const eligible = useEligibleCampaign(skip);
  const { eligibleCampaigns, eligibleCampaignIds } = eligible;
  const { enrolledCodes } = codes;

  // When skipped, the combined lists are emptied whatever the two hooks still hold, while
  // eligibleCampaigns and enrolledCodes are passed on as they are.
  return {
    enrolledCodes,
    eligibleCampaigns,
    eligibleCampaignIds,
    ...combineCampaignIds(skip ? [] : eligibleCampaignIds, skip ? [] : enrolledCodes),
    isLoading: codes.isLoading || eligible.isLoading,
    error: codes.error ?? eligible.error,
    async refetch() {
      if (!skip) await Promise.all([codes.refetch(), eligible.refetch()]);
    },
  };
}
