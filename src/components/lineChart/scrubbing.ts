/*
 * Holds the steps shared by the ways of scrubbing: finding the point nearest to a place, then
 * moving the cursors there. Both functions are worklets, so gestures can run them on the UI thread
 * too.
 */
import { clamp } from 'react-native-reanimated';
import type { ChartPoint, PathResponse } from './types';
import type { Pointer } from './usePointer';

export interface ChartScrubberProps {
  pathResponse: PathResponse;
  pointers: readonly Pointer[];
  label: string;
  describe: (point: ChartPoint) => string;
}

export function findNearestIndex({ data, width }: PathResponse, left: number): number {
  'worklet';
  const last = data.length - 1;
  // With three points on a width of 300, a place at 76 gives 0.51 and rounds to 1. Empty data and
  // a single point both give 0.
  return last > 0 && width > 0 ? clamp(Math.round((left / width) * last), 0, last) : 0;
}

/** Puts a cursor on each of the points with these indexes, and hides the cursors that are left over. */
export function placePointers(pointers: readonly Pointer[], { data }: PathResponse, indexes: readonly number[]) {
  'worklet';
  pointers.forEach((pointer, order) => {
    // A pointer without an index looks up -1, finds nothing and is hidden. It keeps its last
    // position and data.
    const point = data[indexes[order] ?? -1];
    if (point) {
      pointer.x.set(point.left);
      pointer.y.set(point.top);
      pointer.dataX.set(point.x);
      pointer.dataY.set(point.y);
    }
    pointer.isActive.set(point !== undefined);
  });
}
