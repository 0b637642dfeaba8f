import { ACTIVITY_CARD_MAX_COUNT } from '#/domain/activities/list/ActivityListCard';
import type { ActivityListFilter } from '#/domain/activities/list/ActivityListFilter';
import { useActivities } from '#/domain/activities/list/useActivities';

const INVESTMENT_CATEGORIES = [
  'InvestStockTrading',
  'InvestMutualFundTrading',
  'FeesCharges',
  'InvestDigitalAssetTrading',
];

type Options = { tmAccountId: string | undefined; isAccountIdFilterEnabled: boolean; skip?: boolean };

/** Purchases may be paid from another account. Without the one account, the fees of all the others would be among them. */
const getActivityFilter = ({ tmAccountId, isAccountIdFilterEnabled }: Options): ActivityListFilter =>
  tmAccountId
    ? isAccountIdFilterEnabled
      ? { accountIds: [tmAccountId], categories: INVESTMENT_CATEGORIES }
      : { categories: INVESTMENT_CATEGORIES.filter((category) => category !== 'FeesCharges') }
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
