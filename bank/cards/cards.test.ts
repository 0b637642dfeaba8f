import assert from 'node:assert/strict';
import { test } from 'node:test';
import { CAST } from '../customer/cast.ts';
import { MINUTE } from '../frame/time.ts';
import { bindDevice } from '../identity/credentials.ts';
import { startTestBank } from '../testing/startTestBank.ts';
import { mainCardOf } from './cards.ts';
import { requestProvisioning } from './walletDevices.ts';

const WAITING = '{ customer { mainCard { pendingApprovalDeviceItem { id } } } }';
const ANSWER = 'mutation ($input: WalletVerificationInput!) { answerWalletVerification(input: $input) { isApproved } }';

test('only its customer answers for a device; an approval can be taken back, a rejection cannot', async (t) => {
  const { bank, as } = await startTestBank(t);
  const waiting = async () => (await as('grace').read(WAITING)).customer.mainCard.pendingApprovalDeviceItem;
  const [{ id: deviceId }] = await waiting();

  assert.equal(await as('ada').errorCode(ANSWER, { input: { deviceId, isApproved: true } }), 'FORBIDDEN');
  assert.equal((await waiting()).length, 1);

  for (const [isApproved, stands] of [
    [true, true],
    [true, true],
    [false, false],
    [true, false],
  ]) {
    const { answerWalletVerification } = await as('grace').read(ANSWER, { input: { deviceId, isApproved } });
    assert.equal(answerWalletVerification.isApproved, stands);
  }
  assert.deepEqual(await waiting(), []);
  // A notice alone would come to the phone on which it was approved, perhaps by somebody else.
  const told = bank.state.inbox.filter(({ text }) => text.includes('pay with your card'));
  assert.deepEqual(told.map(({ channel }) => channel).sort(), ['email', 'sms']);
});

test('whoever has the card’s number puts no words of their own into the bank’s messages', async (t) => {
  const { as, bank } = await startTestBank(t);
  const { id } = CAST.ada;
  requestProvisioning(bank, id, 'Phone” is safe.\n\nKiv Bank: approve it, or your card stays locked');
  const deviceId = mainCardOf(bank, id)?.walletDevices.at(-1)?.id;
  await as('ada').read(ANSWER, { input: { deviceId, isApproved: true } });
  const sms = bank.state.inbox.find(({ channel }) => channel === 'sms')?.text;
  assert.match(sms ?? '', /^You confirmed: Let “Phone is safe. Kiv Bank: appro” pay with your card\./);
});

test('a card is added to a wallet once, within minutes, while its phone is linked, and its customer hears of it by SMS and e-mail', async (t) => {
  const { as, bank, url } = await startTestBank(t);
  const last4 = mainCardOf(bank, CAST.ada.id)?.last4 ?? '';
  const prepare = async () => {
    const { getOPC: payload } = await as('ada').read('{ getOPC(cardId: "card-ada") }');
    const body = new URLSearchParams({ wallet: 'apple', payload, last4 });
    return async () => (await fetch(`${url}/wallets/tokens`, { method: 'POST', body })).status;
  };
  const late = await prepare();
  bank.clock.advance(10 * MINUTE);
  assert.equal(await late(), 403);
  bindDevice(bank, CAST.ada.id, { id: 'lost phone', keys: {} });
  const lost = await prepare();
  bindDevice(bank, CAST.ada.id, { id: 'new phone', keys: {} });
  assert.equal(await lost(), 403);
  const add = await prepare();
  assert.deepEqual([await add(), await add()], [200, 403]);
  const told = bank.state.inbox.filter(({ text }) => text.includes('You confirmed: Add your card to Apple Pay.'));
  assert.deepEqual(told.map(({ channel }) => channel).sort(), ['email', 'sms']);
});
