/*
 * Shows what a customer has earned, month by month, for one kind of reward. Three thin screens
 * choose a title and a category list, and a shared page does the rest. That page reads the monthly
 * summaries, feeds them to the chart, and lists the activities of whichever month has the focus.
 * Focusing another month in the chart changes the index held by the data hook, which in turn
 * changes the list's filter.
 */
import './texts';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { ActivityListCard } from '#/domain/activities/list/ActivityListCard';
import { getCategoryColor } from '#/domain/activities/records/activityCategories';
import { MonthlyView } from '#/domain/activities/summary/monthly/MonthlyView';
import { SummaryPage } from '#/domain/activities/summary/SummaryPage';
import { getCountedFilter } from '#/domain/activities/summary/SummaryRows';
import { CASH_REWARDS_CATEGORY, CASHBACK_CATEGORY, CATEGORY, useRewardsData } from './useRewardsData';

type Props = { title: string; categories: string[] };

function EarningPage({ title, categories }: Props) {
  const t = useTranslation();
  const data = useRewardsData(categories);
  const { monthlySummaries } = data.categorySummaryData;
  // Undefined while there are no summaries or the index points past them. The chart then falls
  // back to HKD and the activity list is not rendered, as it has no month to filter by.
  const focused = monthlySummaries[data.focusedSummaryIndex];

  return (
    <SummaryPage title={title} refetch={data.refetchAll}>
      <MonthlyView
        data={monthlySummaries.map(({ amount, month }) => ({ value: amount, date: month }))}
        currency={focused?.currency ?? CurrencyCode.HKD}
        color={getCategoryColor(categories[0] ?? '')}
        focusedIndex={data.focusedSummaryIndex}
        onFocus={data.setFocusedSummaryIndexAll}
        isLoading={data.isLoading}
        hasError={data.hasInfoError}
        refetch={data.refetchAll}
      />
      {focused ? (
        <ActivityListCard filter={getCountedFilter(categories, focused.month)} emptyText={t('cards.earnings.empty')} />
      ) : null}
    </SummaryPage>
  );
}

export function ZephyrEarningScreen() {
  const t = useTranslation();
  // The category lists are module constants, so the page receives the same array on every render.
  return <EarningPage title={t('cards.earnings.zephyr.title')} categories={CATEGORY} />;
}

export function CashRewardsEarningScreen() {
  const t = useTranslation();
  return <EarningPage title={t('cards.earnings.cashRewards.title')} categories={CASH_REWARDS_CATEGORY} />;
}

export function CashbackEarningScreen() {
  const t = useTranslation();
  return <EarningPage title={t('cards.earnings.cashback.title')} categories={CASHBACK_CATEGORY} />;
}
