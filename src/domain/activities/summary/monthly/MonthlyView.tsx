/*
 * Chooses between the chart, an error and a loading state inside a card, and works out the two
 * figures under the chart. The months and their status come from the caller, while the customer's
 * first activity date comes from a query made here.
 */
import './texts';
import type { ComponentProps } from 'react';
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { highPrecisionSumValues } from '#/components/numbers/highPrecisionSumValues';
import type { QueryStatus } from '#/core/graphql/useQueryState';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { Module } from '#/designKit/moduleContainer/Module';
import { summaryStyles } from '../SummaryPage';
import { useCategoryBreakdownCustomerQuery } from '../summaries.generated';
import { LoadingView } from './LoadingView';
import { MonthlyAnalyticsHeader } from './MonthlyAnalyticsHeader';
import { monthlyAverage } from './monthlyAverage';

type Props = Omit<ComponentProps<typeof MonthlyAnalyticsHeader>, 'figures'> & QueryStatus;

/** A year of months on a card, with their total and their average. */
export function MonthlyView({ isLoading, hasError, refetch, ...header }: Props) {
  const { data, currency } = header;
  const customer = useCategoryBreakdownCustomerQuery();
  const today = useHongKongToday();
  // If the month under way has 10 and the two before it 300 and 600, the average is 450 but the
  // total is 910. The const assertion keeps the text keys as literals, which their type requires.
  const figures = [
    {
      amount: monthlyAverage(data, customer.data?.customer.firstActivityDate, today),
      currency,
      descriptionTS: 'insights.categories.detail.average',
    },
    {
      amount: highPrecisionSumValues(data.map(({ value }) => value)),
      currency,
      descriptionTS: 'insights.categories.detail.past12Months',
    },
  ] as const;

  function renderBody() {
    // The customer query must settle first, because its date changes the average; if it fails, no
    // early months are left out. Months on hand go before an error, so the chart stays even when
    // hasError is true.
    if (data.length > 0 && !customer.loading) return <MonthlyAnalyticsHeader {...header} figures={figures} />;
    // An error shows only once loading has stopped, so a retry that sets isLoading brings the
    // placeholders back.
    return hasError && !isLoading ? <ErrorBlock imageSize="MODULE" onRetryPress={refetch} /> : <LoadingView />;
  }

  return <Module moduleBodyStyle={summaryStyles.chartCard}>{renderBody()}</Module>;
}
