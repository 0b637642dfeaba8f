import assert from 'node:assert/strict';
import { expect } from '@playwright/test';
import { button, press, see } from '../support/controls.ts';
import { journey, type Phone } from '../support/phone.ts';

async function callAboutALoss({ page }: Phone) {
  await button(page, 'Help centre').click();
  await press(page, /^Contact us/);
  await press(page, /^Report a loss/);
}

journey(
  'while no calls are taken in the app, whoever is told to call now can dial the hotline',
  { customer: 'ada', prepare: ({ practice }) => practice.scenario('ada', 'switch-voice') },
  async ({ page }) => {
    await button(page, 'Help centre').click();
    await button(page, 'Something is wrong').click();
    await see(page, 'I think I have been scammed.');
    await button(page, 'Call +852 5550 0100').waitFor();
  },
);

journey(
  'a voice call outlives its screen, offers the survey, and ends with the login',
  { customer: 'carmen' },
  async (phone) => {
    const { page, practice } = phone;
    const { voiceDesk } = practice;
    const bar = page.getByRole('button', { name: /Tap to return/ });
    await voiceDesk.setAutomatic(false);

    await practice.addFault({ kind: 'code', operation: 'TwilioVoiceToken', code: 'UNKNOWN_ERROR' });
    await callAboutALoss(phone);
    await see(page, 'We couldn’t connect your call');
    await press(page, 'Call again');
    await expect.poll(voiceDesk.calls).toMatchObject([{ queue: 'kivPlusReportLoss', topic: 'reportLoss' }]);
    const [call] = await voiceDesk.calls();
    assert.ok(call);

    await press(page, 'Minimise the call');
    await expect(bar).toContainText('Waiting for an agent');
    await voiceDesk.answer(call.id);
    await expect(bar).not.toContainText('Waiting for an agent');
    await practice.scenario('carmen', 'card-verification');
    await button(page, 'Approve').waitFor();
    await bar.click();
    await page.getByRole('switch', { name: 'Mute' }).click();
    await expect.poll(voiceDesk.calls).toMatchObject([{ isMuted: true }]);
    await expect(bar).toHaveCount(0);

    await press(page, 'Minimise the call');
    await voiceDesk.end(call.id);
    await button(page, 'Approve').click();
    await button(page, 'Done').click();
    await see(page, 'How was your call?');
    await expect(bar).toHaveCount(0);
    await press(page, 'Rate the call');
    await page.getByRole('radio', { name: 'Very happy' }).click();
    await button(page, 'Next').click();
    await page.getByRole('radio', { name: 'Partly' }).click();
    await button(page, 'Next').click();
    await press(page, 'Send feedback');
    await button(page, 'Done').click();
    expect(Object.values(phone.bank.state.surveyAnswers)).toMatchObject([[{ rating: 5 }, { choiceId: 'partly' }]]);

    // Nobody takes the second call, so there is nothing to rate.
    await press(page, /^Report a loss/);
    await see(page, 'Waiting for an agent');
    await press(page, 'End call');
    await expect.poll(voiceDesk.calls).toEqual([]);

    // It is the contact centre that gives up: first before the caller's eyes, then behind another page.
    const giveUp = async () => voiceDesk.end((await voiceDesk.calls())[0]?.id ?? '');
    const apology = page.getByText('Nobody was free to take your call').first();
    await expect(apology).toHaveCount(0);
    await press(page, /^Report a loss/);
    await see(page, 'Waiting for an agent');
    await giveUp();
    await apology.waitFor();
    await press(page, 'Call again');
    await press(page, 'Minimise the call');
    await bar.waitFor();
    await giveUp();
    await apology.waitFor();
    await expect(bar).toHaveCount(0);

    await press(page, /^Report a loss/);
    await press(page, 'Minimise the call');
    await bar.waitFor();
    await practice.scenario('carmen', 'force-logout');
    await expect.poll(voiceDesk.calls).toEqual([]);
    await expect(bar).toHaveCount(0);
  },
);

journey('staff ask Ada to a video call, which opens only while their case does', { customer: 'ada' }, async (phone) => {
  const { page, practice, bank } = phone;
  async function acceptInvitation() {
    await practice.desk.openCase('ada');
    await phone.open('NotificationCentre');
    await page
      .getByRole('button', { name: /Video call from Kiv/ })
      .first()
      .click();
    await see(page, 'Join us for a video call');
  }

  await acceptInvitation();
  bank.state.service.videoCases.length = 0;
  await press(page, 'Join the call');
  await see(page, 'No call is waiting for you');
  await expect(page.locator('video')).toHaveCount(0);
  await press(page, 'Back to home');
  await button(page, 'Help centre').waitFor();

  await acceptInvitation();
  await press(page, 'Join the call');
  await see(page, 'Please hold your ID card');
  const [call] = await practice.desk.calls();
  assert.equal(call?.purpose, 'identityCheck');
  await practice.desk.end(call.id);
  await press(page, 'Log out');
  await see(page, /passcode/i);
});
