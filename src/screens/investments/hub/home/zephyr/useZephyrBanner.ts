/*
 * Combines a feature flag, the membership and the campaigns into the banner's props. With the flag
 * off, both queries are skipped, the banner is hidden and there is no membership refetch to call.
 */
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { useActivelyEnrolledOrEligibleCampaigns } from './useActivelyEnrolledOrEligibleCampaigns';
import { useZephyrMembershipRegistration } from './useZephyrMembershipRegistration';

declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    invest_zephyr: true;
  }
}

/** Shows once it is certain that there is a campaign for this customer. */
export function useZephyrBanner() {
  const isEnabled = useIsCustomerFeatureFlagEnabled('invest_zephyr');
  const membership = useZephyrMembershipRegistration({ isEnabled });
  const campaigns = useActivelyEnrolledOrEligibleCampaigns({ isEnabled });
  // A failed membership query hides the banner as well, even if a campaign is running, because the
  // badge could not be relied on.
  const isKnown =
    !membership.isMemberLoading &&
    !membership.membershipError &&
    !campaigns.isCampaignsLoading &&
    !campaigns.hasCampaignsError;

  return {
    componentProps: {
      isVisible: isEnabled && isKnown && campaigns.hasActivelyEnrolledOrEligibleCampaigns,
      isRegistered: membership.isRegistered,
    },
    refetchMember: isEnabled ? membership.refetchMember : undefined,
  };
}
