/*
 * Decides whether a customer who has just joined is offered a choice of rewards, and from which
 * campaign group. A feature flag splits the work between the two exported hooks: with it off only
 * the first can show its overlay, with it on only the second. Both skip the lookup of the
 * onboarding code until their own conditions hold.
 */
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { useTypedSelector } from '#/core/state/hooks';
import { useHasEligibleCampaignsInGroup } from '#/domain/rewards/campaigns/useEligibleCampaign';
import { useOnboardingCode } from '#/domain/rewards/invitation/invitationCode';
import { useReferralGroupId } from './useReferralGroupId';

/**
 * Adds the flag's name to the shared type; nothing of this remains at run time.
 */
declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    post_onboard_select_campaign_in_group: true;
  }
}

const useHasJustJoined = () => useTypedSelector(({ onboarding }) => onboarding.wasFinishPostOnboardingAlreadyCalled);
const useHasGroups = () => useIsCustomerFeatureFlagEnabled('post_onboard_select_campaign_in_group');

/** With the flag off, only a friend's code brings a choice of rewards. */
export function useMgmRewardSelectionOverlay() {
  const mgmGroupId = useReferralGroupId();
  const hasGroups = useHasGroups();
  const hasJustJoined = useHasJustJoined();
  // An empty group id also skips, as there would be nothing to choose from.
  const isSkipped = hasGroups || !hasJustJoined || !mgmGroupId;
  const { isCodeMgm, isLoading } = useOnboardingCode(isSkipped);
  // isSkipped is tested again, so no result of a skipped lookup can open the overlay.
  return { shouldShow: !isSkipped && isCodeMgm, isLoading, mgmGroupId };
}

/** With the flag on, any code does that has campaigns under its name. */
export function usePostOnboardRewardSelectionOverlay() {
  const mgmGroupId = useReferralGroupId();
  const hasGroups = useHasGroups();
  const hasJustJoined = useHasJustJoined();
  const isSkipped = !hasGroups || !hasJustJoined;
  const { invitationCode, isCodeMgm, isLoading } = useOnboardingCode(isSkipped);
  // Waits until the code is known, and is skipped for a friend's code, which is settled by the
  // next step.
  const campaigns = useHasEligibleCampaignsInGroup(
    isCodeMgm ? mgmGroupId : invitationCode,
    isSkipped || isLoading || isCodeMgm,
  );
  // A friend's code needs only a referral group here; its campaigns are not checked for
  // eligibility.
  if (!isSkipped && isCodeMgm && mgmGroupId) return { shouldShow: true, isLoading: false, groupId: mgmGroupId };
  return {
    shouldShow: campaigns.hasEligibleCampaignsInGroup,
    isLoading: campaigns.isLoading,
    groupId: campaigns.groupId,
  };
}
