/*
 * Runs closings of a credit line against a whole test bank whose clock is moved by hand. The tests
 * compare the interest of a closed line with that of a kept one, check what a later line takes
 * over from the old one, and try the closing scenario on customers whom an obstacle would hold up.
 * Since a closing is completed as timed work, each test advances the clock before it looks at the
 * final result.
 */
import assert from 'node:assert/strict';
import { randomUUID } from 'node:crypto';
import { test } from 'node:test';
import { mainAccountOf } from '../accounts/accounts.ts';
import { receiveFromOtherBank } from '../accounts/transfers.ts';
import { recordsOf } from '../activities/activities.ts';
import { BankAccounts, balanceOf, post, sum } from '../activities/ledger.ts';
import { CAST } from '../customer/cast.ts';
import { DAY, MINUTE } from '../frame/time.ts';
import { isOnLine, isOpen } from '../loans/accounts/loans.ts';
import { checklistOf } from '../offboarding/DomainClosure.ts';
import { nextCutOff } from '../statements/periods.ts';
import { beginAt } from '../testing/beginAt.ts';
import { startTestBank } from '../testing/startTestBank.ts';
import { countFpsUsage, findLiveCreditAccount, fpsTermsOf, ownCreditAccount } from './creditAccounts.ts';
import { grantLimit } from './limits/limitRange.ts';
import { seedPurchase } from './seedAccounts.ts';

/**
 * Sends no reviewedInterest, so the closing is not compared with an amount that the customer has
 * seen.
 */
const CLOSE = 'mutation ($requestId: ID!) { closeCreditAccount(input: { requestId: $requestId }) { creditAccountId } }';
const CHECK = '{ creditClosureCheck { errorCodes interest } }';
const APPLY = 'mutation ($input: ApplyForCreditInput!) { applyForCredit(input: $input) { id } }';
/**
 * Each call draws a fresh requestId, so a second application is not taken for a repeat of the
 * first.
 */
const application = (monthlyIncome = 30_000) => ({
  input: { requestId: randomUUID(), monthlyIncome, hasAcceptedTerms: true, hasAllowedCreditCheck: true },
});

test('closing the credit line costs the same interest as keeping it', async (t) => {
  beginAt(t);
  const { bank, as } = await startTestBank(t);
  const paidBy = async (name: 'frankie' | 'grace') => {
    const { id } = CAST[name];
    // Adds up the whole history, which is why the test later subtracts what had been paid before
    // the closing.
    const interest = recordsOf(bank, id).filter(
      ({ category, movement }) => category === 'Interest' && movement === 'DEBIT',
    );
    return sum(interest.map(({ amount }) => amount)).toNumber();
  };
  const lineOf = (name: 'frankie' | 'grace') => ownCreditAccount(bank, CAST[name].id);
  const mainOf = (name: 'frankie' | 'grace') => mainAccountOf(bank, CAST[name].id);
  for (const name of ['frankie', 'grace'] as const) {
    // Both lines start with the same debt on the same day, so any later difference comes from the
    // closing alone.
    post(bank, { from: lineOf(name).id, to: BankAccounts.merchants, unit: 'HKD', amount: 10_000 });
  }
  // Nothing is repaid until the day of the second cut-off.
  for (let cutOffs = 0; cutOffs < 2; bank.clock.advance(cutOffs < 2 ? DAY : 0)) {
    // Once the second cut-off is counted the clock advances by 0, so the loop ends on that very
    // day and not on the one after.
    if (bank.clock.today() === nextCutOff(bank)) cutOffs += 1;
  }
  for (const name of ['frankie', 'grace'] as const) {
    // A debt is a negative balance on the line, so it is negated to get the amount to repay. The
    // line must stand at exactly zero, or interestOnClosing reports no interest.
    const owed = balanceOf(bank, lineOf(name).id, 'HKD').negated();
    post(bank, { from: BankAccounts.otherBanks, to: lineOf(name).id, unit: 'HKD', amount: owed });
  }
  const before = await paidBy('frankie');

  const frankie = as('frankie');
  const { errorCodes, interest } = (await frankie.read(CHECK)).creditClosureCheck;
  // At 30% a year, 10,000 costs a little over 8 a day, so more than 200 means some 25 days of debt
  // or longer.
  assert.deepEqual([errorCodes, interest > 200], [['INTEREST_NOT_COVERED'], true]);
  assert.ok(checklistOf(bank, CAST.frankie.id).obstacles.some(({ key }) => key === 'creditLine'));
  assert.equal(await frankie.errorCode(CLOSE, { requestId: 'early' }), 'INTEREST_NOT_COVERED');
  receiveFromOtherBank(bank, mainOf('frankie'), { amount: String(interest) });
  // The amount doubles as the requestId, which makes the two attempts separate requests.
  const closeFor = (reviewedInterest: number) =>
    frankie.errorCode(
      'mutation ($input: CloseCreditAccountInput!) { closeCreditAccount(input: $input) { creditAccountId } }',
      { input: { requestId: String(reviewedInterest), reviewedInterest } },
    );
  // One cent too little is refused, while the exact amount passes, because the interest has to be
  // greater than the reviewed sum to stop the closing.
  assert.equal(await closeFor(interest - 0.01), 'ERR_LEND_CLOSE_001');
  assert.equal(await closeFor(interest), undefined);
  // Long enough for either waiting time of a closing, 2 or 60 seconds.
  bank.clock.advance(MINUTE);
  assert.equal((await frankie.read('{ creditAccount { id } }')).creditAccount, null);
  assert.equal(balanceOf(bank, mainOf('frankie').id, 'HKD').toNumber(), 0);

  bank.clock.advance(DAY);
  // Frankie paid the interest on closing and Grace at the end of the day, so the totals are
  // compared after that day has passed.
  assert.equal((await paidBy('frankie')) - before, interest);
  assert.equal(await paidBy('grace'), await paidBy('frankie'));
});

test('a new credit line goes on with what was used, spent, locked and approved on the old one', async (t) => {
  beginAt(t);
  const { bank, as, practice } = await startTestBank(t);
  const { id } = CAST.frankie;
  // The clock moves after each step: the old line has to be closed before the application, and the
  // application decided before the new line is looked up.
  const reopen = async (monthlyIncome: number) => {
    await as('frankie').read(CLOSE, { requestId: randomUUID() });
    bank.clock.advance(MINUTE);
    await as('frankie').read(APPLY, application(monthlyIncome));
    bank.clock.advance(MINUTE);
    return ownCreditAccount(bank, id);
  };
  const old = ownCreditAccount(bank, id);
  old.isFpsThresholdLocked = true;
  countFpsUsage(old, bank.clock.now(), 10_000);
  seedPurchase(bank, old, '2999', 'Harbour Optical');
  // Repays the purchase, since a line with a balance cannot be closed.
  await practice.scenario('frankie', 'credit-repaid');
  const asked = { id: 'asked', limit: '30000', createdAt: bank.clock.now().toISOString() };
  // The rejected request stands on the old line alone, so a nextLimitIncreaseAt further down shows
  // that it still counts for the new one.
  old.increaseApplications = [{ ...asked, status: 'REJECTED' }];

  const line = await reopen(30_000);
  const { hasThreshold, accumulatedAmountTransferredThisMonth: used } = fpsTermsOf(bank, line);
  assert.deepEqual([line.creditLimit, hasThreshold, used], ['20000', false, '10000']);
  const confirmed = bank.state.inbox.find(({ text }) => text.includes('Apply for Kiv Credit'))?.text;
  assert.match(confirmed ?? '', /up to 20,000\.00 HKD/);
  const { nextLimitIncreaseAt } = await as('frankie').read('{ nextLimitIncreaseAt }');
  assert.ok(nextLimitIncreaseAt);

  // With the 2,999 spent on the old line, this 1 makes 3,000, and the threshold is expected to
  // apply from there.
  seedPurchase(bank, line, '1', 'Harbour Optical');
  bank.clock.advance(MINUTE);
  assert.ok(fpsTermsOf(bank, line).hasThreshold);

  // What was approved on proof stays approved.
  await practice.scenario('frankie', 'credit-repaid');
  grantLimit(bank, line, 50_000);
  assert.equal((await reopen(40_000)).creditLimit, '50000');
});

test('the scenario of a closed line closes it for whoever lacks the interest, or waits for a loan', async (t) => {
  beginAt(t);
  const { bank, practice } = await startTestBank(t);
  const line = ownCreditAccount(bank, CAST.frankie.id);
  // Leaves a debt to run over two cut-offs, so that there is interest for the scenario to deal
  // with.
  post(bank, { from: line.id, to: BankAccounts.merchants, unit: 'HKD', amount: 10_000 });
  for (let cutOffs = 0; cutOffs < 2; bank.clock.advance(cutOffs < 2 ? DAY : 0)) {
    if (bank.clock.today() === nextCutOff(bank)) cutOffs += 1;
  }
  for (const name of ['frankie', 'daniel'] as const) {
    await practice.scenario(name, 'credit-closed');
    assert.equal(findLiveCreditAccount(bank, CAST[name].id), undefined);
  }
  bank.clock.advance(MINUTE);
  assert.ok(!bank.state.loans.some((loan) => loan.customerId === CAST.daniel.id && isOnLine(loan) && isOpen(loan)));
});
