import assert from 'node:assert/strict';
import { expect, type Locator } from '@playwright/test';
import { button, see } from '../support/controls.ts';
import { leaveAndReturn } from '../support/foreground.ts';
import { journey } from '../support/phone.ts';
import { askToChangeEmail } from '../support/security.ts';
import { smsCodeField } from '../support/signIn.ts';
import { chooseStepUpFactor, stepUpDialog } from '../support/stepUp.ts';

/** With the clock halted: until the button shows, and for less than a reading second afterwards. */
async function showAnswer(answer: Locator) {
  const page = answer.page();
  while (!(await answer.isVisible())) await page.clock.runFor(50);
  await page.clock.runFor(600);
}

/** What was on its way when the question came: a finger, a mouse, and keys. */
async function pressBlindly(answer: Locator) {
  const page = answer.page();
  const { x, y, width, height } = (await answer.boundingBox()) ?? assert.fail('The button is out of sight.');
  await page.touchscreen.tap(x + width / 2, y + height / 2);
  await page.mouse.click(x + width / 2, y + height / 2);
  await answer.focus();
  for (const key of ['Enter', 'Space', 'Escape']) await page.keyboard.press(key);
}

journey(
  'a question that opens by itself takes no press before it can have been read',
  { customer: 'ada', clock: true, hasTouch: true },
  async (phone) => {
    const { page, practice } = phone;
    for (const { scenario, label, outcome } of [
      { scenario: 'card-verification', label: 'Approve', outcome: 'Purchase approved' },
      { scenario: 'wallet-device', label: 'Yes, approve', outcome: 'You can now pay with' },
      { scenario: 'fraud-alert-severe', label: 'Yes', outcome: 'Your card is unlocked' },
    ]) {
      await page.clock.pauseAt(await page.evaluate(() => Date.now() + 1000));
      await practice.scenario('ada', scenario);
      if (scenario.startsWith('fraud')) await leaveAndReturn(page);
      const answer = button(page, label);
      await showAnswer(answer);
      await pressBlindly(answer);
      await page.clock.runFor(200);
      await expect(answer).toBeEnabled();

      await page.clock.resume();
      await answer.click();
      await see(page, outcome);
      await expect(page.locator(':focus')).toContainText(outcome);
      await button(page, 'Done').click();
      await see(page, 'Total assets');
    }
  },
);

journey(
  'a purchase question waits until the security check is over, and is then asked',
  { customer: 'ada' },
  async (phone) => {
    const { page, practice } = phone;
    await askToChangeEmail(phone, 'ada.new@example.com');
    await chooseStepUpFactor(page, 'sms');
    await smsCodeField(page).fill('1234');
    await practice.scenario('ada', 'card-verification');
    await practice.sendEvent('ada', 'ActivityUpdatedEvent');
    await expect(smsCodeField(page)).toHaveValue('1234');
    await expect(button(page, 'Approve')).toHaveCount(0);

    await smsCodeField(page).fill(await practice.latestCode());
    await stepUpDialog(page).waitFor({ state: 'detached' });
    await button(page, 'Reject').click();
    await button(page, 'Done').click();
    await see(page, 'Email saved');
  },
);
