import './texts';
import { Decimal } from 'decimal.js';
import type { ComponentProps } from 'react';
import { toHongKongDay } from '#/components/dates/hongKongTime';
import { highPrecisionSumValues } from '#/components/numbers/highPrecisionSumValues';
import type { QueryStatus } from '#/core/graphql/useQueryState';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { Module } from '#/designKit/moduleContainer/Module';
import { summaryStyles } from '../SummaryPage';
import { useCategoryBreakdownCustomerQuery } from '../summaries.generated';
import { LoadingView } from './LoadingView';
import { MonthlyAnalyticsHeader } from './MonthlyAnalyticsHeader';

type Props = Omit<ComponentProps<typeof MonthlyAnalyticsHeader>, 'figures'> & QueryStatus;

/** A year of months on a card, with their total and their average. */
export function MonthlyView({ isLoading, hasError, refetch, ...header }: Props) {
  const { data, currency } = header;
  const customer = useCategoryBreakdownCustomerQuery();
  const firstDay = customer.data?.customer.firstActivityDate;
  const total = highPrecisionSumValues(data.map(({ value }) => value));
  // The months before somebody joined say nothing about how they live.
  const months = firstDay ? data.filter(({ date }) => toHongKongDay(date).slice(0, 7) >= firstDay.slice(0, 7)) : data;
  const figures = [
    {
      amount: Decimal.div(total, months.length || 1).toNumber(),
      currency,
      descriptionTS: 'insights.categories.detail.average',
    },
    { amount: total, currency, descriptionTS: 'insights.categories.detail.past12Months' },
  ] as const;

  function renderBody() {
    if (data.length > 0 && !customer.loading) return <MonthlyAnalyticsHeader {...header} figures={figures} />;
    return hasError && !isLoading ? <ErrorBlock imageSize="MODULE" onRetryPress={refetch} /> : <LoadingView />;
  }

  return <Module moduleBodyStyle={summaryStyles.chartCard}>{renderBody()}</Module>;
}
