import type { Locator, Page } from '@playwright/test';

declare global {
  var shownAt: Promise<number>;
  var operationTimings: Timing[];
}

function watchFor(selector: string) {
  globalThis.shownAt = new Promise((resolve) => {
    new MutationObserver((_, observer) => {
      if (!document.querySelector(selector)) return;
      observer.disconnect();
      // The frame after the next is the first in which it has been painted.
      requestAnimationFrame(() => setTimeout(() => resolve(performance.now())));
    }).observe(document, { childList: true, subtree: true, attributeFilter: ['data-testid'] });
  });
}

const selectorOf = (testId: string) => `[data-testid="${testId}"]`;

/** Milliseconds from opening the address until the element is painted, by the page's own clock. */
export async function timeToOpen(page: Page, path: string, testId: string): Promise<number> {
  await page.addInitScript(watchFor, selectorOf(testId));
  await page.goto(path);
  await page.getByTestId(testId).waitFor();
  return page.evaluate(() => shownAt);
}

/** The page's own clock at the moment when `act` has brought the element on screen. */
export async function momentShown(page: Page, testId: string, act: () => Promise<unknown>): Promise<number> {
  await page.evaluate(watchFor, selectorOf(testId));
  await act();
  await page.getByTestId(testId).waitFor();
  return page.evaluate(() => shownAt);
}

/** The page's own clock when the control was pressed, and when the element was painted. */
export async function pressUntilShown(page: Page, control: Locator, testId: string): Promise<Timing> {
  await control.hover();
  let start = 0;
  const end = await momentShown(page, testId, async () => {
    start = await control.evaluate((element: HTMLElement) => {
      const now = performance.now();
      element.click();
      return now;
    });
  });
  return { start, end };
}

export async function heapBytes(page: Page): Promise<number> {
  const session = await page.context().newCDPSession(page);
  await session.send('HeapProfiler.collectGarbage');
  const { usedSize } = await session.send('Runtime.getHeapUsage');
  await session.detach();
  return usedSize;
}

export function scriptBytesLoaded(page: Page): Promise<number> {
  return page.evaluate(() =>
    performance
      .getEntriesByType('resource')
      .filter((entry) => entry instanceof PerformanceResourceTiming)
      .filter(({ name }) => name.endsWith('.js'))
      .reduce((sum, { decodedBodySize }) => sum + decodedBodySize, 0),
  );
}

export function median(values: number[]): number {
  return values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? Number.NaN;
}

interface Timing {
  start: number;
  end: number;
}

/** When the page sent each operation (or each of these) and had its answer, by its own clock. Call it before the page opens. */
export async function recordOperations(page: Page, names?: string[]): Promise<() => Promise<Timing[]>> {
  await page.addInitScript((recorded) => {
    const send = globalThis.fetch;
    globalThis.operationTimings = [];
    globalThis.fetch = async (input, init) => {
      const start = performance.now();
      const response = await send(input, init);
      const name = /"operationName":"(\w+)"/.exec(String(init?.body))?.[1];
      const isRecorded = name !== undefined && (recorded?.includes(name) ?? true);
      if (isRecorded) operationTimings.push({ start, end: performance.now() });
      return response;
    };
  }, names);
  return () => page.evaluate(() => operationTimings);
}
