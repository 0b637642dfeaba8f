export const CIRCLE_SIZE = 64;
export const SELECTED_BORDER_WIDTH = 4;
export const SELECTED_CIRCLE_SIZE = 28;
export const SELECTED_IMAGE_SIZE = 18;
export const SEPARATOR_MIN_SIZE = 12;
export const SEPARATOR_MAX_SIZE = 24;

/** Centres a row of circles that fits. One that does not shows half a circle at its right edge, to say that it scrolls. */
export function getSizes(width: number, count: number): { gap: number; padding: number } {
  const free = width - CIRCLE_SIZE * count;
  const gaps = count + 1;

  if (free > SEPARATOR_MIN_SIZE * gaps) {
    const gap = Math.min(free / gaps, SEPARATOR_MAX_SIZE);
    return { gap, padding: (free - gap * (count - 1)) / 2 };
  }

  const room = width - CIRCLE_SIZE / 2;
  const fitting = Math.floor((room - SEPARATOR_MIN_SIZE) / (CIRCLE_SIZE + SEPARATOR_MIN_SIZE));
  const gap = (room - fitting * CIRCLE_SIZE) / (fitting + 1);
  return { gap, padding: gap };
}
