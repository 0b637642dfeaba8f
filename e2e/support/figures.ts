import type { Page } from '@playwright/test';

/** The ledger's "1234.50" as the screen writes it. */
export const written = (amount = '', currency = 'HKD') => `${amount.replace(/\B(?=(\d{3})+\.)/g, ',')} ${currency}`;

export const ANY_AMOUNT = /\d\.\d\d(?!%)/;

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
