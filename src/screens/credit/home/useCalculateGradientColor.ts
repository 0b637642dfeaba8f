const channelsOf = (color: string) => [1, 3, 5].map((start) => Number.parseInt(color.slice(start, start + 2), 16));

/** The colour so many per cent of the way from the first to the second. It keeps no state. */
export function useCalculateGradientColor<Name extends string>(
  colors: Record<Name, string>,
  percentage: number,
  { first, second }: { first: Name; second: Name },
): string {
  const ends = channelsOf(colors[second]);
  const channels = channelsOf(colors[first]).map((start, index) => {
    const value = start + Math.round((((ends[index] ?? start) - start) * percentage) / 100);
    return Math.min(255, Math.max(0, value)).toString(16).padStart(2, '0');
  });
  return `#${channels.join('')}`;
}
