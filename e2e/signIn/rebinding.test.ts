/*
 * Takes customers through linking a phone, from the identity number by way of passcode, selfie,
 * SMS code or agent's code to the pages after it. The helpers at the top cover stretches that
 * several journeys share. A journey sets the bank's state through the practice client just before
 * the step that should meet it, so the order of those calls matters. The journeys inside the loop
 * run once for each entry of BACK_ENDS, those after it once.
 */
import assert from 'node:assert/strict';
import type { Page } from '@playwright/test';
import { CAST_PASSCODE } from '../../bank/customer/cast.ts';
import { createPracticeClient, type PracticeClient } from '../../bank/practice/client.ts';
import { acceptTerms } from '../onboarding/applying.ts';
import { button, focused, press, see } from '../support/controls.ts';
import { BACK_ENDS, waitForHome } from '../support/loginChecks.ts';
import { journey } from '../support/phone.ts';
import { agentsCodeField, otherThan } from '../support/security.ts';
import {
  askForSmsCode,
  bindAs,
  enterIdNumber,
  finishBinding,
  logIn,
  passcodeField,
  smsCodeField,
} from '../support/signIn.ts';

const NEW_PASSCODE = '802461';

/**
 * The first press opens the camera page, under another label after a refusal. The second accepts
 * either of two labels, whichever the page shows.
 */
async function takeSelfie(page: Page, opener = 'Open the camera') {
  await press(page, opener);
  await press(page, /Take selfie|Use a practice picture/);
}

/**
 * Nothing is pressed afterwards: the callers go straight on to what the next page shows. `exact`
 * keeps the first label from matching longer ones that contain it.
 */
async function chooseNewPasscode(page: Page) {
  await focused(page.getByLabel('New passcode', { exact: true })).fill(NEW_PASSCODE);
  await page.getByLabel('Confirm passcode').fill(NEW_PASSCODE);
}

/**
 * Takes what stands between "You confirmed: " and the first full stop, so "You confirmed: Set a
 * new passcode." gives "Set a new passcode". Messages of another form give an empty list, which
 * flatMap drops. The inbox is turned round first, and the expected lists below depend on that
 * order.
 */
async function deedsToldBySms(practice: PracticeClient): Promise<string[]> {
  const messages = (await practice.inbox()).toReversed().filter(({ channel }) => channel === 'sms');
  return messages.flatMap(({ text }) => /^You confirmed: ([^.]+)/.exec(text)?.[1] ?? []);
}

/**
 * Ends once a code has been asked for. It doesn't wait for the code field, so the caller's next
 * step must.
 */
async function reachSmsCode(page: Page) {
  await enterIdNumber(page, 'ada');
  await focused(passcodeField(page)).fill(CAST_PASSCODE);
  await askForSmsCode(page);
}

async function enterAgentsCode(page: Page, code: string) {
  await press(page, 'Start video call');
  await page.getByLabel('Agent’s code').fill(code);
}

for (const [backEnd, config] of BACK_ENDS) {
  journey(
    `${backEnd}: a wrong, an expired and a too early code each say so, and a new one binds`,
    { config, clock: true },
    async ({ page, practice }) => {
      await reachSmsCode(page);

      // Kept for later: the same code is wrong for nobody now, but has to be refused as expired
      // further down.
      const first = await practice.latestCode();
      await focused(smsCodeField(page)).fill(otherThan(first));
      await see(page, 'That code isn’t right');

      // The phone's count-down is over, but by the bank's clock it is too soon.
      await page.clock.fastForward(91_000);
      await press(page, 'Send a new code');
      await see(page, 'We sent a code just now');

      // This moves the bank's clock alone. Eleven minutes are enough both for the first code to
      // expire and for the bank to send another.
      await practice.advanceClock({ minutes: 11 });
      await smsCodeField(page).fill(first);
      await see(page, 'That code has expired');

      await press(page, 'Send a new code');
      // The count-down shows that a new code is on its way out. Without this wait, latestCode
      // could still give the first one.
      await page.getByRole('timer').waitFor();
      await smsCodeField(page).fill(await practice.latestCode());
      await finishBinding(page);
      await waitForHome(page);
      assert.deepEqual(await deedsToldBySms(practice), [
        'Use your account on a new phone',
        'Turn off push notifications',
      ]);
    },
  );

  journey(
    `${backEnd}: starting over on another phone within the resend time waits, then asks for a first code`,
    { config, clock: true },
    async ({ page, practice, passTime, otherPhone }) => {
      // The other phone asks for a code first, so that this phone's own request falls within the
      // resend time.
      await reachSmsCode((await otherPhone({ config })).page);

      await reachSmsCode(page);
      await see(page, 'We sent a code just now');
      // This phone has no code of its own to enter yet, so the field must stay read-only.
      assert.equal(await smsCodeField(page).isEditable(), false);

      // Unlike a fastForward of the page alone, this moves the bank's clock as well, so both agree
      // that the 91 seconds are over.
      await passTime(91_000);
      await press(page, 'Send a new code');
      await page.getByRole('timer').waitFor();
      await smsCodeField(page).fill(await practice.latestCode());
      await see(page, 'Stay in the know');
    },
  );

  journey(`${backEnd}: a locked passcode leads to a selfie, a code and a new passcode`, { config }, async (phone) => {
    const { page, context, url } = phone;
    const practice = createPracticeClient(url);
    await enterIdNumber(page, 'ada');
    await passcodeField(page).fill('135791');
    await see(page, '4 tries left');

    // The one wrong try above shows the count. The scenario then brings the lock without the
    // remaining tries, so that even the right passcode leads to the reset.
    await practice.scenario('ada', 'passcode-locked');
    await passcodeField(page).fill(CAST_PASSCODE);
    await press(page, 'Reset passcode');

    // The scenario spoils one selfie. The second try below passes without any change to the bank.
    await practice.scenario('ada', 'selfie-stranger');
    await takeSelfie(page);
    await see(page, 'You have 4 tries left');
    await takeSelfie(page, 'Try again');
    await smsCodeField(page).waitFor();
    await smsCodeField(page).fill(await practice.latestCode());
    await page.getByLabel('New passcode', { exact: true }).waitFor();
    // Safari lets go of a page's locks while another site is open in its tab, and "Back" brings the page back as it was.
    await page.evaluate(async () => {
      // Stealing takes the lock from the page's own holder, and the empty callback gives it up
      // again at once. The event with `persisted` set is what a page gets when it returns from the
      // back/forward cache.
      await navigator.locks.request('kiv.open', { steal: true }, () => {});
      window.dispatchEvent(new PageTransitionEvent('pageshow', { persisted: true }));
    });
    // A second tab finds no customer yet, and leaves alone what the first one has registered.
    const otherTab = await context.newPage();
    await otherTab.goto('/');
    await press(otherTab, 'Open an account');
    await see(otherTab, 'Which ID do you have?');
    // This tab begins an application while the browser has no customer, and rests there until
    // acceptTerms goes on with it after the binding.
    const applyingTab = await context.newPage();
    await applyingTab.goto('/');
    await press(applyingTab, 'Open an account');
    await chooseNewPasscode(page);
    await finishBinding(page);
    assert.deepEqual(await deedsToldBySms(practice), [
      'Use your account on a new phone',
      'Set a new passcode',
      'Turn off push notifications',
    ]);

    // By now the browser has a customer, whom a tab that still shows the welcome page doesn't unlink.
    await otherTab.goBack();
    await enterIdNumber(otherTab, 'ada');
    await passcodeField(otherTab).waitFor();
    // Going on with the old application must end at the passcode field, not in a second customer.
    await acceptTerms(applyingTab, 'Hong Kong ID card');
    await passcodeField(applyingTab).waitFor();
    // Logging in with the new passcode after a reload shows that neither of the other tabs has
    // undone the binding.
    await page.reload();
    await logIn(phone, NEW_PASSCODE);
    await waitForHome(page);
  });

  journey(
    `${backEnd}: a customer whose selfie fails as second factor takes the code instead`,
    { config },
    async ({ page, url }) => {
      const practice = createPracticeClient(url);
      await enterIdNumber(page, 'ada');
      await passcodeField(page).fill(CAST_PASSCODE);
      await press(page, /^Selfie/);

      // Set once the passcode has been accepted and selfie chosen, so that it meets the second
      // factor.
      await practice.scenario('ada', 'selfie-stranger');
      await takeSelfie(page);
      // The button is looked for inside the dialog, because the code page has one of the same
      // name.
      await page
        .getByRole('dialog', { name: 'We couldn’t match your selfie' })
        .getByRole('button', { name: 'Use another method' })
        .click();
      await askForSmsCode(page);
      // Leaving the code page and choosing SMS again, with no time passed, must still lead to a
      // field that takes the latest code.
      await press(page, 'Use another method');
      await askForSmsCode(page);
      await smsCodeField(page).fill(await practice.latestCode());
      await see(page, 'Stay in the know');
    },
  );

  journey(
    `${backEnd}: whoever has lost passcode and phone number goes on from the SMS code to an agent`,
    { config },
    async ({ page, practice }) => {
      await enterIdNumber(page, 'ada');
      await press(page, 'Forgot passcode?');
      await takeSelfie(page);
      await smsCodeField(page).waitFor();
      await press(page, 'Use another method');
      // The scenario has to come before latestCode, which then gives the agent's code instead of
      // the SMS code sent earlier. No agent needs to answer a call.
      await practice.scenario('ada', 'video-code');
      await enterAgentsCode(page, await practice.latestCode());
      await chooseNewPasscode(page);
      await see(page, 'Stay in the know');
    },
  );

  journey(
    `${backEnd}: a dormant customer needs passcode, selfie and an agent’s code`,
    { config },
    async ({ page, url }) => {
      const practice = createPracticeClient(url);
      // The scenarios are set one after the other, and before the identity number, since that is
      // where the bank's answer decides the path.
      for (const scenario of ['dormant', 'video-code']) await practice.scenario('ada', scenario);
      await enterIdNumber(page, 'ada');
      await passcodeField(page).fill(CAST_PASSCODE);
      await takeSelfie(page);

      await see(page, 'a last check');
      await enterAgentsCode(page, await practice.latestCode());
      await finishBinding(page);
      await waitForHome(page);
    },
  );

  journey(
    `${backEnd}: by video call a mistyped code is entered again, and leads to a new passcode`,
    { config },
    async ({ page, url }) => {
      const practice = createPracticeClient(url);
      for (const scenario of ['video-only', 'video-code']) await practice.scenario('ada', scenario);
      // The code is there before the attempt begins. The mistyped one must not use it up, as the
      // same code is entered again below.
      const code = await practice.latestCode();

      await enterIdNumber(page, 'ada');
      await enterAgentsCode(page, otherThan(code));
      await see(page, 'Check the code and try again.');
      await agentsCodeField(page).fill(code);
      await chooseNewPasscode(page);
      await finishBinding(page);
      await waitForHome(page);
    },
  );

  journey(
    `${backEnd}: an attempt that has expired starts again at the identity number`,
    { config },
    async ({ page, url }) => {
      await reachSmsCode(page);
      // The page's clock stands apart from this, so the app learns of the expiry only from the
      // bank's answer to the code. The digits entered don't matter.
      await createPracticeClient(url).advanceClock({ minutes: 31 });
      await smsCodeField(page).fill('123456');
      await press(page, 'Start again');
      await see(page, 'What’s your ID number?');
    },
  );
}

journey('a holder of a mainland identity card binds in Chinese', {}, async (phone) => {
  await press(phone.page, '中文');
  // Waiting for the Chinese text makes sure that the language has changed before the binding
  // starts.
  await see(phone.page, '開立戶口');
  await bindAs(phone, 'henry');
  await waitForHome(phone.page);
});

journey(
  'a code that was accepted is not lost when the customer cannot be read at once',
  { expectedErrors: /Failed to read the customer|NETWORK_ERROR/ },
  async (phone) => {
    // The fault must be in place before the binding, because the customer is read right after the
    // code is accepted. The journey still has to reach the home screen without a second code.
    await createPracticeClient(phone.url).addFault({ kind: 'drop', operation: 'GetCustomerAfterRebinding' });
    await bindAs(phone, 'ada');
    await waitForHome(phone.page);
  },
);

journey(
  'whoever’s phone was stolen finds what to do and the number to call on a friend’s computer, and goes on',
  { width: 1280 },
  async ({ page }) => {
    // The wide window stands for the friend's computer, where nobody is logged in.
    await press(page, /already a customer/);
    await button(page, 'Help').click();
    await press(page, /lost or stolen/);
    await see(page, /call us now on \+852 5550 0100/);
    await button(page, 'Close').click();
    await press(page, 'Continue with Hong Kong ID');
  },
);
