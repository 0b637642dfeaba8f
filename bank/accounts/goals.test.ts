import assert from 'node:assert/strict';
import { randomUUID } from 'node:crypto';
import { test } from 'node:test';
import { activitiesOf } from '../activities/activities.ts';
import { balanceOf } from '../activities/ledger.ts';
import { CAST } from '../customer/cast.ts';
import { beginAt } from '../testing/beginAt.ts';
import { startTestBank } from '../testing/startTestBank.ts';
import { AccountStatus, accountsOf, mainAccountOf } from './accounts.ts';
import { nextRunDate } from './savingRules.ts';
import { receiveFromOtherBank } from './transfers.ts';

const CREATE = 'mutation ($input: CreateGoalInput!) { createGoal(input: $input) { id status } }';
const CLOSE = 'mutation ($input: RemovalInput!) { closeGoal(input: $input) { status } }';
const goal = (fields: object = {}) => ({ input: { requestId: randomUUID(), name: 'Sofa', ...fields } });

test('a goal that is refused leaves neither account nor rule', async (t) => {
  beginAt(t);
  const { as, bank } = await startTestBank(t);
  const rules = bank.state.savingRules.length;
  const rule = (fields: object) => ({
    savingRule: {
      fromAccountId: mainAccountOf(bank, CAST.ben.id).id,
      amount: 100,
      frequency: 'DAILY',
      startDate: '2027-04-22',
      ...fields,
    },
  });

  for (const [fields, code] of [
    [{ name: '  ' }, 'ERR_DEP_GOAL_001'],
    [{ name: 'x'.repeat(21) }, 'ERR_DEP_GOAL_001'],
    [{ targetAmount: 0 }, 'ERR_DEP_GOAL_001'],
    [{ targetAmount: 1_000_000_000 }, 'ERR_DEP_GOAL_001'],
    [{ goalEndDate: '2027-04-21T15:59:00Z' }, 'ERR_DEP_GOAL_001'],
    [rule({ amount: -5 }), 'ERR_DEP_RULE_001'],
    [rule({ amount: 0.001 }), 'ERR_DEP_RULE_001'],
    [rule({ startDate: '2027-04-21' }), 'ERR_DEP_RULE_001'],
    [rule({ fromAccountId: mainAccountOf(bank, CAST.ada.id).id }), 'FORBIDDEN'],
  ] as const) {
    assert.equal(await as('ben').errorCode(CREATE, goal(fields)), code, JSON.stringify(fields));
  }
  assert.equal(await as('carmen').errorCode(CREATE, goal()), 'ERR_DEP_GOAL_001', 'a sixth goal');
  assert.deepEqual([accountsOf(bank, CAST.ben.id, 'goal'), bank.state.savingRules.length], [[], rules]);
  const utmost = goal({ name: 'x'.repeat(20), targetAmount: 999_999_999.99, goalEndDate: '2027-04-21T16:00:00Z' });
  assert.equal(await as('ben').errorCode(CREATE, utmost), undefined);
});

test('a goal that is refused later is told to the customer', async (t) => {
  const { as, bank, practice } = await startTestBank(t);
  await as('ben').read(CREATE, goal({ targetAmount: 1111 }));
  await practice.advanceClock({ minutes: 1 });
  assert.equal(accountsOf(bank, CAST.ben.id, 'goal').at(-1)?.status, AccountStatus.Closed);
  assert.equal(bank.state.notifications.at(-1)?.messageCode, 'GOAL_NOT_OPENED');
});

test('a rule for the last day stays on last days, and closing returns every cent', async (t) => {
  beginAt(t);
  const { as, bank, practice } = await startTestBank(t);
  const fromAccountId = mainAccountOf(bank, CAST.ben.id).id;
  const order = goal({ savingRule: { fromAccountId, amount: 1000, frequency: 'MONTHLY', startDate: '2027-04-30' } });
  const { id } = (await as('ben').read(CREATE, order)).createGoal;
  assert.equal((await as('ben').read(CREATE, order)).createGoal.id, id);

  await practice.advanceClock({ days: 39 });
  assert.equal(balanceOf(bank, id, 'HKD').toNumber(), 1000.03, '30 May');
  await practice.advanceClock({ days: 1 });
  assert.equal(balanceOf(bank, id, 'HKD').toNumber(), 2000.03, '31 May');

  const closing = { input: { id, requestId: randomUUID() } };
  const before = balanceOf(bank, fromAccountId, 'HKD');
  assert.equal(await as('ada').errorCode(CLOSE, closing), 'FORBIDDEN');
  await as('ben').read(CLOSE, closing);
  await practice.advanceClock({ seconds: 5 });
  // With 30 days of interest on 1,000.03.
  assert.equal(balanceOf(bank, fromAccountId, 'HKD').minus(before).toNumber(), 2001.05);
});

test('the rule of a plan ends with the plan', async (t) => {
  beginAt(t);
  const { as, bank, practice } = await startTestBank(t);
  const fromAccountId = mainAccountOf(bank, CAST.ben.id).id;
  const terms = { fromAccountId, amount: 1000, frequency: 'WEEKLY', startDate: '2027-04-22' };
  const early = goal({ savingRule: { ...terms, endDate: '2027-04-21' } });
  assert.equal(await as('ben').errorCode(CREATE, early), 'ERR_DEP_RULE_001');
  const { id } = (await as('ben').read(CREATE, goal({ savingRule: { ...terms, endDate: '2027-05-06' } }))).createGoal;
  await practice.advanceClock({ days: 60 });
  const runs = activitiesOf(bank, CAST.ben.id).filter(
    ({ toAccountId, movement }) => toAccountId === id && movement === 'OWN_ACCOUNT_TRANSFER',
  );
  assert.equal(runs.length, 3);
  assert.ok(!bank.state.savingRules.some(({ toAccountId }) => toAccountId === id));
});

test('the rule of a plan follows the target date that its customer corrects', async (t) => {
  beginAt(t);
  const { as, bank, practice } = await startTestBank(t);
  const UPDATE = 'mutation ($input: UpdateGoalAccountInput!) { updateGoalAccount(input: $input) { id } }';
  const terms = { amount: 1000, frequency: 'WEEKLY', startDate: '2027-04-22', endDate: '2027-05-06' };
  const savingRule = { ...terms, fromAccountId: mainAccountOf(bank, CAST.ben.id).id };
  const order = goal({ goalEndDate: '2027-05-06T12:00:00Z', savingRule });
  const { id } = (await as('ben').read(CREATE, order)).createGoal;
  const ends = () => bank.state.savingRules.flatMap((rule) => (rule.toAccountId === id ? [rule.endDate] : []));
  await practice.advanceClock({ days: 2 });
  for (const [goalEndDate, expected] of [
    ['2027-05-06T12:00:00Z', ['2027-05-06']],
    ['2027-06-10T12:00:00Z', ['2027-06-10']],
    // Before the next payment.
    ['2027-04-28T12:00:00Z', []],
  ]) {
    await as('ben').read(UPDATE, { input: { id, name: 'Sofa', goalEndDate } });
    assert.deepEqual(ends(), expected);
    // An older page only renames the goal.
    await as('ben').read(UPDATE, { input: { id, name: 'Sofa bed' } });
    assert.deepEqual(ends(), expected);
  }
});

test('a rule that was to end still ends once its next payment is moved', async (t) => {
  beginAt(t);
  const { as, bank, practice } = await startTestBank(t);
  const fromAccountId = mainAccountOf(bank, CAST.ben.id).id;
  const terms = { fromAccountId, amount: 700, frequency: 'MONTHLY', startDate: '2027-04-22' };
  await as('ben').read(CREATE, goal({ savingRule: { ...terms, endDate: '2027-05-22' } }));
  await practice.advanceClock({ days: 2 });

  const id = bank.state.savingRules.at(-1)?.id;
  const UPDATE = 'mutation ($input: UpdateSavingRuleInput!) { updateSavingRule(input: $input) { ruleId } }';
  const move = (endDate?: string) => ({
    input: { requestId: randomUUID(), id, terms: { ...terms, startDate: '2027-06-10', endDate } },
  });
  assert.equal(await as('ben').errorCode(UPDATE, move()), 'ERR_DEP_RULE_001');
  await as('ben').read(UPDATE, move('2027-06-10'));
  await practice.advanceClock({ days: 50 });
  assert.ok(!bank.state.savingRules.some((rule) => rule.id === id));
});

test('a rule for the 30th that is changed in February runs on the 30th in March', async (t) => {
  beginAt(t, '2027-01-29T04:00:00Z');
  const { as, bank, practice } = await startTestBank(t);
  const terms = { fromAccountId: mainAccountOf(bank, CAST.ben.id).id, amount: 7, frequency: 'MONTHLY' };
  await as('ben').read(CREATE, goal({ savingRule: { ...terms, startDate: '2027-01-30' } }));
  const rule = bank.state.savingRules.at(-1) ?? assert.fail();
  await practice.advanceClock({ days: 10 });
  const UPDATE = 'mutation ($input: UpdateSavingRuleInput!) { updateSavingRule(input: $input) { ruleId } }';
  const changed = { ...terms, amount: 8, startDate: '2027-02-28' };
  await as('ben').read(UPDATE, { input: { requestId: randomUUID(), id: rule.id, terms: changed } });
  assert.equal(nextRunDate(rule), '2027-02-28');
  await practice.advanceClock({ days: 25 });
  assert.equal(nextRunDate(rule), '2027-03-30');
});

test('a transfer that arrives after its goal has closed goes on to the main account', async (t) => {
  const { as, bank, practice } = await startTestBank(t);
  const main = mainAccountOf(bank, CAST.ben.id).id;
  const { id } = (await as('ben').read(CREATE, goal())).createGoal;
  const slow = { requestId: 'slow', fromAccountId: main, toAccountId: id, amount: 4444, currency: 'HKD' };
  await as('ben').read(
    'mutation ($input: OwnTransferInput!) { transferBetweenOwnAccounts(input: $input) { status } }',
    { input: slow },
  );
  await as('ben').read(CLOSE, { input: { id, requestId: 'close' } });

  await practice.advanceClock({ minutes: 1 });
  assert.deepEqual(
    [main, id].map((account) => balanceOf(bank, account, 'HKD').toNumber()),
    [25_000, 0],
  );
});

test('nobody changes or removes the rule of another, or one that is gone', async (t) => {
  const { as, bank } = await startTestBank(t);
  const [rule] = bank.state.savingRules;
  const ben = mainAccountOf(bank, CAST.ben.id).id;
  const terms = `{ fromAccountId: "${ben}", amount: 1, frequency: DAILY, startDate: "2099-01-01" }`;

  for (const mutation of [
    `removeSavingRule(input: { requestId: "1", id: "${rule?.id}" })`,
    `updateSavingRule(input: { requestId: "2", id: "${rule?.id}", terms: ${terms} })`,
    `createSavingRule(input: { requestId: "3", toAccountId: "${rule?.toAccountId}", terms: ${terms} })`,
  ]) {
    assert.equal(await as('ben').errorCode(`mutation { ${mutation} { ruleId } }`), 'FORBIDDEN', mutation);
  }
  const remove = (requestId: string) =>
    as('ada').errorCode(
      `mutation { removeSavingRule(input: { requestId: "${requestId}", id: "${rule?.id}" }) { ruleId } }`,
    );
  assert.deepEqual([await remove('1'), await remove('2')], [undefined, 'ERR_DEP_RULE_002']);

  const [closed] = accountsOf(bank, CAST.ada.id, 'goal').filter(({ status }) => status === AccountStatus.Closed);
  const ada = mainAccountOf(bank, CAST.ada.id).id;
  const saving = `createSavingRule(input: { requestId: "4", toAccountId: "${closed?.id}", terms: ${terms.replace(ben, ada)} })`;
  assert.equal(await as('ada').errorCode(`mutation { ${saving} { ruleId } }`), 'FORBIDDEN', 'a goal that is closed');
});

test('a salary earns its bonus up to the cap, for its month and the next, and shows in the average', async (t) => {
  beginAt(t);
  const { as, bank, practice } = await startTestBank(t);
  receiveFromOtherBank(bank, mainAccountOf(bank, CAST.frankie.id), { amount: '150000', category: 'Salary' });
  const interestOn = (day: string) =>
    activitiesOf(bank, CAST.frankie.id).filter(
      ({ category, timestamp }) => category === 'Interest' && timestamp.startsWith(day),
    );

  await practice.advanceClock({ days: 72 });
  // Payroll and new funds make 1 %: on 100,000 for ten days of April, then for the whole of May.
  assert.equal(Number(interestOn('2027-04-30')[0]?.amount), 27.39);
  assert.equal(Number(interestOn('2027-05-31')[0]?.amount), 84.93);
  assert.equal(interestOn('2027-06-30').length, 1);

  const { customer } = await as('frankie').read(
    '{ customer { wholeHistoryMonthlyAverageBalances { monthlyAverageBalances { year month amount } } } }',
  );
  assert.deepEqual(customer.wholeHistoryMonthlyAverageBalances.monthlyAverageBalances.at(-3), {
    year: 2027,
    month: 3,
    amount: 50000,
  });
});
