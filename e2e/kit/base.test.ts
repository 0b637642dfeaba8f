/*
 * Checks the groundwork of the component gallery in a real browser: fonts, buttons, bars, pull to
 * refresh and the page template with a footer. Each journey opens one gallery section and measures
 * boxes, reads counters that the specimens print, or sends keys, wheel and touches. Counters add
 * up within a journey, so each expected number includes the presses or refreshes before it.
 */
import assert from 'node:assert/strict';
import type { Locator } from '@playwright/test';
import { journey } from '../support/phone.ts';
import { watchActivity } from '../support/watchActivity.ts';
import { eventually } from './specimen.ts';

/**
 * The tall window lets more of a section fit without scrolling, which keeps the measured positions
 * on screen.
 */
const section = (name: string) => ({ build: 'gallery', path: `/?section=${name}`, height: 2400 }) as const;

/**
 * An element that is not visible has no box, so the assertion stops here instead of letting the
 * arithmetic fail later.
 */
async function boxOf(element: Locator) {
  const box = await element.boundingBox();
  assert.ok(box);
  return box;
}

/**
 * Sets the position directly, without wheel or touch, so that getting a list into place cannot
 * itself count as a pull.
 */
const scrollTo = (view: Locator, top: number) =>
  view.evaluate((element, offset) => {
    element.scrollTop = offset;
  }, top);

journey(
  'the fonts arrive, and an amount shrinks to fit a narrow phone',
  { ...section('Foundations'), width: 320 },
  async ({ page }) => {
    await page.getByTestId('fitted').waitFor();
    // Runs inside the page and is repeated until the faces are loaded. A face is listed as soon as
    // it is declared, so its status has to be checked too.
    await page.waitForFunction(() => {
      const loaded = [...document.fonts]
        .filter(({ status }) => status === 'loaded')
        .map(({ family, weight }) => `${family} ${weight}`);
      return ['Figtree 400', 'Figtree 700', 'icomoon 400'].every((face) => loaded.includes(face));
    });
    await page.waitForFunction(() => {
      const amount = document.querySelector('[data-testid=fitted]');
      // The text fits once its content is no wider than its box. While the element is missing the
      // result is falsy and the wait goes on.
      return amount && amount.scrollWidth <= amount.clientWidth;
    });
  },
);

journey(
  'buttons answer the keyboard, show its focus and are 44 points to the finger',
  section('Buttons'),
  async ({ page }) => {
    const expectPresses = (count: number) =>
      page.getByTestId('presses').getByText(String(count), { exact: true }).waitFor();
    const first = page.getByRole('button', { name: 'Continue' }).first();
    await first.waitFor();

    // Focus has to come from the keyboard, since browsers may not show a focus ring after a
    // pointer press.
    await page.keyboard.press('Tab');
    assert.equal(await first.evaluate((button) => getComputedStyle(button).outlineStyle), 'solid');
    await page.keyboard.press('Enter');
    await page.keyboard.press('Space');
    await expectPresses(2);

    // Forced clicks skip Playwright's wait for an enabled button. Neither may count: the total is
    // 2 before them and 3 after the one press that follows.
    await page.getByRole('button', { name: 'Confirm' }).first().click({ force: true });
    await page.getByRole('button', { name: 'Not available' }).first().click({ force: true });

    const glyph = await boxOf(page.getByRole('button', { name: 'Close' }));
    // The press lands 20 to the left of and 20 below the centre of the glyph. A target of 44
    // reaches 22 each way, so this is just inside it, even where the glyph itself is smaller.
    await page.mouse.click(glyph.x + glyph.width / 2 - 20, glyph.y + glyph.height / 2 + 20);
    await expectPresses(3);
  },
);

journey('a title stays centred, and only the layer that shows can be reached', section('Bars'), async ({ page }) => {
  const titles = page.getByTestId('TopNavBar').getByRole('heading');
  await titles.first().waitFor();
  for (const title of await titles.all()) {
    const { x, width } = await boxOf(title);
    // 195 is the middle of a phone 390 wide; one pixel is allowed for rounding.
    assert.ok(Math.abs(x + width / 2 - 195) <= 1);
  }
  // Lookups by role skip elements hidden from assistive technology, so one button means that the
  // other layer is out of reach and not merely transparent.
  assert.equal(await page.getByTestId('AnimatedBackgroundTopNavBar').getByRole('button').count(), 1);

  const layers = page.getByTestId('Floating layers');
  const [close, back] = [layers.getByRole('button', { name: 'Close' }), layers.getByRole('button', { name: 'Back' })];
  await close.click();
  assert.equal(await back.count(), 0);

  // Scrolling the page brings the other layer forward, and with it Back takes the place of Close.
  await scrollTo(page.getByTestId('floating page'), 80);
  await back.click();
  await close.waitFor({ state: 'hidden' });
});

journey(
  'a page refreshes by finger, wheel and keyboard, but not while it scrolls back up',
  { ...section('Bars'), hasTouch: true },
  async ({ page, context }) => {
    const list = page.getByTestId('refreshed list');
    await list.waitFor();
    // Starts watching before the first pull, so that settle can later tell when whatever the pulls
    // set off has come to rest.
    const settle = watchActivity(page);
    const { x, y } = await boxOf(list);
    // Waits for the spinner to go as well as for the count, because the next gesture should meet a
    // list that is no longer refreshing.
    const expectRefreshes = async (count: number) => {
      await list.getByText(`Refreshes: ${count}`).waitFor();
      await page.getByTestId('PullToRefresh').getByRole('progressbar').waitFor({ state: 'hidden' });
    };
    // Raw touch events go through the DevTools protocol, which lets a finger be held and moved in
    // stages.
    const touchScreen = await context.newCDPSession(page);
    const pull = async (distance: number) => {
      const at = (down: number) => [{ x: x + 100, y: y + 20 + down }];
      await touchScreen.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: at(0) });
      // A pull of 140 moves through 42, 84 and 140, so the page sees a movement and not a single
      // jump.
      for (const share of [0.3, 0.6, 1])
        await touchScreen.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints: at(distance * share) });
      await touchScreen.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
    };

    // Two pulls that must not refresh: one of 40 is too short, and one of 140 starts with the list
    // scrolled down by 30.
    await pull(40);
    await scrollTo(list, 30);
    await pull(140);
    // A count of 0 is already on screen, so checking it at once would prove nothing. Waiting for
    // quiet first gives a wrong refresh the time to appear.
    await settle();
    await expectRefreshes(0);

    await scrollTo(list, 0);
    await pull(140);
    await expectRefreshes(1);

    await list.hover();
    await page.mouse.wheel(0, -500);
    await expectRefreshes(2);

    await page.getByRole('button', { name: 'Refresh' }).press('Enter');
    await expectRefreshes(3);
  },
);

journey(
  'the footer never hides the focused input, and an error knows when the phone is offline',
  section('Templates'),
  async ({ page, context }) => {
    const form = page.getByTestId('UserInputTemplate, long');
    const note = form.getByRole('textbox', { name: 'Note' });
    // Keeps the browser from scrolling the field into view by itself, so that it is the template
    // that has to bring it above the footer.
    await note.evaluate((input) => input.focus({ preventScroll: true }));
    await eventually(async () => {
      const [field, footer] = [await boxOf(note), await boxOf(form.getByText('No fee'))];
      return field.y + field.height < footer.y;
    }, true);

    await context.setOffline(true);
    await page.getByRole('alert').getByText('You’re offline').waitFor();
  },
);
