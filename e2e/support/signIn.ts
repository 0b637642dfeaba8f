import type { Page } from '@playwright/test';
import { CAST, CAST_PASSCODE, type CastName } from '../../bank/customer/cast.ts';
import { createPracticeClient } from '../../bank/practice/client.ts';
import { press } from './controls.ts';
import { waitForHome, waitUntilListening } from './loginChecks.ts';
import { RETURNING_CUSTOMER } from './returningCustomer.ts';
import type { Phone } from './stage.ts';

// These steps work in both languages and on both identity-provider back ends.

type AppOnPhone = Pick<Phone, 'page' | 'url'>;
type Choices = { biometrics?: boolean; pushes?: boolean };

/** The passcode field of the login screen, and of the first factor on a new phone. */
export const passcodeField = (page: Page) => page.getByLabel(/^(Passcode|密碼)$/);
export const smsCodeField = (page: Page) => page.getByRole('textbox', { name: /^(SMS code|短訊驗證碼)$/ });

/** From the welcome screen to the first factor. */
export async function enterIdNumber(page: Page, name: CastName) {
  const { idCardNumber } = CAST[name];
  const isHongKongCard = idCardNumber.includes('(');
  await press(page, /already a customer|我已是客戶/);
  await press(page, isHongKongCard ? /Continue with Hong Kong ID|以香港身份證繼續/ : /Use another ID|使用其他證件/);
  await page.getByRole('textbox').first().pressSequentially(idCardNumber.replace(/[()]/g, ''));
  await press(page, /^(Next|下一步)$/);
}

/** From the choice of second factors to the page that waits for the code. */
export async function askForSmsCode(page: Page) {
  await press(page, /^(SMS code|短訊驗證碼)/);
  await smsCodeField(page).waitFor();
}

/** From the notification question to the customer's first screen. */
export async function finishBinding(page: Page, { biometrics = false, pushes = false }: Choices = {}) {
  await press(page, pushes ? /^(Turn on notifications|開啟通知)$/ : /^(Not now|稍後再說)$/);
  if (pushes) await press(page, /^(Allow|允許)$/);

  // The system asks about tracking once per phone.
  const tracking = page.getByRole('button', { name: /^(Continue|繼續)$/ });
  await tracking.or(page.getByRole('button', { name: /^(Skip|略過)$/ })).waitFor();
  if (await tracking.isVisible()) {
    await tracking.click();
    await page.getByRole('alertdialog').getByRole('button').first().click();
  }

  await press(page, biometrics ? /Turn on biometric login|開啟生物認證登入/ : /^(Skip|略過)$/);
  if (biometrics) await confirmBiometrics(page);
  // An earlier customer's wipe has taken it off the phone.
  await page.evaluate((stored) => {
    for (const [key, value] of Object.entries(stored)) localStorage.setItem(`kiv.app.${key}`, JSON.stringify(value));
  }, RETURNING_CUSTOMER);
  await press(page, /Start banking|開始使用|Go to my application|前往我的申請/);
  await page.getByText(/You’re all set|This phone is ready|設定完成/).waitFor({ state: 'detached' });
}

export const confirmBiometrics = (page: Page) =>
  page
    .getByRole('dialog')
    .getByRole('button', { name: /^(Use fingerprint|使用指紋)$/ })
    .click();

/** Binds a new phone that shows the welcome screen, and resolves when the customer is logged in. */
export async function bindAs({ page, url }: AppOnPhone, name: CastName, options?: Choices) {
  await enterIdNumber(page, name);
  await passcodeField(page).fill(CAST_PASSCODE);
  await askForSmsCode(page);
  await smsCodeField(page).fill(await createPracticeClient(url).latestCode());
  await finishBinding(page, options);
}

/** Logs in on a bound phone that shows the login screen, as after a reload or a logout. */
export async function logIn({ page }: AppOnPhone, passcode = CAST_PASSCODE) {
  await passcodeField(page).fill(passcode);
  await passcodeField(page).waitFor({ state: 'detached' });
}

const INSTALLER = '/practice/installPhone.js';

/** Binds the phone from outside, as the practice page does, before the app has started. */
export async function installBoundPhone({ page, practice }: Phone, name: CastName, { biometrics, pushes }: Choices) {
  const [bound] = await Promise.all([practice.bindPhone(name, biometrics), page.goto(INSTALLER)]);
  const given = [bound, { pushes }].map((value) => JSON.stringify(value));
  await page.evaluate(`import('${INSTALLER}').then(({ installPhone }) => installPhone(${given}))`);
}

/** Logs in on a bound phone that has just started, and waits until the app shows its home and hears the bank. */
export async function enterApp(phone: AppOnPhone, name: CastName, { biometrics }: Choices = {}) {
  await (biometrics ? confirmBiometrics(phone.page) : logIn(phone));
  // `fill` presses no key, and the back button is the app's only once the page has been touched.
  await phone.page.keyboard.press('Shift');
  await waitUntilListening(phone.url, name);
  // An applicant has no home yet.
  if (name === 'iris') return;
  await waitForHome(phone.page);
  await phone.page.waitForFunction(() => {
    const shows = (selector: string) => document.querySelector(selector) !== null;
    const isMandatoryTask = shows('[role=heading]') && !shows('[data-testid=lbl_profile]');
    return shows('[data-testid=DashboardReady]') || isMandatoryTask;
  });
}
