import axe from 'axe-core';
import type { Page } from 'playwright-core';
import { FAILURE_PAGES, loggedProblems, unfinishedTexts } from './findings.ts';

/** Runs in the page. What lies wholly outside waits to slide in; what scrolls sideways may be cut. */
function readScreen() {
  const width = document.documentElement.clientWidth;
  const shown = [...document.body.querySelectorAll('*')].filter((element) =>
    element.checkVisibility({ opacityProperty: true, visibilityProperty: true }),
  );
  const ownText = (element: Element) =>
    [...element.childNodes].flatMap((node) => (node instanceof Text ? node.data : [])).join('');
  const scrollsSideways = (element: Element | null): boolean =>
    element !== null &&
    (['auto', 'scroll'].includes(getComputedStyle(element).overflowX) || scrollsSideways(element.parentElement));
  const isCut = (element: Element) => {
    const { left, right } = element.getBoundingClientRect();
    return ((left < -1 && right > 1) || (left < width - 1 && right > width + 1)) && !scrollsSideways(element);
  };

  const cut = shown
    .filter((element) => (ownText(element).trim() || element.matches('input, button')) && isCut(element))
    .map((element) => element.textContent?.slice(0, 60) || element.ariaLabel);
  return {
    texts: shown.flatMap((element) => [
      ownText(element),
      element.ariaLabel ?? '',
      element.getAttribute('placeholder') ?? '',
    ]),
    cut: document.documentElement.scrollWidth > width ? ['the page itself', ...cut] : cut,
    testIds: shown.flatMap((element) => element.getAttribute('data-testid') ?? []),
    outbox: JSON.stringify(globalThis.kivOutbox ?? []),
  };
}

async function findBarriers(page: Page): Promise<string[]> {
  if (!(await page.evaluate(() => 'axe' in globalThis))) await page.evaluate(axe.source);
  const rules = axe.getRules(['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'best-practice']).map(({ ruleId }) => ruleId);
  const options: axe.RunOptions = { runOnly: rules, resultTypes: ['violations'], iframes: false };
  const violations = await page.evaluate<axe.Result[]>(
    `axe.run(${JSON.stringify(options)}).then(({ violations }) => violations)`,
  );
  return violations
    .filter(({ impact }) => impact === 'serious' || impact === 'critical')
    .flatMap(({ id, nodes }) =>
      nodes.slice(0, 3).map(({ html, failureSummary = '' }) => {
        const element = html.replace(/ (class|style)="[^"]*"/g, '').slice(0, 200);
        return `axe ${id}: ${element} ${failureSummary.replace(/\s+/g, ' ').slice(0, 260)}`;
      }),
    );
}

/** All that is wrong with what the page shows now, and with what the app has logged so far. */
export async function inspectPage(page: Page) {
  const { texts, cut, testIds, outbox } = await page.evaluate(readScreen);
  const shown = [
    ...FAILURE_PAGES.filter((id) => testIds.includes(id)).map((id) => `The page ${id} shows.`),
    ...unfinishedTexts(texts),
    ...cut.map((text) => `Reaches over the side: ${text}`),
    ...(await findBarriers(page)),
  ];
  return { shown, logged: loggedProblems(JSON.parse(outbox)) };
}
