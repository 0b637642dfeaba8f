import { CURSOR_SIZE } from './chartDefaults';
import { type CurveFactory, MONOTONE_CURVE_FACTORY } from './curves';
import type { ChartDimension, ChartPoint, PathResponse, PlottedPoint, Position } from './types';

/** Keeps the cursor and the stroke whole at the highest and lowest value. */
const INSET = CURSOR_SIZE / 2;

function pair(left: number, top: number): string {
  return `${Number(left.toFixed(2))} ${Number(top.toFixed(2))}`;
}

// Points are spread evenly, whatever their times, so that a closed market leaves no gap.
function plot(
  points: readonly ChartPoint[],
  { width, height }: ChartDimension,
  alsoFits: readonly number[],
): PlottedPoint[] {
  const values = [...points.map(({ y }) => y), ...alsoFits];
  const lowest = values.reduce((low, value) => Math.min(low, value), Number.POSITIVE_INFINITY);
  const highest = values.reduce((high, value) => Math.max(high, value), Number.NEGATIVE_INFINITY);
  return points.map(({ x, y }, index) => ({
    x,
    y,
    left: points.length > 1 ? (index / (points.length - 1)) * width : width / 2,
    top: highest > lowest ? INSET + ((highest - y) / (highest - lowest)) * (height - 2 * INSET) : height / 2,
  }));
}

function drawLine(positions: readonly Position[], width: number, curve: CurveFactory): string {
  const [first] = positions;
  if (!first) return '';
  if (positions.length === 1) return `M${pair(0, first.top)}L${pair(width, first.top)}`;

  const slopes = curve(positions.map(({ top }) => top));
  const segments = positions.map((to, index) => {
    const from = positions[index - 1];
    if (!from) return `M${pair(to.left, to.top)}`;
    const third = (to.left - from.left) / 3;
    const leaving = pair(from.left + third, from.top + (slopes[index - 1] ?? 0) / 3);
    const arriving = pair(to.left - third, to.top - (slopes[index] ?? 0) / 3);
    return `C${leaving} ${arriving} ${pair(to.left, to.top)}`;
  });
  return segments.join('');
}

/** The scale also has room for the values in `alsoFits`, which other layers draw. */
export function buildPathByPoints(
  points: readonly ChartPoint[],
  dimension: ChartDimension,
  curve: CurveFactory = MONOTONE_CURVE_FACTORY,
  alsoFits: readonly number[] = [],
): PathResponse {
  const { width, height } = dimension;
  const data = plot(
    points.filter(({ y }) => Number.isFinite(y)),
    dimension,
    alsoFits,
  );
  const line = drawLine(data, width, curve);
  return { data, line, area: line && `${line}V${height}H0Z`, width, height };
}

/** Where a value lies on the line's scale. Nothing on a flat line, which has no scale. */
export function placeValue({ data }: PathResponse, value: number): number | undefined {
  const [first] = data;
  const other = data.find(({ y }) => y !== first?.y);
  if (!first || !other) return undefined;
  return first.top + ((value - first.y) / (other.y - first.y)) * (other.top - first.top);
}
