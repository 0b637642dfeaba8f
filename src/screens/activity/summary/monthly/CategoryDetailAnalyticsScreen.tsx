/*
 * Shows what was spent in one category month by month, and below the chart the activities of the
 * month in focus. The outer component waits for the customer query and mounts the inner one only
 * when that has brought a customer. The inner one then asks for the cash flow of this category
 * alone, puts the newest month first, and lets one focused index steer both the chart and the
 * list.
 */
import '../texts';
import type { Day } from '#/components/dates/hongKongTime';
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { ActivityMovement, CurrencyCode } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { ActivityListCard } from '#/domain/activities/list/ActivityListCard';
import { getCategoryColor, getCategoryLabel } from '#/domain/activities/records/activityCategories';
import { MonthlyView } from '#/domain/activities/summary/monthly/MonthlyView';
import { useFocusedMonth } from '#/domain/activities/summary/monthly/useCategorySummaryData';
import { CountingNote, SummaryPage } from '#/domain/activities/summary/SummaryPage';
import { getCountedFilter } from '#/domain/activities/summary/SummaryRows';
import { useCashFlowQuery, useCategoryBreakdownCustomerQuery } from '#/domain/activities/summary/summaries.generated';
import { getRecentMonths } from '../getRecentMonths';

const MONTH_COUNT = 12;

export function CategoryDetailAnalyticsScreen({ route }: ScreenProps<'CategoryDetailAnalyticsScreen'>) {
  const { data, isLoading, hasError, refetch } = useQueryState(
    useCategoryBreakdownCustomerQuery(),
    ({ customer }) => customer,
  );

  if (isLoading) return <FullscreenLoadingWheel withNavbar />;
  if (hasError || !data) return <FullscreenError withNavbar refetch={refetch} />;
  // The rest is a component of its own because its hooks may not come after the early returns
  // above. Its query therefore starts only once the customer is there.
  return <CategoryDetailAnalyticsV2 category={route.params.category} initialMonth={route.params.month} />;
}

function CategoryDetailAnalyticsV2({ category, initialMonth }: { category: string; initialMonth: Day | undefined }) {
  const t = useTranslation();
  // An initial month older than the usual year moves the whole range back to end with it: in April
  // 2026, 2025-04-01 gives 2024-05-01 to 2025-04-30. Otherwise the range ends with the running
  // month.
  const query = useCashFlowQuery({
    variables: { ...getRecentMonths(MONTH_COUNT, initialMonth, useHongKongToday()), categories: [category] },
  });
  // reverse() changes an array in place, so a copy is turned round and the query's own result
  // keeps its order. The empty default lets the hook and the chart below run before any month has
  // arrived.
  const {
    data: months = [],
    isLoading,
    hasError,
    refetch,
  } = useQueryState(query, (data) => [...data.cashFlow].reverse());
  const [focusedIndex, setFocusedIndex] = useFocusedMonth(months, initialMonth);
  // Undefined while there are no months, and the activity list is then left out, as its filter
  // needs a month.
  const month = months[focusedIndex]?.month;

  // The chart takes moneyOut and the list filters by Debit. The two have to stay on the same side,
  // or the list would not explain the amount above it.
  return (
    <SummaryPage title={getCategoryLabel(t, category)} refetch={refetch}>
      <MonthlyView
        data={months.map((each) => ({ value: each.moneyOut, date: each.month }))}
        currency={CurrencyCode.HKD}
        color={getCategoryColor(category)}
        focusedIndex={focusedIndex}
        onFocus={setFocusedIndex}
        isLoading={isLoading}
        hasError={hasError}
        refetch={refetch}
      />
      {month ? (
        <ActivityListCard
          filter={getCountedFilter([category], month, ActivityMovement.Debit)}
          emptyText={t('insights.categories.detail.none')}
          below={<CountingNote />}
        />
      ) : null}
    </SummaryPage>
  );
}
