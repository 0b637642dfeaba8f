/*
 * Tests how time deposits close, renew and use up new funds, and how enrolments in a Ramplet are
 * checked, run and paid out. Each test starts its own bank, so changes to the cast's accounts
 * don't leak between tests. Some steps go through the API with CLOSE, MOVE or ENROL, to cover
 * ownership and the checks on input; others call the functions directly to set up a state quickly.
 * Time moves only when a test advances the clock, and that is when renewals, payouts and late
 * refusals come due.
 */
import assert from 'node:assert/strict';
import { randomUUID } from 'node:crypto';
import { test } from 'node:test';
import { Decimal } from 'decimal.js';
import { mainAccountOf, milesAccountId } from '../accounts/accounts.ts';
import { missionInterest } from '../accounts/missions.ts';
import { receiveFromOtherBank } from '../accounts/transfers.ts';
import { balanceOf } from '../activities/ledger.ts';
import { CAST, type CastName } from '../customer/cast.ts';
import { DAY, SECOND, startOfDay } from '../frame/time.ts';
import { makeDeal, obstacleTo } from '../fx/deal.ts';
import { linkZephyr } from '../rewards/partnerMemberships/zephyr.ts';
import { unpaidBonusOf } from '../rewards/welcomeBonus/bonus.ts';
import { beginAt } from '../testing/beginAt.ts';
import { startTestBank, type TestBank } from '../testing/startTestBank.ts';
import { changeRenewal } from './earlyClosure.ts';
import { newFundsOf } from './newFunds.ts';
import { findProduct } from './products.ts';
import { CAMPAIGNS, enrol as join } from './ramplet.ts';
import { closeEarly, placeDeposit, timeDepositsOf } from './timeDeposits.ts';

const CLOSE = 'mutation ($input: CloseTimeDepositInput!) { closeTimeDeposit(input: $input) { payoutAmount } }';
const MOVE = 'mutation ($input: OwnTransferInput!) { transferBetweenOwnAccounts(input: $input) { status } }';
const ENROL =
  'mutation ($input: EnrolCasaNewFundCampaignInput!) { enrolCasaNewFundCampaignV6(input: $input) { rewardAmount } }';

// The cases run in order against one deposit of 50,000, so the refusals must come before the
// closure that succeeds. Sending 'same' twice must give the same payout, and a fresh request after
// that finds the deposit closed.
test('a deposit closes early once, for its owner, and for no more than the fee that was shown', async (t) => {
  const { as, bank } = await startTestBank(t);
  const idOf = (amount: string) =>
    timeDepositsOf(bank, CAST.ada.id).find((held) => held.principalAmount === amount)?.id;
  const main = () => balanceOf(bank, mainAccountOf(bank, CAST.ada.id).id, 'HKD');
  const before = main();
  // The deposit of 500 is refused because the fee would leave nothing of it. A reviewed fee of
  // 499.99 is a cent short of the real 500, which is enough to be refused.
  const cases: [CastName, object, string | number][] = [
    ['ben', {}, 'FORBIDDEN'],
    ['ada', { accountId: idOf('500') }, 'ERR_DEP_TIME_002'],
    ['ada', { reviewedFee: 499.99 }, 'FEE_CHANGED'],
    ['ada', { requestId: 'same' }, 49500],
    ['ada', { requestId: 'same' }, 49500],
    ['ada', {}, 'ERR_DEP_TIME_005'],
  ];
  for (const [name, change, outcome] of cases) {
    const input = { requestId: randomUUID(), accountId: idOf('50000'), reviewedFee: 500, ...change };
    const { data, error } = await as(name).send(CLOSE, { input });
    // The payout is read first, then the detailed reason, then the bare error code, so one column
    // of the table can hold any of the three.
    assert.equal(data?.closeTimeDeposit?.payoutAmount ?? error.additionalData?.reason ?? error.errorCode, outcome);
  }
  // The repeated request must not pay again: 50,000 less 500 arrives once, not twice.
  assert.equal(main().minus(before).toFixed(), '49500');
});

// A term in days can't renew, and a deposit that earns miles can't renew with its interest. One
// open deposit is reshaped for each case, which works because a change of renewal leaves its
// status as it was.
test('a deposit renews as its term and its reward allow', async (t) => {
  const { bank } = await startTestBank(t);
  const deposit = timeDepositsOf(bank, CAST.ada.id).find(({ status }) => status === 'OPENED') ?? assert.fail();
  const cases = [
    ['MONTH', 'CASH', 'RENEW_PRINCIPAL_WITH_INTERESTS', true],
    ['MONTH', 'ZEPHYR', 'RENEW_PRINCIPAL_WITH_INTERESTS', false],
    ['MONTH', 'ZEPHYR', 'RENEW_PRINCIPAL', true],
    ['DAY', 'CASH', 'RENEW_PRINCIPAL', false],
    ['DAY', 'CASH', 'NO_RENEWAL', true],
  ] as const;
  for (const [tenorUnit, rewardType, renewalStrategy, isOffered] of cases) {
    Object.assign(deposit, { tenorUnit, rewardType });
    // Wrapped in a function so that assert.throws can make the call itself and catch the error.
    const change = () => changeRenewal(bank, CAST.ada.id, { accountId: deposit.id, renewalStrategy });
    if (isOffered) assert.equal(change().renewalStrategy, renewalStrategy);
    else assert.throws(change, { errorCode: 'ERR_DEP_TIME_001' });
  }
});

// Both ways of acting on a deposit, stopping its renewal and closing it, must refuse a maturity
// date that belongs to the previous term.
test('what was decided about a term that has ended does not count for the next', async (t) => {
  const { as, bank } = await startTestBank(t);
  const deposit =
    timeDepositsOf(bank, CAST.ada.id).find(
      ({ tenorUnit, principalAmount }) => tenorUnit === 'MONTH' && principalAmount === '50000',
    ) ?? assert.fail();
  Object.assign(deposit, { renewalStrategy: 'RENEW_PRINCIPAL' });
  const stop = (reviewedMaturityDate: string) =>
    changeRenewal(bank, CAST.ada.id, { accountId: deposit.id, renewalStrategy: 'NO_RENEWAL', reviewedMaturityDate });
  const close = (reviewedMaturityDate: string) =>
    as('ada').send(CLOSE, {
      input: { requestId: randomUUID(), accountId: deposit.id, reviewedFee: 500, reviewedMaturityDate },
    });
  // Must be read before the clock moves: the renewal writes the new maturity day to this same
  // object, and the old one would be gone.
  const reviewed = startOfDay(deposit.maturityDay);
  // Lands one second into the maturity day, when the renewal is due.
  bank.clock.advance(Date.parse(reviewed) - bank.clock.now().getTime() + SECOND);
  const renewed = startOfDay(deposit.maturityDay);
  assert.throws(() => stop(reviewed), { errorCode: 'ERR_DEP_TIME_004' });
  assert.equal((await close(reviewed)).error?.errorCode, 'ERR_DEP_TIME_004');
  // The same order is accepted once it names the new maturity date, so the refusals above were
  // about the date alone.
  assert.equal(stop(renewed).renewalStrategy, 'NO_RENEWAL');
});

// Closing a deposit within its first term gives the new funds back, since no bonus was earned.
// Once a term has run to its end they are spent, and closing the renewed deposit must not make
// them new again.
test('new funds earn their bonus once, also when their deposit is renewed and then ends early', async (t) => {
  beginAt(t, '2027-04-01T04:00:00Z');
  const { bank } = await startTestBank(t);
  const customerId = CAST.frankie.id;
  const main = mainAccountOf(bank, customerId);
  // Each call uses a fresh request id, so the second deposit isn't taken for a repeat of the
  // first.
  const place = (renewalStrategy: 'NO_RENEWAL' | 'RENEW_PRINCIPAL') =>
    placeDeposit(bank, {
      customerId,
      product: findProduct('HKD-1-MONTH') ?? assert.fail(),
      amount: new Decimal(10_000),
      rewardType: 'CASH',
      hasNewFundsRate: true,
      requestId: randomUUID(),
      fromAccountId: main.id,
      renewalStrategy,
    });
  const newFunds = () => newFundsOf(bank, customerId, 'HKD').newFundsAmount.toNumber();
  receiveFromOtherBank(bank, main, { amount: '10000' });
  closeEarly(bank, place('NO_RENEWAL'));
  assert.equal(newFunds(), 10_000);
  const renewed = place('RENEW_PRINCIPAL');
  // The month from 1 April is over by then, so the deposit has renewed in place and its start day
  // has moved to 1 May.
  bank.clock.advance(Date.parse('2027-05-01T02:00:00Z') - bank.clock.now().getTime());
  assert.equal(renewed.startDay, '2027-05-01');
  closeEarly(bank, renewed);
  assert.equal(newFunds(), 0);
});

/**
 * Sends an enrolment through the API, with all its checks, unlike join, which calls the underlying
 * function directly. The default is 10,000 HKD for a cash bonus, and change overrides any of it.
 * The request id goes along as a separate argument, not as part of the input.
 */
function enrol({ as, bank }: TestBank, name: CastName, change: object) {
  const sourceAccountId = mainAccountOf(bank, CAST[name].id).id;
  const order = {
    campaignId: 'ramplet-HKD',
    enrolmentAmount: 10000,
    selectedBonusDenomination: 'CASH',
    sourceAccountId,
  };
  return as(name).send(ENROL, { input: { ...order, ...change } }, randomUUID());
}

// The refusals leave nothing behind, so the last enrolment can still succeed. Its 1,000 against
// the refused 999.99 shows that the minimum itself is allowed.
test('an enrolment goes by the bank’s own figures', async (t) => {
  const world = await startTestBank(t);
  // The newFundAmount that ada sends is the client's own claim and must not count. For carmen the
  // default order is enough, because the limit on running enrolments is checked before the amount.
  const cases: [CastName, object, string][] = [
    ['ben', { enrolmentAmount: 999.99 }, 'BELOW_MINIMUM'],
    ['ben', { sourceAccountId: mainAccountOf(world.bank, CAST.ada.id).id }, 'FORBIDDEN'],
    ['ben', { campaignId: 'ramplet-USD', selectedBonusDenomination: 'ZEPHYR' }, 'REWARD_NOT_OFFERED'],
    ['ada', { campaignId: 'ramplet-USD', newFundAmount: 10000 }, 'NOT_NEW_FUNDS'],
    ['carmen', {}, 'ERR_DEP_NEW_FUND_002'],
  ];
  for (const [name, change, reason] of cases) {
    const { error } = await enrol(world, name, change);
    assert.equal(error.additionalData?.reason ?? error.errorCode, reason);
  }
  assert.equal((await enrol(world, 'ben', { enrolmentAmount: 1000 })).error, undefined);
});

// Of 10,000 HKD in the Ramplet, 7,800 is sold for 1,000 USD into the main account, which leaves
// 2,200 to earn the bonus.
test('new funds that were exchanged earn no bonus and stay new, and the rest is paid out', async (t) => {
  const { bank, practice } = await startTestBank(t);
  const { id } = CAST.frankie;
  const main = mainAccountOf(bank, id);
  receiveFromOtherBank(bank, main, { amount: '10000' });
  const { accountId } = join(bank, id, CAMPAIGNS.HKD, '10000');
  const deal = { customerId: id, fromAccountId: accountId, toAccountId: main.id, rate: '7.8' };
  const pair = { sellCurrency: 'HKD', buyCurrency: 'USD' } as const;
  makeDeal(
    bank,
    { ...deal, ...pair, sellAmount: '7800', buyAmount: '1000' },
    { conversionTransactionType: 'MARKET_ORDER' },
  );
  // No HKD is new any more, as the rest is still enrolled, while the 1,000 USD bought counts as
  // new in its own currency.
  const newFunds = (['HKD', 'USD'] as const).map((unit) => newFundsOf(bank, id, unit).newFundsAmount.toNumber());
  assert.deepEqual(newFunds, [0, 1000]);
  // The reverse exchange is refused: money can leave a Ramplet through a deal but can't be put in
  // that way.
  const back = { ...deal, fromAccountId: main.id, toAccountId: accountId, sellAmount: '100', buyAmount: '780' };
  assert.equal(obstacleTo(bank, { ...back, sellCurrency: 'USD', buyCurrency: 'HKD' }), 'ACCOUNT_NOT_USABLE');

  await practice.advanceClock({ days: 30 });
  assert.equal(balanceOf(bank, accountId, 'HKD').toFixed(), '0');
  // Taking off the 2,200 of principal leaves what was earned, which should fit the reduced amount
  // and not the original 10,000.
  const earned = balanceOf(bank, main.id, 'HKD').minus(2200);
  assert.ok(earned.gt(6) && earned.lt(9), earned.toFixed());
});

// Three enrolments of 1,000 fill the limit. Moving 400 out of the first keeps it running, and
// moving the other 600 completes it and makes room for one more.
test('a Ramplet ends when all has been moved out, and gives nothing away while the bank decides', async (t) => {
  const world = await startTestBank(t);
  const { bank, as } = world;
  const { id } = CAST.ben;
  const main = mainAccountOf(bank, id);
  const moveOut = async ({ accountId }: { accountId: string }, amount: number) => {
    const input = { requestId: randomUUID(), fromAccountId: accountId, toAccountId: main.id, amount, currency: 'HKD' };
    const code = await as('ben').errorCode(MOVE, { input });
    bank.clock.advance(SECOND);
    return code;
  };
  const ramplets = [1, 2, 3].map(() => join(bank, id, CAMPAIGNS.HKD, '1000'));
  // This isn't a mere question: when it isn't refused, it leaves a new enrolment of 1,111 behind,
  // which the steps below pick up as the pending one.
  const refused = async () => (await enrol(world, 'ben', { enrolmentAmount: 1111 })).error?.errorCode;
  const [first = assert.fail()] = ramplets;
  assert.equal(await moveOut(first, 400), undefined);
  assert.equal(await refused(), 'ERR_DEP_NEW_FUND_002');
  assert.equal(await moveOut(first, 600), undefined);
  assert.equal(first.status, 'COMPLETED');

  assert.equal(await refused(), undefined);
  const pending = bank.state.enrolments.at(-1) ?? assert.fail();
  // While the decision is open the money can't be moved out, or it could be returned a second time
  // when the enrolment is rejected.
  assert.equal(await moveOut(pending, 1111), 'ERR_PAY_101');
  bank.clock.advance(10 * SECOND);
  assert.equal(pending.status, 'REJECTED');
});

test('money in a Ramplet adds nothing to the bonuses for missions and for new customers', async (t) => {
  beginAt(t, '2026-07-10T04:00:00Z');
  const { bank } = await startTestBank(t);
  const { id } = CAST.ben;
  const main = mainAccountOf(bank, id);
  receiveFromOtherBank(bank, main, { amount: '50000' });
  bank.clock.advance(DAY);
  // The values become strings so that deepEqual compares amounts and not Decimal objects.
  const earned = () =>
    [unpaidBonusOf(bank, id), missionInterest(bank, main, '2026-07-01', bank.clock.today())].map(String);
  // The whole balance goes in, so that nothing stays in the main account to raise either figure.
  // The baseline is taken only after this.
  join(bank, id, CAMPAIGNS.HKD, balanceOf(bank, main.id, 'HKD').toFixed());
  const before = earned();
  bank.clock.advance(10 * DAY);
  // Guards the comparison below, which would prove nothing if both figures were zero throughout.
  assert.ok(!before.includes('0'));
  assert.deepEqual(earned(), before);
});

// The 310 miles in the account equal the 310 in the last message, so they all come from the
// 10,000, and the remainder of 300 is returned without any.
test('miles are paid when the thirty days are over', async (t) => {
  const world = await startTestBank(t);
  const { bank, practice } = world;
  const { id } = CAST.frankie;
  receiveFromOtherBank(bank, mainAccountOf(bank, id), { amount: '10300', currency: 'HKD' });
  // Must come before the enrolment through the API, which refuses miles to a customer without a
  // membership.
  linkZephyr(bank, id, { membershipNumber: '1234567890', familyName: 'Ng', givenName: 'Frankie' });
  // What is left of one from which most was moved out.
  join(bank, id, CAMPAIGNS.HKD, '300', { rewardType: 'ZEPHYR' });
  await enrol(world, 'frankie', { selectedBonusDenomination: 'ZEPHYR' });

  // One day short of the term nothing may be paid yet.
  await practice.advanceClock({ days: 29 });
  assert.equal(balanceOf(bank, milesAccountId(id), 'ZEPHYR').toFixed(), '0');
  await practice.advanceClock({ days: 1 });
  assert.equal(balanceOf(bank, milesAccountId(id), 'ZEPHYR').toFixed(), '310');
  assert.ok(balanceOf(bank, mainAccountOf(bank, id).id, 'HKD').gte(10000));
  // Both enrolments end on the same day, and the messages are expected in the order in which they
  // were made.
  const told = bank.state.notifications.filter(({ customerId }) => customerId === id).map(({ body }) => body.en);
  assert.match(told.at(-2) ?? '', /^Your 300.00 HKD is back/);
  assert.match(told.at(-1) ?? '', /earned 310 Zephyr/);
});

// The request comes first and the refusal follows within five minutes, so the customer learns of
// it from the newest notification, which also says that the money is back.
test('an enrolment that is refused later is told to the customer', async (t) => {
  const world = await startTestBank(t);
  await enrol(world, 'ben', { enrolmentAmount: 1111 });
  await world.practice.advanceClock({ minutes: 5 });
  const told = world.bank.state.notifications.findLast(({ customerId }) => customerId === CAST.ben.id);
  assert.match(told?.body.en ?? '', /Your 1,111.00 HKD is back/);
});
