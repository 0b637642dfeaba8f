/*
 * Follows applicants who leave the straight road: they restart, quit, time out, change their minds
 * or lose an answer on the way. Most of the checks compare two sides that can drift apart, the
 * page or its local storage on one and the bank's state on the other. Faults are added through
 * practice right before the step they should hit, and journeys that provoke errors name them in
 * expectedErrors. Newcomers apply from the welcome screen, while known customers are resumed at a
 * later step.
 */
import { expect } from '@playwright/test';
import { answerAllQuestions } from '../../bank/testing/sampleAnswers.ts';
import { button, press, see } from '../support/controls.ts';
import { journey, type Phone } from '../support/phone.ts';
import { nextCall } from '../support/security.ts';
import { smsCodeField } from '../support/signIn.ts';
import { pickFactor } from '../support/stepUp.ts';
import { choose, goOnTo } from './answerQuestions.ts';
import { resumeAt, reviewAsIris } from './applicant.ts';
import { agreeToDocument, applicantOf, choosePasscode, fillContact, seeHeading } from './applying.ts';

/**
 * Spreading copies the stored entries into a plain object, so that one string holds both keys and
 * values and a single pattern can search them all.
 */
const storageOf = ({ page }: Phone) => page.evaluate(() => JSON.stringify({ ...localStorage }));
const HOUR = 3_600_000;
const TRACES = /ONBOARDING|CUSTOMER_ID|Yan/;

/**
 * Stops with the passcode field on show and nothing chosen, so that a caller can break off there.
 * The code is read only after its field has appeared, when it has been sent. The number is the
 * same on every call, which the journey about starting again with the same number relies on.
 */
async function goToPasscode({ page, practice }: Phone) {
  await fillContact(page, '61234500');
  await smsCodeField(page).waitFor();
  await smsCodeField(page).fill(await practice.latestCode());
  await page.getByLabel('New passcode', { exact: true }).waitFor();
}

journey(
  'a late answer moves no button of the welcome screen',
  { prepare: ({ practice }) => practice.addFault({ kind: 'slow', operation: '*', ms: 2000, times: 6 }) },
  async ({ page }) => {
    const withLoan = button(page, 'Open with a loan');
    await withLoan.waitFor();
    // A font that arrives late could shift the buttons by itself and spoil the comparison.
    await page.evaluate(() => document.fonts.ready);
    const place = await withLoan.boundingBox();
    // Proves that the position was measured before the late answer came. If the button were
    // already there, the comparison below would show nothing.
    await expect(button(page, 'Mainland ID card')).toHaveCount(0);
    await button(page, 'Mainland ID card').waitFor();
    expect(await withLoan.boundingBox()).toEqual(place);
  },
);

journey(
  'a newcomer starts afresh after another document, a restart or a long pause before the passcode, and quitting',
  { clock: true, config: { onboarding: { refreshedDesign: false } } },
  async (phone) => {
    const { page, bank } = phone;
    async function begin() {
      await button(page, 'Open an account').click();
      await press(page, 'Hong Kong ID card');
      await press(page, /^An account Spend/);
      await press(page, 'Agree and start');
    }
    async function addCredit() {
      await button(page, 'Change product').click();
      await page.getByRole('radio', { name: /with Kiv Credit/ }).click();
      await goOnTo(page, 'Let’s get to know you');
    }
    // A function, so that each poll reads the state afresh. It gives undefined as long as the bank
    // has no application for this applicant.
    const hasCredit = () => bank.state.applications[applicantOf(phone).id]?.creditConsent;

    await button(page, 'Open an account').click();
    await press(page, 'Another document');
    await choose(page, 'Issued in', 'Japan', 'japan');
    await button(page, 'Done').click();
    await button(page, 'Close').click();

    await begin();
    await goToPasscode(phone);
    // No passcode has been chosen yet, so there is nothing to log in with, and the restart leads
    // back to the welcome screen.
    await page.reload();
    await button(page, 'Open an account').waitFor();
    // Polled, because the storage may be cleared a moment after the screen appears.
    await expect.poll(() => storageOf(phone)).not.toMatch(TRACES);

    await begin();
    await seeHeading(page, 'Let’s get to know you');
    // The pause falls on the contact step, and it is noticed only when the details are sent.
    await phone.passTime(HOUR);
    await fillContact(page, '61234500');
    await see(page, 'Your application timed out');
    await button(page, 'OK').click();

    await begin();
    await addCredit();
    // Wait until the bank has the credit consent, so that the application quit below is one with
    // credit.
    await expect.poll(hasCredit).toBe(true);
    await goToPasscode(phone);
    await choosePasscode(page);
    await button(page, 'Skip').click();
    await seeHeading(page, 'Scan your ID card');
    await press(page, /^More/);
    await press(page, 'Quit application');
    await see(page, 'Quit your application?');
    // The dialog repeats the name of the button that opened it; last() takes the one that
    // confirms.
    await page.getByRole('button', { name: 'Quit application' }).last().click();

    await button(page, 'Open an account').waitFor();
    expect(await storageOf(phone)).not.toMatch(TRACES);
  },
);

journey(
  'an applicant whom the agent of a video call cannot recognise begins again, with the same number',
  {},
  async (phone) => {
    const { page, practice, url } = phone;
    // Returns the applicant's id, so that the two runs can be told apart at the end.
    async function applyUntilScan() {
      await button(page, 'Open an account').click();
      await press(page, 'Hong Kong ID card');
      await press(page, 'Agree and start');
      await button(page, 'Next').click();
      await goToPasscode(phone);
      await choosePasscode(page);
      await button(page, 'Skip').click();
      await seeHeading(page, 'Scan your ID card');
      return applicantOf(phone).id;
    }
    const first = await applyUntilScan();
    // Now a passcode exists, so unlike a restart before that step, this one asks for it instead of
    // starting afresh.
    await page.reload();
    await press(page, 'Forgot passcode?');
    await pickFactor(page, 'video');
    await press(page, 'Call now');
    const { id, name, identity, phoneNumber } = await nextCall(url);
    // No card has been scanned so far, so the agent gets a name and a number but no identity to
    // compare with.
    expect([name, identity, phoneNumber]).toEqual(['Yan', null, '+852 61234500']);
    await practice.desk.answer(id);
    // The agent hangs up without confirming anyone, which is what leads to the offer of a new
    // application.
    await practice.desk.end(id);
    await see(page, 'The call has ended');
    await button(page, 'Close').click();

    await button(page, 'Start a new application').click();
    await page.getByRole('dialog').getByRole('button', { name: 'Start a new application' }).click();
    // A different id proves that a new application was begun and the first one not resumed,
    // although the phone number is the same.
    expect(await applyUntilScan()).not.toBe(first);
  },
);

journey(
  'the offer of marketing abroad shows what the bank has, and going on without it takes it back',
  { customer: 'henry', loggedIn: false, expectedErrors: /SetOnboardingAcceptedReverse|NETWORK/i },
  async (phone) => {
    const { page, practice } = phone;
    const henry = await resumeAt(phone, 'henry', 'ANTICIPATED_LEVEL_OF_TRANSACTION', (bank, applicant) => {
      answerAllQuestions(bank, applicant);
      // Everything else is answered, so only the offer of marketing abroad is still open. Null
      // stands for no consent.
      applicant.reverseConsentVersion = null;
    });
    const consent = page.getByRole('checkbox', { name: /read the consent/ });
    const goOn = () => goOnTo(page, 'Hear about offers?', 'Continue');
    await button(page, 'Next').click();

    await practice.addFault({ kind: 'lost', operation: 'SetOnboardingAcceptedReverseConsentVersion' });
    await consent.click();
    await agreeToDocument(page);
    await button(page, 'Continue').click();
    await button(page, 'OK').click();
    // The two sides disagree here: the bank has stored the consent, but the page never heard so
    // and leaves the box empty.
    await expect(consent).not.toBeChecked();
    expect(henry.reverseConsentVersion).not.toBeNull();
    // Going on with an empty box has to withdraw the consent at the bank, even though the page
    // doesn't know of one. Otherwise the applicant would be held to something the screen showed as
    // not given.
    await goOn();
    expect(henry.reverseConsentVersion).toBeNull();

    await button(page, 'Back').click();
    await consent.click();
    await agreeToDocument(page);
    await goOn();
    await button(page, 'Back').click();
    // This time the answer arrived, so the box comes back ticked, and the next click takes the
    // consent away.
    await expect(consent).toBeChecked();
    await consent.click();
    await goOn();
    expect(henry.reverseConsentVersion).toBeNull();
  },
);

journey(
  'a US nationality that was a mistake takes its answer along, and the question is asked',
  { customer: 'ben', loggedIn: false },
  async (phone) => {
    const { page } = phone;
    await resumeAt(phone, 'ben', 'BIRTHPLACE_NATIONALITIES');
    await choose(page, 'Country or region of birth', /Hong Kong/);
    await choose(page, 'Nationality', /United States/, 'united states');
    // Choosing the US nationality answers the question about US persons by itself.
    await see(page, 'Yes');
    await goOnTo(page, 'Where are you a tax resident?');
    await button(page, 'Back').click();
    await choose(page, 'Nationality', /Hong Kong/);
    // The "Yes" goes away together with the nationality that caused it, and the question has to be
    // answered by hand before Next works.
    await expect(button(page, 'Next')).toBeDisabled();
    await choose(page, 'Are you a US person', 'No');
    await goOnTo(page, 'Where are you a tax resident?');
    await expect(page.getByText('United States')).toHaveCount(0);
  },
);

journey(
  'the review shows the loan that the bank has, although the answer to its change was lost',
  { customer: 'iris', loggedIn: false, expectedErrors: /SetOnboardingLoan|NETWORK/i },
  async (phone) => {
    const { page, practice } = phone;
    const loan = { status: 'PENDING', tenor: 24, principalAmount: '24000' } as const;
    await reviewAsIris(phone, '00', { journeyType: 'LOAN', creditConsent: true, loan });
    await see(page, '24,000.00 HKD');
    await press(page, 'Edit: Your loan');
    // One press of the arrow key is one step of the slider, from 24,000 to 25,000.
    await page.getByRole('slider', { name: 'Loan amount' }).press('ArrowRight');
    await see(page, '25,000 HKD');
    await practice.addFault({ kind: 'lost', operation: 'SetOnboardingLoan' });
    await press(page, 'Continue');
    await button(page, 'OK').click();
    // Leaves without saving again, so the new amount on the review can only come from the change
    // whose answer was lost.
    await button(page, 'Back').last().click();
    await see(page, '25,000.00 HKD');
    await press(page, 'Edit: Your loan');
    await see(page, '25,000 HKD');
  },
);

journey(
  'credit is added on the review only once the home is a permanent one',
  { customer: 'ben', loggedIn: false, expectedErrors: /SetOnboardingAccountType|ERR_ONB_108/ },
  async (phone) => {
    const { page } = phone;
    await resumeAt(phone, 'ben', 'CONFIRMATION_SCREEN', answerAllQuestions);
    async function moveTo(building: string) {
      await press(page, 'Edit: Home address');
      // Only the first move needs this switch; by the second one the address is already in search
      // form.
      if (building === 'Scholars Hall') await press(page, 'Search for the address instead');
      await choose(page, 'Building, estate or street', building, building);
      await button(page, 'Update').click();
      await button(page, 'My address has none').click();
      await seeHeading(page, 'Does it all look right?');
    }
    async function addCredit() {
      await press(page, 'Edit: Product');
      await page.getByRole('radio', { name: /with Kiv Credit/ }).click();
      await button(page, 'Update').click();
    }

    await moveTo('Scholars Hall');
    await addCredit();
    await see(page, 'Credit needs a permanent home');
    await button(page, 'OK').click();
    // Leaves the product as it was, so that the second attempt starts from the same choice.
    await button(page, 'Close').last().click();

    await moveTo('Lotus Building');
    await addCredit();
    // The same steps as before now lead to the credit terms, and the address is all that has
    // changed.
    await page.getByRole('checkbox', { name: /Kiv Credit terms/ }).waitFor();
  },
);
