import { useEffect, useEffectEvent, useState } from 'react';
import { clamp } from 'react-native-reanimated';
import { type ChartScrubberProps, placePointers } from './scrubbing';

/** Moves the first cursor point by point, for keys and screen readers. It starts at the latest point. */
export function useSteppedCursor({ pathResponse, pointers, describe }: ChartScrubberProps) {
  const [chosen, setChosen] = useState<number | null>(null);
  const last = pathResponse.data.length - 1;
  const index = Math.min(chosen ?? last, last);
  const point = pathResponse.data[index];

  function moveTo(target: number) {
    const next = clamp(target, 0, last);
    setChosen(next);
    placePointers(pointers, pathResponse, [next]);
  }
  function hide() {
    placePointers(pointers, pathResponse, []);
  }

  // A cursor must not go on showing a value of the line that was there before.
  const hideStaleCursor = useEffectEvent(hide);
  const { line } = pathResponse;
  useEffect(() => {
    if (line) return () => hideStaleCursor();
  }, [line]);

  return { index, last, description: point ? describe(point) : '', moveTo, hide };
}
