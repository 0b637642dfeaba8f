/*
 * Shows what one category earned month by month, and below the chart the focused month split by
 * currency. The hook supplies the months along with the focus and its setter, so a press in the
 * chart changes the index, and the currency and the list follow on the next render.
 */
import { CurrencyCode } from '#/core/graphql/schema.generated';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { getCategoryColor, getCategoryLabel } from '#/domain/activities/records/activityCategories';
import { MonthlyView } from '#/domain/activities/summary/monthly/MonthlyView';
import { useCategorySummaryData } from '#/domain/activities/summary/monthly/useCategorySummaryData';
import { SummaryPage } from '#/domain/activities/summary/SummaryPage';
import { SummaryCategoryList } from './SummaryCategoryList';

export function CategoryEarningsScreen({ route }: ScreenProps<'CategoryEarningsScreen'>) {
  const t = useTranslation();
  const { category, month } = route.params;
  const { monthlySummaries, isMonthsActivityLoading, hasError, refetch, focusedSummaryIndex, setFocusedSummaryIndex } =
    useCategorySummaryData({ categories: [category], includeCurrenciesAggregation: true, initialMonth: month });
  // Undefined as long as there is no month at this index; the chart then falls back to Hong Kong
  // dollars.
  const focused = monthlySummaries[focusedSummaryIndex];

  // SummaryCategoryList takes missing items to mean loading. Without a focused month it is
  // therefore shown only if there is no error, or its placeholders would go on promising cards
  // after a failed request.
  return (
    <SummaryPage title={getCategoryLabel(t, category)} refetch={refetch}>
      <MonthlyView
        data={monthlySummaries.map((summary) => ({ value: summary.amount, date: summary.month }))}
        currency={focused?.currency ?? CurrencyCode.HKD}
        color={getCategoryColor(category)}
        focusedIndex={focusedSummaryIndex}
        onFocus={setFocusedSummaryIndex}
        isLoading={isMonthsActivityLoading}
        hasError={hasError}
        refetch={refetch}
      />
      {(focused || !hasError) && <SummaryCategoryList items={focused?.currencies} />}
    </SummaryPage>
  );
}
