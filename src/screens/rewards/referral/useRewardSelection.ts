import { RewardSelectionCodeType } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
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

export function useRewardSelection() {
  const { data, ...status } = useQueryState(
    useGetRewardSelectionHistoriesQuery({ fetchPolicy: 'cache-and-network' }),
    ({ rewardSelectionHistories }) => rewardSelectionHistories,
  );
  return { referrerLatestRewardSelection: getLatestReferrerSelection(data?.items), ...status };
}
