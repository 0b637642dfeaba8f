import assert from 'node:assert/strict';
import { type TestContext, test } from 'node:test';
import { CAST } from '../customer/cast.ts';
import { MINUTE } from '../frame/time.ts';
import { credentialsOf } from '../identity/credentials.ts';
import { answerCode, chooseFactor, resumeJourney, startJourney, vouchForDevice } from '../identity/journeys.ts';
import { checkCode, videoCodeKey } from '../identity/oneTimeCodes.ts';
import { findLive, keep, newRecord } from '../identity/records.ts';
import { issueTokens } from '../identity/tokens.ts';
import { startTestBank } from '../testing/startTestBank.ts';
import { keepAlive, runningCalls } from './videoCalls.ts';

const TOKEN = '{ call: twilioVideoToken { token } }';
const REBINDING_TOKEN = `query ($idCardNumber: String!) {
  call: twilioVideoRebindingToken(input: { idCardNumber: $idCardNumber }) { token }
}`;
const conversation = (kind: string) =>
  `mutation ($input: Video${kind}ConversationInput!) { createVideo${kind}Conversation(input: $input) { id } }`;

const PHONE = 'phone-1';
const { idCardNumber } = CAST.ada;

function join({ call }: { call: { token: string } }) {
  const { url, ticket } = JSON.parse(Buffer.from(call.token, 'base64url').toString());
  return fetch(`${url}/join`, { method: 'POST', body: JSON.stringify({ ticket }) });
}

const roomOf = async (answer: Parameters<typeof join>[0]): Promise<string> =>
  JSON.parse(await (await join(answer)).text()).roomSid;

async function setUp(t: TestContext) {
  const testBank = await startTestBank(t);
  const { bank, withToken } = testBank;
  const stranger = withToken(issueTokens(bank, { customerId: null, level: 'preAcr0' }).access_token);

  async function callForRebinding() {
    startJourney(bank, 'rebinding', { idNumber: idCardNumber, deviceId: PHONE });
    const roomSid = await roomOf(await stranger.read(REBINDING_TOKEN, { idCardNumber }));
    const input = { roomSid, hkId: idCardNumber, resourceId: PHONE, language: 'en-US' };
    await stranger.read(conversation('Rebinding'), { input });
    return roomSid;
  }

  return { ...testBank, stranger, callForRebinding };
}

test('a call token opens one room, for a minute, in service hours', async (t) => {
  const { stranger, practice, withToken } = await setUp(t);
  const [used, late] = [await stranger.read(TOKEN), await stranger.read(TOKEN)];
  assert.equal((await join(used)).status, 200);
  assert.equal((await join(used)).status, 403);

  await practice.advanceClock({ seconds: 61 });
  assert.equal((await join(late)).status, 403);

  assert.equal(await withToken(null).errorCode(TOKEN), 'UNAUTHENTICATED');
  await practice.desk.setOpen(false);
  assert.equal(await stranger.errorCode(TOKEN), 'ERR_OUT_OF_SERVICE_HOUR');
});

test('an identity number alone gets no call: that phone must be binding to that customer', async (t) => {
  const { bank, stranger, practice } = await setUp(t);
  assert.equal(await stranger.errorCode(REBINDING_TOKEN, { idCardNumber }), 'FORBIDDEN');

  startJourney(bank, 'rebinding', { idNumber: idCardNumber, deviceId: PHONE });
  startJourney(bank, 'rebinding', { idNumber: CAST.ben.idCardNumber, deviceId: PHONE });
  const roomSid = await roomOf(await stranger.read(REBINDING_TOKEN, { idCardNumber }));
  const honest = { roomSid, hkId: idCardNumber, resourceId: PHONE, language: 'en-US' };

  for (const lie of [{ resourceId: 'phone-2' }, { hkId: CAST.ben.idCardNumber }, { roomSid: 'another room' }]) {
    assert.equal(await stranger.errorCode(conversation('Rebinding'), { input: { ...honest, ...lie } }), 'FORBIDDEN');
  }
  assert.deepEqual(await practice.desk.calls(), []);
});

test('a call about a forgotten passcode needs a phone that has proved itself', async (t) => {
  const { bank, stranger } = await setUp(t);
  credentialsOf(bank, CAST.ada.id).device = { id: PHONE, keys: {} };
  const journey = startJourney(bank, 'forgotPasscode', { deviceId: PHONE });
  const input = { roomSid: await roomOf(await stranger.read(TOKEN)), resourceId: PHONE, language: 'en-US' };

  assert.equal(await stranger.errorCode(conversation('ForgotPasscode'), { input }), 'FORBIDDEN');
  vouchForDevice(bank, journey);
  await stranger.read(conversation('ForgotPasscode'), { input });
});

test('a step-up call is the customer’s own, and the agent sees the action that the bank holds back', async (t) => {
  const { bank, as, practice } = await setUp(t);
  const request = keep(bank, bank.state.identity.stepUpRequests, {
    ...newRecord(bank, 60_000),
    customerId: CAST.ada.id,
    userAction: 'payment',
    digest: '',
    summary: { en: 'Pay Lo Man', zh: '' },
    allowedAuthFactors: [],
    hasScamWarning: false,
  });

  async function callAs(name: 'ada' | 'ben') {
    const roomSid = await roomOf(await as(name).read(TOKEN));
    const input = { roomSid, resourceId: request.id, actionCode: 'update_address', language: 'en-US' };
    return as(name).errorCode(conversation('ActionStepup'), { input });
  }

  assert.equal(await callAs('ben'), 'FORBIDDEN');
  assert.equal(await callAs('ada'), undefined);
  assert.deepEqual(
    (await practice.desk.calls()).map(({ customer, note }) => [customer, note]),
    [['ada', 'Pay Lo Man']],
  );
});

test('a security check lasts as long as its call, however late the agent comes', async (t) => {
  const { bank, withToken, practice } = await setUp(t);
  const customerId = CAST.ada.id;
  const tokens = issueTokens(bank, { customerId, level: 'acr1' });
  const ada = withToken(tokens.access_token);
  const { error } = await ada.send(
    'mutation { updateTransactionLimitV3(input: { category: ATM_OVERSEAS, amount: 9000 }) }',
  );
  const stepUpRequestId = error.additionalData.userActionReferenceId;
  const journey = startJourney(bank, 'stepUp', { customerId, idToken: tokens.id_token, stepUpRequestId });
  vouchForDevice(bank, journey);
  chooseFactor(bank, journey, 'CsVideo');
  const input = {
    roomSid: await roomOf(await ada.read(TOKEN)),
    resourceId: stepUpRequestId,
    actionCode: 'update_limit',
    language: 'en-US',
  };
  await ada.read(conversation('ActionStepup'), { input });

  const [call] = runningCalls(bank);
  assert.ok(call);
  for (let minutes = 0; minutes < 45; minutes++) {
    bank.clock.advance(MINUTE);
    keepAlive(bank, call);
  }
  await practice.desk.answer(call.id);
  const code = await practice.desk.giveCode(call.id);
  answerCode(bank, resumeJourney(bank, journey.id), code, stepUpRequestId);
  assert.ok(findLive(bank, bank.state.identity.stepUpRequests, stepUpRequestId));
});

test('a code is given on an answered call only, and is good on the calling phone only', async (t) => {
  const { bank, practice, callForRebinding } = await setUp(t);
  const id = await callForRebinding();
  await assert.rejects(practice.desk.giveCode(id), /Answer the call first/);

  await practice.desk.answer(id);
  const code = await practice.desk.giveCode(id);
  assert.throws(() => checkCode(bank, videoCodeKey(CAST.ada.id), code, 'phone-2'));
  checkCode(bank, videoCodeKey(CAST.ada.id), code, PHONE);

  await practice.desk.end(id);
  await assert.rejects(practice.desk.giveCode(id), /hung up/);
});

test('a caller who has vanished leaves the queue, at once if they call again', async (t) => {
  const { practice, callForRebinding } = await setUp(t);
  await callForRebinding();
  const second = await callForRebinding();
  assert.deepEqual(
    (await practice.desk.calls()).map(({ id }) => id),
    [second],
  );

  await practice.advanceClock({ seconds: 91 });
  assert.deepEqual(await practice.desk.calls(), []);
});
