import type { Page } from '@playwright/test';

export interface Jump {
  text: string;
  from: number;
  to: number;
  /** The customer had just pressed or typed, so it may be meant. */
  isAfterInput: boolean;
}

/** Notes from now on whatever the browser sees move up or down after it was drawn. */
export async function recordJumps(page: Page) {
  type Shift = {
    hadRecentInput: boolean;
    sources: { node?: Node; previousRect: DOMRect; currentRect: DOMRect }[];
  };
  const seen = await page.evaluateHandle(() => {
    const jumps: Jump[] = [];
    // An empty box that moves takes nothing from under a finger, nor does what has gone since.
    const CONTENT = 'img, svg, input, textarea, button, [role], [aria-label]';
    const isEmpty = (node?: Node) =>
      !node?.textContent?.trim() &&
      !(node instanceof Element && (node.matches(CONTENT) || node.querySelector(CONTENT)));
    new PerformanceObserver((list) => {
      for (const { sources, hadRecentInput: isAfterInput } of list.getEntries() as (PerformanceEntry & Shift)[]) {
        for (const { node, previousRect, currentRect } of sources) {
          const [from, to] = [Math.round(previousRect.top), Math.round(currentRect.top)];
          if (from !== to && !isEmpty(node))
            jumps.push({ text: node?.textContent?.slice(0, 60) ?? '', from, to, isAfterInput });
        }
      }
    }).observe({ type: 'layout-shift' });
    return jumps;
  });
  return () => seen.jsonValue();
}
