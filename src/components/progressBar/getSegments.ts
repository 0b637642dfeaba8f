import type { ReactNode } from 'react';

export interface BarSegment {
  /** The segment's share of the whole. */
  value: number;
  /** For screen readers, where there are several. */
  label?: string;
  bottomComponent?: ReactNode;
}

/** Splits one progress over segments. A fraction below 0 or above 1 draws as empty or full. */
export function getSegments(bars: readonly BarSegment[], progress: number) {
  const shares = bars.map(({ value }) => Math.max(value || 0, 0));
  const total = shares.reduce((sum, share) => sum + share, 0);
  let before = 0;
  return shares.map((share, position) => {
    const reached = progress * total - before;
    before += share;
    return {
      position,
      share,
      // A segment without a share is full as soon as the progress has come to it.
      fraction: share > 0 ? reached / share : Number(progress > 0 && total > 0 && reached >= 0),
      delay: total > 0 ? (position * share) / total : 0,
      label: bars[position]?.label,
      bottomComponent: bars[position]?.bottomComponent,
    };
  });
}
