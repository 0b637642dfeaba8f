import assert from 'node:assert/strict';
import { mainCardOf } from '../../bank/cards/cards.ts';
import { requestProvisioning } from '../../bank/cards/walletDevices.ts';
import { CAST, type CastName } from '../../bank/customer/cast.ts';
import { button, see } from '../support/controls.ts';
import { journey, type Phone } from '../support/phone.ts';
import { watchActivity } from '../support/watchActivity.ts';

function arrive(phone: Phone, name: CastName) {
  const { id } = CAST[name];
  return {
    page: phone.page,
    practice: phone.practice,
    statuses: () => mainCardOf(phone.bank, id)?.walletDevices.map(({ status }) => status),
  };
}

journey(
  'each device that waits for the card is asked about in turn, from the login on, and back does not skip one',
  { customer: 'grace', prepare: ({ bank }) => requestProvisioning(bank, CAST.grace.id, 'Grace’s watch') },
  async (phone) => {
    const { page, practice, statuses } = arrive(phone, 'grace');
    await see(page, '“Grace’s watch” asked');
    await practice.scenario('grace', 'wallet-device');
    await see(page, '“Grace’s watch” asked');
    await page.goBack();
    await button(page, 'Yes, approve').click();
    await see(page, 'You can now pay with “Grace’s watch”');

    await button(page, 'Check the next device').click();
    await see(page, '“New phone” asked');
    await button(page, 'No, it wasn’t me').click();
    await see(page, '“New phone” can’t use your card');
    await button(page, 'Done').click();
    await see(page, 'Total assets');
    assert.deepEqual(statuses()?.slice(-2), ['APPROVED', 'REJECTED']);
  },
);

journey(
  'a wallet answer that is lost claims nothing, and the page that follows says what holds',
  { customer: 'ben' },
  async (phone) => {
    const { page, practice, statuses } = arrive(phone, 'ben');
    await practice.sendEvent('ben', 'ManualProvisioningEvent');
    await see(page, 'Nothing to approve');
    await practice.scenario('ben', 'wallet-device');

    await practice.addFault({ kind: 'lost', operation: 'AnswerWalletVerification' });
    await button(page, 'No, it wasn’t me').click();
    await see(page, 'We couldn’t confirm your answer');
    await button(page, 'OK').click();
    await see(page, 'Not now');

    await button(page, 'Yes, approve').click();
    await see(page, 'We’ve stopped that device');
    assert.deepEqual(statuses(), ['REJECTED']);
  },
);

journey(
  'a wallet device does not open over a mandatory task',
  { customer: 'ben', prepare: ({ practice }) => practice.scenario('ben', 'bad-email') },
  async ({ page, practice }) => {
    await see(page, 'Update your email address');
    const settle = watchActivity(page);
    await practice.scenario('ben', 'wallet-device');
    await settle();
    assert.equal(await page.getByText('Yes, approve').count(), 0);
  },
);
