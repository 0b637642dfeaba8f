/*
 * Bundles the shared values that describe one cursor, so that scrubbing can move it without
 * rendering React components. `placePointers` writes them, and readers such as `usePointedPoint`
 * react to them.
 */
import { useState } from 'react';
import { type SharedValue, useSharedValue } from 'react-native-reanimated';
import type { ChartPoint } from './types';

export interface Pointer {
  /** The cursor's place on the drawing surface. */
  readonly x: SharedValue<number>;
  readonly y: SharedValue<number>;
  /** The data under the cursor. */
  readonly dataX: SharedValue<ChartPoint['x']>;
  readonly dataY: SharedValue<number>;
  /**
   * While this is false, the other values are left over from the last point, or still 0.
   */
  readonly isActive: SharedValue<boolean>;
}

export function usePointer(): Pointer {
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  const dataX = useSharedValue<ChartPoint['x']>(0);
  const dataY = useSharedValue(0);
  const isActive = useSharedValue(false);
  // State keeps the first object, so the pointer has the same identity on every render.
  const [pointer] = useState({ x, y, dataX, dataY, isActive });
  return pointer;
}
