import Decimal from 'decimal.js';
import type { ChartPoint } from './types';

/** The change over the period. From a first value of 0 the percentage is not finite. */
export function useDelta(points?: readonly ChartPoint[] | null): { delta: number; deltaPercentage: number } {
  const first = points?.at(0)?.y || 0;
  const delta = new Decimal(points?.at(-1)?.y || 0).minus(first);
  return { delta: delta.toNumber(), deltaPercentage: delta.div(first).times(100).toNumber() };
}
