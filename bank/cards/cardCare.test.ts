import assert from 'node:assert/strict';
import { randomUUID } from 'node:crypto';
import { type TestContext, test } from 'node:test';
import { mainAccountOf } from '../accounts/accounts.ts';
import { activitiesOf } from '../activities/activities.ts';
import { BankAccounts, balanceOf, post } from '../activities/ledger.ts';
import { CAST, type CastName } from '../customer/cast.ts';
import { startTestBank } from '../testing/startTestBank.ts';
import { openFraudCase } from './alerts/fraudCases.ts';
import { requestVerification } from './alerts/verifications.ts';
import { blockCard, cardsOf, latestCardOf, ownCard } from './cards.ts';
import { type SpendKind, spend } from './spend.ts';

const REPLACE = 'mutation ($input: ReplaceCardInput!) { replaceCard(input: $input) { newCardId } }';
const REVIEW = 'mutation ($input: FraudCaseAnswerInput!) { updateFraudCaseStatus(input: $input) }';
const VERIFY =
  'mutation ($id: ID!, $approve: Boolean!) { answerRdxRequest(stepUpRequestId: $id, approve: $approve) { status } }';
const INVITE = 'mutation ($input: InviteCardholderInput!) { inviteCardholder(input: $input) { id } }';
const MOVE = 'mutation ($input: CardOnFileInput!) { submitCardOnFile(input: $input) { id } }';

async function start(t: TestContext) {
  const test = await startTestBank(t);
  const { bank } = test;
  const send = (name: CastName, query: string, variables: Record<string, unknown>, requestId: string = randomUUID()) =>
    test.as(name).send(query, variables, requestId);
  return {
    ...test,
    send,
    refusalOf: async (...request: Parameters<typeof send>) => (await send(...request)).error?.errorCode,
    cardOf: (name: CastName) => ownCard(bank, CAST[name].id, `card-${name}`),
    balance: (name: CastName) => balanceOf(bank, mainAccountOf(bank, CAST[name].id).id, 'HKD'),
  };
}

test('a replacement is ordered and charged once, and ends the old card', async (t) => {
  const { bank, refusalOf, cardOf, balance } = await start(t);
  const before = balance('ada');
  const input = { cardId: 'card-ada', reasonV2: 'LOST', cardType: 'METAL_CARD_V2' };

  assert.equal(await refusalOf('ben', REPLACE, { input }), 'FORBIDDEN');
  assert.equal(await refusalOf('ada', REPLACE, { input: { ...input, reasonV2: 'CARD_RENEWAL' } }), 'ERR_CARD_203');
  assert.equal(await refusalOf('ada', REPLACE, { input }, 'same'), undefined);
  assert.equal(await refusalOf('ada', REPLACE, { input }, 'same'), undefined);
  assert.equal(await refusalOf('ada', REPLACE, { input }), 'ERR_CARD_202');

  assert.equal(before.minus(balance('ada')).toFixed(), '300');
  assert.deepEqual(
    cardsOf(bank, CAST.ada.id).map(({ productRef }) => productRef),
    ['PLASTIC_CARD', 'METAL_CARD_V2'],
  );
  assert.ok(cardOf('ada').isRetired);
});

test('a fee that is not covered changes nothing, and a renewal is free but no upgrade', async (t) => {
  const { bank, refusalOf, cardOf, balance } = await start(t);
  const from = mainAccountOf(bank, CAST.grace.id).id;
  post(bank, { from, to: BankAccounts.otherBanks, unit: 'HKD', amount: balance('grace').minus('299.99') });
  const input = { cardId: 'card-grace', cardType: 'METAL_CARD_V2' };

  assert.equal(await refusalOf('grace', REPLACE, { input: { ...input, reason: 'DAMAGED' } }), 'ERR_CARD_201');
  assert.equal(await refusalOf('grace', REPLACE, { input: { ...input, reasonV2: 'CARD_RENEWAL' } }), undefined);

  assert.equal(balance('grace').toFixed(), '299.99');
  assert.equal(cardOf('grace').blockId, null);
  assert.deepEqual(
    cardsOf(bank, CAST.grace.id).map(({ productRef }) => productRef),
    ['PLASTIC_CARD', 'PLASTIC_CARD'],
  );
});

test('a renewed card is made after the deadline, works online, and asks to be activated when it has arrived', async (t) => {
  const { bank, practice } = await start(t);
  await practice.advanceClock({ days: 8 });
  assert.deepEqual(
    cardsOf(bank, CAST.grace.id).map((card) => card.createdByAction),
    ['ONBOARDING', 'RENEWAL'],
  );

  const card = latestCardOf(bank, CAST.grace.id) ?? assert.fail();
  const pay = (kind: SpendKind) => spend(bank, card, { kind, amount: '1', merchant: 'Shop' }).declined;
  assert.deepEqual([pay('online'), pay('purchase')], [undefined, 'notActivated']);

  const reminders = () =>
    bank.state.notifications.filter(({ messageCode }) => messageCode === 'CARD_ACTIVATION').length;
  assert.equal(reminders(), 0);
  await practice.advanceClock({ days: 11 });
  assert.equal(reminders(), 1);
});

test('a fraud answer lifts only the bank’s own lock, and a report is final', async (t) => {
  const { bank, send, refusalOf, cardOf } = await start(t);
  const card = cardOf('ada');
  function raise() {
    const suspicion = { riskLevel: 'VeryHighRisk', tranMerchantName: 'Shop', tranAmount: '1', currency: null } as const;
    const { caseId, transactionId } = openFraudCase(bank, card, suspicion);
    return (isFraud: boolean) => ({ input: { caseId, transactionId, isFraud, callNow: false } });
  }

  const [first, second] = [raise(), raise()];
  assert.equal(await refusalOf('ben', REVIEW, first(false)), 'FORBIDDEN');
  await send('ada', REVIEW, first(false));
  assert.ok(card.blockId, 'the second case is still open');
  await send('ada', REVIEW, second(false));
  assert.equal(card.blockId, null);

  blockCard(card);
  const third = raise();
  await send('ada', REVIEW, third(false));
  assert.ok(card.blockId, 'the customer had locked it');

  await send('ada', REVIEW, third(true));
  // Each stands in the history, and none was paid.
  const stopped = activitiesOf(bank, CAST.ada.id).filter(({ originalId }) =>
    bank.state.fraudCases.some(({ transactionId }) => transactionId === originalId),
  );
  assert.deepEqual(
    stopped.map(({ status }) => status),
    ['REJECTED', 'REJECTED', 'REJECTED'],
  );
  assert.deepEqual((await send('ada', REVIEW, third(false))).data, { updateFraudCaseStatus: false });
  assert.ok(card.isRetired);
});

test('only the owner’s first answer in time decides an online purchase', async (t) => {
  const { bank, practice, send, refusalOf, cardOf, balance } = await start(t);
  const before = balance('grace');
  const raise = () => requestVerification(bank, cardOf('grace'), 'Shop', '100');
  const [approved, rejected, late] = [raise(), raise(), raise()];
  const expectAnswer = async (id: string, approve: boolean, status: string) =>
    assert.deepEqual((await send('grace', VERIFY, { id, approve })).data, { answerRdxRequest: { status } });

  assert.equal(await refusalOf('ada', VERIFY, { id: approved, approve: true }), 'FORBIDDEN');
  await expectAnswer(approved, true, 'APPROVED');
  await expectAnswer(approved, true, 'APPROVED');
  await expectAnswer(rejected, false, 'REJECTED');
  await expectAnswer(rejected, true, 'REJECTED');
  await practice.advanceClock({ minutes: 2 });
  await expectAnswer(late, true, 'EXPIRED');
  assert.equal(before.minus(balance('grace')).toFixed(), '100');
});

test('invitations and subscriptions are checked again', async (t) => {
  const { refusalOf } = await start(t);
  const invitation = (number: string, spendingLimit = 500) => ({
    input: { name: 'Friend', phoneNumber: { countryCode: '+852', number }, spendingLimit, acceptsTerms: true },
  });
  const move = (id: string, hasConsented = true) => ({ input: { accountIds: [id], hasConsented } });
  const cases: [CastName, string, Record<string, unknown>, string | undefined][] = [
    ['ada', INVITE, invitation('55500101'), 'ERR_CARD_204'],
    ['ada', INVITE, invitation('55500202'), 'ERR_CARD_204'],
    ['ben', INVITE, invitation('55500104'), 'ERR_CARD_204'],
    ['ada', INVITE, invitation('55500104', 9_000_000), 'UNKNOWN_ERROR'],
    ['ada', INVITE, invitation('55500104'), undefined],
    ['ada', INVITE, invitation('55500104'), 'ERR_CARD_204'],
    ['ada', MOVE, move('subscription-4'), 'FORBIDDEN'],
    ['ada', MOVE, move('subscription-1', false), 'UNKNOWN_ERROR'],
    ['grace', MOVE, move('subscription-4'), 'ERR_CARD_205'],
    ['ada', MOVE, move('subscription-1'), undefined],
  ];
  for (const [name, query, variables, code] of cases) {
    assert.equal(await refusalOf(name, query, variables), code, JSON.stringify(variables));
  }
});
