import { ACTIVITY_CARD_MAX_COUNT } from '#/domain/activities/list/ActivityListCard';
import type { ActivityListFilter } from '#/domain/activities/list/ActivityListFilter';
import { useActivities } from '#/domain/activities/list/useActivities';

const INVESTMENT_CATEGORIES = [
  'InvestStockTrading',
  'InvestMutualFundTrading',
  'FeesCharges',
  'InvestDigitalAssetTrading',
] as const;

type Options = { tmAccountId: string | undefined; isAccountIdFilterEnabled: boolean; skip?: boolean };

/** Without the account, the fees of every other account would be among them. */
export const getActivityFilter = ({ tmAccountId, isAccountIdFilterEnabled }: Options): ActivityListFilter =>
  tmAccountId
    ? { accountIds: isAccountIdFilterEnabled ? [tmAccountId] : undefined, categories: [...INVESTMENT_CATEGORIES] }
    : {};

export function useActivitiesData(options: Options) {
  const activityFilter = getActivityFilter(options);
  const activitiesData = useActivities({
    filter: activityFilter,
    maxCount: ACTIVITY_CARD_MAX_COUNT,
    isShowingPendingActivities: true,
    skip: !options.tmAccountId || options.skip,
  });
  return { activitiesData, activityFilter, refetchActivitiesData: activitiesData.refetch };
}
