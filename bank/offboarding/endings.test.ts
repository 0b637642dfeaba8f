import assert from 'node:assert/strict';
import { test } from 'node:test';
import { AccountStatus, accountsOf, mainAccountOf } from '../accounts/accounts.ts';
import { activitiesOf } from '../activities/activities.ts';
import { BankAccounts, balanceOf, post } from '../activities/ledger.ts';
import { cardholdersOf } from '../cards/supplementary/cardholders.ts';
import { closeCreditAccount } from '../credit/closure.ts';
import { ownCreditAccount } from '../credit/creditAccounts.ts';
import { CAST } from '../customer/cast.ts';
import type { Bank } from '../frame/bank.ts';
import { addDays, DAY } from '../frame/time.ts';
import { setLimits } from '../payments/limits/limits.ts';
import { instructionsOf } from '../payments/transfers/instructions.ts';
import { beginAt } from '../testing/beginAt.ts';
import { startTestBank } from '../testing/startTestBank.ts';
import { endRelationship } from './offboardings.ts';

const PAY = 'mutation ($input: PaymentInput!) { makePayment(input: $input) { state } }';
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

const endedFor = (bank: Bank, customerId: string) =>
  bank.state.notifications.filter(
    (each) => each.customerId === customerId && each.messageCode === 'ARRANGEMENTS_ENDED',
  );

test('whoever paid a customer who leaves gets back what was under way, and is told what has ended', async (t) => {
  beginAt(t);
  const { as, bank, tokenOf, withToken } = await startTestBank(t);
  const ada = CAST.ada.id;
  const frankie = bank.state.customers[CAST.frankie.id];
  assert.ok(frankie?.phoneNumber);
  const identifier = { phoneNumber: frankie.phoneNumber };
  const fromAccountId = mainAccountOf(bank, ada).id;
  const order = { fromAccountId, identifier, currency: 'HKD', reviewedFee: 0 };
  setLimits(bank, ada, { localTransfer: '50000', nonRegisteredPayee: '50000' });
  const startDate = addDays(bank.clock.today(), 3);
  const before = balanceOf(bank, fromAccountId, 'HKD').toNumber();
  const pay = async (input: object) => {
    const look = 'mutation ($input: PreparePaymentInput!) { preparePayment(input: $input) { proxyLookupId } }';
    const { proxyLookupId } = (await as('ada').read(look, { input: { identifier } })).preparePayment;
    await as('ada').read(PAY, { input: { ...order, proxyLookupId, ...input } });
  };
  await pay({ requestId: 'weekly', amount: 10, schedule: { startDate, frequency: 'WEEKLY' } });
  await pay({ requestId: 'slow', amount: 4444 });
  const [holder] = cardholdersOf(bank, ada);
  Object.assign(holder ?? {}, { customerId: frankie.id });
  const session = withToken(tokenOf('frankie'));

  endRelationship(bank, frankie);
  const main = mainAccountOf(bank, frankie.id).id;
  assert.ok((await session.read('{ customer { id } }')).customer);
  const owed = () =>
    [BankAccounts.merchants, BankAccounts.otherBanks].map((id) => balanceOf(bank, id, 'HKD').toNumber());
  const owedBefore = owed();
  post(bank, { from: BankAccounts.merchants, to: main, unit: 'HKD', amount: 80 });
  post(bank, { from: BankAccounts.otherBanks, to: main, unit: 'HKD', amount: 50 });
  bank.clock.advance(6 * 60_000);

  assert.equal(activitiesOf(bank, ada).find(({ amount }) => amount === '4444')?.status, 'FAILED');
  assert.equal(balanceOf(bank, fromAccountId, 'HKD').toNumber(), before);
  assert.equal(balanceOf(bank, main, 'HKD').toNumber(), 0, 'late money goes back too');
  assert.deepEqual(owed(), owedBefore, 'each payer has their own back');
  assert.ok(!instructionsOf(bank, ada).some(({ order: { recipient } }) => recipient.customerId === frankie.id));
  assert.ok(!cardholdersOf(bank, ada).some(({ customerId }) => customerId === frankie.id));
  assert.match(endedFor(bank, ada)[0]?.body.en ?? '', /Transfer of 10.00 HKD to .*Supplementary card/);
  assert.ok((await session.send('{ customer { id } }')).error, 'the session has ended');
});

test('what was to be borrowed ends with the credit line, in one message', async (t) => {
  const { bank } = await startTestBank(t);
  const { id } = CAST.ada;
  const line = ownCreditAccount(bank, id);
  const [bill] = bank.state.billRules.filter(({ order }) => order.customerId === id);
  assert.ok(bill);
  bill.order = { ...bill.order, fromAccountId: line.id };
  closeCreditAccount(bank, line);
  assert.ok(!bank.state.billRules.includes(bill));
  assert.equal(endedFor(bank, id).length, 1);
});

test('a scheduled transfer is still made in full after its registered payee was deleted, but not raised', async (t) => {
  const { as, bank } = await startTestBank(t);
  const { id } = CAST.ada;
  const payee = bank.state.payees.find((each) => each.ownerId === id && each.isRegistered && each.identifier.account);
  assert.ok(payee);
  const { identifier } = payee;
  const fromAccountId = mainAccountOf(bank, id).id;
  setLimits(bank, id, { localTransfer: '5000', nonRegisteredPayee: '0' });
  const schedule = { startDate: addDays(bank.clock.today(), 3), frequency: 'WEEKLY' };
  const input = { requestId: 'r', fromAccountId, identifier, amount: 900, currency: 'HKD', reviewedFee: 0, schedule };
  const { makePayment } = await as('ada').read(
    'mutation ($input: PaymentInput!) { makePayment(input: $input) { paymentInstructionDbId } }',
    { input },
  );
  await as('ada').read('mutation ($id: ID!) { deletePayee(payeeId: $id) }', { id: payee.id });
  const made = () =>
    activitiesOf(bank, id)
      .filter(({ amount }) => Number(amount) === 900)
      .map(({ status }) => status);
  bank.clock.advance(4 * DAY);
  assert.deepEqual(made(), ['COMPLETED']);

  const raised = {
    paymentInstructionDbId: makePayment.paymentInstructionDbId,
    amount: 901,
    schedule: { ...schedule, startDate: addDays(schedule.startDate, 7) },
  };
  const refused = await as('ada').errorCode(
    'mutation ($input: UpdateScheduledPaymentInput!) { updateScheduledPayment(input: $input) { id } }',
    { input: raised },
  );
  assert.equal(refused, 'ERR_PAY_103');
});
