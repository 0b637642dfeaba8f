import { useState } from 'react';
import { buildPathByPoints } from '#/components/lineChart/buildPathByPoints';
import { DEFAULT_LINE_POINTS, getDefaultChartDimension } from '#/components/lineChart/chartDefaults';
import { NATURAL_CURVE_FACTORY } from '#/components/lineChart/curves';
import type { ChartDimension, ChartPoint, PathResponse } from '#/components/lineChart/types';

/** Wide and low. The margin above is the cursor's. */
export function getChartDimension(width: number): ChartDimension {
  const dimension = getDefaultChartDimension(width);
  return { ...dimension, height: (width * 5) / 9 - 2 * (dimension.marginVertical ?? 0) };
}

/** The line, or a wave in its place while there are no points. What has been shown stays while new points are awaited. */
export function useLineChartPointsData(points: readonly ChartPoint[] | undefined, dimension: ChartDimension) {
  const [known, setKnown] = useState(points);
  if (points && points !== known) setKnown(points);

  const shown = points ?? known;
  const hasLine = Boolean(shown?.length);
  const path: PathResponse =
    shown && hasLine
      ? buildPathByPoints(shown, dimension)
      : buildPathByPoints(DEFAULT_LINE_POINTS, dimension, NATURAL_CURVE_FACTORY);
  return { path, isLoading: !shown, isDisabled: !hasLine };
}
