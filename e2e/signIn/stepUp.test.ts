/*
 * Changes Ada's email address, and in one journey releases money, to bring up the step-up, then
 * passes, cancels or abandons it by SMS, selfie or video call. Whether a step-up counted is judged
 * by the bank's record as well as by the page. For a call, the journeys also play the agent's side
 * through the practice desk and check that it is hung up in the end. The choice of factor comes
 * after the dialog opens, so scenarios for a factor are set in between.
 */
import assert from 'node:assert/strict';
import { createPracticeClient } from '../../bank/practice/client.ts';
import { press, see } from '../support/controls.ts';
import { BACK_ENDS } from '../support/loginChecks.ts';
import { journey, type Phone } from '../support/phone.ts';
import {
  agentsCodeField,
  askToChangeEmail,
  getAgentsCode,
  nextCall,
  otherThan,
  passStepUpByNewSelfie,
  setUpSelfie,
  takeSelfie,
  waitInLine,
  waitUntilHungUp,
} from '../support/security.ts';
import { passcodeField, smsCodeField } from '../support/signIn.ts';
import { cancelStepUp, chooseStepUpFactor, passStepUpBySms, pickFactor, stepUpDialog } from '../support/stepUp.ts';

const MINUTE = 60_000;
const NEW_EMAIL = 'ada.new@example.com';

/**
 * Asks the bank anew each time, so the answer doesn't rest on what the page shows.
 */
const emailOnRecord = async ({ url }: Phone) => (await createPracticeClient(url).customer('ada')).email;

/**
 * The message is awaited first, because the comparison with the record is made once and not
 * repeated.
 */
async function expectEmailChanged(phone: Phone) {
  await see(phone.page, 'Email saved');
  assert.equal(await emailOnRecord(phone), NEW_EMAIL);
}

for (const [backEnd, config] of BACK_ENDS) {
  journey(
    `${backEnd}: a step-up by SMS survives a wrong code, and its token dies with the change`,
    { customer: 'ada', config },
    async (phone) => {
      const { page, url, bank } = phone;
      await askToChangeEmail(phone, NEW_EMAIL);
      await chooseStepUpFactor(page, 'sms');
      await page.getByRole('button', { name: /^Send a new code \(\d+s\)$/, disabled: true }).waitFor();

      const code = await createPracticeClient(url).latestCode();
      await smsCodeField(page).fill(otherThan(code));
      await see(page, 'Check the code and try again.');

      // Both waits are set up before the right code is typed, as the requests may go out at once.
      // The first catches the change that carries the step-up's token; the second looks for
      // "revoke" in address and body alike.
      const repeated = page.waitForRequest((request) => /commitCustomerStagingProfile/.test(request.postData() ?? ''));
      const revoked = page.waitForResponse((response) => /revoke/.test(response.url() + response.request().postData()));
      await smsCodeField(page).fill(code);
      await expectEmailChanged(phone);

      // Until the revocation is answered, the token could still be good.
      await revoked;
      const token = (await repeated).headers().authorization?.replace('Bearer ', '');
      // A missing header must fail here, or the next check would say nothing about a real token.
      assert.ok(token);
      assert.equal(bank.authenticate(token), null);
    },
  );

  journey(
    `${backEnd}: a cancelled step-up changes nothing, shows no alert, and can be passed later`,
    { customer: 'ada', config },
    async (phone) => {
      const { page } = phone;
      const before = await emailOnRecord(phone);
      await askToChangeEmail(phone, NEW_EMAIL);
      await press(page, 'Continue');
      // Once this button is there the list is drawn, so a count of zero selfies means something.
      await page.getByRole('button', { name: /^SMS code/ }).waitFor();
      assert.equal(await page.getByRole('button', { name: /^Selfie/ }).count(), 0, 'no selfie is set up');

      await cancelStepUp(phone);
      // Compared with the address read at the start, so any change would show, not just the new
      // address.
      assert.equal(await emailOnRecord(phone), before);

      // An alert would lie over this button.
      await press(page, /^Confirm$/);
      await passStepUpBySms(phone);
      await expectEmailChanged(phone);
    },
  );

  journey(
    `${backEnd}: a step-up by selfie refuses a stranger and accepts the customer`,
    { customer: 'ada', config },
    async (phone) => {
      const { page, url } = phone;
      await setUpSelfie(page);
      await press(page, 'Done');
      await askToChangeEmail(phone, NEW_EMAIL);
      await chooseStepUpFactor(page, 'selfie');

      // Set after the set-up, so that it spoils the step-up's selfie and not the one being
      // registered.
      await createPracticeClient(url).scenario('ada', 'selfie-stranger');
      await press(page, 'Open the camera');
      await takeSelfie(page);
      await see(page, 'You have 4 tries left');
      await press(page, 'Try again');
      await takeSelfie(page);
      await expectEmailChanged(phone);
    },
  );

  journey(
    `${backEnd}: a step-up by video waits for service hours and for an agent who comes late`,
    { customer: 'ada', config, clock: true },
    async (phone) => {
      const { page, url } = phone;
      const { desk } = createPracticeClient(url);
      await askToChangeEmail(phone, NEW_EMAIL);
      await chooseStepUpFactor(page, 'video');

      await desk.setOpen(false);
      await press(page, 'Call now');
      await page
        .getByRole('dialog')
        .filter({ hasText: 'Video calls are closed' })
        .getByRole('button', { name: 'Close' })
        .click();

      await desk.setOpen(true);
      // Closing the notice ends the choice of video, so the factor is picked again before the next
      // call.
      await pickFactor(page, 'video');
      await press(page, 'Call now');
      const { customer, purpose, note } = await nextCall(url);
      const told = `Change your profile: new email address ${NEW_EMAIL}`;
      // The agent has to be told who calls, for what purpose, and the exact change, including the
      // new address.
      assert.deepEqual([customer, purpose, note], ['ada', 'stepUp', told]);

      await waitInLine(phone);
      const code = await getAgentsCode(phone);
      // The wrong code goes first: the right one must still be accepted after it.
      await agentsCodeField(page).fill(otherThan(code));
      await see(page, 'Check the code and try again.');
      await agentsCodeField(page).fill(code);
      await expectEmailChanged(phone);
      // Nobody presses a button to end the call here; passing the step-up has to do it.
      await waitUntilHungUp(url);
    },
  );

  journey(
    `${backEnd}: under a scam warning no SMS is sent, and the customer can stop`,
    { customer: 'ada', config },
    async (phone) => {
      const { page, bank } = phone;
      await askToChangeEmail(phone, NEW_EMAIL);
      // The bank has a request to mark only once the step-up has begun, and the mark must be there
      // before SMS is chosen.
      await stepUpDialog(page).waitFor();
      for (const request of bank.state.identity.stepUpRequests) Object.assign(request, { hasScamWarning: true });

      await chooseStepUpFactor(page, 'sms');
      await see(page, 'This could be a scam');
      await press(page, 'Stop here');
      await stepUpDialog(page).waitFor({ state: 'detached' });
      // Read after the dialog has gone, when a change let through by mistake would be on record.
      assert.notEqual(await emailOnRecord(phone), NEW_EMAIL);
    },
  );
}

journey(
  'a logout in the middle of a step-up call hangs up and leaves no step-up behind',
  { customer: 'ada' },
  async (phone) => {
    const { page, url } = phone;
    await askToChangeEmail(phone, NEW_EMAIL);
    await chooseStepUpFactor(page, 'video');
    await press(page, 'Call now');
    // The call must have reached the desk before the logout, or there would be nothing to hang up.
    await nextCall(url);

    await createPracticeClient(url).scenario('ada', 'force-logout');
    await waitUntilHungUp(url);
    // `attached` asks only that the field is in the page, whether or not something still covers
    // it. The step-up must then disappear too.
    await passcodeField(page).waitFor({ state: 'attached' });
    await page.getByText('Security check').first().waitFor({ state: 'detached' });
  },
);

// The idle time is 5 × 60,000 = 300,000 ms, with the alert time set to 60,000 ms.
journey(
  'whoever leaves the phone at a step-up call that is over is logged out',
  { customer: 'ada', clock: true, config: { loggedOutIdleTime: 5 * MINUTE, sessionTimeoutAlertTime: MINUTE } },
  async (phone) => {
    const { page, url, practice } = phone;
    await askToChangeEmail(phone, NEW_EMAIL);
    await chooseStepUpFactor(page, 'video');
    await press(page, 'Call now');
    const { id } = await nextCall(url);
    await practice.desk.answer(id);
    // The switch shows that the call is under way. Time passes in small steps here, so that
    // requests can come back in between.
    await phone.passTimeUntil(page.getByRole('switch', { name: 'Mute' }));
    await practice.desk.end(id);
    await phone.passTimeUntil(page.getByText('The call has ended'));
    // The whole idle time passes after the end of the call, with no press from the customer.
    await phone.passTime(5 * MINUTE);
    await passcodeField(page).waitFor();
  },
);

journey(
  'what is locked opens on a new phone once the selfie is set up there, too',
  { customer: 'ada' },
  async (old) => {
    await setUpSelfie(old.page);
    const phone = await old.otherPhone({ customer: 'ada' });
    const { page } = phone;
    await phone.open('ZuzuvOvuvRelease', { denomination: 'HKD' });
    await page.getByRole('textbox').fill('1000');
    await press(page, 'Next');
    await press(page, 'Confirm');
    await press(page, 'Continue');
    await page.getByRole('button', { name: /^Video call/ }).waitFor();
    // SMS isn't offered for this release. The video button was awaited first, so the list is
    // complete when it is counted.
    assert.equal(await page.getByRole('button', { name: /^SMS code/ }).count(), 0);

    // The selfie set up on the old phone doesn't serve here, so the step-up includes a set-up on
    // this one.
    await passStepUpByNewSelfie(page);
    await see(page, 'Your money is released');
  },
);
