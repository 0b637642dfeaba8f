/*
 * Attaches a small generated PDF as one paper under a named proof, then submits what has been
 * added.
 */
import type { Page } from '@playwright/test';
import { button, press, see } from './controls.ts';

export async function addDocument(page: Page, proof: string, paper: string, name: string) {
  await button(page.getByRole('group', { name: proof }), 'Choose a document').click();
  await page.getByText(paper, { exact: true }).click();
  await press(page, 'Add this document');
  // Listening starts before the click, because a chooser that opened earlier would be missed.
  const chooser = page.waitForEvent('filechooser');
  await page.getByText('Choose a file').click();
  await (await chooser).setFiles({ name, mimeType: 'application/pdf', buffer: Buffer.from(`%PDF ${name}`) });
  await see(page, name);
}

export async function submitDocuments(page: Page) {
  await press(page, 'Submit documents');
  // The exact name keeps this from matching "Submit documents" too.
  await button(page, 'Submit').click();
}
