import type { Page } from 'playwright-core';
import { button } from './controls.ts';

/** From the home screen. The note about paying bills, which comes once on a phone, is left out. */
export async function findBillsEntrance(page: Page) {
  await page.addLocatorHandler(page.getByRole('dialog', { name: 'Before you pay a bill' }), (note) =>
    button(note, 'Got it').click(),
  );
  await button(page, 'Actions').click();
  return page.getByRole('dialog').getByRole('button', { name: 'Pay a bill' });
}
