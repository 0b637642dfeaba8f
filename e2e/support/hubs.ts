import type { Page } from '@playwright/test';
import { button } from './controls.ts';

// Each begins on the home screen, and finds the control that opens a hub.

/** The note about paying from credit, which comes once on a phone. */
export const transferNote = (page: Page) => page.getByRole('dialog', { name: 'Transfer with Kiv Credit' });

/** The hub's note is closed when it shows. */
export async function findTransferEntrance(page: Page) {
  const note = transferNote(page);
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

/** The note about paying bills, which comes once on a phone, is left out. */
export async function findBillsEntrance(page: Page) {
  await page.addLocatorHandler(page.getByRole('dialog', { name: 'Before you pay a bill' }), (note) =>
    button(note, 'Got it').click(),
  );
  await button(page, 'Actions').click();
  return page.getByRole('dialog').getByRole('button', { name: 'Pay a bill' });
}

export async function findExchangeEntrance(page: Page) {
  await button(page, 'Actions').click();
  return page.getByRole('dialog').getByRole('button', { name: /exchange/i });
}

export async function findBorrowingEntrance(page: Page) {
  await button(page, 'More').click();
  return button(page, 'Borrow');
}

/** The investments stand among the customer's accounts. */
export const findInvestingEntrance = async (page: Page) => page.getByRole('button', { name: /^Investments/ });

export async function findInsuranceEntrance(page: Page) {
  await button(page, 'More').click();
  return button(page, 'Overview');
}
