import assert from 'node:assert/strict';
import { test } from 'node:test';
import { AccountStatus, accountsOf, mainAccountOf } from '../accounts/accounts.ts';
import { CAST } from '../customer/cast.ts';
import { startTestBank } from '../testing/startTestBank.ts';

const CLOSE = 'mutation ($id: ID!) { closeGoal(input: { id: $id, requestId: "close" }) { id } }';

test('what a goal paid goes on from the main account, and the closing page names it', async (t) => {
  const { as, bank } = await startTestBank(t);
  const { id: customerId } = CAST.ada;
  const { state } = bank;
  const ada = as('ada');
  const main = mainAccountOf(bank, customerId).id;
  const goal = accountsOf(bank, customerId, 'goal').find(({ status }) => status === AccountStatus.Open);
  assert.ok(goal);
  const goalId = goal.id;

  const transfer = state.paymentInstructions.find(({ order }) => order.customerId === customerId);
  const bill = state.billRules.find(({ order }) => order.customerId === customerId);
  const debit = state.directDebits.find((each) => each.customerId === customerId);
  const repayment = state.repaymentRules.find((each) => each.customerId === customerId && each.nextRunDate);
  const pull = state.pullRules.find((each) => each.customerId === customerId);
  assert.ok(transfer && bill && debit && repayment && pull);
  transfer.order = { ...transfer.order, fromAccountId: goalId };
  bill.order = { ...bill.order, fromAccountId: goalId };
  debit.fromAccountId = goalId;
  repayment.fromAccount = goalId;
  Object.assign(pull, { toAccountId: goalId });

  const { depositAccount } = await ada.read(
    `query ($id: ID!) {
      depositAccount(filter: { id: $id }) { ... on SubAccount { dependents(locale: "zh-Hant") { title outcome } } }
    }`,
    { id: goalId },
  );
  const titles = depositAccount.dependents.map(({ title }: { title: string }) => title);
  assert.equal(titles.length, 5);
  assert.ok(titles.includes('Kiv 信貸還款'));

  await ada.read(CLOSE, { id: goalId });
  assert.deepEqual(
    [
      transfer.order.fromAccountId,
      bill.order.fromAccountId,
      debit.fromAccountId,
      repayment.fromAccount,
      pull.toAccountId,
    ],
    Array(5).fill(main),
  );
});
