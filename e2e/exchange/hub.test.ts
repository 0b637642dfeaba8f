/*
 * Walks through the exchange hub in a browser, in three journeys that all run as the customer
 * 'ada' and begin by clicking the entrance that findExchangeEntrance returns. One places a
 * recurring order while an answer gets lost, then cancels it; one sets an alert and removes two;
 * one saves and deletes a rate, then drags a currency. Each step starts from the screen the step
 * before it left open, so their order matters.
 */
import assert from 'node:assert/strict';
import { expect, type Page } from '@playwright/test';
import { button, press, see } from '../support/controls.ts';
import { findExchangeEntrance } from '../support/hubs.ts';
import { journey } from '../support/phone.ts';

const openHub = async (page: Page) => (await findExchangeEntrance(page)).click();

/**
 * Presses the two buttons that end both the order form and the alert form. Cancelling an order has
 * no Review step, so that journey presses Confirm by itself.
 */
async function confirm(page: Page) {
  await button(page, 'Review').click();
  await button(page, 'Confirm').click();
}

journey(
  'a recurring order is placed once over a lost answer, and cancelled',
  { customer: 'ada' },
  async ({ page, practice }) => {
    await openHub(page);
    await button(page, 'Recurring').click();
    await page.getByRole('textbox', { name: 'You buy' }).fill('200');
    await press(page, /Order expiry/);
    await page.getByText('On a date').click();
    await button(page, 'Apply').click();
    // The fault has to be registered before confirm sends the order, or the answer would arrive as
    // usual.
    await practice.addFault({ kind: 'lost', operation: 'CreateRecurringOrder' });
    await confirm(page);
    await see(page, 'Recurring order set up');
    await button(page, 'Done').click();

    const orders = page.getByRole('region', { name: 'Recurring orders' }).getByRole('listitem');
    // A count of one rules out both a missing order and a second one from a repeated request. The
    // click below needs it too, since a Playwright locator must match a single element to be
    // clicked.
    await expect(orders).toHaveCount(1);
    await orders.click();
    await button(page, 'Cancel order').click();
    await button(page, 'Confirm').click();
    await see(page, 'We’ve received your cancellation');
    await button(page, 'Done').click();
    await see(page, 'Cancelled');
  },
);

journey('an alert is set and others are removed', { customer: 'ada' }, async ({ page }) => {
  await openHub(page);
  await button(page, 'Alerts').click();
  await button(page, 'New alert').click();
  await button(page, 'Next').click();
  await press(page, /Alert type/);
  await page.getByRole('radio', { name: /Change since you set it/ }).click();
  await page.getByRole('textbox', { name: /^Percentage/ }).fill('1.5');
  await confirm(page);
  await see(page, 'Alert set');
  await button(page, 'Done').click();

  await see(page, '+1.5%');
  await button(page, 'See all').click();
  await button(page, 'Edit').click();
  await page.getByRole('checkbox', { name: /JPY/ }).click();
  await page.getByRole('checkbox', { name: /GBP/ }).click();
  // The number in the label is part of the match, so this button is found only once both ticks
  // have counted.
  await button(page, 'Remove (2)').click();
  await button(page, 'Edit').click();
  await expect(page.getByRole('checkbox')).toHaveCount(2);
});

journey('a rate is saved and deleted, and currencies are dragged into order', { customer: 'ada' }, async ({ page }) => {
  await openHub(page);
  await button(page, 'Add rate').click();
  await button(page, 'Save rate').click();
  await button(page, 'Done').click();
  const saved = page.getByRole('region', { name: 'Saved rates' });
  await expect(saved).toContainText('7.7825 HKD');
  await button(saved, 'Edit').click();
  await button(page, 'Remove USD/HKD').click();
  await press(page, /Delete/);
  await see(page, 'No saved rates');
  await button(page, 'Back').click();

  await press(page, /Your currencies/);
  await button(page, 'Edit').click();
  const handles = page.getByRole('button', { name: /^Move / });
  // Read before the drag, because `handles` is looked up afresh at each use: after the drop,
  // first() is whichever handle is then on top.
  const first = await handles.first().getAttribute('aria-label');
  await handles.first().hover();
  const box = await handles.first().boundingBox();
  // Both calls can give null, and the lines below need real values.
  assert.ok(first && box);
  await page.mouse.down();
  // hover() has already put the pointer on the middle of the handle. The drag ends 95 pixels below
  // that point, in eight steps, so the page gets a series of moves and not one jump. A 24 by 24
  // handle at (300, 200) is dropped at (312, 307).
  await page.mouse.move(box.x + box.width / 2, box.y + box.height / 2 + 95, { steps: 8 });
  await page.mouse.up();
  await see(page, 'My own');
  // The handle that was on top must now be second, so the drag moved it by exactly one place.
  await expect(handles.nth(1)).toHaveAttribute('aria-label', first);
});
