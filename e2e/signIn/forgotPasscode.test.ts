import assert from 'node:assert/strict';
import type { Page } from '@playwright/test';
import { CAST_PASSCODE } from '../../bank/customer/cast.ts';
import { createPracticeClient } from '../../bank/practice/client.ts';
import { press, see } from '../support/controls.ts';
import { BACK_ENDS, waitForHome } from '../support/loginChecks.ts';
import { journey, type Phone } from '../support/phone.ts';
import {
  agentsCodeField,
  chooseNewPasscode,
  getAgentsCode,
  nextCall,
  otherThan,
  takeSelfie,
  waitInLine,
} from '../support/security.ts';
import { bindAs, logIn, passcodeField } from '../support/signIn.ts';
import { pickFactor } from '../support/stepUp.ts';

const NEW_PASSCODE = '802461';

const atLogin = { customer: 'ada', loggedIn: false } as const;

async function passSelfie(page: Page) {
  await pickFactor(page, 'selfie');
  await press(page, 'Open the camera');
  // The camera's own way out leads to the other methods.
  await page.getByRole('button', { name: 'Use another method', disabled: false }).click();
  await pickFactor(page, 'selfie');
  await press(page, 'Open the camera');
  await takeSelfie(page);
}

async function expectOnlyNewPasscodeWorks(phone: Phone) {
  const { page } = phone;
  await see(page, 'Your new passcode is set');
  assert.ok(phone.bank.state.inbox.some(({ text }) => text.startsWith('You confirmed: Set a new passcode.')));
  await press(page, /^Log in$/);
  await passcodeField(page).fill(CAST_PASSCODE);
  await see(page, /4 tries left/);
  await logIn(phone, NEW_PASSCODE);
  await waitForHome(page);
}

for (const [backEnd, config] of BACK_ENDS) {
  journey(
    `${backEnd}: a locked passcode is replaced after a video call`,
    { ...atLogin, config, clock: true },
    async (phone) => {
      const { page, url } = phone;
      await createPracticeClient(url).scenario('ada', 'passcode-locked');
      await passcodeField(page).fill(CAST_PASSCODE);
      await page.getByTestId('ForgotPasscodePopupAlertForgotPasscodeButton').click();

      await page.getByRole('button', { name: /^Video call/ }).waitFor();
      assert.equal(await page.getByRole('button', { name: /^Selfie/ }).count(), config.enableKeycloak ? 0 : 1);

      // A call that was given up leaves the journey usable.
      await pickFactor(page, 'video');
      await press(page, 'Call now');
      await nextCall(url);
      await press(page, 'End call');
      await pickFactor(page, 'video');
      await press(page, 'Call now');

      await waitInLine(phone);
      const code = await getAgentsCode(phone);
      await agentsCodeField(page).fill(otherThan(code));
      await see(page, 'Check the code and try again.');
      await agentsCodeField(page).fill(code);
      await chooseNewPasscode(page, NEW_PASSCODE);
      await expectOnlyNewPasscodeWorks(phone);
    },
  );

  journey(
    `${backEnd}: whoever misses the answer to a new passcode is told that it may be set, and logs in with it`,
    { ...atLogin, config, expectedErrors: /ERR_|Failed to fetch|network/i },
    async (phone) => {
      const { page, practice } = phone;
      await press(page, 'Forgot passcode?');
      await pickFactor(page, 'video');
      await press(page, 'Call now');
      await agentsCodeField(page).fill(await getAgentsCode(phone));
      await see(page, 'Choose a new passcode');

      // The passcode travels twice, and takes effect with the second message.
      const operation = config.enableKeycloak ? '/login-actions/' : '/json/authenticate';
      await practice.addFault({ kind: 'slow', ms: 1, operation });
      await practice.addFault({ kind: 'lost', operation });
      await chooseNewPasscode(page, NEW_PASSCODE);
      await page.getByRole('dialog').getByRole('button').first().click();

      await chooseNewPasscode(page, '481937');
      await see(page, 'Your new passcode may be set');
      await press(page, /^Log in$/);
      await logIn(phone, NEW_PASSCODE);
      await waitForHome(page);
    },
  );

  journey(
    `${backEnd}: a phone that the bank has unbound forgets its customer and says so`,
    { ...atLogin, config, expectedErrors: /DEVICE_ALREADY_UNBOUND/ },
    async (phone) => {
      const { page, url } = phone;
      await createPracticeClient(url).scenario('ada', 'unbind');
      await press(page, 'Forgot passcode?');
      await page.getByRole('dialog', { name: 'This phone is no longer linked' }).getByRole('button').click();
      await page.getByRole('button', { name: /already a customer/ }).waitFor();
    },
  );
}

journey(
  'ForgeRock: a selfie replaces the passcode, and one that has expired must be taken again',
  { ...atLogin, expectedErrors: /ERR_IAM_101_001/ },
  async (phone) => {
    const { page, url } = phone;
    await press(page, 'Forgot passcode?');
    await passSelfie(page);
    await see(page, 'Choose a new passcode');

    await createPracticeClient(url).advanceClock({ minutes: 31 });
    await chooseNewPasscode(page, NEW_PASSCODE);
    await page.getByRole('dialog', { name: 'This took too long' }).getByRole('button').click();

    // The first selfie registered this phone's key, so the second one authenticates with it.
    await passSelfie(page);
    await chooseNewPasscode(page, NEW_PASSCODE);
    await expectOnlyNewPasscodeWorks(phone);
  },
);

journey('whoever shares a computer can link it to their own account', atLogin, async (phone) => {
  const { page, context } = phone;
  const other = await context.newPage();
  await other.goto('/');
  await logIn({ ...phone, page: other });
  await waitForHome(other);
  await press(page, 'Forgot passcode?');
  await press(page, 'Log in to another account');
  await page.getByRole('dialog').getByRole('button', { name: 'Log in to another account' }).click();
  await other.getByRole('button', { name: /already a customer/ }).waitFor();
  await bindAs(phone, 'ben');
  await waitForHome(page);
  await page.reload();
  await see(page, /^Good .*, Ben$/);
});
