type TreemapRect = { x: number; y: number; width: number; height: number };

type Side = 'width' | 'height';

/** How far from a square the worst of these areas is when they share a strip along a side of this length. */
function worstRatio(areas: readonly number[], side: number): number {
  const total = areas.reduce((sum, area) => sum + area, 0);
  const depth = total / side;
  return Math.max(...areas.map((area) => Math.max(depth ** 2 / area, area / depth ** 2)));
}

/**
 * Splits an area by the sizes given, in their order, into rectangles as near to squares as it allows. Strip after
 * strip is laid along the shorter side of what is left.
 */
export function layoutTreemap(sizes: readonly number[], width: number, height: number): TreemapRect[] {
  const total = sizes.reduce((sum, size) => sum + size, 0);
  if (total <= 0 || width <= 0 || height <= 0) return sizes.map(() => ({ x: 0, y: 0, width: 0, height: 0 }));
  const areas = sizes.map((size) => (size / total) * width * height);

  const rects: TreemapRect[] = [];
  let left = { x: 0, y: 0, width, height };
  let start = 0;

  while (start < areas.length) {
    const along: Side = left.width < left.height ? 'width' : 'height';
    const side = left[along];
    let end = start + 1;
    while (
      end < areas.length &&
      worstRatio(areas.slice(start, end + 1), side) <= worstRatio(areas.slice(start, end), side)
    )
      end += 1;

    const strip = areas.slice(start, end);
    const depth = strip.reduce((sum, area) => sum + area, 0) / side;
    let offset = 0;
    for (const area of strip) {
      const length = area / depth;
      rects.push(
        along === 'width'
          ? { x: left.x + offset, y: left.y, width: length, height: depth }
          : { x: left.x, y: left.y + offset, width: depth, height: length },
      );
      offset += length;
    }
    left =
      along === 'width'
        ? { ...left, y: left.y + depth, height: left.height - depth }
        : { ...left, x: left.x + depth, width: left.width - depth };
    start = end;
  }
  return rects;
}
