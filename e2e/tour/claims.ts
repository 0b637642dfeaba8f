import type { Page } from '@playwright/test';

const BLINK = 150;

/**
 * What a customer can read right now. Icons and blank placeholders are no words. With `isCovered`, also what a dialog or
 * a page's foot has come to stand over: the page still says it.
 */
export const readWords = (page: Page, isCovered = false) =>
  page.evaluate((isCovered) => {
    function isShown(node: Node, element: HTMLElement): boolean {
      const range = document.createRange();
      range.selectNodeContents(node);
      const { left, top, width, height } = range.getBoundingClientRect();
      if (width < 2 || height < 2) return false;
      if (isCovered) return isOpaque(element);
      const [x, y] = [left + width / 2, top + height / 2];
      if (x < 0 || x >= innerWidth || y < 0) return false;
      const front = y < innerHeight ? document.elementFromPoint(x, y) : element;
      return Boolean(front && (front.contains(element) || element.contains(front))) && isOpaque(element);
    }
    function isOpaque(element: HTMLElement): boolean {
      let opacity = 1;
      for (let each: HTMLElement | null = element; each; each = each.parentElement)
        opacity *= Number(getComputedStyle(each).opacity);
      return opacity > 0.5;
    }

    const words: string[] = [];
    const walker = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    while (walker.nextNode()) {
      const { textContent, parentElement } = walker.currentNode;
      const text = textContent?.trim() ?? '';
      if (/\p{L}/u.test(text) && parentElement && isShown(walker.currentNode, parentElement)) words.push(text);
    }
    return words;
  }, isCovered);

/** "Valid for 60s" is the same text a second later. */
const withoutSeconds = (text: string) => text.replace(/\d+(?=\s*(?:s\b|秒))/g, '');

/**
 * Reads the page until `settled`. What stood there for longer than a blink and is gone at the end was taken back, but
 * for the words of the page that the customer has just `left`.
 */
export async function findTakenBack(page: Page, settled: Promise<unknown>, left: readonly string[]): Promise<string[]> {
  let isSettled = false;
  const end = settled.finally(() => {
    isSettled = true;
  });
  const said = new Set<string>();
  let before: string[] = [];
  while (!isSettled) {
    await page.waitForTimeout(BLINK);
    const words = await readWords(page);
    for (const text of words) if (before.includes(text)) said.add(text);
    before = words;
  }
  await end;
  const last = withoutSeconds((await readWords(page, true)).join('\n'));
  // "Getting the rate…" and "– BTC" are no claims.
  return [...said].filter(
    (text) => !/^–|…$/.test(text) && !left.includes(text) && !last.includes(withoutSeconds(text)),
  );
}
