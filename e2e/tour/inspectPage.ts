import type { Page } from '@playwright/test';
import axe from 'axe-core';
import { FAILURE_PAGES, loggedProblems, unfinishedTexts } from './findings.ts';

/** A page that is too wide cuts everything on it. */
const MOST_CUT = 5;

/**
 * Runs in the page. What lies wholly outside the frame waits to slide in, and a row that scrolls sideways may run on
 * there, but nothing in it may be wider than the row itself.
 */
function readScreen() {
  const NAMED =
    'input, textarea, button, [aria-label]:not([role="radiogroup"]), [role="button"], [role="radio"], [role="tab"]';
  const frame = (document.getElementById('root') ?? document.body).getBoundingClientRect();
  const shown = [...document.body.querySelectorAll('*')].filter((element) =>
    element.checkVisibility({ opacityProperty: true, visibilityProperty: true }),
  );
  const ownText = (element: Element) =>
    [...element.childNodes].flatMap((node) => (node instanceof Text ? node.data : [])).join('');
  const scrollsSideways = (element: Element) =>
    element.scrollWidth > element.clientWidth && ['auto', 'scroll'].includes(getComputedStyle(element).overflowX);
  const findRow = (element: Element | null): Element | null =>
    element && !scrollsSideways(element) ? findRow(element.parentElement) : element;
  const isCut = (element: Element) => {
    const { left, right, width } = element.getBoundingClientRect();
    const row = findRow(element.parentElement);
    if (row) return width > row.clientWidth + 1;
    return (left < frame.left - 1 && right > frame.left + 1) || (left < frame.right - 1 && right > frame.right + 1);
  };
  const isContent = (element: Element) => ownText(element).trim() || element.matches(NAMED) || scrollsSideways(element);

  const cut = shown
    .filter((element) => isContent(element) && isCut(element))
    .map((element) => element.textContent?.slice(0, 60) || element.ariaLabel || element.tagName);
  return {
    texts: shown.flatMap((element) => [
      ownText(element),
      element.ariaLabel ?? '',
      element.getAttribute('placeholder') ?? '',
    ]),
    cut: document.documentElement.scrollWidth > innerWidth ? ['the page itself', ...cut] : cut,
    testIds: shown.flatMap((element) => element.getAttribute('data-testid') ?? []),
    outbox: JSON.stringify(globalThis.kivOutbox ?? []),
  };
}

/** Runs in the page. */
async function runAxe() {
  // The empty layer that takes sheets lies above everything, and axe judges no contrast beneath another element.
  const layers = [...document.querySelectorAll<HTMLElement>('div:empty')].filter(
    ({ style }) => style.pointerEvents === 'none' && style.inset === '0px',
  );
  for (const layer of layers) layer.hidden = true;
  const { violations } = await axe.run({ resultTypes: ['violations'], iframes: false, elementRef: true });
  for (const layer of layers) layer.hidden = false;

  // It also overlooks some gradients, and then measures against the colour behind them.
  const pictures = [...document.body.querySelectorAll('*')]
    .filter((element) => element.matches('svg') || getComputedStyle(element).backgroundImage !== 'none')
    .map((element) => element.getBoundingClientRect());
  function isOnPicture(element?: Element) {
    const box = element?.getBoundingClientRect();
    return pictures.some(
      ({ left, top, right, bottom }) =>
        box && left <= box.left && top <= box.top && right >= box.right && bottom >= box.bottom,
    );
  }

  return violations
    .filter(({ impact }) => impact === 'serious' || impact === 'critical')
    .flatMap(({ id, nodes }) =>
      nodes
        .filter(({ element }) => id !== 'color-contrast' || !isOnPicture(element))
        .slice(0, 3)
        .map(({ html, failureSummary = '' }) => {
          const element = html.replace(/ (class|style)="[^"]*"/g, '').slice(0, 200);
          return `axe ${id}: ${element} ${failureSummary.replace(/\s+/g, ' ').slice(0, 260)}`;
        }),
    );
}

async function findBarriers(page: Page): Promise<string[]> {
  if (!(await page.evaluate(() => 'axe' in globalThis))) await page.evaluate(axe.source);
  return page.evaluate(runAxe);
}

/** All that is wrong with what the page shows now, and with what the app has logged so far. */
export async function inspectPage(page: Page) {
  const { texts, cut, testIds, outbox } = await page.evaluate(readScreen);
  const shown = [
    ...FAILURE_PAGES.filter((id) => testIds.includes(id)).map((id) => `The page ${id} shows.`),
    ...unfinishedTexts(texts),
    ...cut.slice(0, MOST_CUT).map((text) => `Reaches over the side: ${text}`),
    ...(await findBarriers(page)),
  ];
  return { shown, logged: loggedProblems(JSON.parse(outbox)) };
}
