import './texts';
import { Decimal } from 'decimal.js';
import type { ComponentProps } from 'react';
import { highPrecisionSumValues } from '#/components/numbers/highPrecisionSumValues';
import type { QueryStatus } from '#/core/graphql/useQueryState';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { Module } from '#/designKit/moduleContainer/Module';
import { summaryStyles } from '../SummaryPage';
import { LoadingView } from './LoadingView';
import { MonthlyAnalyticsHeader } from './MonthlyAnalyticsHeader';

type Props = Omit<ComponentProps<typeof MonthlyAnalyticsHeader>, 'figures'> & QueryStatus;

/** A year of months on a card, with their total and their average. */
export function MonthlyView({ isLoading, hasError, refetch, ...header }: Props) {
  const { data, currency } = header;
  const total = highPrecisionSumValues(data.map(({ value }) => value));
  const figures = [
    {
      amount: Decimal.div(total, data.length || 1).toNumber(),
      currency,
      descriptionTS: 'insights.categories.detail.average',
    },
    { amount: total, currency, descriptionTS: 'insights.categories.detail.past12Months' },
  ] as const;

  function renderBody() {
    if (data.length > 0) return <MonthlyAnalyticsHeader {...header} figures={figures} />;
    return hasError && !isLoading ? <ErrorBlock imageSize="MODULE" onRetryPress={refetch} /> : <LoadingView />;
  }

  return <Module moduleBodyStyle={summaryStyles.chartCard}>{renderBody()}</Module>;
}
