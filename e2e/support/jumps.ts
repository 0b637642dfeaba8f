import type { Page } from '@playwright/test';

/** Notes from now on whatever the browser sees move up or down after it was drawn. */
export async function recordJumps(page: Page) {
  type Shift = { sources: { node?: Node; previousRect: DOMRect; currentRect: DOMRect }[] };
  const seen = await page.evaluateHandle(() => {
    const jumps: string[] = [];
    new PerformanceObserver((list) => {
      for (const { sources } of list.getEntries() as (PerformanceEntry & Shift)[]) {
        const moved = sources.filter(({ previousRect, currentRect }) => previousRect.top !== currentRect.top);
        jumps.push(...moved.map(({ node }) => node?.textContent?.slice(0, 60) ?? ''));
      }
    }).observe({ type: 'layout-shift' });
    return jumps;
  });
  return () => seen.jsonValue();
}
