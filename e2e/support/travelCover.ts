import type { Page } from '@playwright/test';
import { button } from './controls.ts';

export const pickDay = (page: Page, day: number) =>
  page.getByRole('button', { name: new RegExp(`^${day} \\w+ \\d{4}$`) }).click();

/** Makes the customer the first traveller. */
export async function nameMyself(page: Page) {
  await page
    .getByRole('button', { name: /Tap to add their details/ })
    .first()
    .click();
  await page.getByRole('switch', { name: 'This traveller is me' }).click();
  await button(page, 'Confirm').click();
}
