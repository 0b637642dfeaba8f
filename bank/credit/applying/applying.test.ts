import assert from 'node:assert/strict';
import { randomUUID } from 'node:crypto';
import { test } from 'node:test';
import { authorise } from '../../activities/activities.ts';
import { BankAccounts, post } from '../../activities/ledger.ts';
import { findUpload } from '../../base/uploads.ts';
import { mainCardOf } from '../../cards/cards.ts';
import { CAST } from '../../customer/cast.ts';
import type { Bank } from '../../frame/bank.ts';
import { DAY, HOUR, later, MINUTE } from '../../frame/time.ts';
import { loansOf, overdueInstalmentsOf } from '../../loans/accounts/loans.ts';
import { seedLoan } from '../../loans/accounts/seedLoan.ts';
import { obstaclesTo } from '../../loans/borrowing/mayBorrow.ts';
import { borrowerOf } from '../../loans/card/borrowers.ts';
import { capacityOf } from '../../loans/card/capacity.ts';
import { newApplication } from '../../onboarding/applications.ts';
import { beginAt } from '../../testing/beginAt.ts';
import { startTestBank } from '../../testing/startTestBank.ts';
import { applicationsOf } from '../applications.ts';
import { findLiveCreditAccount, heldByLoans, ownCreditAccount } from '../creditAccounts.ts';
import { journeyOf, processOfCase } from '../documents/processes.ts';
import { mayApplyForIncrease, openReview } from '../limits/increases.ts';
import { limitRangeOf, setLimit } from '../limits/limitRange.ts';
import { seedPurchase } from '../seedAccounts.ts';
import { decideSignUpCredit } from './signUp.ts';

const APPLY = 'mutation ($input: ApplyForCreditInput!) { applyForCredit(input: $input) { id } }';
const REGISTER =
  'mutation ($input: RegisterCreditDocumentsInput!) { registerCreditDocuments(input: $input) { uploadId } }';
const INCREASE = 'mutation ($input: ApplyForLimitIncreaseInput!) { applyForLimitIncrease(input: $input) { id } }';
const SUBMIT = 'mutation ($input: SubmitCreditDocumentsInput!) { submitCreditDocuments(input: $input) { id } }';
const SET_LIMIT =
  'mutation ($input: CreditAccountLimitIncreaseRequestInput!) { creditAccountLimitIncreaseRequest(input: $input) { accountId } }';
const CLOSE = 'mutation ($input: CloseCreditAccountInput!) { closeCreditAccount(input: $input) { creditAccountId } }';
const ANSWER = 'mutation ($input: AnswerPortfolioReviewInput!) { answerPortfolioReview(input: $input) { accountId } }';

const once = (input: object) => ({ input: { requestId: randomUUID(), ...input } });

test('nobody applies without their consent, twice, with a line, or just after a refusal', async (t) => {
  const { bank, as, practice } = await startTestBank(t);
  const order = { monthlyIncome: 50_000, hasAcceptedTerms: true, hasAllowedCreditCheck: true };
  assert.equal(await as('ben').errorCode(APPLY, once({ ...order, hasAllowedCreditCheck: false })), 'UNKNOWN_ERROR');
  assert.equal(await as('ada').errorCode(INCREASE, once({ hasAllowedCreditCheck: false })), 'UNKNOWN_ERROR');
  assert.equal(await as('ada').errorCode(APPLY, once(order)), 'ERR_LEND_APP_001');
  await as('ben').read(APPLY, once(order));
  assert.equal(await as('ben').errorCode(APPLY, once(order)), 'ERR_LEND_APP_001');
  await practice.scenario('ben', 'credit-waitlisted');
  assert.equal(await as('ben').errorCode(APPLY, once(order)), 'ERR_LEND_APP_001');
  assert.equal(findLiveCreditAccount(bank, CAST.ben.id), undefined);

  const { customer } = await as('ben').read('{ customer { creditAccountApplications { reapplyAt } } }');
  const wait = Date.parse(customer.creditAccountApplications[0].reapplyAt) - bank.clock.now().getTime();
  bank.clock.advance(wait - MINUTE);
  assert.equal(await as('ben').errorCode(APPLY, once(order)), 'ERR_LEND_APP_001');
  bank.clock.advance(MINUTE);
  assert.equal(await as('ben').refusalOf(APPLY, once(order)), undefined);
});

for (const { status, monthlyIncome, gives, carries } of [
  { status: 'STUDENT', monthlyIncome: 0, gives: ['ACCEPTED', '10000'], carries: 40_000 },
  { status: 'STUDENT', monthlyIncome: 7999, gives: ['ACCEPTED', '10000'], carries: 40_000 },
  { status: 'RETIRED', monthlyIncome: 0, gives: ['VERIFY', undefined] },
  { status: 'RETIRED', monthlyIncome: 7999, gives: ['REJECTED', undefined] },
  { status: 'EMPLOYED', monthlyIncome: 8000, gives: ['ACCEPTED', '16000'], carries: 4000 },
  { status: 'EMPLOYED', monthlyIncome: 80_000, gives: ['ACCEPTED', '20000'], carries: 40_000 },
  { status: 'EMPLOYED', monthlyIncome: 80_001, gives: ['VERIFY', undefined] },
] as const) {
  test(`${status} with an income of ${monthlyIncome}: ${gives.join(' ')}`, async (t) => {
    const { bank, as } = await startTestBank(t);
    // What is declared without proof carries no loan, nor what was declared before.
    Object.assign(bank.state.customers[CAST.ben.id] ?? {}, { occupation: { status, avgMonthlyIncome: '500000' } });
    await as('ben').read(APPLY, once({ monthlyIncome, hasAcceptedTerms: true, hasAllowedCreditCheck: true }));
    bank.clock.advance(MINUTE);
    const line = findLiveCreditAccount(bank, CAST.ben.id);
    assert.deepEqual([applicationsOf(bank, CAST.ben.id).at(-1)?.status, line?.creditLimit], gives);
    if (line) assert.equal(capacityOf(bank, line, 'CASH').maxMonthlyRepayment.toNumber(), carries);
  });
}

test('whoever has stated too low an income can correct it at once, and borrow elsewhere', async (t) => {
  const { bank, as } = await startTestBank(t);
  const order = { hasAcceptedTerms: true, hasAllowedCreditCheck: true };
  await as('ben').read(APPLY, once({ ...order, monthlyIncome: 3200 }));
  bank.clock.advance(MINUTE);
  assert.equal(applicationsOf(bank, CAST.ben.id).at(-1)?.status, 'REJECTED');
  assert.deepEqual(obstaclesTo(bank, CAST.ben.id, 'INSTALMENT_LOAN'), []);
  await as('ben').read(APPLY, once({ ...order, monthlyIncome: 32_000 }));
  bank.clock.advance(MINUTE);
  assert.equal(findLiveCreditAccount(bank, CAST.ben.id)?.creditLimit, '20000');
});

test('whoever declares no income is asked for documents, also with credit that comes with the account', async (t) => {
  const { bank } = await startTestBank(t);
  const { [CAST.ben.id]: ben } = bank.state.customers;
  assert.ok(ben);
  for (const [avgMonthlyIncome, status] of [
    ['0', 'VERIFY'],
    ['7999', 'REJECTED'],
  ] as const) {
    ben.occupation = { status: 'SELF_EMPLOYED', avgMonthlyIncome };
    decideSignUpCredit(bank, ben, newApplication('DEFAULT'));
    assert.equal(applicationsOf(bank, ben.id).at(-1)?.status, status);
  }
});

test('nobody gets a higher limit than they confirmed, whatever their occupation becomes meanwhile', async (t) => {
  const { bank, as } = await startTestBank(t);
  const ben = bank.state.customers[CAST.ben.id] ?? assert.fail();
  const order = once({ monthlyIncome: 0, hasAcceptedTerms: true, hasAllowedCreditCheck: true });
  const requestId = randomUUID();
  const apply = async (stepUp?: string) =>
    (await as('ben').send(APPLY, order, requestId, stepUp)).error?.additionalData;

  ben.occupation = { status: 'STUDENT' };
  const forStudent = await apply();
  ben.occupation = { status: 'RETIRED' };
  const { summary } = await apply(forStudent.userActionReferenceId);
  assert.match(summary.en, /up to 16,000\.00 HKD/);

  ben.occupation = { status: 'STUDENT' };
  assert.equal(await apply(forStudent.userActionReferenceId), undefined);
  ben.occupation = { status: 'RETIRED' };
  bank.clock.advance(MINUTE);
  const process = processOfCase(bank, applicationsOf(bank, ben.id).at(-1)?.id ?? '') ?? assert.fail();
  journeyOf(bank, process)?.onAccepted(bank, process);
  assert.equal(findLiveCreditAccount(bank, ben.id)?.creditLimit, '10000');
});

test('a loan whose documents arrive while the line is on hold pays nothing out', async (t) => {
  const { bank } = await startTestBank(t);
  const loan = loansOf(bank, CAST.daniel.id).find(({ status }) => status === 'VERIFY') ?? assert.fail();
  const process = processOfCase(bank, loan.id) ?? assert.fail();
  ownCreditAccount(bank, CAST.daniel.id).currentDpd = 20;
  journeyOf(bank, process)?.onAccepted(bank, process);
  assert.equal(loan.status, 'REJECTED');
  assert.match(bank.state.notifications.at(-1)?.body.en ?? '', /: A repayment is overdue\. /);
});

test('a credit line whose documents arrive after its customer fell behind on a loan is not opened', async (t) => {
  const { bank, as } = await startTestBank(t);
  const { id: customerId } = CAST.ben;
  await as('ben').confirm(APPLY, once({ monthlyIncome: 90_000, hasAcceptedTerms: true, hasAllowedCreditCheck: true }));
  bank.clock.advance(10 * DAY);
  seedLoan(bank, { customerId, kind: 'INSTALMENT_LOAN', name: 'Loan', principal: '6000', tenor: 12 }, 3, 1);
  const process = processOfCase(bank, applicationsOf(bank, customerId).at(-1)?.id ?? '') ?? assert.fail();
  journeyOf(bank, process)?.onAccepted(bank, process);
  assert.equal(findLiveCreditAccount(bank, customerId), undefined);
  assert.equal(bank.state.notifications.at(-1)?.body.en, 'A repayment is overdue.');
  const page =
    '{ customer { creditAccountApplications { reapplyAt declineNote { en } } } creditAccountMetadata { isOnReapplyWaitlist } }';
  const refused = await as('ben').read(page);
  const declineNote = { en: 'A repayment is overdue.' };
  assert.deepEqual(refused.customer.creditAccountApplications, [{ reapplyAt: null, declineNote }]);
  assert.equal(refused.creditAccountMetadata.isOnReapplyWaitlist, true);

  for (const instalment of loansOf(bank, customerId).flatMap(overdueInstalmentsOf)) instalment.isPaid = true;
  assert.equal((await as('ben').read(page)).creditAccountMetadata.isOnReapplyWaitlist, false);
  assert.deepEqual(obstaclesTo(bank, customerId, 'INSTALMENT_LOAN'), []);
});

test('an application without its documents can be withdrawn, or lapses with a message, and a new one may follow', async (t) => {
  const { bank, as, practice } = await startTestBank(t);
  const WITHDRAW = 'mutation ($id: ID!) { withdrawCreditApplication(applicationId: $id) { id } }';
  const order = { monthlyIncome: 90_000, hasAcceptedTerms: true, hasAllowedCreditCheck: true };
  const { id } = (await as('ben').read(APPLY, once(order))).applyForCredit;
  bank.clock.advance(MINUTE);
  assert.equal(await as('ada').errorCode(WITHDRAW, { id }), 'FORBIDDEN');
  for (const _ of 'twice') await as('ben').read(WITHDRAW, { id });
  await as('ben').read(APPLY, once(order));
  await practice.scenario('henry', 'credit-approved');
  const granted = bank.state.creditApplications.find(({ customerId }) => customerId === CAST.henry.id)?.id;
  assert.equal(await as('henry').errorCode(WITHDRAW, { id: granted }), 'ERR_LOC_302_001');

  const holdOf = () => heldByLoans(ownCreditAccount(bank, CAST.daniel.id)).toNumber();
  const held = holdOf();
  bank.clock.advance(30 * DAY);
  assert.equal(await as('ben').errorCode(APPLY, once(order)), 'ERR_LEND_APP_001');
  bank.clock.advance(DAY);
  assert.deepEqual(messagesOf(bank, CAST.ben.id, /REJECTED/), ['CREDIT_APPLICATION_REJECTED']);
  await as('ben').read(APPLY, once(order));
  assert.ok(held - holdOf() >= 22_000);
  assert.deepEqual(messagesOf(bank, CAST.daniel.id, /ENDED/), ['PERSONAL_LOAN_APPLICATION_ENDED']);
});

test('the customer is asked for documents until they have handed them in', async (t) => {
  const { bank, as } = await startTestBank(t);
  const areWanted = async () => {
    const { creditAccountMetadata } = await as('ben').read(
      '{ creditAccountMetadata { hasPendingApplication stories { showDocumentsUploadStory } } }',
    );
    return [creditAccountMetadata.hasPendingApplication, creditAccountMetadata.stories.showDocumentsUploadStory];
  };
  await as('ben').read(APPLY, once({ monthlyIncome: 90_000, hasAcceptedTerms: true, hasAllowedCreditCheck: true }));
  assert.deepEqual(await areWanted(), [true, false]);
  bank.clock.advance(MINUTE);
  assert.deepEqual(await areWanted(), [true, true]);
  const process = processOfCase(bank, applicationsOf(bank, CAST.ben.id).at(-1)?.id ?? '') ?? assert.fail();
  process.reviewAt = later(bank.clock.now(), MINUTE);
  assert.deepEqual(await areWanted(), [true, false]);
});

test('a loan is granted only on its own customer’s documents, once all have arrived', async (t) => {
  const { bank, as } = await startTestBank(t);
  const loan = loansOf(bank, CAST.daniel.id).find(({ status }) => status === 'VERIFY') ?? assert.fail();
  const customerDocumentsUploadId = processOfCase(bank, loan.id)?.id;
  const file = {
    filename: 'a.pdf',
    fileType: 'application/pdf',
    fileSize: 1,
    fileMd5: '',
    acceptedRawDocumentType: 'PAYSLIP',
  };
  const records = ['INCOME_PROOF', 'ADDRESS_PROOF'].map((type) => ({ ...file, documentTypes: [type] }));
  const input = { customerDocumentsUploadId, journey: 'LOC_APPLICATION', records };
  assert.equal(await as('ada').errorCode(REGISTER, { input }), 'FORBIDDEN');
  const ofLoan = `{ documentUploadProcess(type: LOC_APPLICATION, caseId: "${loan.id}") { id } }`;
  assert.equal((await as('ada').read(ofLoan)).documentUploadProcess, null);

  const forms: { uploadId: string }[] = (await as('daniel').read(REGISTER, { input })).registerCreditDocuments;
  const ids = forms.map(({ uploadId }) => uploadId);
  const handIn = (uploadIds: string[]) => ({ input: { customerDocumentsUploadId, uploadIds } });
  assert.equal(await as('daniel').errorCode(SUBMIT, handIn(ids)), 'UNKNOWN_ERROR');
  for (const id of ids) (findUpload(bank, id) ?? assert.fail()).receivedAt = bank.clock.now().toISOString();
  assert.equal(await as('daniel').errorCode(SUBMIT, handIn(ids.slice(1))), 'UNKNOWN_ERROR');
  await as('daniel').read(SUBMIT, handIn(ids));
  bank.clock.advance(MINUTE);
  assert.equal(loan.status, 'ACTIVE');
  assert.equal(await as('daniel').errorCode(REGISTER, { input }), 'FORBIDDEN', 'another window still asks for them');
});

function handInProofs(bank: Bank, caseId: string) {
  const process = processOfCase(bank, caseId) ?? assert.fail();
  for (const { documentType } of process.requiredDocuments) {
    const file = { uploadId: documentType, fileName: 'proof.pdf', documentSubType: 'PAYSLIP' } as const;
    process.uploads.push({ ...file, documentTypes: [documentType], status: 'SUBMITTED' });
  }
  process.reviewAt = bank.clock.now().toISOString();
  bank.clock.advance(MINUTE);
}

for (const scenario of ['loan-declined', 'dpd-14']) {
  test(`documents that are accepted after ${scenario} lead to no loan`, async (t) => {
    const { bank, practice } = await startTestBank(t);
    const loan = loansOf(bank, CAST.daniel.id).find(({ status }) => status === 'VERIFY') ?? assert.fail();
    await practice.scenario('daniel', scenario);
    handInProofs(bank, loan.id);
    assert.deepEqual([loan.status, loan.rejectionReason], ['REJECTED', 'CREDIT_RISK']);
  });
}

test('no loan is paid out before its customer has confirmed their details', async (t) => {
  const { bank, practice } = await startTestBank(t);
  const loan = loansOf(bank, CAST.daniel.id).find(({ status }) => status === 'VERIFY') ?? assert.fail();
  await practice.scenario('daniel', 'retake');
  handInProofs(bank, loan.id);
  assert.equal(loan.status, 'VERIFY');
  const [task = assert.fail()] = bank.state.customers[CAST.daniel.id]?.personalDetailsConfirmations.slice(-1) ?? [];
  task.confirmedAt = bank.clock.now().toISOString();
  bank.clock.advance(MINUTE);
  assert.equal(loan.status, 'ACTIVE');
});

test('a limit covers what is in use, and stays within what was approved or offered', async (t) => {
  const { bank, as } = await startTestBank(t);
  const account = ownCreditAccount(bank, CAST.emily.id);
  const review = account.portfolioReview;
  const reviewId = review?.id;
  seedPurchase(bank, account, '10000.01', 'Shop');
  for (const [creditLimit, code] of [
    [10_000, 'ERR_LEND_LIMIT_001'],
    [81_000, 'ERR_LEND_LIMIT_001'],
    [70_500, 'ERR_LEND_LIMIT_001'],
    [11_000, undefined],
    [80_000, undefined],
  ] as const) {
    assert.equal(await as('emily').refusalOf(SET_LIMIT, once({ accountId: account.id, creditLimit })), code);
  }
  assert.equal(await as('ada').errorCode(SET_LIMIT, once({ accountId: account.id, creditLimit: 50_000 })), 'FORBIDDEN');
  assert.equal(await as('emily').errorCode(ANSWER, once({ reviewId, creditLimit: 121_000 })), 'ERR_LEND_LIMIT_001');
  await as('emily').read(ANSWER, once({ reviewId }));
  assert.equal(await as('emily').errorCode(ANSWER, once({ reviewId, creditLimit: 120_000 })), 'FORBIDDEN');

  // What she spends before it takes effect counts too.
  await as('emily').read(SET_LIMIT, once({ accountId: account.id, creditLimit: 20_000 }));
  seedPurchase(bank, account, '15000', 'Shop');
  bank.clock.advance(MINUTE);
  assert.equal(account.creditLimit, '60000');

  account.portfolioReview = review;
  await as('emily').read(ANSWER, once({ reviewId, creditLimit: 90_000 }));
  assert.deepEqual([account.creditLimit, limitRangeOf(bank, account).max.toFixed()], ['90000', '120000']);

  account.portfolioReview = review;
  const raise = once({ reviewId, creditLimit: 120_000 });
  await as('emily').read(ANSWER, raise);
  assert.equal(account.creditLimit, '120000');
  // Another phone may lower it before the first answer is asked for again.
  setLimit(bank, account, 50_000);
  assert.equal(await as('emily').errorCode(ANSWER, raise), 'FORBIDDEN');
});

test('a limit that the customer lowered stays so when the card is activated, and can be raised again', async (t) => {
  const { bank, as } = await startTestBank(t);
  await as('ben').read(APPLY, once({ monthlyIncome: 30_000, hasAcceptedTerms: true, hasAllowedCreditCheck: true }));
  bank.clock.advance(MINUTE);
  const account = ownCreditAccount(bank, CAST.ben.id);
  assert.equal(account.creditLimit, '20000');
  setLimit(bank, account, 6000);
  const card = mainCardOf(bank, CAST.ben.id) ?? assert.fail();
  card.activatedAt = bank.clock.now().toISOString();
  bank.clock.advance(MINUTE);
  assert.deepEqual([account.creditLimit, limitRangeOf(bank, account).max.toFixed()], ['6000', '60000']);
});

test('an active card gives nobody more credit while a repayment is overdue', async (t) => {
  const { bank, as } = await startTestBank(t);
  await as('ben').read(APPLY, once({ monthlyIncome: 30_000, hasAcceptedTerms: true, hasAllowedCreditCheck: true }));
  bank.clock.advance(MINUTE);
  const account = ownCreditAccount(bank, CAST.ben.id);
  account.currentDpd = 9;
  const card = mainCardOf(bank, CAST.ben.id) ?? assert.fail();
  card.activatedAt = bank.clock.now().toISOString();
  bank.clock.advance(MINUTE);
  assert.equal(account.creditLimit, '20000');
  account.currentDpd = 0;
  assert.equal(limitRangeOf(bank, account).max.toFixed(), '60000');
});

test('an active card raises the limit to what was approved for this line, not for one that is closed', async (t) => {
  const { bank, as } = await startTestBank(t);
  const order = { hasAcceptedTerms: true, hasAllowedCreditCheck: true };
  await as('ben').read(APPLY, once({ ...order, monthlyIncome: 40_000 }));
  bank.clock.advance(MINUTE);
  await as('ben').read('mutation { closeCreditAccount(input: { requestId: "r" }) { creditAccountId } }');
  bank.clock.advance(MINUTE);
  await as('ben').read(APPLY, once({ ...order, monthlyIncome: 12_000 }));
  bank.clock.advance(MINUTE);
  const card = mainCardOf(bank, CAST.ben.id) ?? assert.fail();
  card.activatedAt = bank.clock.now().toISOString();
  bank.clock.advance(MINUTE);
  assert.equal(ownCreditAccount(bank, CAST.ben.id).creditLimit, '24000');
});

test('who has asked for a higher limit can ask again on the day that they are told', async (t) => {
  const { bank, as } = await startTestBank(t);
  const order = once({ hasAllowedCreditCheck: true });
  const mayAsk = () => as('grace').read('{ mayApplyForLimitIncrease nextLimitIncreaseAt }');
  assert.deepEqual(await mayAsk(), { mayApplyForLimitIncrease: true, nextLimitIncreaseAt: null });
  await as('grace').read(INCREASE, order);
  for (const application of ownCreditAccount(bank, CAST.grace.id).increaseApplications ?? []) {
    application.status = 'APPROVED';
  }
  const { nextLimitIncreaseAt, mayApplyForLimitIncrease } = await mayAsk();
  assert.equal(mayApplyForLimitIncrease, false);
  bank.clock.advance(Date.parse(nextLimitIncreaseAt) - bank.clock.now().getTime() - HOUR);
  assert.equal(await as('grace').errorCode(INCREASE, once({ hasAllowedCreditCheck: true })), 'ERR_LEND_LIMIT_002');
  bank.clock.advance(HOUR);
  assert.equal(await as('grace').refusalOf(INCREASE, once({ hasAllowedCreditCheck: true })), undefined);
});

for (const [scenario, obstacle] of [
  ['dpd-9', 'OVERDUE'],
  ['debt-relief', 'DEBT_RELIEF'],
  ['credit-closed', 'NO_CREDIT_ACCOUNT'],
] as const) {
  test(`${obstacle} is the reason that the app gives to who can’t ask for a higher limit`, async (t) => {
    const { practice, as } = await startTestBank(t);
    await practice.scenario('ada', scenario);
    const answer = await as('ada').read('{ mayApplyForLimitIncrease limitIncreaseObstacles }');
    assert.deepEqual(answer, { mayApplyForLimitIncrease: false, limitIncreaseObstacles: [obstacle] });
  });
}

test('a higher limit is the customer’s to set while they keep theirs low, and an application without proof ends', async (t) => {
  const { bank, as } = await startTestBank(t);
  const account = ownCreditAccount(bank, CAST.grace.id);
  const approved = limitRangeOf(bank, account).max;
  setLimit(bank, account, 6000);
  const apply = () => as('grace').read(INCREASE, once({ hasAllowedCreditCheck: true }));
  const latest = () => account.increaseApplications?.at(-1) ?? assert.fail();

  await apply();
  const process = processOfCase(bank, latest().id) ?? assert.fail();
  journeyOf(bank, process)?.onAccepted(bank, process);
  assert.deepEqual([latest().status, account.creditLimit], ['APPROVED', '6000']);
  assert.ok(limitRangeOf(bank, account).max.gt(approved));

  bank.clock.advance(91 * DAY);
  await apply();
  bank.clock.advance(31 * DAY);
  assert.equal(latest().status, 'REJECTED');
  assert.equal(messagesOf(bank, CAST.grace.id, /CLI_ELIGIBLE/).length, 1);
  await apply();
  assert.equal(latest().status, 'VERIFY');
});

test('a limit rises to what its customer has confirmed, also when they take up an offer while their proof is awaited', async (t) => {
  const { bank, as } = await startTestBank(t);
  const account = ownCreditAccount(bank, CAST.grace.id);
  openReview(bank, account);
  const { id: reviewId, recommendedLimit = '' } = account.portfolioReview ?? {};
  await as('grace').read(INCREASE, once({ hasAllowedCreditCheck: true }));
  await as('grace').read(ANSWER, once({ reviewId, creditLimit: Number(recommendedLimit) }));
  handInProofs(bank, account.increaseApplications?.at(-1)?.id ?? '');
  assert.deepEqual([account.creditLimit, limitRangeOf(bank, account).max.toFixed()], ['60000', '60000']);
});

test('who is refused a higher limit reads the reason, and waits only after an assessment', async (t) => {
  const { bank, as } = await startTestBank(t);
  const account = ownCreditAccount(bank, CAST.grace.id);
  await as('grace').read(INCREASE, once({ hasAllowedCreditCheck: true }));
  const process = processOfCase(bank, account.increaseApplications?.at(-1)?.id ?? '') ?? assert.fail();
  const borrower = borrowerOf(bank, CAST.grace.id);
  for (const [record, before, since, reason] of [
    [account, { currentDpd: 0 }, { currentDpd: 1 }, 'a repayment is overdue'],
    [account, { isDrp: false }, { isDrp: true }, 'you’re on a repayment plan'],
    [account, { status: 'ACCOUNT_STATUS_OPEN' }, { status: 'ACCOUNT_STATUS_PENDING_CLOSURE' }, 'Kiv Credit is closing'],
    [borrower, { isDeclined: false }, { isDeclined: true }, 'your application didn’t pass our credit assessment'],
  ] as const) {
    Object.assign(record, since);
    journeyOf(bank, process)?.onAccepted(bank, process);
    Object.assign(record, before);
    const told = bank.state.notifications.findLast(({ messageCode }) => messageCode === 'CREDIT_SPENT_CLI_ELIGIBLE');
    assert.equal(told?.body.en, `We couldn’t raise it, because ${reason}.`);
    assert.equal(mayApplyForIncrease(bank, account), record === account, 'once that has passed');
  }
});

test('a closure, a limit or an increase that came to nothing is a new order when it comes again', async (t) => {
  const { bank, as } = await startTestBank(t);
  const line = ownCreditAccount(bank, CAST.grace.id);
  const spend = (amount: number) => post(bank, { from: line.id, to: BankAccounts.merchants, unit: 'HKD', amount });
  function refuseIncrease() {
    const process = processOfCase(bank, line.increaseApplications?.at(-1)?.id ?? '') ?? assert.fail();
    line.currentDpd = 1;
    journeyOf(bank, process)?.onAccepted(bank, process);
  }
  for (const [order, input, prevent] of [
    [CLOSE, {}, () => spend(1)],
    [SET_LIMIT, { accountId: line.id, creditLimit: 6000 }, () => spend(9000)],
    [INCREASE, { hasAllowedCreditCheck: true }, refuseIncrease],
  ] as const) {
    const request = once(input);
    for (const _ of 'twice') await as('grace').read(order, request);
    prevent();
    bank.clock.advance(MINUTE);
    const { error } = await as('grace').send(order, request);
    assert.equal(error?.additionalData?.refusedRequestId, request.input.requestId);
  }
});

test('spending the target by card in a month unlocks the free FPS allowance, whenever it settles', async (t) => {
  beginAt(t, '2027-01-31T04:00:00Z');
  const { bank } = await startTestBank(t);
  const account = ownCreditAccount(bank, CAST.grace.id);
  const isLockedAfter = (amount: string) => {
    seedPurchase(bank, account, amount, 'Shop');
    bank.clock.advance(1);
    return account.isFpsThresholdLocked;
  };
  assert.deepEqual(['2999.99', '0.01'].map(isLockedAfter), [true, false]);

  const slow = ownCreditAccount(bank, CAST.emily.id);
  slow.isFpsThresholdLocked = true;
  authorise(
    bank,
    { from: slow.id, to: BankAccounts.merchants, unit: 'HKD', amount: '3000' },
    {
      __typename: 'ActivityMerchantCardTransaction',
      customerId: CAST.emily.id,
      movement: 'DEBIT',
      category: 'Travel',
      merchant: 'Hotel',
    },
    later(bank.clock.now(), 2 * DAY),
  );
  const locked = [DAY, DAY + MINUTE].map((wait) => {
    bank.clock.advance(wait);
    return slow.isFpsThresholdLocked;
  });
  assert.deepEqual(locked, [true, false]);
});

const messagesOf = (bank: Bank, customerId: string, pattern: RegExp) =>
  bank.state.notifications.flatMap((each) =>
    each.customerId === customerId && pattern.test(each.messageCode) ? [each.messageCode] : [],
  );

test('only a loan of the sign-up that is left open is called to mind, and only once', async (t) => {
  const { bank, as, practice } = await startTestBank(t);
  // Daniel's loan is under review already.
  const customers = ['ben', 'henry', 'frankie', 'daniel'] as const;
  await practice.scenario('daniel', 'loans-paid');
  for (const name of customers) await practice.scenario(name, 'loan-signup-pending');
  await as('henry').read('mutation { postponeOnboardingLoan { status } }');
  await as('frankie').read('mutation { closeCreditAccount(input: { requestId: "r" }) { creditAccountId } }');
  bank.clock.advance(3 * DAY);
  const reminders = customers.map((name) => messagesOf(bank, CAST[name].id, /INACTIVITY/).length);
  assert.deepEqual(reminders, [1, 0, 0, 0]);
});

test('a customer near the limit is told once, and of a higher limit only if they may ask for it', async (t) => {
  const { bank } = await startTestBank(t);
  const [grace, emily] = [ownCreditAccount(bank, CAST.grace.id), ownCreditAccount(bank, CAST.emily.id)];
  emily.isDrp = true;
  seedPurchase(bank, emily, '48000', 'Harbour Optical');
  seedPurchase(bank, grace, '31999.99', 'Harbour Optical');
  bank.clock.advance(DAY);
  assert.deepEqual(messagesOf(bank, CAST.grace.id, /SPENT/), []);
  seedPurchase(bank, grace, '0.01', 'Harbour Optical');
  bank.clock.advance(2 * DAY);
  assert.deepEqual(messagesOf(bank, CAST.grace.id, /SPENT/), ['CREDIT_SPENT_CLI_ELIGIBLE']);
  assert.deepEqual(messagesOf(bank, CAST.emily.id, /SPENT/), ['CREDIT_SPENT']);
});

test('an offer leads to the declaration of debts where that is missing', async (t) => {
  const { bank, practice } = await startTestBank(t);
  for (const name of ['ada', 'emily'] as const) await practice.scenario(name, 'loan-offered');
  assert.equal(messagesOf(bank, CAST.ada.id, /OFFER/).at(-1), 'LOAN_OFFER_CREATED');
  assert.equal(messagesOf(bank, CAST.emily.id, /OFFER/).at(-1), 'LOAN_OFFER_CREATED_WITHOUT_SD');
});
