/*
 * Checks how the app asks about devices that want to hold the customer's card. Each journey signs
 * a customer in, has the practice client cause an event or a fault in the bank, and answers on the
 * page. Two of them then compare what the page said with the statuses the bank holds.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { mainCardOf } from '../bank/cards/cards.ts';
import { CAST, type CastName } from '../bank/customer/cast.ts';
import { createPracticeClient } from '../bank/practice/client.ts';
import { until } from '../bank/testing/startTestBank.ts';
import { journey, type Phone } from './support/phone.ts';
import { bindAs } from './support/signIn.ts';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
/**
 * Hidden matches are left out, so text on a page that is mounted but covered does not count as
 * seen.
 */
const see = (page: Page, text: string) => page.getByText(text).filter({ visible: true }).waitFor();

async function arrive(phone: Phone, name: CastName) {
  const { id } = CAST[name];
  await bindAs(phone, name);
  // An event sent before the socket listens would reach nobody, so no journey may trigger one
  // earlier.
  await until(() => phone.bank.events.listenerCount(id) > 0, 'the socket');
  return {
    page: phone.page,
    practice: createPracticeClient(phone.url),
    // A function, so that the statuses are read when the assertion runs and not at sign-in.
    statuses: () => mainCardOf(phone.bank, id)?.walletDevices.map(({ status }) => status),
  };
}

// Going back must leave the first question open: the approval that follows still lands on the
// watch, and the bank ends with APPROVED, then REJECTED.
journey('each device that waits for the card is asked about in turn, and back does not skip one', {}, async (phone) => {
  const { page, practice, statuses } = await arrive(phone, 'grace');
  await practice.scenario('grace', 'wallet-device');
  await see(page, '“Grace’s watch” asked');
  await page.goBack();
  await press(page, 'Yes, approve');
  await see(page, 'You can now pay with “Grace’s watch”');

  await press(page, 'Check the next device');
  await see(page, '“New phone” asked');
  await press(page, 'No, it wasn’t me');
  await see(page, '“New phone” can’t use your card');
  await press(page, 'Done');
  await see(page, 'Total assets');
  assert.deepEqual(statuses(), ['APPROVED', 'REJECTED']);
});

// The rejection reaches the bank although the page cannot confirm it. Approving afterwards
// therefore does not overturn it, and the page reports the device as stopped.
journey('a wallet answer that is lost claims nothing, and the page that follows says what holds', {}, async (phone) => {
  const { page, practice, statuses } = await arrive(phone, 'ben');
  await practice.sendEvent('ben', 'ManualProvisioningEvent');
  await see(page, 'Nothing to approve');
  await practice.scenario('ben', 'wallet-device');

  await practice.addFault({ kind: 'lost', operation: 'AnswerWalletVerification' });
  await press(page, 'No, it wasn’t me');
  await see(page, 'We couldn’t confirm your answer');
  await press(page, 'OK');
  await see(page, 'Not now');

  await press(page, 'Yes, approve');
  await see(page, 'We’ve stopped that device');
  assert.deepEqual(statuses(), ['REJECTED']);
});

// The bad address is set before sign-in, so it needs a client of its own ahead of `arrive`.
journey('a wallet device does not open over a mandatory task', {}, async (phone) => {
  await createPracticeClient(phone.url).scenario('ben', 'bad-email');
  const { page, practice } = await arrive(phone, 'ben');
  await see(page, 'Update your email address');
  await practice.scenario('ben', 'wallet-device');

  // An absence cannot be waited for; checking at once could pass before the question had time to
  // appear.
  await page.waitForTimeout(2000);
  assert.equal(await page.getByText('Yes, approve').count(), 0);
});
