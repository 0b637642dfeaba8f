import assert from 'node:assert/strict';
import { randomUUID } from 'node:crypto';
import { type TestContext, test } from 'node:test';
import { mainAccountOf } from '../accounts/accounts.ts';
import { activitiesOf, isKind } from '../activities/activities.ts';
import { BankAccounts, balanceOf, movementsOf, post } from '../activities/ledger.ts';
import { availableCredit, findCreditAccount } from '../credit/creditAccounts.ts';
import { CAST, type CastName } from '../customer/cast.ts';
import { takeContacts } from '../customer/contacts.ts';
import { printedDay } from '../documents/printed.ts';
import { addDays, addMonths, DAY, endOfDay, firstOfMonth, MINUTE, startOfDay } from '../frame/time.ts';
import { checklistOf } from '../offboarding/DomainClosure.ts';
import { endRelationship } from '../offboarding/offboardings.ts';
import { tableOf } from '../statements/lines.ts';
import { beginAt } from '../testing/beginAt.ts';
import { startTestBank } from '../testing/startTestBank.ts';
import { nextBusinessDay } from '../trading/market/calendar.ts';
import { activateCard, setPin } from './activation.ts';
import { openFraudCase } from './alerts/fraudCases.ts';
import { requestVerification } from './alerts/verifications.ts';
import {
  cardsOf,
  isBlocked,
  lastDayOf,
  latestCardOf,
  lockCards,
  mainCardOf,
  monthAndYear,
  ownCard,
  retireCard,
} from './cards.ts';
import { openRenewalOf } from './replacement/renewals.ts';
import { refund, type SpendKind, spend } from './spend.ts';
import { cardholdersOf, checkCardholder, spendAsCardholder } from './supplementary/cardholders.ts';

const REPLACE = 'mutation ($input: ReplaceCardInput!) { replaceCard(input: $input) { newCardId } }';
const ACTIVATE = 'mutation ($input: CardActivationInput!) { activateCardV2(input: $input) { id } }';
const LOCK = 'mutation ($id: ID!) { blockCard(cardId: $id) { blockId } }';
const UNLOCK = 'mutation ($id: ID!) { unblockCard(cardId: $id) { status } }';
const REVIEW = 'mutation ($input: FraudCaseAnswerInput!) { updateFraudCaseStatus(input: $input) }';
const VERIFY =
  'mutation ($id: ID!, $approve: Boolean!) { answerRdxRequest(stepUpRequestId: $id, approve: $approve) { status } }';
const INVITE = 'mutation ($input: InviteCardholderInput!) { inviteCardholder(input: $input) { id } }';
const ELIGIBILITY =
  'query ($phoneNumber: PhoneNumberInput!) { cardholderEligibility(phoneNumber: $phoneNumber) { eligibility payeeKey } }';
const MEAN = 'mutation ($input: PreparePaymentInput!) { preparePayment(input: $input) { proxyLookupId } }';
const REMOVE = 'mutation ($id: ID!) { removeCardholder(id: $id) }';
const WHO_PAID =
  'query ($id: ID!) { customer { activity(activityId: $id) { ... on ActivityMerchantCardTransaction { cardholderName } ... on ActivityRefundCardTransaction { cardholderName } } } }';
const MOVE = 'mutation ($input: CardOnFileInput!) { submitCardOnFile(input: $input) { id } }';

async function start(t: TestContext) {
  const test = await startTestBank(t);
  const { bank } = test;
  const send = (name: CastName, query: string, variables: Record<string, unknown>, requestId: string = randomUUID()) =>
    test.as(name).confirm(query, variables, requestId);
  return {
    ...test,
    send,
    refusalOf: async (...request: Parameters<typeof send>) => (await send(...request)).error?.errorCode,
    cardOf: (name: CastName) => ownCard(bank, CAST[name].id, `card-${name}`),
    balance: (name: CastName) => balanceOf(bank, mainAccountOf(bank, CAST[name].id).id, 'HKD'),
  };
}

test('a replacement is ordered and charged once, and ends the old card', async (t) => {
  const { bank, practice, refusalOf, cardOf, balance } = await start(t);
  const before = balance('ada');
  const input = { cardId: 'card-ada', reasonV2: 'LOST', cardType: 'METAL_CARD_V2', reviewedFee: 300 };

  assert.equal(await refusalOf('ben', REPLACE, { input }), 'FORBIDDEN');
  assert.equal(await refusalOf('ada', REPLACE, { input: { ...input, reasonV2: 'CARD_RENEWAL' } }), 'ERR_CARD_203');
  assert.equal(await refusalOf('ada', REPLACE, { input: { ...input, reviewedFee: 0 } }), 'ERR_CARD_206');
  assert.equal(await refusalOf('ada', REPLACE, { input }, 'same'), undefined);
  assert.equal(await refusalOf('ada', REPLACE, { input }, 'same'), undefined);
  assert.equal(await refusalOf('ada', REPLACE, { input }), 'ERR_CARD_202');

  assert.equal(before.minus(balance('ada')).toFixed(), '300');
  assert.deepEqual(
    cardsOf(bank, CAST.ada.id).map(({ productRef }) => productRef),
    ['PLASTIC_CARD', 'METAL_CARD_V2'],
  );
  assert.ok(cardOf('ada').isRetired);

  await practice.advanceClock({ days: 1 });
  assert.equal(await refusalOf('ada', REPLACE, { input }), 'ERR_CARD_202', 'the page was opened before midnight');
  retireCard(latestCardOf(bank, CAST.ada.id) ?? assert.fail());
  assert.equal(await refusalOf('ada', REPLACE, { input }), undefined, 'the new card was reported');
});

test('a fee that is not covered changes nothing, and a renewal is free but no upgrade', async (t) => {
  const { bank, refusalOf, cardOf, balance } = await start(t);
  const from = mainAccountOf(bank, CAST.grace.id).id;
  post(bank, { from, to: BankAccounts.otherBanks, unit: 'HKD', amount: balance('grace').minus('299.99') });
  const input = { cardId: 'card-grace', cardType: 'METAL_CARD_V2', reviewedFee: 300 };

  assert.equal(await refusalOf('grace', REPLACE, { input: { ...input, reason: 'DAMAGED' } }), 'ERR_CARD_201');
  assert.equal(await refusalOf('grace', REPLACE, { input: { ...input, reasonV2: 'CARD_RENEWAL' } }), undefined);

  assert.equal(balance('grace').toFixed(), '299.99');
  assert.ok(!isBlocked(bank, cardOf('grace')));
  assert.deepEqual(
    cardsOf(bank, CAST.grace.id).map(({ productRef }) => productRef),
    ['PLASTIC_CARD', 'PLASTIC_CARD'],
  );
});

test('a renewed card is made after the deadline, works online, and asks to be activated when it has arrived and before the old one ends', async (t) => {
  const { bank, practice } = await start(t);
  await practice.advanceClock({ days: 8 });
  assert.deepEqual(
    cardsOf(bank, CAST.grace.id).map((card) => card.createdByAction),
    ['ONBOARDING', 'RENEWAL'],
  );

  const card = latestCardOf(bank, CAST.grace.id) ?? assert.fail();
  const pay = (kind: SpendKind) => spend(bank, card, { kind, amount: '1', merchant: 'Shop' }).declined;
  assert.deepEqual([pay('online'), pay('purchase')], [undefined, 'notActivated']);

  const reminders = () => bank.state.notifications.filter(({ messageCode }) => messageCode === 'CARD_ACTIVATION');
  assert.equal(reminders().length, 0);
  await practice.advanceClock({ days: 16 });
  assert.equal(reminders().length, 1);

  const old = mainCardOf(bank, CAST.grace.id) ?? assert.fail();
  const lastDay = lastDayOf(old);
  await practice.advanceClock({ days: (Date.parse(lastDay) - Date.parse(bank.clock.today())) / DAY });
  assert.equal(old.isRetired, false);
  assert.equal(reminders().length, 2);
  assert.ok(reminders().at(-1)?.body.en.includes(printedDay(lastDay).en));
});

test('a lock holds for the renewed card in the post too, until it is lifted or the new card is activated', async (t) => {
  const { bank, practice, send } = await start(t);
  const { id } = CAST.grace;
  await practice.scenario('grace', 'card-renewed');
  const renewed = latestCardOf(bank, id) ?? assert.fail();
  const payOnline = () => spend(bank, renewed, { kind: 'online', amount: '1', merchant: 'Shop' }).declined;

  assert.equal(payOnline(), undefined);
  await send('grace', LOCK, { id: 'card-grace' });
  assert.equal(payOnline(), 'blocked');
  await send('grace', UNLOCK, { id: 'card-grace' });
  assert.equal(payOnline(), undefined);

  await send('grace', LOCK, { id: 'card-grace' });
  setPin(renewed, '258036');
  activateCard(bank, renewed, renewed.secrets.activationCode);
  assert.equal(payOnline(), undefined);
  assert.equal(mainCardOf(bank, id), renewed);
});

test('a lock stops the supplementary cards given and held, and whoever’s lock ends with a card hears that they pay again', async (t) => {
  const { bank, send, refusalOf } = await start(t);
  const [holder] = cardholdersOf(bank, CAST.ada.id);
  const isPaid = () => !spendAsCardholder(bank, holder ?? assert.fail(), { merchant: 'Shop', amount: '1' })?.declined;
  const order = (name: CastName) =>
    refusalOf(name, REPLACE, { input: { cardId: `card-${name}`, reasonV2: 'LOST', reviewedFee: 300 } });
  const activate = async (name: CastName) => {
    const { id: cardId, secrets } = latestCardOf(bank, CAST[name].id) ?? assert.fail();
    setPin(ownCard(bank, CAST[name].id, cardId), '258036');
    return refusalOf(name, ACTIVATE, { input: { cardId, activationCode: secrets.activationCode } });
  };
  for (const name of ['ada', 'carmen'] as const) {
    for (const deed of [order, activate]) {
      await send(name, LOCK, { id: `card-${name}` });
      assert.equal(isPaid(), false);
      assert.equal(await deed(name), undefined);
      // Whoever holds one may have lost it with their own card.
      const isLocked = name === 'carmen' && deed === order;
      assert.equal(isPaid(), !isLocked);
      if (isLocked) continue;
      const sms = bank.state.inbox.find(({ channel }) => channel === 'sms');
      assert.match(sms?.text ?? '', /card.*, which also unlocks your supplementary cards\./);
    }
  }
});

test('a card that got lost in the post is made again, free of charge and of the same kind', async (t) => {
  const { bank, practice, refusalOf } = await start(t);
  const fees = () =>
    activitiesOf(bank, CAST.ada.id)
      .filter(isKind('ActivityFeeTransaction'))
      .filter(({ activityFeeType }) => activityFeeType === 'CARD_REPLACEMENT').length;
  const before = fees();
  const order = (reasonV2: string, cardType?: string) =>
    refusalOf('ada', REPLACE, {
      input: { cardId: mainCardOf(bank, CAST.ada.id)?.id, reasonV2, cardType, reviewedFee: 300 },
    });

  assert.equal(await order('LOST', 'METAL_CARD_V2'), undefined);
  await practice.advanceClock({ days: 9 });
  assert.equal(await order('NOT_RECEIVED'), undefined);

  assert.equal(fees() - before, 1);
  const [, lost, made] = cardsOf(bank, CAST.ada.id);
  assert.deepEqual([lost?.isRetired, made?.isRetired, made?.productRef], [true, false, 'METAL_CARD_V2']);
});

test('a card that is posted abroad is expected later, so that nobody orders another which ends it', async (t) => {
  beginAt(t);
  const { bank, practice, refusalOf } = await start(t);
  for (const name of ['ada', 'henry'] as const) {
    const input = { cardId: `card-${name}`, reasonV2: 'LOST', reviewedFee: 50 };
    assert.equal(await refusalOf(name, REPLACE, { input }), undefined);
  }
  const isAsked = ({ id }: { id: string }) =>
    bank.state.notifications.some((sent) => sent.customerId === id && sent.messageCode === 'CARD_ACTIVATION');
  for (const expected of [
    [true, false],
    [true, true],
  ]) {
    await practice.advanceClock({ days: 14 });
    assert.deepEqual([isAsked(CAST.ada), isAsked(CAST.henry)], expected);
  }
});

test('only the renewed card that never arrived ends when it is made again', async (t) => {
  const { bank, practice, refusalOf, cardOf } = await start(t);
  await practice.scenario('grace', 'card-renewed');
  const renewed = latestCardOf(bank, CAST.grace.id) ?? assert.fail();
  await practice.advanceClock({ days: 9 });
  const input = { cardId: renewed.id, reasonV2: 'NOT_RECEIVED', reviewedFee: 0 };
  assert.equal(await refusalOf('grace', REPLACE, { input }), undefined);

  const pay = (card: typeof renewed) => spend(bank, card, { kind: 'online', amount: '1', merchant: 'Shop' }).declined;
  assert.deepEqual([pay(cardOf('grace')), pay(renewed)], [undefined, 'ended']);
  const madeAgain = latestCardOf(bank, CAST.grace.id) ?? assert.fail();
  assert.equal(pay(madeAgain), undefined, 'online at once, like the renewed one');
});

test('a card that its customer still has pays until the new one is activated', async (t) => {
  const { bank, practice, refusalOf, cardOf } = await start(t);
  for (const name of ['grace', 'carmen'] as const) {
    const order = { cardId: `card-${name}`, reasonV2: 'OTHER', cardType: 'METAL_CARD_V2', reviewedFee: 300 };
    assert.equal(await refusalOf(name, REPLACE, { input: order }), undefined);
  }
  // Grace swaps plastic for metal. Carmen may have lost the phone whose wallet had her card.
  assert.deepEqual([cardOf('grace').isRetired, cardOf('carmen').isRetired], [false, true]);

  const input = { cardId: 'card-ada', reasonV2: 'DAMAGED', reviewedFee: 50 };
  assert.equal(await refusalOf('ada', REPLACE, { input }), undefined);
  const next = latestCardOf(bank, CAST.ada.id) ?? assert.fail();
  const declines = () =>
    [cardOf('ada'), next].map(
      (card) => spend(bank, card, { kind: 'purchase', amount: '1', merchant: 'Shop' }).declined,
    );
  assert.deepEqual(declines(), [undefined, 'notActivated']);
  await practice.advanceClock({ days: 1 });
  assert.equal(await refusalOf('ada', REPLACE, { input }), 'ERR_CARD_202', 'another phone, open since before midnight');

  setPin(next, '258036');
  const activation = { cardId: next.id, activationCode: next.secrets.activationCode };
  assert.equal(await refusalOf('ada', ACTIVATE, { input: activation }), undefined);
  assert.deepEqual(declines(), ['ended', undefined]);
});

test('a change to metal leaves the first plastic replacement free', async (t) => {
  const { bank, practice, refusalOf } = await start(t);
  const order = (cardType: string, reviewedFee: number) =>
    refusalOf('ada', REPLACE, {
      input: { cardId: latestCardOf(bank, CAST.ada.id)?.id, reasonV2: 'DAMAGED', cardType, reviewedFee },
    });
  assert.equal(await order('METAL_CARD_V2', 300), undefined);
  await practice.advanceClock({ days: 9 });
  assert.equal(await order('PLASTIC_CARD', 0), undefined);
});

test('a first card that never arrived leaves the first replacement free', async (t) => {
  const { bank, practice, refusalOf } = await start(t);
  const newest = () => latestCardOf(bank, CAST.ben.id) ?? assert.fail();
  for (const [reasonV2, refusal] of [
    ['NOT_RECEIVED', undefined],
    ['LOST', undefined],
    ['LOST', 'ERR_CARD_206'],
  ]) {
    const input = { cardId: newest().id, reasonV2, reviewedFee: 0 };
    assert.equal(await refusalOf('ben', REPLACE, { input }), refusal);
    newest().activatedAt = bank.clock.now().toISOString();
    await practice.advanceClock({ days: 1 });
  }
});

test('a replacement ends the card in use and the renewed one that is still in the post', async (t) => {
  const { bank, practice, refusalOf, cardOf } = await start(t);
  await practice.scenario('grace', 'card-renewed');
  const renewed = latestCardOf(bank, CAST.grace.id) ?? assert.fail();
  await practice.advanceClock({ days: 1 });

  assert.equal(
    await refusalOf('grace', REPLACE, { input: { cardId: renewed.id, reasonV2: 'STOLEN', reviewedFee: 50 } }),
    undefined,
  );
  for (const card of [cardOf('grace'), renewed]) {
    assert.equal(spend(bank, card, { kind: 'online', amount: '1', merchant: 'Shop' }).declined, 'ended');
  }
});

test('a card is renewed by itself before it runs out, and pays until the end of its last month', async (t) => {
  const { bank, practice, cardOf } = await start(t);
  const card = cardOf('emily');
  const month = addMonths(firstOfMonth(bank.clock.today()), 3);
  card.expiry = monthAndYear(month);
  const goTo = (day: string) =>
    practice.advanceClock({ minutes: Math.ceil((Date.parse(startOfDay(day)) - bank.clock.now().getTime()) / MINUTE) });
  const pay = () => spend(bank, card, { kind: 'purchase', amount: '1', merchant: 'Shop' }).declined;
  const made = () => cardsOf(bank, CAST.emily.id).length;

  await goTo(addMonths(month, -2));
  assert.deepEqual([openRenewalOf(bank, CAST.emily.id), made()], [undefined, 1]);
  await practice.advanceClock({ minutes: 12 * 60 });
  assert.equal(openRenewalOf(bank, CAST.emily.id)?.cardExpiryDate, endOfDay(addDays(addMonths(month, 1), -1)));
  await goTo(addDays(addMonths(month, 1), -1));
  assert.deepEqual([pay(), made()], [undefined, 2]);
  await practice.advanceClock({ days: 1 });
  assert.deepEqual([pay(), made()], ['ended', 2]);
});

test('who has left gets no renewed card, and is nobody’s cardholder', async (t) => {
  const { bank, practice } = await start(t);
  await practice.scenario('carmen', 'card-renewal');
  endRelationship(bank, bank.state.customers[CAST.carmen.id] ?? assert.fail());
  await practice.advanceClock({ days: 9 });

  assert.equal(cardsOf(bank, CAST.carmen.id).length, 1);
  assert.deepEqual(
    cardholdersOf(bank, CAST.ada.id).map(({ name }) => name),
    ['Emily Lam'],
  );
});

test('who has left hears by post of a refund that went back to the merchant', async (t) => {
  const { bank, practice } = await start(t);
  const { id: customerId } = CAST.grace;
  await practice.spend('grace', { kind: 'purchase', amount: '300' });
  const lettersAbout = (what: string) =>
    bank.state.inbox.filter((sent) => sent.customerId === customerId && sent.text.includes(what));
  await practice.spend('grace', { kind: 'refund', amount: '100' });
  assert.deepEqual(lettersAbout('refunded 100.00 HKD'), [], 'a customer reads it in the app');
  endRelationship(bank, bank.state.customers[customerId] ?? assert.fail());
  await practice.spend('grace', { kind: 'refund', amount: '200' });
  assert.deepEqual(
    lettersAbout('refunded 200.00 HKD, but your account is closed').map(({ channel }) => channel),
    ['letter'],
  );
});

test('what a refund would undo stays with who has left, so that the merchant gets all of it back', async (t) => {
  const { bank, practice } = await start(t);
  const { id } = CAST.daniel;
  for (const card of bank.state.cards) card.linkedAccountType = 'MAIN';
  await practice.spend('daniel', { kind: 'purchase', amount: '1000' });
  const { id: from } = mainAccountOf(bank, id);
  post(bank, { from, to: BankAccounts.otherBanks, unit: 'HKD', amount: balanceOf(bank, from, 'HKD') });
  endRelationship(bank, bank.state.customers[id] ?? assert.fail());
  await practice.spend('daniel', { kind: 'refund', amount: '1000' });
  bank.clock.advance(MINUTE);
  const movements = movementsOf(bank, from, 'HKD').map(({ amount }) => amount);
  assert.deepEqual(movements.slice(-2), ['1000', '-1000']);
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
  for (const _ of ['once', 'after a lost answer']) await send('ada', REVIEW, first(false));
  const toldOf = (deed: string) =>
    bank.state.inbox.flatMap(({ text, channel }) => (text.includes(deed) ? [channel] : [])).sort();
  assert.deepEqual(toldOf('Your card payment at Shop'), ['email', 'sms'], 'a thief may have answered');
  assert.ok(isBlocked(bank, card), 'the second case is still open');
  assert.equal(await refusalOf('ada', UNLOCK, { id: card.id }), 'ERR_CARD_108');
  await send('ada', REVIEW, second(false));
  assert.ok(!isBlocked(bank, card));

  lockCards(bank, CAST.ada.id);
  const third = raise();
  await send('ada', REVIEW, third(false));
  assert.ok(isBlocked(bank, card), 'the customer had locked it');

  for (const _ of ['once', 'after a lost answer']) await send('ada', REVIEW, third(true));
  assert.deepEqual(toldOf(`Block your card ending ${card.last4} for good`), ['email', 'sms']);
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

test('a reported payment, less what the shop has refunded, is back within one working day, and the customer is called', async (t) => {
  // No interest is paid in these days.
  beginAt(t);
  const { bank, practice, send, cardOf, balance } = await start(t);
  const before = balance('grace');
  const suspicion = { riskLevel: 'MedRisk', tranMerchantName: 'Shop', currency: null } as const;
  const cases = ['389', '50'].map((tranAmount) => openFraudCase(bank, cardOf('grace'), { ...suspicion, tranAmount }));
  for (const { caseId, transactionId } of cases) {
    await send('grace', REVIEW, { input: { caseId, transactionId, isFraud: true, callNow: false } });
  }
  for (const amount of ['50', '89']) await practice.spend('grace', { kind: 'refund', merchant: 'Shop', amount });
  assert.equal(before.minus(balance('grace')).toFixed(), '300');
  const holdsUpClosure = () =>
    checklistOf(bank, CAST.grace.id).obstacles.some(({ key }) => key.startsWith('fraudReport'));
  assert.ok(holdsUpClosure());

  const calls = () => bank.state.inbox.flatMap(({ channel, text }) => (channel === 'call' ? text.split(': ')[1] : []));
  assert.deepEqual(calls(), []);
  bank.clock.advance(Date.parse(endOfDay(nextBusinessDay(bank.clock.today(), 1))) - bank.clock.now().getTime());
  assert.deepEqual(calls().sort(), ['the merchant has refunded you already.', 'you get your money back.']);
  assert.equal(balance('grace').toFixed(), before.toFixed());
  assert.ok(!holdsUpClosure());
});

test('the fraud team writes to who has lost their number since, and does not call whoever has it now', async (t) => {
  beginAt(t);
  const { bank, send, cardOf } = await start(t);
  const suspicion = { riskLevel: 'MedRisk', tranMerchantName: 'Shop', tranAmount: '50', currency: null } as const;
  const { caseId, transactionId } = openFraudCase(bank, cardOf('grace'), suspicion);
  await send('grace', REVIEW, { input: { caseId, transactionId, isFraud: true, callNow: false } });
  const { phoneNumber, email } = bank.state.customers[CAST.grace.id] ?? assert.fail();
  takeContacts(bank, bank.state.customers[CAST.ben.id] ?? assert.fail(), { phoneNumber });
  bank.clock.advance(Date.parse(endOfDay(nextBusinessDay(bank.clock.today(), 1))) - bank.clock.now().getTime());
  const told = bank.state.inbox.filter(({ text }) => text.includes('fraud team'));
  assert.deepEqual(
    told.map(({ channel, to }) => [channel, to]),
    [['email', email]],
  );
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

test('who is invited to a supplementary card is told, and so is the account holder of the answer', async (t) => {
  const { bank, practice, send } = await start(t);
  const phoneNumber = { countryCode: '+852', number: '55500102' };
  const { payeeKey } = checkCardholder(bank, CAST.ada.id, phoneNumber);
  const input = { name: 'Benny', phoneNumber, payeeKey, spendingLimit: 800, acceptsTerms: true };
  const invite = (requestId?: string) => send('ada', INVITE, { input }, requestId);
  const held = () => cardholdersOf(bank, CAST.ada.id).find(({ name }) => name === 'Benny');
  const toldOf = (name: CastName, code: string) =>
    bank.state.notifications.filter(
      ({ customerId, messageCode }) => customerId === CAST[name].id && messageCode === code,
    ).length;

  await invite('first');
  assert.equal(toldOf('ben', 'SUPPLEMENTARY_CARD_INVITATION'), 1);
  await practice.scenario('ben', 'cardholder-declines');
  assert.equal(held(), undefined);
  assert.equal((await invite('first')).error.additionalData.refusedRequestId, 'first');
  await invite();
  await practice.scenario('ben', 'cardholder-accepts');
  assert.equal(held()?.isPending, false);
  assert.equal(toldOf('ada', 'SUPPLEMENTARY_CARD_ANSWER'), 2);

  const id = held()?.id;
  assert.equal((await send('ben', REMOVE, { id })).error.errorCode, 'FORBIDDEN');
  for (const _ of ['once', 'again']) assert.ok((await send('ada', REMOVE, { id })).data.removeCardholder);
  assert.equal(held(), undefined);
  assert.equal(toldOf('ben', 'SUPPLEMENTARY_CARD_INVITATION'), 4, 'two invitations, the card and its end');
});

test('a supplementary card that was offered long ago can no longer be accepted, and its account holder hears so', async (t) => {
  const { bank, practice } = await start(t);
  const emilys = () => cardholdersOf(bank, CAST.ada.id).find(({ name }) => name === 'Emily Lam');
  await practice.advanceClock({ days: 27 });
  assert.equal(emilys()?.isPending, true);
  await practice.advanceClock({ days: 2 });
  await practice.scenario('emily', 'cardholder-accepts');
  assert.equal(emilys(), undefined);
  const told = bank.state.notifications.findLast(({ messageCode }) => messageCode === 'SUPPLEMENTARY_CARD_ANSWER');
  assert.deepEqual([told?.customerId, told?.body.en.slice(0, 26)], [CAST.ada.id, 'Emily Lam hasn’t answered ']);
});

test('a number that has passed to somebody else gets no card until the account holder means them', async (t) => {
  const { bank, as, send, refusalOf } = await start(t);
  const check = async (number: string) =>
    (await as('ada').read(ELIGIBILITY, { phoneNumber: { countryCode: '852', number } })).cardholderEligibility;
  async function invitationTo(number: string) {
    const { payeeKey } = await check(number);
    const phoneNumber = { countryCode: '+852', number };
    return { input: { name: 'Friend', phoneNumber, payeeKey, spendingLimit: 800, acceptsTerms: true } };
  }
  const pass = (number: string, name: CastName) =>
    takeContacts(bank, bank.state.customers[CAST[name].id] ?? assert.fail(), {
      phoneNumber: { countryCode: '+852', number },
    });

  const franks = await invitationTo('55500106');
  const { firstName, lastName } = CAST.frankie;
  Object.assign(bank.state.customers[CAST.henry.id] ?? assert.fail(), { firstName, lastName });
  pass('55500106', 'henry');
  assert.equal((await check('55500106')).eligibility, 'ELIGIBLE', 'Ada has never dealt with that number');
  assert.equal(await refusalOf('ada', INVITE, franks), 'ERR_CARD_207', 'but was shown the other of that name');

  const { id } = (await send('ada', INVITE, await invitationTo('55500104'))).data.inviteCardholder;
  await send('ada', REMOVE, { id });
  assert.equal((await check('5550 0104')).eligibility, 'ELIGIBLE');
  pass('55500104', 'grace');
  assert.equal((await check('55500104')).eligibility, 'NEW_HOLDER');
  const graces = await invitationTo('55500104');
  assert.equal(await refusalOf('ada', INVITE, graces), 'ERR_CARD_207', 'she has not said that she means Grace');
  const { phoneNumber } = graces.input;
  await send('ada', MEAN, { input: { identifier: { phoneNumber }, acceptsNewHolder: true } });
  assert.equal(await refusalOf('ada', INVITE, graces), undefined);
});

test('a cardholder spends from the owner’s line alone, up to the monthly limit', async (t) => {
  const { bank, practice, as, send, balance } = await start(t);
  const emilys = () => cardholdersOf(bank, CAST.ada.id).find(({ name }) => name === 'Emily Lam') ?? assert.fail();
  await practice.scenario('emily', 'cardholder-accepts');
  const line = findCreditAccount(bank, CAST.ada.id) ?? assert.fail();
  const [owed, emily] = [balanceOf(bank, line.id, 'HKD'), balance('emily')];

  const pay = (amount: string) => spendAsCardholder(bank, emilys(), { merchant: 'Shop', amount })?.declined;
  assert.deepEqual([pay('2000'), pay('1000.01'), pay('1000')], [undefined, 'cardholderLimit', undefined]);
  assert.equal(owed.minus(balanceOf(bank, line.id, 'HKD')).toNumber(), 3000);
  assert.ok(balance('emily').eq(emily));
  const told = bank.state.notifications.filter(({ messageCode }) => messageCode === 'AUTHORIZED_CARD_TRANSACTION');
  for (const { body } of told.slice(-3)) assert.match(body.en, /supplementary card of LAM EMILY/);

  await send('ada', REMOVE, { id: emilys().id });
  const phoneNumber = { countryCode: '+852', number: '55500105' };
  const { payeeKey } = checkCardholder(bank, CAST.ada.id, phoneNumber);
  const terms = { name: 'Emily Lam', spendingLimit: 3500, acceptsTerms: true };
  await send('ada', INVITE, { input: { ...terms, phoneNumber, payeeKey } });
  await practice.scenario('emily', 'cardholder-accepts');
  assert.deepEqual([pay('500.01'), pay('500')], ['cardholderLimit', undefined], 'it is still the same month');
  const purchase = bank.state.activities.findLast(isKind('ActivityMerchantCardTransaction')) ?? assert.fail();
  refund(bank, mainCardOf(bank, CAST.ada.id) ?? assert.fail(), purchase, '0.01');
  assert.match(bank.state.notifications.at(-1)?.body.en ?? '', /refunded 0\.01 HKD, .*supplementary card of LAM EMILY/);
  for (const kind of ['ActivityMerchantCardTransaction', 'ActivityRefundCardTransaction'] as const) {
    const { id } = bank.state.activities.findLast(isKind(kind)) ?? assert.fail();
    const { customer } = await as('ada').read(WHO_PAID, { id });
    assert.equal(customer.activity.cardholderName, 'LAM EMILY', 'she is named for good, and not only in a message');
  }
  const { customer } = await as('ada').read(
    '{ customer { activities(filter: { text: "lam emily" }) { items { __typename } } } }',
  );
  assert.equal(customer.activities.items[0]?.__typename, 'ActivityRefundCardTransaction');
  const today = { first: bank.clock.today(), last: bank.clock.today() };
  const printed = tableOf(bank, { customerId: CAST.ada.id, accountId: line.id, unit: 'HKD', name: '' }, today);
  assert.equal(printed?.rows.at(-1)?.[1], 'Refund 退款 · Shop · LAM EMILY');

  await practice.advanceClock({ days: 31 });
  bank.state.cardFallbacks[CAST.ada.id] = true;
  post(bank, { from: line.id, to: BankAccounts.merchants, unit: 'HKD', amount: availableCredit(bank, line) });
  assert.equal(pay('1'), 'creditLimit', 'the owner’s own money is not for others');
});

test('a supplementary card pays until its last day, and then the one that was sent ahead', async (t) => {
  const { bank } = await start(t);
  const [holder = assert.fail()] = cardholdersOf(bank, CAST.ada.id).filter(({ isPending }) => !isPending);
  const old = holder.card ?? assert.fail();
  const goTo = (day: string) => bank.clock.advance(Date.parse(startOfDay(day)) - bank.clock.now().getTime());
  const month = addMonths(firstOfMonth(bank.clock.today()), 3);
  old.expiry = monthAndYear(month);

  goTo(addDays(addMonths(month, 1), -1));
  assert.equal(holder.card, old);
  const told = bank.state.notifications.findLast(({ messageCode }) => messageCode === 'SUPPLEMENTARY_CARD_INVITATION');
  assert.match(told?.body.en ?? '', new RegExp(`ending ${old.last4} works until`));
  // An invitation that nobody answered may have ended since.
  const toOwner = bank.state.notifications
    .filter(({ messageCode }) => messageCode === 'SUPPLEMENTARY_CARD_ANSWER')
    .map(({ body }) => body.en);
  assert.ok(toOwner.some((text) => text.startsWith('Carmen Lee’s card expires soon')));
  goTo(addMonths(month, 1));
  assert.notEqual(holder.card, old);
  assert.equal(spendAsCardholder(bank, holder, { merchant: 'Shop', amount: '10' })?.declined, undefined);
});

test('a bill that was moved to the card is charged to it each month, until the card ends', async (t) => {
  const { bank, practice, send, cardOf } = await start(t);
  await send('ada', MOVE, { input: { accountIds: ['subscription-1'], hasConsented: true } });
  const bills = () =>
    activitiesOf(bank, CAST.ada.id)
      .filter(isKind('ActivityMerchantCardTransaction'))
      .filter(({ cleansedMerchant }) => cleansedMerchant === 'Skylark Mobile')
      .map(({ status, amount }) => `${status} ${amount}`);
  await practice.advanceClock({ days: 63 });
  assert.deepEqual(bills(), ['COMPLETED 198', 'COMPLETED 198']);
  retireCard(cardOf('ada'));
  await practice.advanceClock({ days: 63 });
  assert.deepEqual(bills(), ['REJECTED 198', 'COMPLETED 198', 'COMPLETED 198']);
});

test('invitations and subscriptions are checked again', async (t) => {
  const { bank, refusalOf } = await start(t);
  const wholeLine = Number(findCreditAccount(bank, CAST.ada.id)?.creditLimit);
  function invitation(number: string, spendingLimit = 500, from: CastName = 'ada') {
    const phoneNumber = { countryCode: '+852', number };
    const { payeeKey } = checkCardholder(bank, CAST[from].id, phoneNumber);
    const terms = { payeeKey: payeeKey ?? '', spendingLimit, acceptsTerms: true };
    return { input: { name: 'Friend', phoneNumber, ...terms } };
  }
  const move = (id: string, hasConsented = true) => ({ input: { accountIds: [id], hasConsented } });
  const cases: [CastName, string, Record<string, unknown>, string | undefined][] = [
    ['ada', INVITE, invitation('55500101'), 'ERR_CARD_204'],
    ['ada', INVITE, invitation('55500202'), 'ERR_CARD_204'],
    ['ben', INVITE, invitation('55500104', 500, 'ben'), 'ERR_CARD_204'],
    ['ada', INVITE, invitation('55500104', wholeLine + 0.01), 'UNKNOWN_ERROR'],
    ['ada', INVITE, invitation('55500106', wholeLine), undefined],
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
