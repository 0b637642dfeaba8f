/*
 * Reads the cumulative spend campaigns for the rewards hub and for the detail page. For the hub,
 * the joined campaigns and the progress texts are read side by side, matched by campaign id and
 * turned into progress items, which are then passed on in the common ProgressSource shape. The
 * detail page reads a single campaign and asks separately whether its id is among the joined ones.
 * Both readings of the joined list use the same variables, so one cached answer serves them both.
 */
import { fromHongKongDay } from '#/components/dates/hongKongTime';
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { useNow } from '#/components/dates/useNow';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useLocale } from '#/core/texts/useLocale';
import { getCampaignDaysLeft } from '#/domain/cards/feeWaiver/campaignDays';
import type { ProgressSource } from '../progress/useCampaignCodeProgress';
import {
  useCumulativeSpendCampaignDetailQuery,
  useCumulativeSpendCampaignsWithProgressQuery,
  useCumulativeSpendTextsQuery,
} from './cumulativeSpend.generated';
import { facadeToRewardProgressDataType } from './facadeToRewardProgressDataType';

/**
 * Must stay equal to the variables in JOINED_CAMPAIGNS. Apollo caches a list for each set of
 * arguments, so with different ones a refetch after joining would not reach the readers here.
 */
const ENROLLED = { filter: { enrolled: true } };
const PREFIX = 'discover.rewards.spend.progress';

/** The texts of all campaigns' progress, by key. */
export function useCumulativeSpendCampaignContentfulTranslation() {
  const { data, ...status } = useQueryState(
    useCumulativeSpendTextsQuery({ variables: { locale: useLocale() } }),
    (answer) => answer.cumulativeSpendTexts,
  );
  // Before the first answer the map is empty, so a lookup gives undefined rather than failing.
  return { campaignContentfulTranslations: new Map(data?.map(({ key, text }) => [key, text])), ...status };
}

/** The campaigns that the customer has joined, as items of their progress. They count also when no more are offered. */
export function useGetEnrolledCumulativeCampaignsWithProgress() {
  const texts = useCumulativeSpendCampaignContentfulTranslation();
  const campaigns = useQueryState(
    useCumulativeSpendCampaignsWithProgressQuery({ variables: ENROLLED }),
    (data) => data.cumulativeSpendCampaignsWithProgress,
  );
  const hasError = campaigns.hasError || texts.hasError;
  // A missing text becomes an empty string. For the id a, the title is looked up as
  // discover.rewards.spend.progress.title.a.
  const read = (key: string) => texts.campaignContentfulTranslations.get(`${PREFIX}.${key}`) ?? '';

  // Takes the end of each campaign, and the moment it returns decides below which of them have
  // ended.
  const now = useNow(...(campaigns.data ?? []).map(({ promoCampaign }) => promoCampaign.campaignEndsAt));
  // A campaign that was joined just now has null as its progress. Empty lists replace it, which
  // gives an item with a title but no bar.
  const items = (campaigns.data ?? []).map(({ promoCampaign, promoCampaignCustomerProgress }) => {
    const { id, campaignStartsAt, campaignEndsAt } = promoCampaign;
    return facadeToRewardProgressDataType(
      {
        id,
        campaignStartsAt: campaignStartsAt ?? '',
        campaignEndsAt: campaignEndsAt ?? '',
        promoCampaignCustomerProgress: promoCampaignCustomerProgress ?? { rewardTiers: [], rewardTierProgresses: [] },
      },
      {
        title: read(`title.${id}`),
        earned: read(`description.earned.${id}`),
        description: read(`description.${id}`),
        hasSpend: read(`description.hasSpend.${id}`),
      },
      now,
    );
  });

  // If either reading fails there are no items, since campaigns without their texts would show
  // blank titles.
  return {
    cumulativeSpendingCampaigns: hasError ? [] : items,
    loading: campaigns.isLoading || texts.isLoading,
    error: campaigns.error ?? texts.error,
    refetch: () => Promise.all([texts.refetch(), campaigns.refetch()]),
  };
}

/** Not set before the first answer. It reads what the hub reads, so that the two share an entry of the cache. */
export function useEnrolledCampaign(campaignId: string) {
  const { data, ...status } = useQueryState(
    useCumulativeSpendCampaignsWithProgressQuery({ variables: ENROLLED, fetchPolicy: 'cache-and-network' }),
    (answer) => answer.cumulativeSpendCampaignsWithProgress,
  );
  // An empty list gives false, not undefined, so a customer without any campaign can still join.
  return { isEnrolled: data?.some(({ promoCampaign }) => promoCampaign.id === campaignId), ...status };
}

export function usePromoCampaignById(campaignId: string) {
  const { data, ...status } = useQueryState(
    useCumulativeSpendCampaignDetailQuery({ variables: { campaignId } }),
    (answer) => answer.getPromoCampaignById,
  );
  const { campaignStartsAt, campaignEndsAt, rewardTiers } = data ?? {};
  const today = fromHongKongDay(useHongKongToday());
  // A false isFound means not found only once the status says that loading is over and nothing
  // failed.
  return {
    isFound: data !== undefined,
    campaignStartsAt,
    campaignEndsAt,
    rewardTiers: rewardTiers ?? [],
    campaignDaysLeft: getCampaignDaysLeft(campaignStartsAt, campaignEndsAt, today),
    ...status,
  };
}

export function useCumulativeSpendProgress(): ProgressSource {
  const { cumulativeSpendingCampaigns, loading, error, refetch } = useGetEnrolledCumulativeCampaignsWithProgress();
  return {
    value: cumulativeSpendingCampaigns,
    isLoading: loading,
    hasError: Boolean(error),
    // Waits for both readings and drops their results; a failure still rejects.
    refetch: async () => void (await refetch()),
  };
}
