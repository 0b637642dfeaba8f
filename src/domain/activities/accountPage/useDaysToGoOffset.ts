import { Spacings } from '#/designKit/theme/Spacings';

export const ACCOUNT_HEADER_HORIZONTAL_PADDING = Spacings.L;
export const PROGRESS_LABEL_BORDER_RADIUS = 8;
export const TRIANGLE_WIDTH = 10;

type Measures = { width: number; progressRatio: number; containerWidth: number };

/**
 * Places a label over the point that a progress track has reached, without letting it leave the track. `pointer` is
 * the left edge of the label's pointer, clear of its corners; it is absent while the label is centred on the point.
 * Nothing uses it yet.
 */
export function useDaysToGoOffset({ width, progressRatio, containerWidth }: Measures): {
  container: number;
  pointer?: number;
} {
  const track = width - 2 * ACCOUNT_HEADER_HORIZONTAL_PADDING;
  const point = track * progressRatio;
  const centred = point - containerWidth / 2;
  const rightmost = track - containerWidth;
  const container = Math.min(Math.max(centred, 0), rightmost);

  if (centred < 0) return { container, pointer: Math.max(point, PROGRESS_LABEL_BORDER_RADIUS) };
  if (centred <= rightmost) return { container };
  const lastPointer = containerWidth - TRIANGLE_WIDTH - PROGRESS_LABEL_BORDER_RADIUS;
  return { container, pointer: Math.min(point - rightmost, lastPointer) };
}
