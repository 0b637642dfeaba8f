import { highPrecisionSumValues } from '#/components/numbers/highPrecisionSumValues';

export type PieSegment = { amount: number; category: string; color: string };

/** Where each segment lies on the ring, in shares of its length: clockwise from the top. */
export function placeSegments<Segment extends PieSegment>(segments: readonly Segment[]) {
  const total = highPrecisionSumValues(segments.map(({ amount }) => amount));
  let start = 0;
  return segments.map((segment) => {
    const share = total > 0 ? segment.amount / total : 0;
    start += share;
    return { segment, start: start - share, share };
  });
}

type Ring = { size: number; strokeWidth: number };

/** The segment under a finger. Nothing inside or outside the ring. */
export function findSegment<Segment extends PieSegment>(
  segments: readonly Segment[],
  { size, strokeWidth }: Ring,
  { x, y }: { x: number; y: number },
): Segment | undefined {
  const [right, up] = [x - size / 2, size / 2 - y];
  const distance = Math.hypot(right, up);
  if (distance > size / 2 || distance < size / 2 - strokeWidth) return undefined;
  const turn = (Math.atan2(right, up) / (2 * Math.PI) + 1) % 1;
  return placeSegments(segments).findLast(({ start, share }) => share > 0 && start <= turn)?.segment;
}
