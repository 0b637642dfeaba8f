/*
 * Tests standing payments through the bank's API, with a practice clock that can be moved on. The
 * tests lean on the seeded rules and their order, often taking the first entries of a list, so a
 * change to the seeds can break them. Some write straight into the bank's state to set up a case
 * that the seeds lack. Within a test the steps build on one another, because accepted changes and
 * passed days stay in force.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { mainAccountOf } from '../../accounts/accounts.ts';
import { activitiesOf } from '../../activities/activities.ts';
import { BankAccounts, balanceOf, post } from '../../activities/ledger.ts';
import { CAST } from '../../customer/cast.ts';
import { addDays } from '../../frame/time.ts';
import { beginAt } from '../../testing/beginAt.ts';
import { startTestBank } from '../../testing/startTestBank.ts';

const EDIT_DEBIT = 'mutation ($input: UpdateInwardEddaInput!) { updateInwardEdda(input: $input) { id } }';
const EDIT = 'mutation ($input: UpdateScheduledPaymentInput!) { updateScheduledPayment(input: $input) { id } }';
const STOP = 'mutation ($id: ID!) { deleteScheduledPayment(paymentInstructionDbId: $id) }';

test('merchants collect only on direct debits that are in force, and only what the account holds', async (t) => {
  const { bank, practice, as } = await startTestBank(t);
  const [yoga] = bank.state.directDebits;
  // Noted at the start, so that collections by a merchant still count after its direct debit has
  // been deleted.
  const merchants = bank.state.directDebits.map(({ toCustomerName }) => toCustomerName);
  const collected = () =>
    activitiesOf(bank, CAST.ada.id)
      .flatMap((activity) =>
        activity.__typename === 'ActivityFpsPaymentTransaction' && merchants.includes(activity.counterPartyName)
          ? `${activity.counterPartyName} ${activity.status}`
          : [],
      )
      .sort();

  // Of the two ad hoc merchants only City Transit collects, as the tunnel's direct debit is still
  // in CREATED.
  await practice.scenario('ada', 'direct-debit');
  // 35 days are long enough to reach one monthly day and too short for a second. The yoga studio
  // collects on it, while the suspended storage debit lets its day pass without an activity.
  await practice.advanceClock({ days: 35 });
  assert.deepEqual(collected(), ['City Transit Top-up COMPLETED', 'Peak Yoga Studio COMPLETED']);

  await practice.scenario('ada', 'low-balance');
  await practice.scenario('ada', 'direct-debit');
  assert.equal(await as('ben').errorCode(STOP, { id: yoga?.id }), 'FORBIDDEN');
  // With the yoga debit gone, the next 35 days add nothing, and the one new entry below is the ad
  // hoc collection that failed for lack of funds.
  await as('ada').errorCode(STOP, { id: yoga?.id });
  await practice.advanceClock({ days: 35 });
  assert.deepEqual(collected(), [
    'City Transit Top-up COMPLETED',
    'City Transit Top-up FAILED',
    'Peak Yoga Studio COMPLETED',
  ]);
});

test('a change that could send more to a merchant or a flagged payee needs a step-up', async (t) => {
  const { bank, as } = await startTestBank(t);
  const fromAccountId = mainAccountOf(bank, CAST.ada.id).id;
  // The seeds put a fixed 780 first and a ceiling of 500 second, and the amounts in the cases are
  // chosen around these two.
  const [fixed, capped] = bank.state.directDebits;
  const cases = [
    [{ id: fixed?.id, amount: 1 }, 'ERR_PAY_001'],
    [{ id: capped?.id, amount: 0 }, 'ERR_PAY_001'],
    [{ id: capped?.id, amount: 500.01 }, 'STEP_UP_REQUIRED'],
    [{ id: capped?.id, amount: 500 }, undefined],
    [{ id: capped?.id, amount: 400, fromAccountId: mainAccountOf(bank, CAST.ben.id).id }, 'FORBIDDEN'],
    [{ id: capped?.id, amount: 400 }, undefined],
  ] as const;
  // The order matters: the last case lowers the ceiling to 400, so it must follow those that test
  // around 500.
  for (const [change, code] of cases) {
    assert.equal(await as('ada').errorCode(EDIT_DEBIT, { input: { fromAccountId, ...change } }), code);
  }
  Object.assign(capped ?? {}, { toCustomerName: '靜水水療' });
  const { error } = await as('ada').send(EDIT_DEBIT, { input: { fromAccountId, id: capped?.id, amount: 600 } });
  // The template puts a space on both sides of the merchant. Between Chinese characters no space
  // may be left in the summary that is sent, while the one before the number stays.
  assert.match(error.additionalData.summary.zh, /^允許靜水水療每次扣賬最多 600/);

  const [instruction] = bank.state.paymentInstructions;
  assert.ok(instruction);
  const schedule = { startDate: addDays(bank.clock.today(), 9) };
  const input = { paymentInstructionDbId: instruction.id, amount: 9000, schedule };
  assert.equal(await as('ben').errorCode(EDIT, { input }), 'FORBIDDEN');
  assert.equal(await as('ada').errorCode(EDIT, { input: { ...input, amount: 80_000.01 } }), 'ERR_PAY_102');
  // The same input is sent again below with only this flag changed, and as the refusals before it
  // wrote nothing, the step-up can be put down to the flag.
  instruction.order = { ...instruction.order, recipient: { ...instruction.order.recipient, isSuspicious: true } };
  assert.equal(await as('ada').errorCode(EDIT, { input }), 'STEP_UP_REQUIRED');
});

test('a transfer set up for a payee who was deleted keeps their limit only while no more is paid', async (t) => {
  const { bank, as } = await startTestBank(t);
  const [instruction] = bank.state.paymentInstructions;
  assert.ok(instruction);
  const identifier = { account: { bankCode: '803', accountNumber: '445204871' } };
  const startDate = addDays(bank.clock.today(), 9);
  // Puts the instruction back to 70,000 for a registered payee before each edit. Otherwise the
  // accepted 69,000 would become the amount that the next case is compared with.
  const edit = (change: object) => {
    const order = { ...instruction.order, identifier, amount: '70000', wasRegistered: true };
    Object.assign(instruction, { order, schedule: { startDate }, runs: 0 });
    const input = { paymentInstructionDbId: instruction.id, amount: 70_000, schedule: { startDate }, ...change };
    return as('ada').errorCode(EDIT, { input });
  };
  assert.equal(await edit({ amount: 69_000 }), undefined);
  // One dollar more drops `wasRegistered`, and the order is then checked without it.
  assert.equal(await edit({ amount: 70_001 }), 'ERR_PAY_103');
  // The amount stays at 70,000 here, but paying it every week instead of once also counts as
  // paying more.
  assert.equal(await edit({ schedule: { startDate, frequency: 'WEEKLY' } }), 'ERR_PAY_103');
});

test('whoever asks again for an order for a later day learns what has become of it', async (t) => {
  beginAt(t);
  const { bank, as, practice } = await startTestBank(t);
  const ada = as('ada');
  const fromAccountId = mainAccountOf(bank, CAST.ada.id).id;
  bank.state.sameNameLimits[CAST.ada.id] = { basic: true, additional: true };
  const to = (bankCode: string, accountNumber: string) => ({ account: { bankCode, accountNumber } });
  // Four kinds of order that must answer alike. Each brings its own mutations, the list its rules
  // are kept in, and a question whose aliases give `state` and `id`, so that one pattern can be
  // matched against all of them.
  const kinds = [
    {
      order: 'mutation ($input: PaymentInput!) { makePayment(input: $input) { state } }',
      input: { identifier: to('803', '335204871'), fromAccountId, currency: 'HKD', reviewedFee: 0 },
      remove: STOP,
      // A function, so that each use looks at the list as it is at that moment.
      rules: () => bank.state.paymentInstructions,
      question: 'customerPosting(requestId: $id) { state id: debitTransactionTmId }',
    },
    {
      order: 'mutation ($input: BillPaymentInput!) { makeBillPayment(input: $input) { state } }',
      input: { merchantNo: '9106', billAccount: '55102288', fromAccountId },
      remove: 'mutation ($id: ID!) { deleteBillPaymentInstruction(paymentInstructionId: $id) }',
      rules: () => bank.state.billRules,
      question: 'billPaymentOfRequest(requestId: $id) { state id: transactionId }',
    },
    {
      order: 'mutation ($input: PullFundsInput!) { pullFunds(input: $input) { status } }',
      input: { identifier: to('801', '412338906'), toAccountId: fromAccountId, currency: 'HKD' },
      remove: 'mutation ($id: ID!) { removeFundsPull(id: $id) }',
      rules: () => bank.state.pullRules,
      question: 'fundsPullOfRequest(requestId: $id) { state: status id: transactionId }',
    },
    {
      order: 'mutation ($input: CrossBorderPaymentInput!) { executeCrossBorderPayment(input: $input) { state } }',
      input: {
        payee: { account: { ...to('CN01', '6210045518201234').account, accountHolderName: 'Li Wei' } },
        fromAccountId,
        currency: 'CNY',
      },
      remove: 'mutation ($id: ID!) { cancelCrossBorderInstruction(id: $id) { id } }',
      rules: () => bank.state.overseasInstructions,
      question: 'remitPosting(requestId: $id) { state id: debitTransactionTmId }',
    },
  ];
  const ask = async (question: string, id: string) =>
    (await ada.read(`query ($id: ID!) { order: ${question} }`, { id })).order;
  // Gives one order of each kind for the bank's next day, all under the same request id. Until
  // that day comes the answer has a state but no transaction, hence the `null`.
  async function orderForTomorrow(requestId: string, amount: number) {
    const schedule = { startDate: addDays(bank.clock.today(), 1) };
    for (const { order, input, question } of kinds) {
      await ada.read(order, { input: { ...input, requestId, amount, schedule } });
      const { state, id } = await ask(question, requestId);
      assert.match(`${state} ${id}`, /^(ACCEPTED|COMPLETED) null$/, order);
    }
  }
  const expectAll = async (requestId: string, expected: RegExp) => {
    for (const { question } of kinds) {
      const { state, id } = await ask(question, requestId);
      assert.match(`${state} ${id}`, expected, question);
    }
  };

  await orderForTomorrow('removed', 30);
  // The order just given is taken to be the last in its list, after any seeded rules.
  for (const { remove, rules } of kinds) await ada.read(remove, { id: rules().at(-1)?.id });
  await expectAll('removed', /^CANCELLED null$/);

  await orderForTomorrow('made', 31);
  // The ids are noted before the clock moves, because they are needed after the payments have been
  // made, when the lists may have changed.
  const made = kinds.map(({ remove, rules }) => ({ remove, id: rules().at(-1)?.id }));
  await practice.advanceClock({ days: 1 });
  // The hyphen in the pattern asks for a real transaction id, as the text `null` cannot match it.
  await expectAll('made', /^(ACCEPTED|COMPLETED|PENDING) \w+-/);
  // From a page that was open since the day before.
  for (const { remove, id } of made) assert.ok(await ada.refusalOf(remove, { id }), remove);

  await orderForTomorrow('failed', 62);
  // An empty account stops the three orders that send money out, but not the pull, which brings
  // money in. Suspending the eddas is there for that one.
  for (const edda of bank.state.eddas) Object.assign(edda, { status: 'SUSPENDED' });
  for (const unit of ['HKD', 'CNY'] as const) {
    // Moves out the whole balance, in both currencies that the orders use.
    const amount = balanceOf(bank, fromAccountId, unit);
    post(bank, { from: fromAccountId, to: BankAccounts.otherBanks, unit, amount });
  }
  await practice.advanceClock({ days: 1 });
  // An order that failed on its day reads the same as one that the customer removed: cancelled,
  // with no transaction.
  await expectAll('failed', /^CANCELLED null$/);
});

// Reads the seeded transfers that leave the bank, and expects a bank name for each in the order of
// the list.
test('a planned transfer says which bank its proxy leads to', async (t) => {
  const { as } = await startTestBank(t);
  const banks = async () =>
    (await as('ada').read('{ fpsPaymentRules { toAddress { bank { bankName } } } }')).fpsPaymentRules.map(
      (rule: { toAddress: { bank: { bankName: string } } }) => rule.toAddress.bank.bankName,
    );
  assert.deepEqual(await banks(), ['Harbour Bank', 'Jade River Bank']);
});
