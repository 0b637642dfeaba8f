import { ACTIVITY_CARD_MAX_COUNT } from '#/domain/activities/list/ActivityListCard';
import type { ActivityListFilter } from '#/domain/activities/list/ActivityListFilter';
import { useActivities } from '#/domain/activities/list/useActivities';

/** Of all accounts, since purchases may be paid from any. Fees are left out, as those of cards would be among them. */
const activityFilter: ActivityListFilter = {
  categories: ['InvestStockTrading', 'InvestMutualFundTrading', 'InvestDigitalAssetTrading'],
};

export function useActivitiesData() {
  const activitiesData = useActivities({
    filter: activityFilter,
    maxCount: ACTIVITY_CARD_MAX_COUNT,
    isShowingPendingActivities: true,
  });
  return { activitiesData, activityFilter, refetchActivitiesData: activitiesData.refetch };
}
