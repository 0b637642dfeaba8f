import '#/domain/activities/list/texts';
import { useQueryState } from '#/core/graphql/useQueryState';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { useHideBalance } from '#/domain/accounts/data/useHideBalance';
import { ActivityListContext } from '#/domain/activities/list/ActivityListContext';
import { extractKey } from '#/domain/activities/list/listEntries';
import { LoadingRows } from '#/domain/activities/list/renderActivityListItem';
import {
  STANDARD_FILTER_ACTIONABLE_STATUSES,
  STANDARD_FILTER_STATUSES,
} from '#/domain/activities/records/statusFilters';
import { ActivityListItem } from '#/domain/activities/rows/ActivityListItem';
import { useDashboardSlowQuery } from '#/domain/customer/overview/dashboard.generated';
import { Section } from './Section';

const VARIABLES = {
  pendingStatuses: STANDARD_FILTER_ACTIONABLE_STATUSES,
  otherStatuses: STANDARD_FILTER_STATUSES,
};

const ROW_COUNT = 4;
const MAX_ACTIONABLE_ROWS = 2;

/** What waits for the customer first, then the latest. It stands last on the home, so its late answer moves nothing. */
export function RecentActivitySection() {
  const t = useTranslation();
  const areAmountsHidden = useHideBalance().hasHiddenBalance;
  const query = useDashboardSlowQuery({ variables: VARIABLES });
  const { data, hasError, refetch } = useQueryState(query, ({ customer }) =>
    [...customer.pendingActivities.items.slice(0, MAX_ACTIONABLE_ROWS), ...customer.otherActivities.items].slice(
      0,
      ROW_COUNT,
    ),
  );
  if (data?.length === 0) return null;

  return (
    <ActivityListContext value={{ isInCard: true, areAmountsHidden }}>
      <Section
        title={t('transactions.activityCard.title')}
        onSeeAll={() => NavigationService.navigateWithParams(Routes.ActivitiesTabScreen)}
      >
        {data?.map((activity, index) => (
          <ActivityListItem key={extractKey(activity, index)} activity={activity} />
        ))}
        {!data &&
          (hasError ? <ErrorBlock imageSize="MODULE" onRetryPress={refetch} /> : <LoadingRows count={ROW_COUNT} />)}
      </Section>
    </ActivityListContext>
  );
}
