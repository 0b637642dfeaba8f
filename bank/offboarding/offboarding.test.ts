import assert from 'node:assert/strict';
import { type TestContext, test } from 'node:test';
import { mainAccountOf } from '../accounts/accounts.ts';
import { receiveFromOtherBank } from '../accounts/transfers.ts';
import { activitiesOf } from '../activities/activities.ts';
import { BankAccounts, balanceOf, placeHold, post } from '../activities/ledger.ts';
import { cardsOf, isBlocked, lockCards, mainCardOf } from '../cards/cards.ts';
import { applicationsOf as creditApplicationsOf } from '../credit/applications.ts';
import { openApplication as applyForCredit } from '../credit/applying/applyForCredit.ts';
import { findLiveCreditAccount } from '../credit/creditAccounts.ts';
import { CAST, type CastName } from '../customer/cast.ts';
import { mayMoveMoney } from '../customer/mayMoveMoney.ts';
import { DAY, SECOND } from '../frame/time.ts';
import { policiesOf } from '../insurance/policies.ts';
import { cancelOnRequest, isCancellable } from '../insurance/servicing/cancellation.ts';
import { repayEarly } from '../loans/accounts/earlyRepayment.ts';
import { isActive, loansOf } from '../loans/accounts/loans.ts';
import { isLive, openApplication } from '../loans/personal/applications.ts';
import type { Notification } from '../notifications/notify.ts';
import { findRegistration, register } from '../payments/fps/registrations.ts';
import { setLimits } from '../payments/limits/limits.ts';
import { startTestBank } from '../testing/startTestBank.ts';
import { checklistOf } from './DomainClosure.ts';
import { endRelationship } from './offboardings.ts';

const INIT = 'mutation { initOffboarding { id } }';
const REASON =
  'mutation ($id: ID!) { updateOffboarding(input: { offboardingId: $id, reason: { customReason: "Moving" } }) { id } }';
const step = (name: string) => `mutation ($id: ID!) { offboarding: ${name}(offboardingId: $id) { status } }`;
const [BLOCK, CANCEL] = [step('blockOffboardingCard'), step('cancelOffboarding')];
const submit = (reviewedCashback: number) =>
  `mutation ($id: ID!) {
    offboarding: submitOffboarding(offboardingId: $id, reviewedCashback: ${reviewedCashback}) { status }
  }`;
const SUBMIT = submit(38.6);

async function begin(t: TestContext, name: CastName) {
  const world = await startTestBank(t);
  const api = world.as(name);
  const closure = (await api.read(INIT)).initOffboarding;
  await api.read(REASON, closure);
  return { ...world, api, closure };
}

test('there is one open closure, which only its customer moves, and no step is skipped', async (t) => {
  const { api, as, closure } = await begin(t, 'frankie');
  assert.deepEqual((await api.read(INIT)).initOffboarding, closure);
  for (const operation of [REASON, BLOCK, CANCEL, SUBMIT])
    assert.equal(await as('ben').errorCode(operation, closure), 'FORBIDDEN');
  assert.equal(await api.errorCode(SUBMIT, closure), 'UNKNOWN_ERROR');
});

test('every domain’s open requirement is named in the refusal', async (t) => {
  const { api, closure } = await begin(t, 'ada');
  await api.read(BLOCK, closure);
  const { error } = await api.send(SUBMIT, closure);
  for (const key of ['mainAccount', 'savings', 'timeDeposits', 'creditLine'])
    assert.ok(error.additionalData.requirements.includes(key), key);
});

test('a cent that arrives late keeps the account open; once it is gone, the closure is final', async (t) => {
  const { api, bank, closure } = await begin(t, 'frankie');
  const account = mainAccountOf(bank, CAST.frankie.id).id;
  await api.read(BLOCK, closure);
  post(bank, { from: BankAccounts.otherBanks, to: account, unit: 'HKD', amount: '0.01' });
  assert.equal(await api.errorCode(SUBMIT, closure), 'ERR_CUST_060');

  post(bank, { from: account, to: BankAccounts.otherBanks, unit: 'HKD', amount: '0.01' });
  assert.equal(await api.errorCode(submit(38.59), closure), 'ERR_CUST_062', 'it would cost more than was reviewed');
  await api.read(SUBMIT, closure);
  assert.equal((await api.read(SUBMIT, closure)).offboarding.status, 'SUBMITTED');
  assert.equal(await api.errorCode(CANCEL, closure), 'UNKNOWN_ERROR');
  const invitees = '[{ phoneNumber: { countryCode: "+852", number: "55500101" } }]';
  const input = `{ requestId: "late", name: "Flat", backgroundPattern: "SharedAccount1", invitees: ${invitees} }`;
  const open = `mutation { openSharedAccount(input: ${input}) { id } }`;
  assert.equal(await api.errorCode(open), 'FORBIDDEN', 'who has left only reads');
  assert.equal(mayMoveMoney(bank, CAST.frankie.id), false);
  assert.ok(cardsOf(bank, CAST.frankie.id).every(({ isRetired }) => isRetired));
});

test('an account whose whole balance is set aside is not empty', async (t) => {
  const { bank } = await startTestBank(t);
  const { id } = mainAccountOf(bank, CAST.frankie.id);
  const isOpen = () => checklistOf(bank, CAST.frankie.id).obstacles.some(({ key }) => key === 'mainAccount');
  assert.equal(isOpen(), false);
  post(bank, { from: BankAccounts.otherBanks, to: id, unit: 'HKD', amount: '10' });
  placeHold(bank, { from: id, unit: 'HKD', amount: '10' });
  assert.equal(isOpen(), true);
});

test('money that may still come back keeps the account open', async (t) => {
  const { api, bank, closure } = await begin(t, 'frankie');
  const main = mainAccountOf(bank, CAST.frankie.id);
  receiveFromOtherBank(bank, main, { amount: '1111' });
  await api.read(BLOCK, closure);
  const identifier = { account: { bankCode: '803', accountNumber: '335204871' } };
  const terms = { requestId: 'all', fromAccountId: main.id, identifier, amount: 1111, currency: 'HKD', reviewedFee: 0 };
  setLimits(bank, CAST.frankie.id, { localTransfer: '5000', nonRegisteredPayee: '5000' });
  await api.read('mutation ($input: PaymentInput!) { makePayment(input: $input) { state } }', { input: terms });

  const { error } = await api.send(SUBMIT, closure);
  assert.deepEqual(error.additionalData.requirements, ['pendingTransactions']);
  bank.clock.advance(5 * SECOND);
  assert.equal(balanceOf(bank, main.id, 'HKD').toNumber(), 1111);
});

test('before the closure, customers read what they have earned and will not be paid', async (t) => {
  const { as, practice } = await startTestBank(t);
  const forfeitedBy = async (name: CastName) =>
    (await as(name).read('{ offboardingChecklist { ineligibleCashback } }')).offboardingChecklist.ineligibleCashback;

  const before = await forfeitedBy('carmen');
  await as('carmen').read(
    'mutation { registerInvitationCodes(input: { codes: ["TREATS"], requestId: "r" }) { codes } }',
  );
  for (let count = 0; count < 8; count++) await practice.spend('carmen', { kind: 'purchase', amount: '30' });
  assert.equal((await forfeitedBy('carmen')).toFixed(2), (before + 40).toFixed(2));

  // The new customers' bonus, 1% a year on some 25,000 HKD.
  const bonus = await forfeitedBy('ben');
  await practice.advanceClock({ days: 30 });
  const growth = (await forfeitedBy('ben')) - bonus;
  assert.ok(Math.abs(growth - 20.5) < 1, `It grew by ${growth}.`);
});

test('a cancel leaves locked a card that the customer had locked', async (t) => {
  const { api, bank, closure } = await begin(t, 'ada');
  const card = mainCardOf(bank, CAST.ada.id) ?? assert.fail();
  lockCards(bank, CAST.ada.id);
  await api.read(BLOCK, closure);
  await api.read(CANCEL, closure);
  assert.ok(isBlocked(bank, card));
});

test('repaying and cancelling clears credit, loans and insurance, under a debt relief plan too', async (t) => {
  const { bank } = await begin(t, 'ada');
  const { id } = CAST.ada;
  const main = mainAccountOf(bank, id).id;
  const line = findLiveCreditAccount(bank, id);
  assert.ok(line);
  const open = () =>
    checklistOf(bank, id)
      .obstacles.filter(({ destination }) => !['ACCOUNTS', 'ACTIVITIES', 'INVESTMENTS'].includes(destination))
      .map(({ key }) => key)
      .sort();
  assert.deepEqual(open(), ['creditLine', 'insurance', 'loans']);

  for (const { id: policyId } of policiesOf(bank, id).filter((policy) => isCancellable(bank, policy)))
    await cancelOnRequest(bank, id, {
      policyId,
      requestId: policyId,
      reviewedRefund: false,
      questionnaireAnswerId: 'NOT_NEEDED',
    });
  assert.deepEqual(open(), ['creditLine', 'loans']);

  post(bank, { from: BankAccounts.otherBanks, to: main, unit: 'HKD', amount: '1000000' });
  for (const loan of loansOf(bank, id).filter(isActive))
    repayEarly(bank, loan, { requestId: loan.id, fromAccountId: main });
  assert.deepEqual(open(), ['creditLine']);

  line.isDrp = true;
  post(bank, { from: main, to: line.id, unit: 'HKD', amount: balanceOf(bank, line.id, 'HKD').negated() });
  assert.deepEqual(open(), []);
});

test('a closure ends applications and FPS registrations, so nothing is granted or sent to a customer who has left', async (t) => {
  const { api, bank, closure } = await begin(t, 'frankie');
  const customerId = CAST.frankie.id;
  const customer = bank.state.customers[customerId];
  assert.ok(customer);
  register(bank, customer, 'PHONE', true);
  applyForCredit(bank, customerId);
  const draft = openApplication(bank, { customerId, loanType: 'BALANCE_CONSOLIDATION', principal: '50000', tenor: 12 });

  await api.read(BLOCK, closure);
  await api.read(SUBMIT, closure);
  assert.equal(creditApplicationsOf(bank, customerId).at(-1)?.status, 'REJECTED');
  assert.equal(isLive(draft), false);
  assert.equal(findRegistration(bank, customer, 'PHONE'), undefined);
});

test('after the closure no rule, plan, alert or reward comes up again', async (t) => {
  const { bank } = await startTestBank(t);
  // The checklist asks for their deposits, Ramplets, shares and policies, which would still run on here.
  const isOfHoldings = ({ messageCode, title }: Notification) =>
    /^(TD_|INVEST_CORPORATE_|INVEST_IPO_|INVEST_ORDER_|BANCASSURANCE_)/.test(messageCode) ||
    /^(Time deposit|Your Ramplet) /.test(title.en);
  const leaving: string[] = [CAST.ada.id, CAST.carmen.id];
  for (const id of leaving) {
    const customer = bank.state.customers[id];
    assert.ok(customer);
    endRelationship(bank, customer);
  }
  const sentBefore = bank.state.notifications.length;

  t.mock.method(console, 'error', () => {});
  bank.clock.advance(40 * DAY);
  const sent = bank.state.notifications.slice(sentBefore).filter(({ customerId }) => leaving.includes(customerId));
  assert.deepEqual(
    sent.filter((message) => !isOfHoldings(message)).map(({ messageCode }) => messageCode),
    [],
  );
  const since = bank.clock.now().getTime() - 40 * DAY;
  const tried = leaving
    .flatMap((id) => activitiesOf(bank, id))
    .filter(({ timestamp }) => Date.parse(timestamp) > since);
  assert.deepEqual(
    tried.filter(({ status, category }) => status === 'FAILED' || category === 'Promotions'),
    [],
  );
});
