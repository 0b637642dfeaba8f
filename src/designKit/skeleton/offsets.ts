/**
 * Moves a list of offsets towards another and limits single offsets to 0 to 1, in worklets that
 * animations can call.
 */
export function offsetValueBound(offset: number): number {
  'worklet';
  return Math.min(Math.max(offset, 0), 1);
}

export function interpolateOffsets(from: readonly number[], to: readonly number[], t: number): number[] {
  'worklet';
  if (from.length !== to.length) throw new Error('length of two arrayys is not identical');
  return from.map((offset, index) => offset + ((to[index] ?? offset) - offset) * t);
}
