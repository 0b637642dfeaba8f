import type { Page } from '@playwright/test';
import { button, see } from '../support/controls.ts';
import type { Phone } from '../support/stage.ts';

/** Presses the step's button, and waits for the step with this title. */
export async function goOnTo(page: Page, title: string, label: string | RegExp = /^(Next|Update)$/) {
  await page.getByRole('button', { name: label }).click();
  await page.getByRole('heading', { name: title }).waitFor();
}

/** Opens the picker whose label starts so, searches if there is a text, and takes an option. */
export async function choose(page: Page, field: string, option: string | RegExp, searchText?: string) {
  await page
    .getByRole('button', { name: new RegExp(`^${field}`) })
    .last()
    .click();
  const drawer = page.getByRole('dialog');
  if (searchText) await drawer.getByRole('searchbox').fill(searchText);
  await drawer.getByRole('radio', { name: option }).first().click();
  await drawer.waitFor({ state: 'detached' });
}

export const tick = (page: Page, name: string) => page.getByRole('checkbox', { name, exact: true }).click();

export async function pickTravelRecord(page: Page) {
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Upload PDF').click();
  await (await chooser).setFiles({ name: 'record.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF-1.4') });
  await see(page, 'Checking your travel record');
}

/** Needs the option `clock`. */
export async function uploadTravelRecord({ page, passTimeUntil }: Phone) {
  await pickTravelRecord(page);
  await passTimeUntil(page.getByText('Travel record accepted'));
  await button(page, 'Next').click();
}

/** The shortest way from the name on the card to the step after the expected transactions. */
export async function answerQuestions(page: Page, { isMainland = false } = {}) {
  await see(page, 'Your name on the card');
  await goOnTo(page, 'Where do you live?');
  if (isMainland) {
    await choose(page, 'Province', 'Guangdong');
    await choose(page, 'City', 'Shenzhen');
    await page.getByLabel('Address', { exact: true }).fill('南山區科苑路66號1203室');
    await page.getByLabel('Postal code').fill('518057');
  } else {
    await choose(page, 'Building, estate or street', 'Lotus Building', 'lotus');
    await page.getByLabel('Flat').fill('C');
    await page.getByLabel('Floor').fill('9');
  }

  await goOnTo(page, 'Where are you from?');
  const home = isMainland ? /China/ : /Hong Kong/;
  await choose(page, 'Country or region of birth', home);
  await choose(page, 'Nationality', home);
  await choose(page, 'Are you a US person', 'No');
  await goOnTo(page, 'Where are you a tax resident?');

  await goOnTo(page, 'What do you do?');
  if (isMainland) {
    await choose(page, 'Employment status', 'Retired');
    await goOnTo(page, 'What do you live on?');
    await tick(page, 'Pension');
  } else {
    await choose(page, 'Employment status', 'Employed full-time');
    await choose(page, 'Industry', 'Education');
    await page.getByLabel('Company or employer').fill('Harbour School');
    await page.getByLabel('Average monthly income').fill('25000');
  }

  await goOnTo(page, 'Where will your money come from?');
  await tick(page, 'Savings');
  await goOnTo(page, 'What will you use Kiv for?');
  await tick(page, 'Saving');
  await goOnTo(page, 'How busy will your account be?');
  await choose(page, 'Money in and out', 'Under 50,000');
  await choose(page, 'Transactions each month', 'Up to 10');
  await button(page, 'Next').click();
}
