/*
 * Reads the campaigns a customer is eligible for and shapes them for the app.
 * `useEligibleCampaign` drops cumulative spending campaigns unless their flag is on, then turns
 * nulls into undefined through `formatEligibleCampaigns`. `useHasEligibleCampaignsInGroup` builds
 * on that result, so the flag applies there too.
 */
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { BoundedContext } from '#/core/graphql/schema.generated';
import type { EligibleCampaign } from './CampaignRecord';
import {
  type GetPersonalizedCampaignSlugsQuery,
  useGetPersonalizedCampaignSlugsQuery,
} from './eligibleCampaigns.generated';

/**
 * Declares the flag's name to the type system; whether it is on is asked at run time.
 */
declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    enable_cumulative_spending_rewards: true;
  }
}

type ServerCampaigns = GetPersonalizedCampaignSlugsQuery['eligibleCampaignsV2'];

/** The domains that run campaigns for Zephyr miles. Nothing uses it yet. */
export const zephyrCampaignBoundedContexts: readonly BoundedContext[] = [
  BoundedContext.Card,
  BoundedContext.CumulativeSpend,
  BoundedContext.Invest,
];

/**
 * Takes `__typename` out and copies the other fields as they are. A missing list becomes an empty
 * one.
 */
export const formatEligibleCampaigns = (campaigns: ServerCampaigns | null | undefined): EligibleCampaign[] =>
  (campaigns ?? []).map(({ __typename, group, enrolmentStartDate, enrolmentEndDate, ...campaign }) => ({
    ...campaign,
    group: group ?? undefined,
    enrolmentStartDate: enrolmentStartDate ?? undefined,
    enrolmentEndDate: enrolmentEndDate ?? undefined,
  }));

/** The campaigns that the customer may see, joined or not. */
export function useEligibleCampaign(skip = false) {
  const hasCumulativeSpend = useIsCustomerFeatureFlagEnabled('enable_cumulative_spending_rewards');
  const { data, loading, error, refetch } = useGetPersonalizedCampaignSlugsQuery({
    skip,
    fetchPolicy: 'cache-and-network',
  });
  // Filtering comes before the ids are taken, so both lists agree. Before data arrives the list is
  // empty, and `isKnown` tells that apart from having no campaigns.
  const eligibleCampaigns = formatEligibleCampaigns(
    data?.eligibleCampaignsV2.filter(
      ({ boundedContext }) => hasCumulativeSpend || boundedContext !== BoundedContext.CumulativeSpend,
    ),
  );
  return {
    eligibleCampaigns,
    eligibleCampaignIds: eligibleCampaigns.map(({ campaignId }) => campaignId),
    /** They have been read, and a refresh that fails leaves them. */
    isKnown: data !== undefined,
    isLoading: loading,
    error,
    refetch,
  };
}

export function useHasEligibleCampaignsInGroup(groupId: string | undefined, skip = false) {
  // Without a group id there is nothing to look for, so the query is skipped and the answer is
  // false.
  const { eligibleCampaigns, isLoading } = useEligibleCampaign(skip || !groupId);
  return {
    hasEligibleCampaignsInGroup: Boolean(groupId) && eligibleCampaigns.some(({ group }) => group === groupId),
    isLoading,
    groupId,
  };
}
