import { timestampFormatters } from '#/components/dates/chartTime';
import { useDebouncedValue } from '#/components/hooks/useDebouncedValue';
import { buildPathByPoints } from '#/components/lineChart/buildPathByPoints';
import { DEFAULT_LINE_POINTS } from '#/components/lineChart/chartDefaults';
import { getStockLineChartDimension } from '#/components/lineChart/chartDimensions';
import { NATURAL_CURVE_FACTORY } from '#/components/lineChart/curves';
import type { ChartDimension, ChartPoint } from '#/components/lineChart/types';
import { useLineChartColors } from '#/components/lineChart/useLineChartColors';
import { useDimensions } from '#/designKit/theme/useDimensions';
import type { ChartType } from './ChartType';

/** Null while they load; undefined when there is nothing to draw. */
type StockChartPoints = readonly ChartPoint[] | null | undefined;

/**
 * The line, or the wave that stands in for it. `delta` is the change over the period; null keeps the line grey.
 * The scale has room for the values in `alsoFits`.
 */
export function useStockLineChart(
  points: StockChartPoints,
  delta: number | null | undefined,
  chartType?: ChartType,
  dimension?: ChartDimension,
  alsoFits?: readonly number[],
) {
  const window = useDimensions();
  const size = dimension ?? getStockLineChartDimension(window.width);
  const isLoading = points === null;
  const hasPoints = Boolean(points?.length);
  return {
    isLoading,
    hasPoints,
    dimension: size,
    pathResponse: points?.length
      ? buildPathByPoints(points, size, undefined, alsoFits)
      : buildPathByPoints(DEFAULT_LINE_POINTS, size, NATURAL_CURVE_FACTORY),
    timestampFormatter: chartType && timestampFormatters[chartType],
    ...useLineChartColors(isLoading, hasPoints ? delta : null),
  };
}

const SETTLING_TIME = 100;

/** One drawing for a burst of changes. Nothing uses it yet. */
export const useDebouncedChartPoints = (points: StockChartPoints, delay = SETTLING_TIME): StockChartPoints =>
  useDebouncedValue(points, delay);
