/*
 * Tests the linking of another bank from end to end: create a consent through GraphQL, approve it
 * on the other bank's page over HTTP, and redeem the code. approvedConsent stops before
 * redemption, so each test chooses when and by whom the code is used. Time passes by moving the
 * bank's clock.
 */
import assert from 'node:assert/strict';
import { type TestContext, test } from 'node:test';
import { DAY, later } from '../frame/time.ts';
import { startTestBank } from '../testing/startTestBank.ts';

const START = `mutation ($input: ConsumerAccountConsentInput!) {
  createConsumerAccountConsent(input: $input) { redirectUri }
}`;
const REDEEM =
  'mutation ($code: String!, $bankId: ID!) { createConsentToken(code: $code, bankId: $bankId) { consentId } }';

async function approvedConsent(t: TestContext) {
  const testBank = await startTestBank(t);
  const bankId = 'harbour-bank';
  const input = {
    bankId,
    permissions: ['ReadAccountBalance'],
    expirationDate: later(testBank.bank.clock.now(), 90 * DAY),
  };
  const { redirectUri } = (await testBank.as('ada').read(START, { input })).createConsumerAccountConsent;

  // Without following the redirect, the test can read its location header, whose fragment holds
  // the code.
  const approve = () => fetch(redirectUri, { method: 'POST', body: 'answer=approve', redirect: 'manual' });
  const code = /#code=([\w-]+)/.exec((await approve()).headers.get('location') ?? '')?.[1];
  return { ...testBank, approve, grant: { code, bankId } };
}

test('a code counts once, for its own customer and bank', async (t) => {
  const { as, approve, grant } = await approvedConsent(t);

  // The wrong customer and wrong bank come first, to show that failed attempts do not use the code
  // up: the third call still succeeds.
  assert.equal(await as('ben').errorCode(REDEEM, grant), 'FORBIDDEN');
  assert.equal(await as('ada').errorCode(REDEEM, { ...grant, bankId: 'peak-savings' }), 'FORBIDDEN');
  assert.equal(await as('ada').errorCode(REDEEM, grant), undefined);
  assert.equal(await as('ada').errorCode(REDEEM, grant), 'FORBIDDEN');
  // The consent no longer awaits an answer, so the page does not find it.
  assert.equal((await approve()).status, 404);
});

test('a consent holds until the day that it names is over', async (t) => {
  const { as, bank, grant } = await approvedConsent(t);
  await as('ada').read(REDEEM, grant);
  const read = () =>
    as('ada').errorCode('{ consumerAccountsBalance(bankId: "harbour-bank") { data { accounts { accountId } } } }');
  // Exactly 90 days on is still within the last day, since the expiry was moved to that day's end;
  // one day more is past it.
  bank.clock.advance(90 * DAY);
  assert.equal(await read(), undefined);
  bank.clock.advance(DAY);
  assert.equal(await read(), 'FORBIDDEN');
});

test('a code runs out', async (t) => {
  const { as, practice, grant } = await approvedConsent(t);
  // Ten minutes is the code's whole lifetime, and its last moment already counts as expired.
  await practice.advanceClock({ minutes: 10 });
  assert.equal(await as('ada').errorCode(REDEEM, grant), 'FORBIDDEN');
});
