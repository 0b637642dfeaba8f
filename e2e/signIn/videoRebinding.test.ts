/*
 * Links a phone by video call, with the agent played either through the practice page in a second
 * tab or through the practice client's desk. A call may be refused, cut off or never placed, and
 * each time the customer has to be able to call again. The code the agent gives is what leads on
 * to a new passcode. The bank's list of calls shows whether one was really placed or ended.
 */
import assert from 'node:assert/strict';
import { createPracticeClient } from '../../bank/practice/client.ts';
import { button, press, see } from '../support/controls.ts';
import { BACK_ENDS, waitForHome } from '../support/loginChecks.ts';
import { journey, type Phone } from '../support/phone.ts';
import {
  agentsCodeField,
  chooseNewPasscode,
  getAgentsCode,
  nextCall,
  waitInLine,
  waitUntilHungUp,
} from '../support/security.ts';
import { enterIdNumber, finishBinding } from '../support/signIn.ts';

async function reachCallPage({ page, url }: Phone) {
  // Has to come before the identity number, which then leads straight to the call page.
  await createPracticeClient(url).scenario('ada', 'video-only');
  await enterIdNumber(page, 'ada');
}

for (const [backEnd, config] of BACK_ENDS) {
  journey(
    `${backEnd}: an agent at the desk refuses one call, and binds the phone on the next`,
    { config, clock: true },
    async (phone) => {
      const { page, context } = phone;
      await reachCallPage(phone);
      await press(page, 'Start video call');

      const desk = await context.newPage();
      await desk.goto('/practice');
      await see(desk, /Ada .* wants to link a new phone/);
      await see(page, 'Waiting for an agent');
      await page.locator('video').waitFor();
      // The customer's own picture is already there, but the switch belongs to an answered call.
      // Its absence tells waiting from talking.
      assert.equal(await page.getByRole('switch', { name: 'Mute' }).count(), 0, 'nobody has answered yet');

      await press(desk, /^Answer$/);
      await page.getByRole('switch', { name: 'Mute' }).click();
      await see(desk, /muted/);
      await press(desk, /^Refuse$/);
      await see(page, 'The call has ended');

      await press(page, 'Call again');
      await waitInLine(phone);
      await press(desk, /^Answer$/);
      await press(desk, 'Give the code');
      // Picks the six digits out of the agent's sentence. Without a match the code is empty, and
      // the journey stops at the passcode page that doesn't come.
      const [code = ''] = /\d{6}/.exec(await page.getByText(/Your code is/).innerText()) ?? [];

      // The code outlives the call.
      await press(page, 'End call');
      await see(desk, 'Nobody is calling');
      await agentsCodeField(page).fill(code);
      await chooseNewPasscode(page, '802461');
      await finishBinding(page);
      await waitForHome(page);
    },
  );
}

journey(
  'a closed desk, a refused token and a broken line each say so, and the customer can call again',
  { expectedErrors: /ERR_OUT_OF_SERVICE_HOUR/ },
  async (phone) => {
    const { page, url } = phone;
    const practice = createPracticeClient(url);
    await reachCallPage(phone);

    await practice.desk.setOpen(false);
    await press(page, 'Start video call');
    // Nothing else on a phone that isn’t linked yet names the hotline.
    const notice = page.getByRole('dialog', { name: 'Our video team is away' });
    await notice.getByRole('button', { name: /^Call \+852/ }).waitFor();
    await button(notice, 'OK').click();

    await practice.desk.setOpen(true);
    // Set while the desk is open again, so that the refused token is the only thing in the way of
    // this call.
    await practice.addFault({ kind: 'code', operation: 'TwilioVideoRebindingToken', code: 'FORBIDDEN' });
    await press(page, 'Start video call');
    await see(page, 'We couldn’t keep the video call connected');

    await press(page, 'Call again');
    await nextCall(url);
    // The app can no longer tell the bank that it is still in the call. The page must say so, and
    // the bank must end the call on its side.
    await page.route('**/calls/video/stay', (route) => route.abort());
    await see(page, 'We couldn’t keep the video call connected');
    await waitUntilHungUp(url);

    // The blocked requests are let through again first, or the next call would break off in the
    // same way.
    await page.unrouteAll();
    await press(page, 'Call again');
    await agentsCodeField(page).fill(await getAgentsCode(phone));
    await see(page, 'Choose a new passcode');
  },
);

journey('without the microphone no call is placed until it is allowed', {}, async (phone) => {
  const { page, context, url } = phone;
  await context.clearPermissions();
  // Only the camera is allowed from here on, so the app must not place a call yet.
  await context.grantPermissions(['camera']);
  await reachCallPage(phone);
  await press(page, 'Start video call');
  await press(page, 'Not now');
  await see(page, 'We need to see and hear you');
  // The page's message alone wouldn't show that no call went out, so the desk's list is checked.
  assert.deepEqual(await createPracticeClient(url).desk.calls(), []);

  await context.grantPermissions(['microphone']);
  await press(page, 'Call again');
  await nextCall(url);
});
