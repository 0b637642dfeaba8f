import type { Page } from '@playwright/test';
import { button } from './controls.ts';
import type { Phone } from './stage.ts';
import { passStepUpBySms } from './stepUp.ts';

export const amountField = (page: Page) => page.getByRole('textbox', { name: 'Amount' });

export async function chooseAccount(page: Page, name = /Main account/) {
  await page.getByRole('radio', { name }).click();
  await button(page, 'Next').click();
}

/** From the transfer hub. */
export async function payByPhone(page: Page, number: string) {
  await button(page, 'Mobile or email').click();
  await page.getByRole('textbox').filter({ visible: true }).fill(number);
  await button(page, 'Continue').click();
}

export async function send(page: Page, amount: string) {
  await amountField(page).fill(amount);
  await button(page, 'Review').click();
  await button(page, 'Send now').click();
}

/** From the page of a transfer limit, whose amount stands, to where the customer came from. */
export async function confirmLimit(phone: Phone) {
  const tap = (name: string) => button(phone.page, name).filter({ visible: true }).last().click();
  await tap('Review');
  await tap('Confirm');
  await passStepUpBySms(phone);
  await tap('Done');
}
