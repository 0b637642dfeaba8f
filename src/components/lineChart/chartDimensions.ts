/*
 * Works out a chart's size from the width available, with the margins already taken off.
 */
import type { ChartDimension } from '#/components/lineChart/types';
import { Spacings } from '#/designKit/theme/Spacings';

/**
 * The ratio applies to the full width with margins: 298 wide gives 200 high in all, of which the
 * drawing gets 200 less two margins.
 */
export function getStockLineChartDimension(width: number, ratio = 100 / 149): ChartDimension {
  return {
    width: width - 2 * Spacings.M,
    height: width * ratio - 2 * Spacings.M,
    marginVertical: Spacings.M,
    marginHorizontal: Spacings.M,
  };
}

/** Nothing uses it yet. */
export const getTechnicalLineChartDimension = (width: number) => getStockLineChartDimension(width, 0.5);
