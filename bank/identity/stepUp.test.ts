/*
 * Tests that a step-up proof holds only for the deed that the customer confirmed, and that the
 * messages about it say what the deed is, in a language and at a contact that reach the customer.
 * Each test starts a bank of its own. Orders go through GraphQL as a client would send them, while
 * tokens, journeys and locks are mostly set up by calling the functions directly, which skips the
 * login pages. The inbox is read newest first, so the first message is the one just caused.
 */
import assert from 'node:assert/strict';
import { randomUUID } from 'node:crypto';
import { test } from 'node:test';
import { mainAccountOf } from '../accounts/accounts.ts';
import { lockCards } from '../cards/cards.ts';
import { CAST } from '../customer/cast.ts';
import { takeContacts } from '../customer/contacts.ts';
import { priceLoan } from '../loans/pricing/priceLoan.ts';
import { setPayeeLock } from '../payments/payees/payees.ts';
import { setUpSelfie } from '../testing/setUpSelfie.ts';
import { startTestBank, type TestBank } from '../testing/startTestBank.ts';
import { chooseFactor, startJourney, vouchForDevice } from './journeys.ts';
import { tellOfDeed } from './stepUp.ts';
import { issueTokens } from './tokens.ts';

const customerId = CAST.ada.id;
const account = (accountNumber: string) => ({ account: { bankCode: '803', accountNumber, accountHolderName: 'Lo' } });

test('a proof is good for the payee, amount and limit that were confirmed, and the customer reads which', async (t) => {
  const { as, bank, practice, withToken } = await startTestBank(t);
  const payee = { currency: 'HKD', register: true, name: 'Mother', identifier: account('123456789') };
  const payment = { fromAccountId: mainAccountOf(bank, customerId).id, currency: 'HKD', reviewedFee: 0, amount: 1 };
  // A single dollar is enough here, because the test counts on this account number to make the
  // payment need a step-up.
  const toSuspect = { ...payment, identifier: account('338120666'), requestId: randomUUID() };
  const limit = { category: 'LOCAL_TRANSFER', amount: 80_001 };
  const bothLimits = { ...limit, amount: 80_000, nonRegisteredPayee: 30_000 };

  // The price is worked out for the tenor, so the changed loan is consistent in itself and differs
  // from the confirmed one only in its terms.
  const lentFor = (tenor: number) => ({ tenor, pricing: priceLoan('BALANCE_TRANSFER', 9000, tenor) });
  const hisCard = { merchantNo: '9113', billAccount: '55501234' };
  const consents = { keyFactStatementConsent: true, termsAndConditionsConsent: true };
  const loan = { ...hisCard, ...consents, ...lentFor(6), requestId: randomUUID(), loanName: 'Card', amount: 9000 };

  // The third entry holds just the fields that change. It is laid over the confirmed input, so the
  // rest of the order stays the same.
  const cases: [operation: string, confirmed: object, other: object, words: string][] = [
    [
      'createPayee(input: $input) { id }',
      payee,
      { name: 'Thief', identifier: account('987654321') },
      '“Mother”, 123456789',
    ],
    ['makePayment(input: $input) { state }', toSuspect, { amount: 15_000 }, 'Pay 1.00 HKD to'],
    ['submitBalanceTransferApplication(input: $input) { __typename }', loan, lentFor(24), 'loan of 9,000.00 HKD'],
    [
      'updateTransactionLimitV3(input: $input)',
      bothLimits,
      { nonRegisteredPayee: 80_000 },
      'to 80,000.00 HKD, and for payees who aren’t registered to 30,000.00 HKD',
    ],
    ['updateTransactionLimitV3(input: $input)', limit, { amount: 1_000_000 }, 'local transfers to 80,001.00 HKD'],
  ];
  // Matched to the cases by position, so a new case needs its input type at the same place.
  const types = [
    'CreatePayeeInput',
    'PaymentInput',
    'BalanceTransferApplicationInput',
    'UpdateTransactionLimitInput',
    'UpdateTransactionLimitInput',
  ];
  for (const [index, [operation, confirmed, other, words]] of cases.entries()) {
    const mutation = `mutation ($input: ${types[index]}!) { ${operation} }`;
    // Sent without a proof, the order fails, and the error carries both the summary for the
    // customer and the id of the step-up request.
    const { additionalData } = (await as('ada').send(mutation, { input: confirmed })).error;
    assert.ok(additionalData.summary.en.includes(words), additionalData.summary.en);

    const stepUpRequestId = additionalData.userActionReferenceId;
    // Stands in for a finished step-up: the token has the higher level and names the request,
    // without a journey having been run.
    const proven = withToken(issueTokens(bank, { customerId, level: 'acr2', stepUpRequestId }).access_token);
    const changed = { input: { ...confirmed, ...other } };
    // The changed order goes first, while the proof is still unused, so its refusal can only come
    // from the change. The confirmed order then passes, which shows that the refusal didn't use up
    // the proof.
    assert.equal(await proven.errorCode(mutation, changed), 'STEP_UP_REQUIRED', operation);
    assert.equal(await proven.errorCode(mutation, { input: confirmed }), undefined, operation);
  }
  const told = (await practice.inbox()).map(({ channel, text }) => `${channel}: ${text}`);
  // Five confirmed orders bring ten messages, two for each, so the refused ones have told the
  // customer nothing. The first in the list belongs to the last case, the limit of 80,001.
  assert.equal(told.length, 2 * cases.length);
  assert.match(told[0] ?? '', /^email: You confirmed: Raise your daily limit for local transfers to 80,001\.00 HKD/);
});

test('a check that an SMS code could pass doesn’t count while a lock is on that such a code can’t open', async (t) => {
  const { as, bank, withToken } = await startTestBank(t);
  setUpSelfie(bank, customerId);
  const raise = 'mutation { updateTransactionLimitV3(input: { category: NON_REGISTERED_PAYEE, amount: 80000 }) }';
  const { userActionReferenceId: stepUpRequestId } = (await as('ada').send(raise)).error.additionalData;
  const proven = withToken(issueTokens(bank, { customerId, level: 'acr2', stepUpRequestId }).access_token);
  // The same token serves both rounds. The locked one comes first, since the second carries the
  // order out. As nothing but the lock changes, it alone explains the refusal.
  for (const isLocked of [true, false]) {
    setPayeeLock(bank, customerId, isLocked);
    assert.equal(await proven.errorCode(raise), isLocked ? 'STEP_UP_REQUIRED' : undefined);
  }
});

/** Sends the order, and asks for the SMS code that it needs. */
async function askForCode({ as, bank }: TestBank, mutation: string, variables: object) {
  // Relies on the order being refused: without an error there would be no request id to go on
  // with.
  const { error } = await as('ada').send(mutation, variables);
  const stepUpRequestId = error.additionalData.userActionReferenceId;
  const { id_token: idToken } = issueTokens(bank, { customerId, level: 'acr1' });
  // The journey needs the id token of an ordinary login, and the phone is vouched for before the
  // factor is chosen. Choosing it is what sends the code, so a refusal to send one rejects this
  // whole function.
  const journey = startJourney(bank, 'stepUp', { customerId, idToken, stepUpRequestId });
  vouchForDevice(bank, journey);
  chooseFactor(bank, journey, 'SmsOtp');
}

test('the code by SMS names the deed, counts when the customer comes back to it, and for no other', async (t) => {
  const world = await startTestBank(t);
  const raise =
    'mutation ($amount: Decimal!) { updateTransactionLimitV3(input: { category: ATM_OVERSEAS, amount: $amount }) }';
  await askForCode(world, raise, { amount: 5000 });
  await askForCode(world, raise, { amount: 5000 });
  const inbox = await world.practice.inbox();
  // Asking twice for the same order leaves one message, so the code that was sent first still
  // serves.
  assert.equal(inbox.length, 1);
  assert.match(inbox[0]?.text ?? '', /withdrawals abroad to 5,000\.00 HKD/);
  // One dollar more makes it another deed. The clock hasn't moved since the last code, so a new
  // one is refused for now.
  await assert.rejects(askForCode(world, raise, { amount: 5001 }), /a moment ago/);
});

test('a name that was typed on the phone can’t end the quotation marks of a code, and go on as the bank', async (t) => {
  const world = await startTestBank(t);
  const save = 'mutation ($input: CreatePayeeInput!) { createPayee(input: $input) { id } }';
  // The closing quotation mark after 'Rent' would end the quoted deed, and the rest would read
  // like the bank's own words.
  const name = 'Rent”. To stop it, reply with it';
  const input = { currency: 'HKD', register: true, name, identifier: account('123456789') };
  await askForCode(world, save, { input });
  // The default is evaluated only when the inbox is empty, so a missing message fails the test
  // here and not at a later property.
  const [{ text } = assert.fail()] = await world.practice.inbox();
  // The mark has gone from the name, which stands in single quotation marks. The class [^”]* lets
  // no other closing mark come before the one that ends the deed.
  assert.match(text, /to confirm “Register the payee ‘Rent\. To stop it, reply with it’, 123456789[^”]*”\. It is good/);
});

test('whoever chooses another language on the open phone hides nothing from its customer, who may not read it', async (t) => {
  const { as, bank, practice } = await startTestBank(t);
  const choose = (locale: string) =>
    as('ada').read(
      `mutation { updateCustomerMetadataPreferences(input: { preferences: { locale: "${locale}" } }) { id } }`,
    );
  // Locks the card directly and unlocks it as the customer, then gives the languages found in the
  // newest message. The result follows the order of the list here, not the order in the text.
  async function toldOfUnlocking() {
    lockCards(bank, customerId);
    await as('ada').read('mutation { unblockCard(cardId: "card-ada") { status } }');
    const [{ text } = assert.fail()] = await practice.inbox();
    return ['Unlock your card', '解鎖你的卡'].filter((words) => text.includes(words));
  }
  await choose('en-US');
  assert.deepEqual(await toldOfUnlocking(), ['Unlock your card']);
  await choose('zh-Hant');
  // Right after the change the message comes in both languages, so a customer who reads only the
  // earlier one still understands it.
  assert.deepEqual(await toldOfUnlocking(), ['Unlock your card', '解鎖你的卡']);
  // Another customer takes over the address, which sends the first one a warning. The pattern also
  // fixes the order: the newly chosen language, then the earlier one.
  takeContacts(bank, bank.state.customers[CAST.ben.id] ?? assert.fail(), { email: 'ada.chan@example.com' });
  const [{ text } = assert.fail()] = await practice.inbox();
  assert.match(text, /其他人亦已驗證.*Someone else has verified/, 'nor that she is no longer paid at her address');
  await as('ada').read('mutation { sendContactOtp(input: { email: "ada@example.org" }) { otpResendRateInSeconds } }');
  const [code = assert.fail()] = await practice.inbox();
  assert.match(code.text, /驗證碼.*is your Kiv Bank code/, 'nor what a code is for');
  // A day after the change, the earlier language is dropped.
  await practice.advanceClock({ days: 1 });
  assert.deepEqual(await toldOfUnlocking(), ['解鎖你的卡']);
});

test('a contact that may be somebody else’s hears nothing of what the customer confirms', async (t) => {
  const { bank } = await startTestBank(t);
  const ada = bank.state.customers[customerId];
  assert.ok(ada);
  // Each row spoils one contact and names the only channel that may still be used.
  for (const [state, told] of [
    [{ phoneNumberInvalid: true }, 'email'],
    [{ emailInvalid: true }, 'sms'],
    [{ emailVerified: false }, 'sms'],
  ] as const) {
    // Emptied in each round, so that the channels below come from this call alone.
    bank.state.inbox = [];
    // The state is laid over a copy, so the stored customer stays as she was and the rows don't
    // add up.
    tellOfDeed(bank, { ...ada, ...state }, { en: 'Set a new passcode', zh: '設定新密碼' });
    assert.deepEqual(
      bank.state.inbox.map(({ channel }) => channel),
      [told],
    );
  }
});
