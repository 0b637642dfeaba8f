/*
 * Takes a customer through the investing sign-up: the investor questions, then the agreements,
 * then a signature drawn with the mouse. Each function expects its own page to be showing already.
 */
import type { Page } from '@playwright/test';
import { button, pick, press, readAndPress } from './controls.ts';

const next = (page: Page) => button(page, 'Next').click();
const tick = (page: Page, name: RegExp) => page.getByRole('checkbox', { name }).click();

/** From the first question about the investor to the choice of markets. */
export async function answerInvestorQuestions(page: Page) {
  await press(page, 'Trading experience');
  await page.getByText('Up to a year').click();
  await press(page, 'Highest education');
  await page.getByText('Secondary school or above').click();
  await pick(page, /Grow my money/);
  await next(page);
  await pick(page, /^Yes/);
  await next(page);
  await pick(page, /^No$/);
  await next(page);
}

export async function agreeToInvesting(page: Page) {
  await tick(page, /investment account terms/);
  // The terms have to be scrolled to their end before this button can be pressed.
  await readAndPress(page, 'I agree');
  for (const name of [/not a US taxpayer/, /details of my bank account/, /regulators/]) await tick(page, name);
}

export async function sign(page: Page) {
  const area = page.getByRole('img', { name: 'Signature area' });
  // A page that has just come in takes no touch yet.
  await area.hover();
  // The mouse works in page coordinates, so the stroke is offset from the area's corner; a box of
  // null means it is not visible.
  const box = await area.boundingBox();
  if (!box) throw new Error('There is nowhere to sign.');
  await page.mouse.move(box.x + 40, box.y + 40);
  await page.mouse.down();
  // Eight steps send moves about 15 pixels apart across, so the pad gets a line and not one leap.
  await page.mouse.move(box.x + 160, box.y + 90, { steps: 8 });
  await page.mouse.up();
}
