/*
 * Chains the single steps of an application into whole stretches, for tests that care about what
 * comes later. The Hong Kong road has two halves: beginWithHongKongCard ends where goOnToReview
 * takes over, at the scan, so they run in that order. applyWithMainlandCard covers its whole road
 * in one call. Nothing is returned, as the page carries the progress.
 */
import { expect } from '@playwright/test';
import { button, press, see } from '../support/controls.ts';
import type { Phone } from '../support/stage.ts';
import { answerQuestions, uploadTravelRecord } from './answerQuestions.ts';
import {
  acceptTerms,
  agreeToDocument,
  declineTheRest,
  fillContact,
  passFewMoreSteps,
  scan,
  secureApplication,
} from './applying.ts';

type Choices = { number: string; withCredit?: boolean; invitationCode?: string };

/** From the welcome screen to the step after the offer of biometrics. */
export async function beginWithHongKongCard(phone: Phone, { number, withCredit, invitationCode }: Choices) {
  const { page } = phone;
  await button(page, 'Open an account').click();
  await acceptTerms(page, 'Hong Kong ID card');
  // The lookahead keeps "Bank account with Kiv Credit" from matching when credit isn't wanted.
  await page.getByRole('radio', { name: withCredit ? /with Kiv Credit/ : /^Bank account(?! with)/ }).click();
  await button(page, 'Next').click();
  await fillContact(page, number, invitationCode);
  await secureApplication(phone);
}

/** From the scan of a Hong Kong identity card to the review. */
export async function goOnToReview({ page }: Phone, sample?: string) {
  await scan(page, { sample });
  await passFewMoreSteps(page);
  await answerQuestions(page);
  await declineTheRest(page);
}

/** From the welcome screen to the review. Needs the option `clock`. */
export async function applyWithMainlandCard(phone: Phone, number: string) {
  const { page } = phone;
  await button(page, 'Mainland ID card').click();
  await acceptTerms(page, 'Mainland China ID card');
  await fillContact(page, number);
  await secureApplication(phone);

  await see(page, 'Your personal information');
  // all() doesn't wait for elements, so the heading above must be there first. Checking the button
  // before each click proves that no consent can be left out.
  for (const consent of await page.getByRole('checkbox').all()) {
    await expect(button(page, 'Agree and continue')).toBeDisabled();
    await consent.click();
  }
  await press(page, 'Agree and continue');
  await scan(page, { sample: 'Long name' });
  await see(page, 'Now your travel permit');
  // The permit is a second scan, and this one comes without a selfie.
  await scan(page, { hasSelfie: false });
  await press(page, 'Read chip');
  await uploadTravelRecord(phone);
  await passFewMoreSteps(page);
  await answerQuestions(page, { isMainland: true });

  await page.getByRole('checkbox', { name: /read the consent/ }).click();
  await agreeToDocument(page);
  await button(page, 'Continue').click();
  await declineTheRest(page);
}

export async function agreeToCreditTerms({ page }: Phone) {
  await page.getByRole('checkbox', { name: /Kiv Credit terms/ }).click();
  await agreeToDocument(page);
}
