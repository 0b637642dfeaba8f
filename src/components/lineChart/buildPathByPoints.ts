import { CURSOR_SIZE } from './chartDefaults';
import { type CurveFactory, MONOTONE_CURVE_FACTORY } from './curves';
import type { ChartDimension, ChartPoint, PathResponse, PlottedPoint, Position } from './types';

/** Keeps the cursor and the stroke whole at the highest and lowest value. */
const INSET = CURSOR_SIZE / 2;

function pair(left: number, top: number): string {
  return `${Number(left.toFixed(2))} ${Number(top.toFixed(2))}`;
}

// Points are spread evenly, whatever their times, so that a closed market leaves no gap.
function plot(points: readonly ChartPoint[], { width, height }: ChartDimension): PlottedPoint[] {
  const lowest = points.reduce((low, { y }) => Math.min(low, y), Number.POSITIVE_INFINITY);
  const highest = points.reduce((high, { y }) => Math.max(high, y), Number.NEGATIVE_INFINITY);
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

export function buildPathByPoints(
  points: readonly ChartPoint[],
  dimension: ChartDimension,
  curve: CurveFactory = MONOTONE_CURVE_FACTORY,
): PathResponse {
  const { width, height } = dimension;
  const data = plot(
    points.filter(({ y }) => Number.isFinite(y)),
    dimension,
  );
  const line = drawLine(data, width, curve);
  return { data, line, area: line && `${line}V${height}H0Z`, width, height };
}
