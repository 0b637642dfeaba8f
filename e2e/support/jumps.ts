import type { Page } from '@playwright/test';

interface Jump {
  text: string;
  from: number;
  to: number;
  /** The customer had just pressed or typed, so it may be meant. */
  isAfterInput: boolean;
}

/** As long as the browser itself takes a movement for an answer to a press. */
const RECENTLY = 500;
/** Too short to notice. */
const BLINK = 150;

/** Notes from now on whatever the browser sees move up or down after it was drawn. */
export async function recordJumps(page: Page) {
  type Shift = {
    hadRecentInput: boolean;
    sources: { node?: Node; previousRect: DOMRect; currentRect: DOMRect }[];
  };
  const seen = await page.evaluateHandle(
    ([recently, blink]) => {
      const jumps: Jump[] = [];
      const additions = new WeakMap<Node, number>();
      new MutationObserver((records) => {
        for (const node of records.flatMap(({ addedNodes }) => [...addedNodes])) additions.set(node, performance.now());
      }).observe(document, { childList: true, subtree: true });
      const isNew = (node: Node | null, since: number): boolean =>
        node !== null && ((additions.get(node) ?? 0) > since || isNew(node.parentNode, since));
      /** Nobody has aimed at an empty box yet, nor at what has stood there for less than a blink. */
      function heldContent(node: Node, before: number): boolean {
        if (isNew(node, before)) return false;
        if (node instanceof Element && node.matches('img, svg, input, textarea')) return true;
        if (node instanceof Text) return node.data.trim() !== '';
        return [...node.childNodes].some((child) => heldContent(child, before));
      }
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
            if (!node || from === to || !heldContent(node, startTime - blink) || isCovered(node, currentRect)) continue;
            jumps.push({ text: node.textContent?.slice(0, 60) ?? '', from, to, isAfterInput });
          }
        }
      }).observe({ type: 'layout-shift' });
      return jumps;
    },
    [RECENTLY, BLINK] as const,
  );
  return () => seen.jsonValue();
}
