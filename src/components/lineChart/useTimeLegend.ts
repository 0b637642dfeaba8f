/*
 * Gives the texts for the two ends of the time axis. The labels are kept in state together with
 * the times they were built from, and are rebuilt during render only when those times or
 * `isDisabled` change.
 */
import { useState } from 'react';
import type { ChartPoint } from './types';

type LegendFormatters<ChartType extends string> = Partial<Record<ChartType, (time: string) => string>>;

/** The labels follow the points, not the chart type: old points never show in a new period's format. */
export function useTimeLegend<ChartType extends string>(
  chartType: ChartType | null | undefined,
  pathResponse: { readonly data: readonly ChartPoint[] } | null | undefined,
  isDisabled: boolean,
  formatters: LegendFormatters<ChartType>,
): { startTime: string; endTime: string } {
  const first = pathResponse?.data.at(0)?.x;
  const last = pathResponse?.data.at(-1)?.x;

  function format(time: ChartPoint['x'] | undefined): string {
    if (!chartType || isDisabled || time === undefined) return '';
    // A type without a formatter shows the raw time.
    return formatters[chartType]?.(String(time)) ?? String(time);
  }
  function build() {
    return { first, last, isDisabled, labels: { startTime: format(first), endTime: format(last) } };
  }

  const [legend, setLegend] = useState(build);
  // Setting state here makes React render again at once, before anything outdated is shown. It
  // ends after one round, because the new state holds the very values compared. `Object.is`
  // matters for that: a NaN time would never equal itself under `===` and would loop.
  if (!Object.is(legend.first, first) || !Object.is(legend.last, last) || legend.isDisabled !== isDisabled)
    setLegend(build());
  return legend.labels;
}
