import type { ChartDimension, ChartPoint } from './types';

export const CURSOR_SIZE = 20;

/** The wave that stands in for a line while its points load. */
export const DEFAULT_LINE_POINTS: readonly ChartPoint[] = [2, 4, 3, 6, 4.5, 7, 6, 9].map((y, x) => ({ x, y }));

/** The margin leaves room for the cursor's label above the line. */
export function getDefaultChartDimension(width: number): ChartDimension {
  return { width, height: Math.round(width * 0.48), marginVertical: 24, marginHorizontal: 0 };
}
