import assert from 'node:assert/strict';
import { test } from 'node:test';
import { startTestBank } from '../testing/startTestBank.ts';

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
