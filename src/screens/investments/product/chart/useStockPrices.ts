import { skipToken, useQuery } from '@apollo/client/react';
import { useState } from 'react';
import type { ChartPoint } from '#/components/lineChart/types';
import { apolloClient } from '#/core/graphql/apolloClient';
import { needsNoCatch, useQueryState } from '#/core/graphql/useQueryState';
import type { ChartType } from './ChartType';
import { mapChartTypeHistoricalToInputVariables, mapChartTypeIntradayToInputVariables } from './chartVariables';
import { HistoricalChartDocument, IntradayChartDocument } from './stockChart.generated';

type Price = { time: string; price: number };

/** The chart's texts read an instant as digits, "202603130100". */
const asPoint = ({ time, price }: Price): ChartPoint => ({ x: time.replace(/\D/g, '').slice(0, 12), y: price });

const inputsOf = (chartType: ChartType, ric: string) => ({
  chartType,
  ric,
  intraday: mapChartTypeIntradayToInputVariables(chartType, ric),
  historical: mapChartTypeHistoricalToInputVariables(chartType),
});

/** The prices of a period. `points` is null while they load and undefined when they could not be read. */
export function useStockPrices(ric: string, chartType: ChartType) {
  // They hold this very moment: worked out at each render, they would ask for a new chart every time.
  const [inputs, setInputs] = useState(() => inputsOf(chartType, ric));
  if (inputs.chartType !== chartType || inputs.ric !== ric) setInputs(inputsOf(chartType, ric));

  const { intraday, historical } = inputs;
  const hours = useQueryState(
    useQuery(IntradayChartDocument, intraday ? { variables: { input: intraday } } : skipToken),
    (data) => data.intradayChart,
  );
  const days = useQueryState(
    useQuery(HistoricalChartDocument, historical ? { variables: { input: { ric, ...historical } } } : skipToken),
    (data) => data.historicalChart,
  );
  const { data, isLoading, hasError, refetch } = intraday ? hours : days;

  /** Up to this moment, not to the one of the first reading. The line on the screen stays until its successor is here. */
  async function readAgain() {
    const latest = inputsOf(chartType, ric);
    // After the market has closed the hours stay the same, and the same question would not be asked again.
    if (!latest.intraday || latest.intraday.datetimeTo === intraday?.datetimeTo) return refetch();
    if (!hasError) {
      const variables = { input: latest.intraday };
      await apolloClient.query({ query: IntradayChartDocument, variables, fetchPolicy: 'network-only' });
    }
    setInputs(latest);
  }

  return {
    points: isLoading && !data ? null : data?.map(asPoint),
    isLoading,
    hasError,
    refetch: () => needsNoCatch(readAgain()),
  };
}
