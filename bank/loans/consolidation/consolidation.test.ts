import assert from 'node:assert/strict';
import { type TestContext, test } from 'node:test';
import { Decimal } from 'decimal.js';
import { mainAccountOf } from '../../accounts/accounts.ts';
import { book } from '../../activities/activities.ts';
import { BankAccounts, balanceOf, post, sum } from '../../activities/ledger.ts';
import { payBill } from '../../bills/payBill.ts';
import { processOfCase } from '../../credit/documents/processes.ts';
import { CAST } from '../../customer/cast.ts';
import { addDays, DAY, SECOND } from '../../frame/time.ts';
import { setLimits } from '../../payments/limits/limits.ts';
import { startTestBank } from '../../testing/startTestBank.ts';
import { earlyRepaymentQuoteOf } from '../accounts/earlyRepayment.ts';
import { loansOf, overdueInstalmentsOf } from '../accounts/loans.ts';
import { debtStatusOf, declareDebts } from '../card/borrowers.ts';
import { applicationsOf, openApplication, terminate } from '../personal/applications.ts';
import { draftOf } from './drafts.ts';
import { linesOf, splitOf } from './lines.ts';
import { makeOffer } from './offers.ts';
import { stageOf } from './progress.ts';

const ACCEPT = 'mutation ($id: ID!) { acceptPersonalLoanOffer(offerId: $id) { closureReason } }';
const SPLIT = `query ($id: ID!) {
  personalLoanOffer(offerId: $id) { balanceConsolidation { amountToLenders } }
  personalLoanLinesToConsolidate(input: { lineStatus: [ACTIVE], size: 2 }) { items { accountNumber amount } }
}`;
const CANCEL = 'mutation ($id: ID!) { cancelPersonalLoanApplication(applicationId: $id) { status } }';
const SUBMIT = `mutation ($id: ID!, $version: String = "") {
  submitPersonalLoanApplication(input: { applicationId: $id, reviewedVersion: $version }) { status }
}`;
const CHECK = 'mutation ($id: ID!) { runBalconPreliminaryCheck(applicationId: $id) { hasPassed } }';
const OF_APPLICATION = [
  SUBMIT,
  CANCEL,
  'query ($id: ID!) { personalLoanApplicationCustomerData(personalLoanApplicationId: $id) { id } }',
  'query ($id: ID!) { personalLoanApplicationDetails(applicationId: $id) { isSubmitted } }',
  'query ($id: ID!) { personalLoanApplicationProgress(applicationId: $id) { progress } }',
  'query ($id: ID!) { personalLoanApplicationOverview(applicationId: $id) { terms { status } } }',
  'mutation ($id: ID!) { updatePersonalLoanApplicationCustomerData(input: { id: $id }) { id } }',
  CHECK,
];
const OF_OFFER = [ACCEPT, 'query ($id: ID!) { personalLoanOffer(offerId: $id) { terms { status } } }'];
const SWITCH_AUTOPAY =
  'mutation ($id: ID!) { registerLoanAutopayMethod(input: { beneficiaryAccountId: $id, type: CASA }) { __typename } }';
const OF_LOAN = [
  SWITCH_AUTOPAY,
  'query ($id: ID!) { getLoanAutopayProfileByAccount(input: { beneficiaryAccountId: $id }) { __typename } }',
];

async function start(t: TestContext, principal = '100000') {
  const local = await startTestBank(t);
  const { bank } = local;
  const application = draftOf(bank, CAST.emily.id);
  assert.ok(application);
  const offer = () => {
    makeOffer(bank, Object.assign(application, { status: 'IN_PROGRESS', principal }));
    return { id: application.offer?.id };
  };
  const balance = () => balanceOf(bank, mainAccountOf(bank, CAST.emily.id).id, 'HKD');
  return { local, bank, application, offer, balance, api: local.as('emily') };
}

for (const [asked, kept, stillOwed] of [
  ['100000', '7999.5', []],
  ['40000', '0', ['13400', '18600.5']],
] as const) {
  test(`a consolidation of ${asked} pays the lenders first, and only once`, async (t) => {
    const { bank, api, application, offer, balance } = await start(t, asked);
    const variables = offer();
    const before = balance();
    declareDebts(bank, CAST.emily.id, new Decimal(0), new Decimal(4000));
    assert.equal(await api.refusalOf(ACCEPT, variables), undefined);
    assert.equal(debtStatusOf(bank, CAST.emily.id), 'NOT_DECLARED');
    assert.equal(await api.errorCode(ACCEPT, variables), 'ERR_LOC_103_004');
    assert.ok(await api.errorCode(CANCEL, { id: application.id }));
    assert.equal(balance().minus(before).toFixed(), kept);
    assert.deepEqual(
      linesOf(bank, CAST.emily.id).map(({ amount }) => amount),
      stillOwed,
    );
  });
}

test('the payment to a lender bears its name in the customer’s language, and is found by it', async (t) => {
  const { bank, api, offer } = await start(t);
  await api.read(ACCEPT, offer());
  const customer = bank.state.customers[CAST.emily.id];
  assert.ok(customer);
  customer.preferences.locale = 'zh-Hant';
  const { items } = (
    await api.read(`{ customer { activities(filter: { text: "海港銀行" }, first: 5) {
      items { ... on ActivityFpsPaymentTransaction { counterPartyDisplayName counterPartyBankName } }
    } } }`)
  ).customer.activities;
  assert.deepEqual(items, [{ counterPartyDisplayName: '海港銀行', counterPartyBankName: '海港銀行' }]);
});

test('what the customer has paid a lender since the credit report is not paid again', async (t) => {
  const { bank, api, offer, balance } = await start(t);
  const { id: customerId } = CAST.emily;
  const from = mainAccountOf(bank, customerId).id;
  post(bank, { from: BankAccounts.otherBanks, to: from, unit: 'HKD', amount: '90000' });
  setLimits(bank, customerId, { nonRegisteredPayee: '40000' });
  // Of the second card only the number differs.
  for (const [billAccount, amount] of [
    ['55504821', '32000'],
    ['55505678', '300'],
  ] as const) {
    payBill(bank, { customerId, fromAccountId: from, merchantNo: '9102', billAccount, amount, currency: 'HKD' });
  }
  const about = { customerId, category: 'PeerTransfer', movement: 'DEBIT', counterPartyName: 'Loan' } as const;
  const lender = { counterPartyBankCode: '801', counterPartyBankAccountNumber: '620485307' };
  book(
    bank,
    { from, to: BankAccounts.otherBanks, unit: 'HKD', amount: '21000' },
    { ...about, ...lender, __typename: 'ActivityFpsPaymentTransaction' },
  );

  const variables = offer();
  const before = balance();
  const { personalLoanOffer, personalLoanLinesToConsolidate } = await api.read(SPLIT, variables);
  assert.equal(personalLoanOffer.balanceConsolidation.amountToLenders, 19000.5);
  assert.deepEqual(personalLoanLinesToConsolidate.items, [
    { accountNumber: '4821', amount: 400 },
    { accountNumber: '0946', amount: 18600.5 },
  ]);
  assert.equal(await api.refusalOf(ACCEPT, variables), undefined);
  assert.equal(balance().minus(before).toFixed(), '60999.5');
  assert.deepEqual(linesOf(bank, customerId), []);
});

test('whoever has planned to pay a lender hears that this goes on, once the loan has paid all that they owe there', async (t) => {
  const { bank, api, offer } = await start(t, '60000');
  const order = { fromAccountId: mainAccountOf(bank, CAST.emily.id).id, amount: 100 };
  const schedule = { startDate: addDays(bank.clock.today(), 1), frequency: 'MONTHLY' };
  const card = { merchantNo: '9102', billAccount: '55504821' };
  await api.read('mutation ($input: BillPaymentInput!) { makeBillPayment(input: $input) { state } }', {
    input: { ...order, ...card, schedule, requestId: 'card' },
  });
  // The last of them is only paid in part.
  for (const account of [
    { bankCode: '801', accountNumber: '620485307' },
    { bankCode: '803', accountNumber: '620480946' },
  ]) {
    await api.read('mutation ($input: PaymentInput!) { makePayment(input: $input) { state } }', {
      input: {
        ...order,
        identifier: { account },
        currency: 'HKD',
        reviewedFee: 0,
        schedule,
        requestId: account.bankCode,
      },
    });
  }
  await api.read(ACCEPT, offer());
  const told = bank.state.notifications.filter(({ title }) => title.en === 'Don’t pay twice');
  assert.deepEqual(
    told.map(({ body }) => body.en.match(/has paid (.*?)\./)?.[1]),
    ['Summit Card', 'Harbour Bank'],
  );
});

test('whoever applies again has no more paid to their lender than they now say they owe', async (t) => {
  const { bank } = await startTestBank(t);
  const { id: customerId } = CAST.ben;
  for (const totalUnsecuredDebt of ['50000', '20000', '0']) {
    const terms = { customerId, loanType: 'BALANCE_CONSOLIDATION', principal: '60000', tenor: 36 } as const;
    const application = openApplication(bank, terms);
    makeOffer(bank, Object.assign(application, { applicant: { totalUnsecuredDebt } }));
    assert.equal(splitOf(bank, customerId, '60000').amountToLenders.toFixed(), totalUnsecuredDebt);
    terminate(bank, application, 'CANCELLED_BY_CUSTOMER');
  }
});

for (const [ending, reason] of [
  ['has expired', 'EXPIRED'],
  ['was cancelled', 'CANCELLED_BY_CUSTOMER'],
  ['is for a customer who has been declined since', 'REJECTED_BY_CREDIT_RISK'],
] as const) {
  test(`an offer that ${ending} cannot be accepted`, async (t) => {
    const { local, bank, api, application, offer } = await start(t);
    const variables = offer();
    // It holds until its last day is over.
    if (reason === 'EXPIRED') bank.clock.advance(15 * DAY);
    else if (reason === 'CANCELLED_BY_CUSTOMER') await api.send(CANCEL, { id: application.id });
    else await local.practice.scenario('emily', 'loan-declined');
    assert.equal(await local.as('emily').errorCode(ACCEPT, variables), 'ERR_LOC_103_004');
    assert.deepEqual([application.terminationReason, loansOf(bank, CAST.emily.id)], [reason, []]);
    const told = bank.state.notifications.findLast(({ data }) => data.applicationId === application.id);
    // Of the 100,000 that were asked for, 80,000 were offered.
    if (reason === 'EXPIRED') assert.match(told?.body.en ?? '', /still want the 80,000/);
  });
}

test('an offer waits for a customer who has fallen overdue, until they have paid', async (t) => {
  const { local, bank, api, application, offer } = await start(t);
  const variables = offer();
  await local.practice.scenario('emily', 'dpd-14');
  assert.equal(await api.errorCode(ACCEPT, variables), 'ERR_LOC_103_001');
  assert.deepEqual([application.status, loansOf(bank, CAST.emily.id)], ['IN_PROGRESS', []]);
  await local.practice.scenario('emily', 'credit-repaid');
  assert.equal(await api.refusalOf(ACCEPT, variables), undefined);
  assert.equal(loansOf(bank, CAST.emily.id)[0]?.status, 'ACTIVE');
});

test('a draft that is unfinished or has ended is refused in a way that leaves no doubt', async (t) => {
  const { api, application } = await start(t);
  const { id } = application;
  assert.equal(await api.errorCode(SUBMIT, { id }), 'FORBIDDEN');
  assert.equal(application.status, 'DRAFT');
  await api.send(CANCEL, { id });
  assert.equal(await api.errorCode(SUBMIT, { id }), 'FORBIDDEN');
});

test('a draft is submitted only with the answers that its customer has reviewed', async (t) => {
  const { api, application } = await start(t);
  const { id } = application;
  const declare = async (debt: number) =>
    (
      await api.read(
        `mutation ($id: ID!) {
          answers: updatePersonalLoanApplicationCustomerData(input: { id: $id, monthlySecuredDebt: ${debt} }) { answersVersion }
        }`,
        { id },
      )
    ).answers.answersVersion;
  application.hasPassedPreliminaryCheck = true;
  application.applicant = {
    officeAddress: { sourceType: 'RAW', countryCodeISO2: 'HK' },
    officePhoneNumber: '28881234',
    officePhoneCountryCode: '852',
    maritalStatus: 'SINGLE',
    numberOfDependents: 0,
    residentialType: 'OWNED_NO_MORTGAGE',
    monthlyUnsecuredDebt: '0',
    totalUnsecuredDebt: '0',
  };
  const reviewed = await declare(1000);
  const since = await declare(9000);
  assert.equal(await api.errorCode(SUBMIT, { id, version: reviewed }), 'ANSWERS_CHANGED');
  assert.equal(await api.errorCode(SUBMIT, { id, version: since }), undefined);
});

test('nobody reads or changes the application, the offer or the autopay of another', async (t) => {
  const { local, bank, application, offer } = await start(t);
  const [loan] = loansOf(bank, CAST.daniel.id);
  for (const [operations, id] of [
    [OF_APPLICATION, application.id],
    [OF_OFFER, offer().id],
    [OF_LOAN, loan?.id],
  ] as const) {
    for (const operation of operations)
      assert.equal(await local.as('ben').errorCode(operation, { id }), 'FORBIDDEN', operation);
  }
});

test('no draft begins without consent to the terms', async (t) => {
  const { local, bank } = await start(t);
  const save =
    'mutation { saveBalconDraft(input: { principalAmount: 50000, tenor: 36, tncConsent: false }) { status } }';
  assert.equal(await local.as('ben').errorCode(save), 'ERR_LOC_102_003');
  assert.deepEqual(applicationsOf(bank, CAST.ben.id), []);
});

test('a preliminary check holds only for the amount that it was run on', async (t) => {
  const { api, application } = await start(t);
  for (const [amount, holds] of [
    [100_000, true],
    [900_000, false],
  ] as const) {
    await api.send(
      `mutation { saveBalconDraft(input: { principalAmount: ${amount}, tenor: 36, tncConsent: true }) { applicationId } }`,
    );
    assert.equal(application.hasPassedPreliminaryCheck, holds);
  }
});

test('a preliminary check that meets an overdue repayment leaves the draft until that is paid', async (t) => {
  const { local, api, application } = await start(t);
  application.applicant = { ...application.applicant, residentialType: 'RENTED' };
  await local.practice.scenario('emily', 'dpd-14');
  assert.equal(await api.errorCode(CHECK, { id: application.id }), 'ERR_LOC_103_004');
  assert.equal(application.status, 'DRAFT');
  await local.practice.scenario('emily', 'credit-repaid');
  assert.equal(await api.refusalOf(CHECK, { id: application.id }), undefined);
  assert.equal(application.hasPassedPreliminaryCheck, true);
});

test('autopay from the main account collects what a stopped direct debit left overdue', async (t) => {
  const { local, bank } = await start(t);
  const loan = loansOf(bank, CAST.daniel.id).find(({ repayFrom }) => repayFrom === null);
  assert.ok(loan);
  const missed = sum(overdueInstalmentsOf(loan).map(({ interest }) => interest));
  const { accruedInterest } = earlyRepaymentQuoteOf(bank, loan);
  assert.ok(missed.gt(0) && missed.lte(accruedInterest), 'missed interest is part of what closes the loan');
  await local.as('daniel').read(SWITCH_AUTOPAY, { id: loan.id });
  bank.clock.advance(DAY);
  assert.deepEqual(overdueInstalmentsOf(loan), []);
});

for (const [meanwhile, scenario, outcome, message] of [
  ['nothing else has happened', undefined, ['IN_PROGRESS', '90000'], /We can offer you 90,000/],
  ['the credit line is overdue', 'dpd-14', ['TERMINATED', undefined], /because a repayment is overdue/],
  ['the customer is declined', 'loan-declined', ['TERMINATED', undefined], /credit assessment/],
] as const) {
  test(`documents are accepted, and ${meanwhile}: ${outcome[1] ? 'an offer, but no loan yet' : 'no offer'}`, async (t) => {
    const { local, bank } = await start(t);
    const [application] = applicationsOf(bank, CAST.daniel.id);
    const process = application && processOfCase(bank, application.id);
    assert.ok(application && process);
    assert.equal(stageOf(bank, application), 'DOCUMENT_UPLOAD');
    if (scenario) await local.practice.scenario('daniel', scenario);

    for (const { documentType } of process.requiredDocuments) {
      const file = { uploadId: documentType, fileName: 'proof.pdf', documentSubType: 'PAYSLIP' } as const;
      process.uploads.push({ ...file, documentTypes: [documentType], status: 'SUBMITTED' });
    }
    process.reviewAt = bank.clock.now().toISOString();
    assert.equal(stageOf(bank, application), 'REVIEW');
    bank.clock.advance(SECOND);
    assert.deepEqual([application.status, application.offer?.principal], outcome);
    const told = bank.state.notifications.findLast(({ data }) => data.applicationId === application.id);
    assert.match(told?.body.en ?? '', message);
  });
}
