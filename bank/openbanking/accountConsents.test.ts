/*
 * Tests the consents that let a client read accounts here, and those by which this bank reads
 * accounts elsewhere. Each test starts its own bank, so clock moves and revocations do not leak
 * into the next. Some steps go through GraphQL to see the error codes a customer gets, others call
 * the module directly to reach codes, tokens and stored consents. Within a test the order matters,
 * since later steps rely on earlier ones having changed nothing or just one thing.
 */
import assert from 'node:assert/strict';
import { type TestContext, test } from 'node:test';
import { mainAccountOf } from '../accounts/accounts.ts';
import { CAST } from '../customer/cast.ts';
import { DAY, later } from '../frame/time.ts';
import { startTestBank } from '../testing/startTestBank.ts';
import { accountConsentsOf, authorise, exchangeCode, permitAccounts, requestConsent } from './accountConsents.ts';
import { registeredAddressOf } from './clients.ts';
import { consumerConsentsOf } from './consents.ts';
import { openbanking } from './domain.ts';
import { readPermittedAccounts } from './readPermittedAccounts.ts';

const AUTHORIZE = 'mutation ($input: OAuthAuthorizeInput!) { oAuthAuthorize(input: $input) { redirectUri } }';
const PERMIT = 'mutation ($input: PermitAccountsInput!) { permitAccounts(input: $input) { status } }';
const REVOKE = 'mutation ($consentId: ID!) { revokeConsent(consentId: $consentId) }';
const LINKED = '{ consumerAccountsBalance(bankId: "peak-savings") { data { accounts { accountId } } } }';
const clientId = 'loan-compass';

/**
 * Leaves one unanswered request for a single day, along with an input that matches it in every
 * checked field. Tests spoil that input one field at a time.
 */
async function requested(t: TestContext) {
  const testBank = await startTestBank(t);
  const { consentId } = requestConsent(testBank.bank, clientId, ['ReadAccountAvailability', 'ReadAccountBalance'], 1);
  const redirectUri = registeredAddressOf(clientId, testBank.url);
  const input = { consentId, clientId, redirectUri, responseType: 'code', scope: 'accounts', state: 'abc' };
  return { ...testBank, consentId, input };
}

test('a request that differs from the client’s own, or has run out, is refused', async (t) => {
  const { as, practice, input } = await requested(t);
  // Each entry alters one field only, so a refusal can come from no other check in findRequested.
  const changes = [
    { consentId: 'guessed' },
    { clientId: 'pocket-ledger' },
    { redirectUri: `${input.redirectUri}.thief.example` },
    { responseType: 'token' },
    { scope: 'payments' },
  ];
  for (const change of changes) {
    assert.equal(await as('ada').errorCode(AUTHORIZE, { input: { ...input, ...change } }), 'ERR_IADS_INVALID_REQUEST');
  }
  // A refused request changes nothing, so the same consent still serves here. The lifetime is 15
  // minutes and hasPassed counts the exact instant as over. The input is now correct, hence a
  // different error code.
  await practice.advanceClock({ minutes: 15 });
  assert.equal(await as('ada').errorCode(AUTHORIZE, { input }), 'ERR_IADS_REQUEST_EXPIRED');
});

test('a code opens the permitted accounts and kinds of data only, while the consent lasts', async (t) => {
  const { as, bank, practice, consentId, input } = await requested(t);
  const { redirectUri } = (await as('ada').read(AUTHORIZE, { input })).oAuthAuthorize;
  const code = new URL(redirectUri).searchParams.get('code') ?? '';
  // The first name is who asks, the second whose main account is offered.
  const permit = (by: 'ada' | 'ben', owner: 'ada' | 'ben') =>
    as(by).errorCode(PERMIT, {
      input: { consentId, permittedDepositMainAccountId: mainAccountOf(bank, CAST[owner].id).id },
    });

  // The code exists, but the consent still awaits its accounts. The failed attempt does not use
  // the code up.
  assert.equal(exchangeCode(bank, clientId, code), undefined);
  // The request became Ada's when she authorised it, so Ben gets the same answer as for a forged
  // link.
  assert.equal(await as('ben').errorCode(AUTHORIZE, { input }), 'ERR_IADS_INVALID_REQUEST');
  // Ben fails because the consent is not his. Ada fails in the next line because the account is
  // not hers.
  assert.equal(await permit('ben', 'ben'), 'FORBIDDEN');
  assert.equal(await permit('ada', 'ben'), 'FORBIDDEN');
  assert.equal(await permit('ada', 'ada'), undefined);
  // The right code from the wrong client yields nothing and leaves the grant in place, which the
  // exchange below depends on.
  assert.equal(exchangeCode(bank, 'pocket-ledger', code), undefined);

  const token = exchangeCode(bank, clientId, code) ?? '';
  // The first exchange deleted the grant, so a code works once.
  assert.equal(exchangeCode(bank, clientId, code), undefined);
  assert.equal(await as('ben').errorCode(REVOKE, { consentId }), 'FORBIDDEN');
  // The request asked for availability and balance, so transactions must be absent.
  assert.deepEqual(
    readPermittedAccounts(bank, token)?.map(({ kind, balances, transactions }) => [kind, !!balances, !!transactions]),
    [['main', true, false]],
  );
  // New consents are pushed to the end of the list, so the last one is the one made by requested.
  const { transactionFromDate, creationDate } = bank.state.accountConsents.at(-1) ?? assert.fail();
  assert.equal(later(transactionFromDate, 90 * DAY), creationDate);
  // A consent for one day lasts until the end of the following day. Two days are past that at
  // whatever hour the test runs, while one would not be.
  await practice.advanceClock({ days: 2 });
  assert.equal(readPermittedAccounts(bank, token), null);
});

test('another bank is read only under the customer’s own consent', async (t) => {
  const { as, bank } = await startTestBank(t);
  assert.equal(await as('ada').errorCode(LINKED), undefined);
  assert.equal(await as('ben').errorCode(LINKED), 'FORBIDDEN');
  // Relies on the first stored consent being Ada's for this other bank.
  await as('ada').read(REVOKE, { consentId: bank.state.consumerConsents[0]?.consentId });
  assert.equal(await as('ada').errorCode(LINKED), 'FORBIDDEN');
});

test('the consents of both directions end with the relationship', async (t) => {
  const { bank } = await startTestBank(t);
  // One flag for each direction: clients that read accounts here, then other banks that are read
  // from here.
  const inForce = () => [accountConsentsOf, consumerConsentsOf].map((list) => list(bank, CAST.ada.id).length > 0);
  assert.deepEqual(inForce(), [true, true]);
  // Should the domain lose its close handler, the optional calls would do nothing and the next
  // assertion would fail.
  openbanking.closure?.close?.(bank, CAST.ada.id);
  assert.deepEqual(inForce(), [false, false]);
});

test('a new consent takes the place of the one that its client names, and of no other', async (t) => {
  const { bank } = await startTestBank(t);
  const { id } = CAST.ben;
  // Runs request, authorisation and permission in a row, without collecting a token. The result is
  // the stored object itself, so its status can be looked at again after later calls.
  const permit = (client: string, renewed?: { consentId: string }) => {
    const consent = requestConsent(bank, client, ['ReadAccountBalance'], 1, renewed?.consentId);
    authorise(bank, id, consent);
    const permittedDepositMainAccountId = mainAccountOf(bank, id).id;
    return permitAccounts(bank, id, {
      consentId: consent.consentId,
      permittedDepositMainAccountId,
      permittedDepositSubAccountIds: [],
    });
  };
  const [other, earlier] = [permit('pocket-ledger'), permit(clientId)];
  // A stranger who uses the same client can have the customer asked too, and another client may guess.
  const [strangers, guessed] = [permit(clientId), permit('pocket-ledger', earlier)];
  // Four consents stand side by side, in the order of their requests. The third names no
  // predecessor, and the fourth names one that belongs to a different client, so neither replaces
  // anything.
  assert.deepEqual(accountConsentsOf(bank, id), [other, earlier, strangers, guessed]);
  // Here both the client and the named consent match, so findRenewed finds the earlier one and
  // permitAccounts revokes it.
  const newer = permit(clientId, earlier);
  assert.equal(earlier.status, 'REVOKED');
  assert.deepEqual(accountConsentsOf(bank, id), [other, strangers, guessed, newer]);
});

test('a client whose consent is revoked reads nothing more by another one', async (t) => {
  const { as, bank } = await startTestBank(t);
  const { id } = CAST.ada;
  // Ada starts with a consent in force. The test adds a second for the same client and revokes the
  // first.
  const [listed] = accountConsentsOf(bank, id);
  assert.ok(listed);
  const another = requestConsent(bank, listed.clientId, ['ReadAccountBalance'], 1);
  const code = authorise(bank, id, another);
  permitAccounts(bank, id, {
    consentId: another.consentId,
    permittedDepositMainAccountId: mainAccountOf(bank, id).id,
    permittedDepositSubAccountIds: [],
  });
  const token = exchangeCode(bank, another.clientId, code) ?? '';
  // Shows that the token worked beforehand, so the null at the end can only come from the
  // revocation.
  assert.ok(readPermittedAccounts(bank, token));
  await as('ada').read(REVOKE, { consentId: listed.consentId });
  assert.equal(readPermittedAccounts(bank, token), null);
});
