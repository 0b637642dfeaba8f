import { RewardSelectionCodeType } from '#/core/graphql/schema.generated';
import {
  type GetRewardSelectionHistoriesQuery,
  useGetRewardSelectionHistoriesQuery,
} from '#/domain/rewards/referral/referral.generated';

type Items = GetRewardSelectionHistoriesQuery['rewardSelectionHistories']['items'];

/** What the customer has last chosen to earn for new friends. Null when they never chose. */
export function getLatestReferrerSelection(items: Items = []): string | null {
  const [first, ...others] = items.flatMap((item) =>
    item?.codeType === RewardSelectionCodeType.MgmCode && item.campaignId === 'REFERRER' && item.updatedAt ? item : [],
  );
  if (!first) return null;
  return others.reduce((latest, item) => (item.updatedAt > latest.updatedAt ? item : latest), first).rewardType ?? '';
}

export function useRewardSelection(skip = false) {
  const { data, loading, error, refetch } = useGetRewardSelectionHistoriesQuery({ skip, fetchPolicy: 'network-only' });
  return {
    referrerLatestRewardSelection: getLatestReferrerSelection(data?.rewardSelectionHistories.items),
    loading,
    refetch,
    hasError: Boolean(error),
  };
}
