/*
 * Runs personal loans end to end against a test bank, from the application through payout,
 * cancellation, proof and early repayment. Each test starts its own bank with one signed-in
 * customer, applies through the API and then compares error codes, application status and the
 * change in the main account's balance. Time passes only as far as the bank's clock is advanced,
 * so periods of days are tested without waiting.
 */
import assert from 'node:assert/strict';
import { type TestContext, test } from 'node:test';
import { mainAccountOf } from '../../accounts/accounts.ts';
import { balanceOf } from '../../activities/ledger.ts';
import { ownCreditAccount } from '../../credit/creditAccounts.ts';
import { journeyOf, processOfCase } from '../../credit/documents/processes.ts';
import { CAST, type CastName } from '../../customer/cast.ts';
import { DAY, SECOND } from '../../frame/time.ts';
import { startTestBank } from '../../testing/startTestBank.ts';
import { loansOf } from '../accounts/loans.ts';
import { priceLoan } from '../pricing/priceLoan.ts';
import { earlyRepaymentDetailsOf } from './accounts.ts';
import { findApplication, terminate } from './applications.ts';

const NO_REQUEST_ID = '';
const CREATE = `mutation ($input: CreatePersonalLoanApplicationInput!) {
  application: createPersonalLoanApplication(input: $input) { terms { applicationId } }
}`;

/**
 * Returns the test bank together with an API client for the named customer, a helper that applies
 * for a loan and one that reads the HKD balance of the main account. The balance is read anew at
 * each call, so a test must keep the earlier value itself.
 */
async function start(t: TestContext, name: CastName = 'carmen') {
  const local = await startTestBank(t);
  const { bank } = local;
  const api = local.as(name);

  // Applies for six months with no debts elsewhere. The default pricing is what the bank itself
  // would quote, so the application passes the price check unless a test hands in another price.
  async function apply(
    amount: number,
    { tncConsent = true, pricing = priceLoan('INSTALMENT_LOAN', amount, 6), requestId = NO_REQUEST_ID } = {},
  ) {
    const { data, error } = await api.confirm(
      CREATE,
      {
        input: {
          terms: { loanType: 'INSTALMENT_LOAN', principalAmount: amount, tenor: 6, tncConsent },
          instalmentLoan: {
            loanPurpose: 'STUDIES',
            monthlySecuredDebt: 0,
            monthlyUnsecuredDebt: 0,
            totalUnsecuredDebt: 0,
          },
          pricing,
        },
      },
      requestId,
    );
    // Puts two applications in a row two seconds apart, well within the ten minutes in which
    // findTwin looks for the same terms.
    bank.clock.advance(2 * SECOND);
    return { id: data?.application?.terms.applicationId, errorCode: error?.errorCode };
  }

  return { ...local, api, apply, cash: () => balanceOf(bank, mainAccountOf(bank, CAST[name].id).id, 'HKD') };
}

test('the same terms twice without a request id pay out once, and what is left falls by each instalment', async (t) => {
  const { bank, api, apply, cash } = await start(t);
  const before = cash();
  const { id } = await apply(12_000);
  // The second call finds the first application as its twin and reuses its request id, so it gets
  // the same loan back instead of an error.
  assert.equal((await apply(12_000)).id, id);
  assert.equal(cash().minus(before).toFixed(), '12000');

  bank.clock.advance(33 * DAY);
  const { data } = await api.send('query ($id: ID!) { left: personalLoanAccountBalance(loanId: $id) { total } }', {
    id,
  });
  // One of six instalments has fallen due after 33 days, which leaves five of 2,033.60, or 10,168.
  assert.equal(data.left.total, 5 * 2033.6);
});

test('a second phone that still shows the application does not borrow it again', async (t) => {
  const { apply, cash } = await start(t);
  const before = cash();
  const codes = [];
  // The repeated 'one' is answered as the same request. 'two' is a new request for the same terms
  // while the first loan is open, so it is refused.
  for (const requestId of ['one', 'one', 'two']) codes.push((await apply(12_000, { requestId })).errorCode);
  assert.deepEqual(codes, [undefined, undefined, 'ERR_LOC_103_005']);
  // Another amount makes no twin, so this loan is paid out as well: 12,000 and 13,000 make 25,000.
  assert.equal((await apply(13_000, { requestId: 'more' })).errorCode, undefined);
  assert.equal(cash().minus(before).toFixed(), '25000');
});

test('a loan that was cancelled can be taken out again at once', async (t) => {
  const { apply, practice, cash } = await start(t);
  const before = cash();
  assert.equal((await apply(12_000, { requestId: 'one' })).errorCode, undefined);
  await practice.scenario('carmen', 'loan-cancelled');
  // The terms still match an application made moments ago, but its loan is no longer open, so the
  // twin does not stand in the way.
  assert.equal((await apply(12_000, { requestId: 'two' })).errorCode, undefined);
  // Paid out, taken back and paid out again, which leaves one principal of 12,000.
  assert.equal(cash().minus(before).toFixed(), '12000');
});

test('a loan can be cancelled for its principal alone until seven days after its payout', async (t) => {
  const { apply, cash, bank, practice } = await start(t);
  // On day 7 the cancellation takes back 12,000, without interest. On day 8 the cooling-off period
  // is over and the same scenario takes nothing.
  for (const [days, taken] of [
    [7, '12000'],
    [8, '0'],
  ] as const) {
    await apply(12_000);
    bank.clock.advance(days * DAY);
    // The second round finds the loan of the first still in the list, so the newest one is picked.
    const loan = loansOf(bank, CAST.carmen.id).at(-1);
    assert.equal(loan && earlyRepaymentDetailsOf(bank, loan).isInCoolingOff, taken !== '0');
    const before = cash();
    await practice.scenario('carmen', 'loan-cancelled');
    assert.equal(before.minus(cash()).toFixed(), taken);
  }
});

test('an application is refused without consent, at another price, or while a loan is overdue', async (t) => {
  const { apply } = await start(t);
  assert.equal((await apply(12_000, { tncConsent: false })).errorCode, 'ERR_LOC_102_003');
  // A lower flat rate gives a price that is well formed but differs from the tariff's, and even a
  // price in the customer's favour must match.
  const cheaper = priceLoan('INSTALMENT_LOAN', 12_000, 6, '0.001');
  assert.equal((await apply(12_000, { pricing: cheaper })).errorCode, 'ERR_LOC_102_002');
  assert.equal((await (await start(t, 'daniel')).apply(12_000)).errorCode, 'ERR_LOC_103_004');
});

test('a loan that would take more than half of the income needs proof first', async (t) => {
  const { bank, apply, cash } = await start(t, 'ben');
  const before = cash();
  // The first loan fits within the room that ben's income leaves and is paid out at once. The next
  // 6,000 does not fit, so it waits for documents and the balance rises by 94,000 only.
  assert.equal(findApplication(bank, (await apply(94_000)).id)?.status, 'COMPLETED');
  assert.equal(findApplication(bank, (await apply(6_000)).id)?.status, 'IN_PROGRESS');
  assert.equal(cash().minus(before).toFixed(), '94000');
});

// What happens between the request for documents and their acceptance decides the payout. An
// undefined reason means that the application was never terminated.
for (const { meanwhile, paid, reason } of [
  { meanwhile: 'nothing', paid: '22000', reason: undefined },
  { meanwhile: 'a cancellation', paid: '0', reason: 'CANCELLED_BY_CUSTOMER' },
  { meanwhile: 'an overdue credit line', paid: '0', reason: 'REJECTED_BY_CREDIT_RISK' },
]) {
  test(`accepted documents pay ${paid} out after ${meanwhile}`, async (t) => {
    const { bank, apply, cash } = await start(t);
    const before = cash();
    const { id } = await apply(22_000);
    const [application, process] = [findApplication(bank, id), processOfCase(bank, id)];
    assert.ok(application && process);
    // While the first application waits for its documents, a further one is refused, even for a
    // smaller amount.
    assert.equal((await apply(12_000)).errorCode, 'ERR_LOC_103_004');

    // The overdue days are set after applying, so only the second look in grantVerifiedLoan can
    // notice them.
    if (reason === 'CANCELLED_BY_CUSTOMER') terminate(bank, application, reason);
    else if (reason) ownCreditAccount(bank, CAST.carmen.id).currentDpd = 14;
    journeyOf(bank, process)?.onAccepted(bank, process);
    assert.equal(cash().minus(before).toFixed(), paid);
    assert.equal(application.terminationReason, reason);
  });
}

test('an early repayment is refused at yesterday’s amount', async (t) => {
  const { bank, api, apply, cash } = await start(t);
  const { id } = await apply(12_000);
  const loan = loansOf(bank, CAST.carmen.id).find((each) => each.id === id);
  assert.ok(loan);
  const total = earlyRepaymentDetailsOf(bank, loan).total;
  // One more day of interest makes the total read above out of date.
  bank.clock.advance(DAY);
  const before = cash();
  const repay = `mutation { performPersonalLoanEarlyRepayment(input: { loanId: "${id}", totalAmount: ${total} }) { loanId } }`;
  assert.equal(await api.errorCode(repay), 'ERR_LOC_301_002');
  assert.ok(cash().eq(before));
});

test('nobody reads or repays the loan of another', async (t) => {
  const { bank, api } = await start(t);
  // The loan belongs to daniel, while the client is signed in as carmen.
  const id = loansOf(bank, CAST.daniel.id).find(({ kind }) => kind === 'BALANCE_CONSOLIDATION')?.id;
  for (const operation of [
    'query ($id: ID!) { personalLoanAccountDetails(loanId: $id) { loanId } }',
    'query ($id: ID!) { personalLoanAccountBalance(loanId: $id) { total } }',
    'query ($id: ID!) { personalLoanEarlyRepaymentDetails(input: { loanId: $id }) { total } }',
    'query ($id: ID!) { personalLoanAccountRepaymentScheduleDocument(loanId: $id) { shareFileName } }',
    'mutation ($id: ID!) { performPersonalLoanEarlyRepayment(input: { loanId: $id }) { loanId } }',
  ]) {
    // Passes the operation as the message, so a failure shows which one let the request through.
    assert.equal((await api.send(operation, { id })).error?.errorCode, 'FORBIDDEN', operation);
  }
});
