/*
 * Chooses the colours of the line and its background gradient from the change over the period.
 * Greys stand in while loading, and otherwise the sign of the change decides.
 */
import { Colors } from '#/designKit/colors/Colors';
import type { GradientStop } from './types';

const BASE_STOPS = [
  { offset: '0%', stopOpacity: 0.2 },
  { offset: '24%', stopOpacity: 0 },
];

function getTrendColor(delta = 0): string {
  if (delta > 0) return Colors.Investment.ChartPositive;
  if (delta < 0) return Colors.Investment.ChartNegative;
  return Colors.Supporting.grey500;
}

export function useLineChartColors(
  isLoading: boolean,
  delta: number | null | undefined,
  stopOverrides?: readonly Partial<GradientStop>[],
) {
  // Calls no hook, so the compiler has to be asked to keep the result between renders.
  'use memo';
  // Only null means pending. An undefined change falls back to 0 in `getTrendColor` and gets the
  // neutral grey.
  const isPending = isLoading || delta === null;
  const gradientColor = isPending ? Colors.Supporting.grey400 : getTrendColor(delta);
  // The order of the spreads matters: an override may change offset and opacity, but the colour
  // comes last and always wins.
  const linearGradientStops: GradientStop[] = BASE_STOPS.map((stop, index) => ({
    ...stop,
    ...stopOverrides?.[index],
    stopColor: gradientColor,
  }));
  return { gradientColor, strokeColor: isPending ? Colors.Supporting.grey200 : gradientColor, linearGradientStops };
}
