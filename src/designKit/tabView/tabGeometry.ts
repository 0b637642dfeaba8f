export interface TabGeometry {
  readonly x: number;
  readonly width: number;
}

/** Where the indicator lies at a position that is fractional while it travels from tab to tab. */
export function interpolateGeometry(tabs: readonly TabGeometry[], position: number): TabGeometry {
  'worklet';
  const bounded = Math.max(Math.min(position, tabs.length - 1), 0);
  const from = tabs[Math.floor(bounded)] ?? { x: 0, width: 0 };
  const to = tabs[Math.ceil(bounded)] ?? from;
  const travelled = bounded % 1;
  return { x: from.x + (to.x - from.x) * travelled, width: from.width + (to.width - from.width) * travelled };
}
