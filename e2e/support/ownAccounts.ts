import type { Page } from '@playwright/test';
import { button, see } from './controls.ts';

/** Types an amount into the calculator of a transfer between own accounts. */
export async function enterAmount(page: Page, amount: string) {
  await page.getByRole('button', { name: /^Amount/ }).click();
  const calculator = page.getByRole('dialog', { name: 'Amount' });
  await calculator.waitFor();
  for (let digit = 0; digit < 10; digit += 1) await page.keyboard.press('Backspace');
  await page.keyboard.type(amount);
  await button(calculator, /^(Done|Confirm)$/).click();
  await calculator.waitFor({ state: 'detached' });
}

/** From the page that asks how much. Without an amount, all of it. */
export async function moveMoney(page: Page, amount?: string) {
  if (amount) await enterAmount(page, amount);
  else await button(page, 'Move everything').click();
  await button(page, 'Review').click();
  await button(page, 'Confirm').click();
  await see(page, 'Money moved');
  await button(page, 'Done').click();
}
