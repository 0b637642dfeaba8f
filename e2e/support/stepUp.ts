import type { Page } from '@playwright/test';
import { createPracticeClient } from '../../bank/practice/client.ts';
import type { Phone } from './phone.ts';

// These steps work in both languages and on both identity-provider back ends.

type AppOnPhone = Pick<Phone, 'page' | 'url'>;

const FACTORS = { selfie: /^(Selfie|自拍驗證)/, video: /^(Video call|視像通話)/, sms: /^(SMS code|短訊驗證碼)/ };

export const stepUpDialog = (page: Page) => page.getByRole('dialog', { name: /^(Security check|安全驗證)$/ });

export const pickFactor = (page: Page, factor: keyof typeof FACTORS) =>
  page.getByRole('button', { name: FACTORS[factor] }).click();

/** From the step-up's introduction to the page of a factor. */
export async function chooseStepUpFactor(page: Page, factor: keyof typeof FACTORS) {
  await stepUpDialog(page)
    .getByRole('button', { name: /^(Continue|繼續)$/ })
    .click();
  await pickFactor(page, factor);
}

export async function passStepUpBySms({ page, url }: AppOnPhone) {
  const dialog = stepUpDialog(page);
  await chooseStepUpFactor(page, 'sms');
  await dialog.getByText(/We’ve sent|我們已將/).waitFor();
  await dialog.getByRole('textbox').fill(await createPracticeClient(url).latestCode());
  await dialog.waitFor({ state: 'detached' });
}

/** For an order that comes soon after another one. Needs the option `clock`, as a new code has to be waited for. */
export async function passNextStepUpBySms(phone: Phone) {
  await stepUpDialog(phone.page).waitFor();
  await phone.passTime(90_000);
  await passStepUpBySms(phone);
}

export async function cancelStepUp({ page }: Pick<Phone, 'page'>) {
  await stepUpDialog(page)
    .getByRole('button', { name: /^(Close|關閉)$/ })
    .click();
  await stepUpDialog(page).waitFor({ state: 'detached' });
}
