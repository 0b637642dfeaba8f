import type { Page } from '@playwright/test';

export interface Jump {
  text: string;
  from: number;
  to: number;
  /** The customer had just pressed or typed, so it may be meant. */
  isAfterInput: boolean;
}

/** As long as the browser itself takes a movement for an answer to a press. */
const RECENTLY = 500;

/** Notes from now on whatever the browser sees move up or down after it was drawn. */
export async function recordJumps(page: Page) {
  type Shift = {
    hadRecentInput: boolean;
    sources: { node?: Node; previousRect: DOMRect; currentRect: DOMRect }[];
  };
  const seen = await page.evaluateHandle((recently) => {
    const jumps: Jump[] = [];
    // An empty box that moves takes nothing from under a finger, nor does what has gone since.
    const CONTENT = 'img, svg, input, textarea, button, [role], [aria-label]';
    const isEmpty = (node: Node) =>
      !node.textContent?.trim() && !(node instanceof Element && (node.matches(CONTENT) || node.querySelector(CONTENT)));
    /** No tap reaches what lies beneath a dialog, or a wait that covers the page. */
    function isCovered(node: Node, { left, top, width, height }: DOMRect): boolean {
      // What has left the window has no size.
      const front = height > 0 && document.elementFromPoint(left + width / 2, top + height / 2);
      return Boolean(front && !front.contains(node) && !node.contains(front));
    }
    // A test fills in a field without pressing a key, and the browser counts keys only.
    let filledAt = -Infinity;
    addEventListener('input', () => (filledAt = performance.now()), true);
    new PerformanceObserver((list) => {
      for (const { startTime, sources, hadRecentInput } of list.getEntries() as (PerformanceEntry & Shift)[]) {
        const isAfterInput = hadRecentInput || (startTime >= filledAt && startTime - filledAt < recently);
        for (const { node, previousRect, currentRect } of sources) {
          const [from, to] = [Math.round(previousRect.top), Math.round(currentRect.top)];
          if (!node || from === to || isEmpty(node) || isCovered(node, currentRect)) continue;
          jumps.push({ text: node.textContent?.slice(0, 60) ?? '', from, to, isAfterInput });
        }
      }
    }).observe({ type: 'layout-shift' });
    return jumps;
  }, RECENTLY);
  return () => seen.jsonValue();
}
