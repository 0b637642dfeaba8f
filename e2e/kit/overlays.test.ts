/*
 * Opens drawers, alerts and menus in the gallery and checks how they move, how they are dismissed
 * and where the focus goes. Drawers are measured by the top of their handle, after hovering over
 * it has shown that they stand still. Closing is animated, so a test waits for the dialogs to be
 * gone before it looks at what lies beneath.
 */
import assert from 'node:assert/strict';
import type { Locator, Page } from '@playwright/test';
import { tapBeside } from '../support/controls.ts';
import { journey } from '../support/phone.ts';
import { eventually } from './specimen.ts';

const gallery = { build: 'gallery', path: '/?section=Overlays' } as const;

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const dialog = (page: Page, name: string) => page.getByRole('dialog', { name, exact: true });
const allGone = (page: Page) => page.waitForFunction(() => !document.querySelector('[role=dialog]'));
/**
 * Combines the target with whatever has the focus, and waits until they are the same element. This
 * allows for focus that is handed over only after an animation.
 */
const focusOn = (target: Locator) => target.and(target.page().locator(':focus')).waitFor();

const handleOf = (drawer: Locator) => drawer.getByTestId('KRVDrawerDragArea');
/**
 * A missing handle gives NaN, which is not greater than any number, so a comparison with it fails
 * instead of passing by chance.
 */
const topOf = async (drawer: Locator) => (await handleOf(drawer).boundingBox())?.y ?? Number.NaN;
const comesToRestAt = (drawer: Locator, top: number) => eventually(() => topOf(drawer), top);

/** Where a drawer stands that has come in: the pointer waits until its handle is still. */
async function restingTop(drawer: Locator): Promise<number> {
  await handleOf(drawer).hover();
  return topOf(drawer);
}

/**
 * Drags by the handle in the middle of the sheet and lets go only after whileHeld is done, so that
 * a caller can measure the sheet while it is held.
 */
async function dragDown(drawer: Locator, distance: number, whileHeld?: () => Promise<void>) {
  const { mouse } = drawer.page();
  const start = (await restingTop(drawer)) + 20;
  await mouse.move(200, start);
  await mouse.down();
  await mouse.move(200, start + distance, { steps: 12 });
  // A finger that has stopped is no flick.
  for (const wobble of [1, 0]) {
    await drawer.page().waitForTimeout(150);
    await mouse.move(200 + wobble, start + distance);
  }
  await whileHeld?.();
  await mouse.up();
}

journey('a drawer follows a drag, returns after a short one and closes after a long one', gallery, async ({ page }) => {
  await button(page, 'Form drawer').click();
  const drawer = dialog(page, 'Nickname');
  const top = await restingTop(drawer);

  await dragDown(drawer, 60, async () => {
    // Half of the 60 pixels is enough here, since the sheet need not keep up with the pointer
    // exactly.
    assert.ok((await topOf(drawer)) > top + 30, 'the sheet follows the pointer');
  });
  await comesToRestAt(drawer, top);

  await dragDown(drawer, 220);
  await allGone(page);

  // Opening it again at the same height shows that the long drag has left no offset behind.
  await button(page, 'Form drawer').click();
  await comesToRestAt(drawer, top);
});

journey('a drawer whose owner keeps it open comes back up', gallery, async ({ page }) => {
  await button(page, 'Drawer that stays').click();
  const drawer = dialog(page, 'Choose first');
  const top = await restingTop(drawer);

  // The drawer is let go well below its place, but its owner does not close it, so it has to
  // return and not stay where it was dropped.
  await dragDown(drawer, 130);
  await comesToRestAt(drawer, top);
});

journey('stacked drawers close one at a time and hand the focus back', gallery, async ({ page }) => {
  await button(page, 'Form drawer').click();

  // Three ways to dismiss the top drawer: the Escape key, the browser's way back, and a tap
  // outside the sheet. Each may close that drawer only, because the loop goes on from the one
  // below.
  const closers = [
    () => page.keyboard.press('Escape'),
    () => page.evaluate(() => history.back()),
    () => tapBeside(page, 200, 40),
  ];
  for (const close of closers) {
    await button(page, 'Second drawer').click();
    await dialog(page, 'About nicknames').waitFor();
    assert.equal(await page.getByRole('dialog').count(), 1, 'what lies beneath is hidden from screen readers');
    assert.equal(await button(page, 'Form drawer').count(), 0);

    await close();
    // Waits for the text to leave the page, since the role lookup would already miss a drawer that
    // is merely hidden.
    await page.getByText('About nicknames').waitFor({ state: 'detached' });
    await focusOn(button(page, 'Second drawer'));
  }

  await page.keyboard.press('Escape');
  await allGone(page);
  await focusOn(button(page, 'Form drawer'));
});

journey('a code is typed anew after an alert that opened while a wait was leaving', gallery, async ({ page }) => {
  const field = page.getByRole('textbox', { name: 'A code that fails' });
  await field.click();
  // The second code is typed without clicking the field again, so it arrives only if the alert has
  // given the focus back. The field must also take a full new code after the first one failed.
  for (const code of ['123456', '654321']) {
    await page.keyboard.type(code);
    await button(page, 'Got it').click();
    await allGone(page);
    await focusOn(field);
  }
});

journey('a form in a drawer keeps its cursor, its screen and the focus', gallery, async ({ page }) => {
  await button(page, 'Form drawer').click();
  const field = page.getByRole('textbox', { name: 'Name' });
  await focusOn(field);
  await page.getByText('Opened from Gallery').waitFor();

  // The letters go in between W and g. A cursor that jumped to the end after each change would
  // give Wign instead of Wing.
  await page.keyboard.type('Wg');
  await page.keyboard.press('ArrowLeft');
  await page.keyboard.type('in');
  assert.equal(await field.inputValue(), 'Wing');

  // Tab runs through the drawer's buttons in this order, and Shift+Tab goes back from Close to
  // Copy, so Enter presses Copy.
  for (const next of ['Second drawer', 'Copy', 'Close']) {
    await page.keyboard.press('Tab');
    await focusOn(button(page, next));
  }
  await page.keyboard.press('Shift+Tab');
  await focusOn(button(page, 'Copy'));

  await page.keyboard.press('Enter');
  await dialog(page, 'Nickname').getByText('Copied').waitFor();
  assert.equal(await page.evaluate(() => navigator.clipboard.readText()), 'Wing');
});

journey('terms are agreed to only after scrolling to their end, each time', gallery, async ({ page }) => {
  const byWheel = async () => {
    await page.mouse.move(200, 400);
    await page.mouse.wheel(0, 3000);
  };
  // Two Tabs move the focus from the opened drawer to the scrolling text, where End takes effect.
  const byKeyboard = async () => {
    for (const key of ['Tab', 'Tab', 'End']) await page.keyboard.press(key);
  };

  // The drawer is opened anew for each way of scrolling, and the button must be disabled again the
  // second time: having read the terms once does not count for later.
  for (const scrollToEnd of [byWheel, byKeyboard]) {
    await button(page, 'Terms drawer').click();
    // The height is not needed here; the call makes sure the drawer has arrived before anything is
    // scrolled.
    await restingTop(dialog(page, 'Terms and conditions'));
    assert.ok(await button(page, 'Scroll to continue').isDisabled());

    await scrollToEnd();
    await button(page, 'I agree').click();
    await allGone(page);
  }
});

journey('a busy menu takes no dismissal', { ...gallery, reducedMotion: true }, async ({ page }) => {
  await button(page, 'Light menu').click();
  // Confirm makes the menu busy. The tap and Escape that follow must both be ignored, which shows
  // in Cancel still being there to press.
  await button(page, 'Confirm').click();
  await tapBeside(page, 200, 40);
  await page.keyboard.press('Escape');

  await button(page, 'Cancel').click();
  await allGone(page);
});
