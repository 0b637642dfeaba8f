import type { Page } from '@playwright/test';
import { CAST_PASSCODE } from '../../bank/customer/cast.ts';
import { button, focused, press, readAndPress, see } from '../support/controls.ts';
import { smsCodeField } from '../support/signIn.ts';
import type { Phone } from '../support/stage.ts';

export const seeHeading = (page: Page, name: string) => page.getByRole('heading', { name }).waitFor();

export const applicantOf = ({ bank }: Phone) => {
  const applicant = Object.values(bank.state.customers).at(-1);
  if (!applicant?.shortName.startsWith('applicant')) throw new Error('Nobody has applied.');
  return applicant;
};

export async function acceptTerms(page: Page, document: 'Hong Kong ID card' | 'Mainland China ID card') {
  await press(page, document);
  await press(page, 'Agree and start');
}

export async function fillContact(page: Page, number: string, invitationCode?: string) {
  await page.getByLabel('What should we call you?').fill('Yan');
  await page.getByLabel('Mobile number').fill(number);
  await page.getByLabel('Email address').fill('yan@example.com');
  if (invitationCode) {
    await page.getByRole('checkbox', { name: 'I have an invitation code' }).click();
    await page.getByLabel('Invitation code', { exact: true }).fill(invitationCode);
  }
  await press(page, 'Send code');
}

export async function choosePasscode(page: Page) {
  await focused(page.getByLabel('New passcode', { exact: true })).fill(CAST_PASSCODE);
  await page.getByLabel('Confirm passcode', { exact: true }).fill(CAST_PASSCODE);
}

/** From the page that waits for the code to the step after the offer of biometrics. */
export async function secureApplication({ page, practice }: Phone) {
  await smsCodeField(page).waitFor();
  await smsCodeField(page).fill(await practice.latestCode());
  await choosePasscode(page);
  await button(page, 'Skip').click();
}

export async function scan(page: Page, { sample = 'Adult', hasSelfie = true, start = 'Start scan' } = {}) {
  await button(page, start).click();
  await page.getByRole('radio', { name: sample }).click();
  const shutter = page.getByRole('button', { name: /^(Take|Use a practice)/ });
  await shutter.click();
  if (!hasSelfie) return;
  await seeHeading(page, 'Now a selfie');
  await shutter.click();
}

export async function passFewMoreSteps(page: Page) {
  await see(page, 'Identity verified');
  await button(page, 'Continue').click();
}

/** From the marketing step to the review. */
export async function declineTheRest(page: Page) {
  await button(page, 'Next').waitFor();
  await page.getByText('How busy will your account be?').waitFor({ state: 'detached' });
  await button(page, 'Next').click();
  await button(page, 'Continue').click();
  await page.getByRole('alertdialog').getByRole('button').first().click();
  await button(page, 'Not now').click();
  await seeHeading(page, 'Does it all look right?');
}

export async function agreeToDocument(page: Page) {
  await readAndPress(page, 'I agree');
}

export async function enterHome({ page, passTimeUntil }: Phone) {
  await passTimeUntil(button(page, 'Continue'));
  await button(page, 'Continue').click();
}
