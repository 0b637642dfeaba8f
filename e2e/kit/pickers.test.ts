/*
 * Picks dates, options, filters and amounts in the gallery and compares what each specimen
 * reports. The calendar tests fix the clock before the page loads, because the days on offer
 * depend on it. Dates are reported as the instant at which the day starts in Hong Kong, so in UTC
 * they read 16:00 on the day before.
 */
import assert from 'node:assert/strict';
import type { Page } from '@playwright/test';
import { journey } from '../support/phone.ts';
import { eventually, press, specimen } from './specimen.ts';

const gallery = { build: 'gallery', path: '/?section=Pickers' } as const;

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const closed = (page: Page) => page.getByRole('dialog').waitFor({ state: 'detached' });

/** New Year's Day in Hong Kong, and still the old year on the phone. */
async function openOnNewYear(page: Page) {
  // This is 23:00 UTC on 31 December, which is 18:00 in New York. The clock is set before the page
  // is opened, and callers pass a null path so that this function does the loading.
  await page.clock.setFixedTime(new Date('2027-01-01T07:00:00+08:00'));
  await page.goto(gallery.path);
}

journey('a phone in New York is offered Hong Kong days', { ...gallery, path: null }, async ({ page }) => {
  await openOnNewYear(page);
  const { reports } = specimen(page, 'DateInput');
  await button(page, 'When').click();
  await page.getByRole('heading', { name: 'January 2027' }).waitFor();
  assert.ok(await button(page, 'Previous month').isDisabled());
  // 3 January 2027 is a Sunday and cannot be chosen, which matters for the arrow keys below.
  assert.ok(await button(page, '3 Jan 2027').isDisabled());
  await button(page, '1 Jan 2027').click();
  await reports('2026-12-31T16:00:00.000Z');
  await closed(page);

  await button(page, 'When, Now').click();
  await button(page, '1 Jan 2027').focus();
  // Two presses go from 1 to 2 January and then over the disabled 3rd to the 4th.
  await press(page, 'ArrowRight', 'ArrowRight');
  await eventually(() => page.locator(':focus').getAttribute('aria-label'), '4 Jan 2027');
  // PageDown moves to 4 February, and a week further would be the 11th, which is disabled. The
  // focus stops at the 10th instead, as the reported instant shows.
  await press(page, 'PageDown', 'ArrowDown');
  assert.ok(await button(page, '11 Feb 2027').isDisabled());
  await press(page, 'Enter');
  await reports('2027-02-09T16:00:00.000Z');
  await closed(page);

  // Clearing reports undefined and must not open the calendar as a side effect.
  await button(page, 'Clear When').click();
  await reports(undefined);
  assert.equal(await page.getByRole('dialog').count(), 0);
});

journey(
  'a birthday is found by year and month, and a period in either order',
  { ...gallery, path: null },
  async ({ page }) => {
    await openOnNewYear(page);
    await button(page, 'Date of birth').click();
    await button(page, 'Year, 2027').click();
    // 2016 is a leap year, so the 29 February chosen below exists. The list of years has to be
    // gone before the month is pressed.
    await page.getByRole('radio', { name: '2016' }).click();
    await page.getByRole('radio', { name: '2016' }).waitFor({ state: 'detached' });
    await button(page, 'Month, Jan').click();
    await page.getByRole('radio', { name: 'Feb' }).click();
    await button(page, '29 Feb 2016').click();
    await specimen(page, 'DateInputV2').reports('2016-02-28T16:00:00.000Z');
    await closed(page);

    await button(page, 'Period').click();
    assert.ok(await button(page, 'Apply dates').isDisabled());
    // The later day is picked first and the earlier one second, yet the period is reported from 30
    // December to 5 January.
    await button(page, '5 Jan 2027').click();
    await button(page, 'Previous month').click();
    await button(page, '30 Dec 2026').click();
    await button(page, 'Apply dates').click();
    await specimen(page, 'CalendarModal').reports(['2026-12-29T16:00:00.000Z', '2027-01-04T16:00:00.000Z']);
  },
);

journey('options are picked, stepped through and searched', gallery, async ({ page }) => {
  await button(page, 'Frequency').press('Enter');
  assert.ok(await page.getByRole('radio', { name: 'Daily' }).isDisabled());
  await page.getByRole('radio', { name: 'Weekly' }).press('Space');
  await closed(page);
  await button(page, 'Frequency, Weekly').waitFor();

  await button(page, 'Increase Subscription').click();
  await button(page, 'Subscription, 1000 shares').click();
  // 5,000 shares is the upper end, so the button for more is disabled once it is confirmed.
  await page.getByRole('radio', { name: '5000 shares' }).click();
  await button(page, 'Confirm').click();
  await closed(page);
  assert.ok(await button(page, 'Increase Subscription').isDisabled());

  await button(page, 'Address').click();
  await page.getByRole('searchbox').waitFor();
  assert.ok((await page.getByRole('radio').count()) < 1000, 'a long list is not drawn whole');
  // The search field takes the typing without a click, and the words match although the address
  // has them the other way round.
  await page.keyboard.type('nathan 987');
  await page.getByRole('radio', { name: /^987 Nathan Road/ }).click();
  await button(page, 'Address, 987 Nathan Road').waitFor();
});

journey('a filter forgets ticks that were not applied', gallery, async ({ page }) => {
  const box = (name: string) => page.getByRole('checkbox', { name });
  await button(page, 'Filter').click();
  await box('Peak Cycles').click();
  // Escape closes the drawer without applying, so the tick on Peak Cycles is dropped. The final
  // report has only tea next to books, which was already ticked.
  await press(page, 'Escape');
  await closed(page);

  await button(page, 'Filter').click();
  await page.getByRole('searchbox').fill('tea');
  await box('Lantern Tea House').click();
  await button(page, 'Apply').click();
  await specimen(page, 'CheckboxGroupDrawer').reports(['books', 'tea']);
});

journey('the calculator takes its keypad and the keyboard, and keeps to the maximum', gallery, async ({ page }) => {
  const { reports } = specimen(page, 'CalculatorInput');
  await button(page, 'Amount').click();
  await page.getByTestId('CalculatorResult').waitFor();
  await page.keyboard.type('1200+350.19');
  // Backspace takes off the last 9, which leaves 1200+350.1, and Enter confirms 1550.1.
  await press(page, 'Backspace', 'Enter');
  await reports(1550.1);
  await closed(page);

  await page.getByRole('button', { name: /^Amount, 1,550.10/ }).click();
  // 1,550.10 times 99 is 153,459.90, far above the maximum of 42,180.25, so Done is disabled until
  // the maximum is taken instead.
  for (const key of ['Times', '9', '9']) await button(page, key).click();
  assert.ok(await button(page, 'Done').isDisabled());
  await button(page, 'Use maximum').click();
  await button(page, 'Done').click();
  await reports(42180.25);
});
