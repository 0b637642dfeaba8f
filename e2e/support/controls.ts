import { expect, type Locator, type Page } from '@playwright/test';
import { PATIENCE_MS } from './patience.ts';

type Name = string | RegExp;

/** The button of exactly this name. */
export const button = (within: Page | Locator, name: Name) => within.getByRole('button', { name, exact: true });

/** Presses the one button that has this in its name. */
export const press = (page: Page, name: Name) => page.getByRole('button', { name }).click();

/** Picks the one option that has this in its name. */
export const pick = (page: Page, name: Name) => page.getByRole('radio', { name }).click();

export const see = (page: Page, text: Name) => page.getByText(text).filter({ visible: true }).first().waitFor();

/** A field must take the focus by itself, or a phone would show no keyboard. */
export const focused = (field: Locator) => field.and(field.page().locator(':focus'));

/** Taps beside what is open over the screen, as soon as it takes taps. */
export const tapBeside = (page: Page, x: number, y: number) =>
  page.getByTestId('KRVModalBackdrop').last().click({ position: { x, y } });

/** Reads a legal text to its end, and presses the button that can be pressed then. */
export async function readAndPress(page: Page, name: Name) {
  const text = page.getByTestId('VersionedDocumentSection').filter({ visible: true }).last();
  const agree = button(page, name).filter({ visible: true }).last();
  // The button takes its room after the text has come, and may cover the end again.
  await expect(async () => {
    await text.evaluate((element) => {
      element.scrollTop = element.scrollHeight;
    });
    await agree.click({ trial: true, timeout: 2000 });
  }).toPass({ timeout: PATIENCE_MS });
  await agree.click();
}
