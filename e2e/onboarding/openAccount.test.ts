import { expect } from '@playwright/test';
import { findMainAccount } from '../../bank/accounts/accounts.ts';
import { mainCardOf } from '../../bank/cards/cards.ts';
import { findCreditAccount } from '../../bank/credit/creditAccounts.ts';
import { policiesOf } from '../../bank/insurance/policies.ts';
import { button, press, readAndPress, see } from '../support/controls.ts';
import { answerInvestorQuestions } from '../support/investingSignUp.ts';
import { waitForHome } from '../support/loginChecks.ts';
import { journey, type Phone } from '../support/phone.ts';
import { logIn, smsCodeField } from '../support/signIn.ts';
import { reviewAsIris } from './applicant.ts';
import { acceptTerms, applicantOf, choosePasscode, enterHome, fillContact, scan, seeHeading } from './applying.ts';
import { agreeToCreditTerms, applyWithMainlandCard, beginWithHongKongCard, goOnToReview } from './roads.ts';

const DAY = 86_400_000;
const closeAlert = ({ page }: Phone) =>
  page
    .locator('[aria-modal="true"]')
    .getByRole('button', { name: /^(OK|Close|Got it)$/ })
    .last()
    .click();

journey(
  'a newcomer with a Hong Kong card opens an account with credit, through two restarts and a lost answer',
  { clock: true, expectedErrors: /SubmitOnboarding|NETWORK/i },
  async (phone) => {
    const { page, practice, bank } = phone;
    await beginWithHongKongCard(phone, { number: '61234508', withCredit: true, invitationCode: 'friend.' });
    await page.getByRole('radio', { name: /Zephyr miles/ }).click();
    await button(page, 'Continue').click();
    await seeHeading(page, 'Scan your ID card');
    await page.reload();
    await logIn(phone);

    await goOnToReview(phone, 'Long name');
    await page.reload();
    await logIn(phone);
    await see(page, 'Maria Alexandra Wing Sze Au-Yeung da Conceicao');
    await button(page, 'Edit: Email address').click();
    await page.getByRole('textbox', { name: 'Email address' }).fill('maria@example.com');
    await button(page, 'Update').click();
    await see(page, 'maria@example.com');
    await button(page, 'Edit: Your card').click();
    await see(page, 'AU-YEUNG DA CONCEICAO M A');
    await page.getByRole('radio', { name: 'Given name first' }).click();
    await button(page, 'Update').click();
    await expect(button(page, 'Submit application')).toBeDisabled();
    await agreeToCreditTerms(phone);
    await practice.addFault({ kind: 'lost', operation: 'SubmitOnboarding' });
    await press(page, 'Submit application');
    await seeHeading(page, 'We’re checking your application');

    await phone.passTimeUntil(page.getByText('50,000.00 HKD once you activate your card'));
    const { id, shortName } = applicantOf(phone);
    const card = mainCardOf(bank, id);
    await see(page, `•••• ${card?.last4}`);
    expect(card?.embossName).toBe('M A AU-YEUNG DA CONCEICAO');
    expect(findCreditAccount(bank, id)?.creditLimit).toBe('20000');
    expect(bank.state.applications[id]).toMatchObject({ invitationCode: 'FRIEND', referralReward: 'ZEPHYR' });
    await enterHome(phone);
    await button(page, 'Register').click();
    await button(page, 'Next').click();
    await see(page, 'Cashback you can spend');
    await button(page, 'Next').click();
    await button(page, 'Choose my reward').click();
    await button(page, 'Back').click();
    await button(page, 'Link membership').click();
    await page.getByLabel('Membership number').fill('1700550905');
    await page.getByLabel('Family name').fill('Au-Yeung');
    await button(page, 'Next').click();
    await readAndPress(page, 'I agree');
    await button(page, 'Confirm').click();
    await button(page, 'Done').click();
    await button(page, 'Get covered').click();
    await page.getByRole('checkbox', { name: /I accept both/ }).click();
    await button(page, 'Confirm and apply').click();
    await see(page, 'You’re covered');
    await button(page, 'Done').click();
    await seeHeading(page, 'A welcome from your friend');
    await button(page, 'Not now').click();
    await seeHeading(page, 'A friend brought you. Who will you bring?');
    await button(page, 'Not now').click();
    await waitForHome(page);
    expect(bank.state.zephyrMemberships[id]).toMatchObject({ membershipNumber: '1700550905' });
    expect(policiesOf(bank, id)).toMatchObject([{ planId: 'B1', status: 'IN_FORCE' }]);

    await practice.advanceClock({ days: 1 });
    await page.clock.fastForward(DAY);
    await page.reload();
    await logIn(phone);
    await waitForHome(page);
    expect((await practice.customer(shortName)).status).toBe('ACTIVE');
  },
);

journey(
  'a visitor from the mainland applies on Keycloak, but only from Hong Kong',
  { clock: true, config: { enableKeycloak: true }, expectedErrors: /ERR_ONB_106|ERR_IAMS_122/ },
  async (phone) => {
    const { page, context, bank } = phone;
    await context.grantPermissions(['camera']);
    await applyWithMainlandCard(phone, '13800138001');
    // The browser asks by an icon alone, which the applicant misses.
    await page.evaluate(() => {
      Object.assign(navigator.permissions, { query: async () => ({ state: 'prompt' }) });
      Object.assign(navigator.geolocation, { getCurrentPosition() {} });
    });
    await press(page, 'Submit application');
    await press(page, 'Continue');
    await phone.passTimeUntil(page.getByText(/location under the icon/));
    await press(page, 'OK');
    await press(page, 'Submit application');
    await press(page, 'Not now');
    await see(page, 'You need to be in Hong Kong');
    await press(page, 'Close');

    // Who comes back from the settings isn't told that they are missing.
    await page.evaluate(() => Object.assign(navigator.permissions, { query: async () => ({ state: 'denied' }) }));
    await press(page, 'Submit application');
    await press(page, 'Open settings');
    await press(page, 'OK');
    await page.evaluate(() => {
      Reflect.deleteProperty(navigator.permissions, 'query');
      Reflect.deleteProperty(navigator.geolocation, 'getCurrentPosition');
    });

    await context.grantPermissions(['geolocation', 'camera']);
    await context.setGeolocation({ latitude: 31.23, longitude: 121.47 });
    await press(page, 'Submit application');
    await see(page, 'You need to be in Hong Kong');

    await context.setGeolocation({ latitude: 22.3, longitude: 114.17 });
    await page.reload();
    await logIn(phone);
    await press(page, 'Submit application');
    await see(page, 'Get ready to invest');
    await press(page, 'Open an investment account');
    await answerInvestorQuestions(page);
    await page.getByRole('checkbox', { name: /do not hold a Hong Kong identity card/ }).click();

    // The account is opened meanwhile, and the form stays as it is.
    const applicant = applicantOf(phone);
    await phone.passTime(10_000);
    await expect.poll(() => applicant.extendedStatus).toBe('ACTIVE');
    expect(findMainAccount(bank, applicant.id)).toBeUndefined();
    for (let seconds = 0; seconds < 60; seconds += 20) await phone.passTime(20_000);
    expect(findMainAccount(bank, applicant.id)).toBeDefined();
    await page.getByRole('checkbox', { name: /comes from outside the Chinese mainland/ }).click();
    await button(page, 'Confirm').click();
    await see(page, 'Which markets do you want to trade?');
    await button(page, 'More').click();
    await press(page, 'Finish later');

    await enterHome(phone);
    await button(page, 'Not now').click();
    await waitForHome(page);
    expect(applicant).toMatchObject({
      chineseName: '阿不都熱合曼·艾山江',
      reverseConsentVersion: '1.1',
      preferences: {
        marketingConsents: { push: false, email: false, sms: false, phoneCalls: false, directMail: false },
      },
      residentialAddress: { district: 'SHENZHEN', unstructuredAddress: '南山區科苑路66號1203室' },
    });
  },
);

journey(
  'a loan application gets over its mistakes, and one that ends leaves nothing behind',
  { expectedErrors: /SetOnboarding|AnswerPasscode|ConfirmIdv|GetFullOnboarding|ERR_RDM|ERR_VER|JUMIO|NETWORK/i },
  async (phone) => {
    const { page, practice, bank } = phone;
    const customers = Object.keys(bank.state.customers).length;
    await press(page, 'Open with a loan');
    await see(page, '1,067.20 HKD');
    await button(page, 'Continue').click();
    await practice.addFault({ kind: 'drop', operation: 'SetOnboardingLoan' });
    await acceptTerms(page, 'Hong Kong ID card');
    await closeAlert(phone);
    await press(page, 'Agree and start');

    await fillContact(page, '61234500', 'PAUSED');
    expect(Object.keys(bank.state.customers)).toHaveLength(customers + 1);
    expect(bank.state.applications[applicantOf(phone).id]?.loan).toMatchObject({ principalAmount: '24000', tenor: 24 });
    await see(page, 'This code can’t be used at the moment.');
    await page.getByRole('checkbox', { name: 'I have an invitation code' }).click();
    await press(page, 'Send code');
    await smsCodeField(page).waitFor();
    const code = await practice.latestCode();
    await smsCodeField(page).fill(code === '000000' ? '000001' : '000000');
    await page.getByRole('alert').filter({ hasText: 'That code isn’t right' }).waitFor();
    await smsCodeField(page).fill(code);

    await practice.addFault({ kind: 'lost', operation: 'AnswerPasscodeRegistration' });
    await choosePasscode(page);
    await closeAlert(phone);
    await choosePasscode(page);
    await button(page, 'Skip').click();

    await button(page, 'Start scan').click();
    await button(page, 'Take photo').waitFor();
    await page.keyboard.press('Tab');
    await expect(page.getByRole('radio', { name: 'Adult' })).toBeFocused();
    await button(page, 'Cancel').click();
    await scan(page, { sample: 'Unreadable' });
    await see(page, 'We couldn’t scan your document');
    await closeAlert(phone);
    // What has been scanned before the connection broke needs no second scan.
    await practice.addFault({ kind: 'drop', operation: 'ConfirmIdvV2', times: 2 });
    await scan(page, { sample: 'Under 18' });
    await closeAlert(phone);
    for (const operation of ['ConfirmIdvV2', 'GetFullOnboardingCustomer'])
      await practice.addFault({ kind: 'lost', operation });
    await button(page, 'Start scan').click();
    await seeHeading(page, 'Come back when you’re 18');
    await button(page, 'Close').click();

    await press(page, 'Mainland ID card');
    await see(page, 'Mainland China ID card');
    expect(await page.evaluate(() => JSON.stringify({ ...localStorage }))).not.toMatch(/ONBOARDING|CUSTOMER_ID|Yan/);
  },
);

/** Iris stands at the review, with the phone number that chooses her story, and submits. */
async function submitAsIris(phone: Phone, ending: string) {
  await reviewAsIris(phone, ending);
  await press(phone.page, 'Submit application');
}

const asIris = { customer: 'iris', loggedIn: false, clock: true } as const;

journey('an applicant who is denied gives the phone back', asIris, async (phone) => {
  await submitAsIris(phone, '02');
  await phone.passTimeUntil(phone.page.getByText('We can’t offer you an account'));
  await button(phone.page, 'Close').click();
  await button(phone.page, 'Open an account').waitFor();
  await phone.page.reload();
  await button(phone.page, 'Open an account').waitFor();
});

journey(
  'an applicant is sent back to the identity check while the connection breaks, and accepted through a failed request',
  { ...asIris, expectedErrors: /ConfirmIdv|GetActiveCustomer|NETWORK|Failed to load/i },
  async (phone) => {
    await submitAsIris(phone, '03');
    await phone.passTimeUntil(button(phone.page, 'Scan again'));
    // Neither the bank's answer nor its event arrives.
    await phone.practice.addFault({ kind: 'silent', operation: 'ConfirmIdvV2' });
    await phone.page.route('**/graphql', async (route) => {
      if (!route.request().postData()?.includes('ConfirmIdvV2')) return route.fallback();
      await route.fetch();
      return route.abort();
    });
    await scan(phone.page, { start: 'Scan again' });
    await closeAlert(phone);
    await phone.page.clock.fastForward(10_000);
    await seeHeading(phone.page, 'We’re checking your application');
    await phone.practice.addFault({ kind: 'drop', operation: 'GetActiveCustomerDuringLogin' });
    await phone.passTimeUntil(phone.page.getByText('Your account is ready'));
  },
);

journey('an application that stays under review is accepted while the app is closed', asIris, async (phone) => {
  const { page, practice } = phone;
  await submitAsIris(phone, '04');
  await seeHeading(page, 'We’re checking your application');
  await phone.passTime(90_000);
  await see(page, 'Turn on notifications to hear from us');

  await page.reload();
  await phone.passTime(5 * DAY);
  await logIn(phone);
  await see(page, 'It takes up to three working days.');
  await button(page, /^Call \+852/).waitFor();

  await page.reload();
  await practice.scenario('iris', 'application-accepted');
  await logIn(phone);
  await see(page, 'Your account is ready');
  await see(page, /\d{3}-\d{3}-\d{3}/);
});

journey('an applicant is asked two more questions', asIris, async (phone) => {
  const { page, bank } = phone;
  await submitAsIris(phone, '05');
  for (const [question, answer] of [
    ['prominent public office', 'No'],
    ['a director or an employee', 'Yes'],
  ] as const) {
    await see(page, question);
    await expect(button(page, 'Confirm')).toBeDisabled();
    await page
      .getByRole('radio', { name: answer })
      .or(page.getByRole('checkbox', { name: answer }))
      .click();
    await button(page, 'Confirm').click();
  }
  await seeHeading(page, 'We’re checking your application');
  const answers = Object.values(bank.state.applications)
    .map(({ additionalAnswers }) => additionalAnswers)
    .filter(Boolean);
  expect(answers).toEqual([{ politicallyExposed: false, bankRelated: true }]);
});

journey(
  'a customer who is asked to retake the application gets back to their accounts',
  { customer: 'ada', prepare: ({ practice }) => practice.scenario('ada', 'retake') },
  async (phone) => {
    const { page } = phone;
    await press(page, 'Get started');
    for (const title of ['First, your ID card', 'Then, a selfie']) {
      await seeHeading(page, title);
      await button(page, 'Next').last().click();
    }
    await scan(page);
    await button(page, 'Done').click();
    await waitForHome(page);

    await page.reload();
    await logIn(phone);
    await waitForHome(page);
  },
);
