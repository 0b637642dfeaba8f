/*
 * Starts whole banks and tests them from outside, over HTTP and web sockets: who is let in, what
 * errors say, whom events reach and what outlives a restart. Most tests use startTestBank, which
 * gives clients for the seeded customers and the practice switches, and some reach into bank.state
 * to cause a fault or to compare. Tests about stored state hand the same file from one bank to the
 * next, so the first must be closed before the second starts.
 */
import assert from 'node:assert/strict';
import { once } from 'node:events';
import { readFileSync, writeFileSync } from 'node:fs';
import { get } from 'node:http';
import { test } from 'node:test';
import { createClient } from 'graphql-ws';
import { WebSocket } from 'ws';
import { CAST } from './customer/cast.ts';
import { issueTokens } from './identity/tokens.ts';
import { startBank } from './server.ts';
import { startTestBank, temporaryStateFile, until } from './testing/startTestBank.ts';

/**
 * Uses Node's own get, which lets a test set the host header. The body is of no interest, but
 * resume has to drain it so that the response can end.
 */
async function statusOf(url: string, headers: Record<string, string> = {}) {
  const [response] = await once(get(url, { headers }), 'response');
  return response.resume().statusCode;
}

test('a taken port is reported', async (t) => {
  const { url } = await startTestBank(t);
  // The error comes from waiting for "listening": once rejects when the server emits an error
  // first. No second bank is created by then.
  await assert.rejects(startBank({ port: Number(new URL(url).port) }), { code: 'EADDRINUSE' });
});

test('other sites are refused, and what is not the bank’s goes to the app', async (t) => {
  // The bank itself has no use for 418, so that status proves that the app has answered.
  const { url } = await startTestBank(t, { serveApp: (_, response) => response.writeHead(418).end() });
  const inbox = `${url}/practice/api/inbox`;

  assert.equal(await statusOf(inbox, { origin: url }), 200);
  assert.equal(await statusOf(inbox, { origin: 'https://evil.example' }), 403);
  // Browsers send the word null as the origin of a page that has none, such as a sandboxed frame.
  assert.equal(await statusOf(inbox, { origin: 'null' }), 403);
  // Beginning with localhost doesn't make a name local.
  assert.equal(await statusOf(inbox, { host: 'localhost.evil.example' }), 403);
  assert.equal(await statusOf(`${url}/static/landing.png`), 200);
  // The slash is encoded because the URL parser would resolve a plain "../" before the request is
  // even sent.
  assert.equal(await statusOf(`${url}/static/..%2Fdomain.ts`), 404);
  assert.equal(await statusOf(`${url}/Dashboard`), 418);
});

test('a field is answered only with the token that it needs', async (t) => {
  const { bank, tokenOf, withToken } = await startTestBank(t);
  // Somebody who is still applying: the token is real but belongs to no customer.
  const applicant = issueTokens(bank, { customerId: null, level: 'preAcr0' }).access_token;
  const queries = [
    '{ deviceIpAddress }',
    '{ autocompleteAddress(input: "lotus") { infoText } }',
    '{ zephyrFlightsV6 { city } }',
  ];
  // Each list of statuses follows the order of the queries: one for everybody, one for any real
  // token, one for customers. In the last case a customer's token is worth no more than none,
  // because it is sent to another path.
  const cases = [
    [withToken(null), [200, 401, 401]],
    [withToken('made-up'), [200, 401, 401]],
    [withToken(applicant), [200, 200, 401]],
    [withToken(tokenOf('ada')), [200, 200, 200]],
    [withToken(tokenOf('ada'), '/content/graphql'), [200, 401, 401]],
  ] as const;

  for (const [api, expected] of cases) {
    const answers = await Promise.all(queries.map((query) => api.send(query)));
    assert.deepEqual(
      answers.map(({ status }) => status),
      expected,
    );
  }
});

test('every error has a code, and a fault of the bank gives nothing away', async (t) => {
  const { as, bank } = await startTestBank(t);
  assert.equal(await as('ada').errorCode('{ noSuchField }'), 'UNKNOWN_ERROR');
  // The date has the right form, but February has no 30th day.
  assert.equal(
    await as('ada').errorCode('{ cashFlow(from: "2026-02-30", to: "2026-03-01") { month } }'),
    'UNKNOWN_ERROR',
  );

  // The fault below is deliberate, so its log is kept out of the test's output.
  t.mock.method(console, 'error', () => {});
  // Breaks the state under a resolver. The customer must then get a fixed sentence and not the
  // text of the error itself.
  Object.assign(bank.state, { memberships: null });
  const { error } = await as('ada').send('{ kivPlusInfo { planType } }');
  assert.deepEqual(error, {
    errorCode: 'UNKNOWN_ERROR',
    message: 'Something went wrong in the bank.',
    additionalData: null,
  });
});

test('an event reaches every subscription of its customer and nobody else', async (t) => {
  const { bank, practice, subscribe } = await startTestBank(t);
  // All three subscribe before anything is sent. Ada has two subscriptions, to show that one
  // doesn't take the event from the other.
  const [phone, tablet, ben] = [await subscribe('ada'), await subscribe('ada'), await subscribe('ben')];

  await practice.sendEvent('ada', 'ForcedCustomerLogoutEvent', { isUnbind: false });
  await practice.sendEvent('ben', 'ManualProvisioningEvent');
  // Events arrive some time after they are sent, so the test waits until everybody has at least
  // one.
  await until(() => [phone, tablet, ben].every((events) => events.length > 0), 'the events');

  const payload = { __typename: 'ForcedCustomerLogoutEventPayload', isUnbind: false };
  assert.deepEqual(phone, [{ payloadType: 'ForcedCustomerLogoutEvent', payload }]);
  // Ada's event was sent first, so one that went astray would most likely be in Ben's list by now.
  assert.deepEqual(
    ben.map(({ payloadType }) => payloadType),
    ['ManualProvisioningEvent'],
  );

  await practice.dropSockets();
  // Dropped sockets must also take their listeners with them, or these would pile up with every
  // reconnection.
  await until(() => bank.events.listenerCount(CAST.ada.id) === 0, 'the subscriptions to end');
});

test('a socket without a live token is closed', async (t) => {
  const { url } = await startTestBank(t);
  const client = createClient({
    url: `${url.replace('http', 'ws')}/graphql`,
    webSocketImpl: WebSocket,
    connectionParams: { authorization: 'Bearer made-up' },
    retryAttempts: 0,
  });
  // The client connects only when the first result is asked for. Without retries, the close of the
  // socket ends the iteration, and 4403 is its close code.
  await assert.rejects(client.iterate({ query: 'subscription { event { payloadType } }' }).next(), { code: 4403 });
});

test('state survives a restart until it is reset, and banks share nothing', async (t) => {
  const stateFile = temporaryStateFile(t);
  const first = await startTestBank(t, { stateFile });
  await first.practice.scenario('ada', 'low-balance');
  await first.practice.setRelease({ showMaintenanceScreen: true });
  await first.close();

  // The second bank takes over the file, while the other has none and so shows what an untouched
  // bank looks like.
  const [second, other] = [await startTestBank(t, { stateFile }), await startTestBank(t)];
  assert.equal((await second.practice.balances('ada')).main.HKD, '50.00');
  assert.equal((await other.practice.overview()).release.showMaintenanceScreen, false);

  await second.practice.reset();
  assert.equal((await second.practice.balances('ada')).main.HKD, '186420.50');
  assert.equal(second.bank.state.release.showMaintenanceScreen, false);
  // Nor does anything stay that only its first use writes.
  const processes = ({ bank }: typeof second) => bank.state.documentProcesses?.length;
  // The length is compared with that of the untouched bank, and the list may be missing from both.
  assert.equal(processes(second), processes(other));
});

test('a damaged state file is kept aside', async (t) => {
  const stateFile = temporaryStateFile(t);
  // JSON that breaks off in the middle, as after an interrupted write.
  writeFileSync(stateFile, '{"format":1,"sta');
  const { practice } = await startTestBank(t, { stateFile });

  assert.equal((await practice.balances('ben')).main.HKD, '25000.00');
  // The bank has started with seeded balances, but the old content must still be there, byte for
  // byte.
  assert.equal(readFileSync(`${stateFile}.old`, 'utf8'), '{"format":1,"sta');
});

test('a state that other code has stored is seeded afresh', async (t) => {
  const stateFile = temporaryStateFile(t);
  const before = await startTestBank(t, { stateFile });
  await before.close();
  // One part is left out of the stored state. If the bank took that state over as it is,
  // timeDeposits would be missing and the last check would fail.
  const { timeDeposits, ...state } = before.bank.state;
  writeFileSync(stateFile, JSON.stringify({ version: 'earlier', state }));

  const { bank } = await startTestBank(t, { stateFile });

  assert.equal(bank.state.timeDeposits.length, timeDeposits.length);
});

test('the practice switches refuse what they do not understand', async (t) => {
  const { practice } = await startTestBank(t);
  await assert.rejects(practice.scenario('nobody', 'no-phone'), /no customer/);
  // Every plain object inherits a "constructor", so a careless lookup among the flags would find
  // one.
  await assert.rejects(practice.scenario('ada', 'flag:constructor'), /no scenario/);
  await assert.rejects(practice.advanceClock({ days: -1 }), /"days" must be/);
  await assert.rejects(practice.sendEvent('ada', 'MadeUpEvent'), /no event/);
  await assert.rejects(practice.setRelease({ minimumVersion: 'new' }), /not a version/);
});

// The scenarios pile up on one bank, so each must cope with what the earlier ones have left
// behind. There is no assertion: the test fails as soon as one is refused. New scenarios are
// covered without a change here, because the names come from the bank.
test('every scenario can be applied to everybody', async (t) => {
  const { practice } = await startTestBank(t);
  const { customers, scenarios } = await practice.overview();
  for (const { shortName } of customers) {
    for (const { name } of scenarios) await practice.scenario(shortName, name);
  }
});
