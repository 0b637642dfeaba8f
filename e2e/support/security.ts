import assert from 'node:assert/strict';
import { setTimeout as sleep } from 'node:timers/promises';
import type { Page } from '@playwright/test';
import { createPracticeClient } from '../../bank/practice/client.ts';
import { press, see } from './controls.ts';
import { openFromSettings } from './drawer.ts';
import type { Phone } from './phone.ts';
import { chooseStepUpFactor, stepUpDialog } from './stepUp.ts';

// These steps work in both languages and on both identity-provider back ends.

export const otherThan = (code: string) => (code === '000000' ? '111111' : '000000');

export const agentsCodeField = (page: Page) => page.getByLabel(/^(Agent’s code|視像通話驗證碼)$/);

export const takeSelfie = (page: Page) => press(page, /Take selfie|Use a practice picture|^拍攝|練習/);

export async function chooseNewPasscode(page: Page, passcode: string) {
  await page.getByLabel(/^(New passcode|新密碼)$/).fill(passcode);
  await page.getByLabel(/^(Confirm passcode|確認密碼)$/).fill(passcode);
}

/** From the home to the page that says the selfie is set up. */
export async function setUpSelfie(page: Page) {
  await openFromSettings(page, 'security', /^(Selfie set-up|自拍驗證)/);
  await press(page, /^(Set up selfie|設定自拍驗證)$/);
  await takeSelfie(page);
  await see(page, /Your selfie is set up|自拍驗證已設定/);
}

/** From the choice of factors, which has no selfie yet. The order has to be sent again afterwards. */
export async function passStepUpByNewSelfie(page: Page) {
  await press(page, /^(Set up selfie|設定自拍驗證)$/);
  await stepUpDialog(page).waitFor({ state: 'detached' });
  await press(page, /^(Set up selfie|設定自拍驗證)$/);
  await takeSelfie(page);
  await press(page, /^(Done|完成)$/);
  await press(page, /^(Confirm|確認)$/);
  await chooseStepUpFactor(page, 'selfie');
  await press(page, /^(Open the camera|開啟相機)$/);
  await takeSelfie(page);
}

/** From the home to the moment when the bank asks for a step-up. */
export async function askToChangeEmail({ page, url }: Pick<Phone, 'page' | 'url'>, email: string) {
  await openFromSettings(page, 'personalDetails', /^(Email|電郵地址)/);
  await page.getByRole('textbox').fill(email);
  await press(page, /^(Send code|發送驗證碼)$/);
  const field = page.getByLabel(/^(Verification code|驗證碼)$/);
  await field.waitFor();
  await field.fill(await createPracticeClient(url).latestCode(email));
  await press(page, /^(Confirm|確認)$/);
}

async function waitForQueue(url: string, length: number) {
  const { desk } = createPracticeClient(url);
  for (let waited = 0; waited < 30_000; waited += 100) {
    const calls = await desk.calls();
    if (calls.length === length) return calls;
    await sleep(100);
  }
  return assert.fail(`The desk's queue never held ${length} calls.`);
}

export async function nextCall(url: string) {
  const [call] = await waitForQueue(url, 1);
  assert.ok(call);
  return call;
}

export const waitUntilHungUp = (url: string) => waitForQueue(url, 0);

/** Longer than a login, or anything else at the identity provider, lasts by itself. Needs the option `clock`. */
export async function waitInLine({ page, url, passTime }: Phone) {
  await nextCall(url);
  // In steps that no request takes for a time-out.
  for (let seconds = 0; seconds < 45 * 60; seconds += 20) {
    // The bank ends a call from which it hears nothing.
    const heard = page.waitForResponse(/video\/stay/);
    await passTime(20_000);
    await heard;
  }
}

/** Plays the agent who answers and recognises the customer. Resolves with the code that the customer is told. */
export async function getAgentsCode({ page, url }: Pick<Phone, 'page' | 'url'>) {
  const { desk } = createPracticeClient(url);
  const { id } = await nextCall(url);
  await desk.answer(id);
  const code = await desk.giveCode(id);
  await see(page, code);
  return code;
}
