import type { Page } from 'playwright-core';
import { button } from './controls.ts';

/** From the home screen. The note about paying from credit, which comes once on a phone, is left out. */
export async function openTransferHub(page: Page) {
  await page.addLocatorHandler(page.getByRole('dialog', { name: 'Transfer with Kiv Credit' }), (note) =>
    button(note, 'Got it').click(),
  );
  await button(page, 'Actions').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Transfer' }).click();
  await page.getByTestId('HubPayees').waitFor();
}
