import type { Page } from 'playwright-core';
import { button } from './controls.ts';

/** From the home screen. The note about paying from credit, which comes once on a phone, is closed when it shows. */
export async function findTransferEntrance(page: Page) {
  const note = page.getByRole('dialog', { name: 'Transfer with Kiv Credit' });
  await page.removeLocatorHandler(note);
  await page.addLocatorHandler(note, () => button(note, 'Got it').click());
  await button(page, 'Actions').click();
  return page.getByRole('dialog').getByRole('button', { name: 'Transfer' });
}

export async function openTransferHub(page: Page) {
  await (await findTransferEntrance(page)).click();
  await page.getByTestId('HubPayees').waitFor();
}

export async function findRemitEntrance(page: Page) {
  await openTransferHub(page);
  return button(page, 'Send money abroad');
}
