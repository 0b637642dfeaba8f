/*
 * Combines a campaign's metadata and the customer's cards into one flat result. Both reads share
 * the id, the skip condition and any policy the caller gives, and their loading and error states
 * are merged.
 */
import type { WatchQueryFetchPolicy } from '@apollo/client';
import { CvpProgramType } from '#/core/graphql/schema.generated';
import { useScratchCardsCampaignMetadata, useScratchCardsSummary } from './useScratchCardsSummary';

/** A campaign and what the customer has of it. Cards come with purchases, so they are always read again. */
export function useScratchCardData(id: string | undefined, fetchPolicy?: WatchQueryFetchPolicy) {
  // A missing or blank id sends neither request.
  const skip = !id?.trim();
  const metadata = useScratchCardsCampaignMetadata({ variables: { id: id ?? '' }, skip, fetchPolicy });
  // Network-only still writes its answer to the cache, where the heading's cache-only read finds
  // it.
  const cards = useScratchCardsSummary({
    variables: { campaignId: id ?? '' },
    skip,
    fetchPolicy: fetchPolicy ?? 'network-only',
  });
  const campaign = metadata.data;
  // Turns null into undefined, so one comparison covers both.
  const limit = campaign?.scratchCardLimitPerCustomer ?? undefined;
  const endsAt = campaign?.campaignRedemptionPeriodEndsAt;

  // With an id but no metadata, registered is true, so callers should look at isLoading and
  // hasError first. With a limit of 5, four cards haven't reached it and five have. An unknown
  // prize quantity doesn't count as given out, only 0 does.
  return {
    id,
    registered: Boolean(id) && (!campaign?.isEnrolmentRequired || Boolean(campaign.enrolledAt)),
    amountEarned: cards.data?.totalRewardsAmount ?? 0,
    denomination: campaign?.cvpProgramType === CvpProgramType.Zephyr ? ('ZEPHYR' as const) : ('HKD' as const),
    available: cards.data?.cardsCount.unscratched,
    scratchBefore: endsAt ? new Date(endsAt) : undefined,
    maxNoOfCards: limit,
    // Only a limit that is known can be reached.
    hasReachedMaxNoOfCards: limit !== undefined && (cards.data?.cardsCount.all ?? 0) >= limit,
    hasAllGivenOut: campaign?.availablePrizeQuantity === 0,
    isLoading: metadata.loading || cards.loading,
    hasError: Boolean(metadata.error || cards.error),
  };
}
