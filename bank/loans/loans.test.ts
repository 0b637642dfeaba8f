import assert from 'node:assert/strict';
import { randomUUID } from 'node:crypto';
import { type TestContext, test } from 'node:test';
import { Decimal } from 'decimal.js';
import { mainAccountOf } from '../accounts/accounts.ts';
import { BankAccounts, balanceOf, post, sum } from '../activities/ledger.ts';
import { setCustomerFlag } from '../base/flags.ts';
import { closureObstacles } from '../credit/closure.ts';
import { availableCredit, findLiveCreditAccount } from '../credit/creditAccounts.ts';
import { journeyOf, processOfCase } from '../credit/documents/processes.ts';
import { CAST, type CastName } from '../customer/cast.ts';
import { DAY, SECOND } from '../frame/time.ts';
import { startTestBank, until } from '../testing/startTestBank.ts';
import { toPersonalLoanAccount } from './accounts/answers.ts';
import { decideLoan } from './accounts/decisions.ts';
import { earlyRepaymentQuoteOf, repayEarly } from './accounts/earlyRepayment.ts';
import {
  isOnLine,
  isOpen,
  loanAccountId,
  loansOf,
  outstandingPrincipalOf,
  overdueInstalmentsOf,
  ownLoan,
} from './accounts/loans.ts';
import { seedLoan } from './accounts/seedLoan.ts';
import { loansToTopUp } from './borrowing/mayBorrow.ts';
import { borrowerOf } from './card/borrowers.ts';
import { affordableOver, capacityOf } from './card/capacity.ts';
import { eligibilityOf } from './card/eligibility.ts';
import { makeOffer, offersOf } from './card/offers.ts';
import { priceCashLoan } from './card/rebates.ts';
import { toAccountDetails } from './personal/accounts.ts';
import { priceLoan } from './pricing/priceLoan.ts';

const REPAY = 'mutation ($input: RepayLoanEarlyInput!) { repayLoanEarly(input: $input) { statusV2 } }';

async function start(t: TestContext, name: CastName) {
  const local = await startTestBank(t);
  const { bank } = local;
  const { id } = CAST[name];
  // Daniel's arrears would keep him from borrowing.
  await local.practice.scenario(name, 'loans-paid');
  const line = findLiveCreditAccount(bank, id);
  assert.ok(line);
  const mainId = mainAccountOf(bank, id).id;
  const api = local.as(name);

  async function apply(amount: number, tenor: number, changes = {}, field = 'submitCashLoanApplication') {
    const { data, error } = await api.confirm(
      `mutation ($input: CashLoanApplicationInput!) { loan: ${field}(input: $input) { id } }`,
      {
        input: {
          requestId: randomUUID(),
          amount,
          tenor,
          pricing: priceCashLoan(bank, id, { kind: 'CASH', amount, tenor }),
          loanName: `Loan ${amount}`,
          loanPurpose: 'STUDIES',
          keyFactStatementConsent: true,
          termsAndConditionsConsent: true,
          ...changes,
        },
      },
    );
    bank.clock.advance(2 * SECOND);
    return { errorCode: error?.errorCode, loan: () => ownLoan(bank, id, data.loan.id) };
  }

  const balance = (accountId: string) => balanceOf(bank, accountId, 'HKD');
  return { ...local, api, id, line, mainId, apply, balance, available: () => availableCredit(bank, line) };
}

test('a cash loan is paid out once, billed to the line month by month, and ends at zero', async (t) => {
  const { bank, id, line, mainId, apply, balance, available, subscribe } = await start(t, 'carmen');
  const events = await subscribe('carmen');
  const [cash, credit] = [balance(mainId), available()];

  const requestId = randomUUID();
  const loan = (await apply(10_000, 3, { requestId })).loan();
  assert.equal((await apply(10_000, 3, { requestId })).loan(), loan);
  assert.equal(balance(mainId).minus(cash).toFixed(), '10000');
  assert.equal(credit.minus(available()).toFixed(), '10000');
  await until(() => events.some(({ payload }) => payload.locId === loan.id && payload.statusV2 === 'ACTIVE'), 'it');

  bank.clock.advance(33 * DAY);
  // What has been billed is the line's debt, and held no longer.
  assert.equal(line.loanHolds[loan.id], outstandingPrincipalOf(loan).toFixed());
  bank.clock.advance(61 * DAY);
  const billed = bank.state.activities.filter(
    ({ customerId, fromAccountId, toAccountId }) =>
      customerId === id && fromAccountId === line.id && toAccountId === loanAccountId(loan),
  );
  assert.deepEqual(
    billed.map(({ amount }) => amount),
    ['3361.34', '3361.34', '3361.32'],
  );
  assert.equal(loan.status, 'CLOSED');
  assert.equal(balance(loanAccountId(loan)).toFixed(), '0');
  assert.deepEqual(line.loanHolds, {});
});

test('the bank checks an application again, whatever the app sends', async (t) => {
  const { bank, id, line, apply } = await start(t, 'ada');
  const cheaper = { pricing: { ...priceLoan('CASH', 10_000, 12), monthlyRepaymentAmount: 1 } };
  const reward = { maxRebateAmount: 100, maxInterestRateDiscount: 0, bannerText: '', bannerTitle: '' };
  const rewarded = { pricing: { ...priceLoan('CASH', 10_000, 12), promotionDetails: reward } };
  for (const [amount, tenor, changes, code] of [
    [10_000, 12, cheaper, 'ERR_LOC_102_002'],
    [10_000, 12, rewarded, 'ERR_LOC_102_002'],
    [10_000, 12, { termsAndConditionsConsent: false }, 'ERR_LOC_102_003'],
    [10_000, 12, { loanName: ' piano ' }, 'ERR_LOC_102_004'],
    [10_000, 12, { loanOfferId: 'of-another' }, 'FORBIDDEN'],
    [500_000, 60, { activateAdditionalCredit: true }, 'ERR_LOC_102_001'],
    [90_000, 3, { activateAdditionalCredit: true }, 'ERR_LOC_102_001'],
    [60_000, 24, {}, 'ERR_LOC_201_001'],
    [44_000, 24, { activateAdditionalCredit: true }, 'ERR_LOC_103_002'],
  ] as const) {
    assert.equal((await apply(amount, tenor, changes)).errorCode, code, JSON.stringify([amount, changes]));
  }
  line.currentDpd = 14;
  assert.equal((await apply(10_000, 12)).errorCode, 'ERR_LOC_103_001');
  assert.equal(loansOf(bank, id).length, 1);
});

test('five loans can be applied for in a day', async (t) => {
  const { bank, apply } = await start(t, 'ada');
  const applyAs = async (loanName: string) =>
    (await apply(5000, 12, { loanName, activateAdditionalCredit: true })).errorCode;
  for (const name of ['One', 'Two', 'Three', 'Four', 'Five']) assert.equal(await applyAs(name), undefined, name);
  assert.equal(await applyAs('Six'), 'ERR_LOC_103_003');
  bank.clock.advance(DAY);
  assert.equal(await applyAs('Six'), undefined);
});

test('the most that is offered can be borrowed, and nothing beyond it', async (t) => {
  const { bank, line, apply } = await start(t, 'ada');
  const most = capacityOf(bank, line, 'CASH').loanAmounts.find(({ tenor }) => tenor === 12)?.maxLoanAmountCanBorrow;
  const boosted = { activateAdditionalCredit: true };
  assert.equal((await apply(Number(most) + 1, 12, boosted)).errorCode, 'ERR_LOC_102_001');
  assert.equal((await apply(Number(most), 12, boosted)).errorCode, undefined);
});

test('without the list of round amounts, as much is lent as the monthly repayment allows', async (t) => {
  const { bank, id, line, apply } = await start(t, 'ada');
  setCustomerFlag(bank, id, 'cash_loan_max_amount_per_tenor', false);
  const most = affordableOver('CASH', capacityOf(bank, line, 'CASH').maxMonthlyRepayment, 6)
    .floor()
    .toNumber();
  assert.notEqual(most % 1000, 0);
  const boosted = { activateAdditionalCredit: true };
  assert.equal((await apply(most + 1, 6, boosted)).errorCode, 'ERR_LOC_102_001');
  assert.equal((await apply(most, 6, boosted)).errorCode, undefined);
});

test('a boost carries what the line cannot, a reward is earned once, and debts and job come first', async (t) => {
  const { bank, api, id, line, mainId, apply, balance, available } = await start(t, 'emily');
  const cash = balance(mainId);
  const boosted = { activateAdditionalCredit: true };
  const input = { declarationChannel: 'LOC_APPLICATION', creditAccountId: line.id, totalMonthlyRepaymentAmount: 0 };
  await api.read('mutation { confirmEmploymentDetails }');
  await api.read('mutation ($input: DebtDeclarationInput!) { declareSecuredDebt(input: $input) }', { input });
  assert.equal((await apply(80_000, 24, boosted)).errorCode, 'ERR_LOC_103_004');

  const rebateOn = (amount: number, tenor: number) =>
    priceCashLoan(bank, id, { kind: 'CASH', amount, tenor }).promotionDetails?.maxRebateAmount;
  assert.deepEqual(
    [rebateOn(19_999, 24), rebateOn(20_000, 23), rebateOn(20_000, 24), rebateOn(50_000, 24)],
    [undefined, '100', '200', '600'],
  );

  bank.clock.advance(7 * SECOND);
  const room = capacityOf(bank, line, 'CASH').maxMonthlyRepayment;
  const loan = (await apply(80_000, 24, boosted)).loan();
  assert.equal(loan.status, 'ACTIVE');
  assert.equal(available().plus(80_000).toFixed(), loan.pricing.totalRepaymentAmount);
  const left = capacityOf(bank, line, 'CASH').maxMonthlyRepayment;
  assert.equal(room.minus(left).toFixed(), loan.pricing.monthlyRepaymentAmount);

  // Repaid down to what the boost carries, the loan is still a loan on the line.
  assert.ok(closureObstacles(bank, { ...line, loanHolds: {} }).includes('NON_ZERO_LOC'));

  assert.equal(balance(mainId).minus(cash).toFixed(), '80600');
  assert.equal(rebateOn(80_000, 24), undefined);

  const { creditAccount } = await api.read('{ creditAccount { balances { owedOnLoans { amount } } } }');
  assert.equal(creditAccount.balances.owedOnLoans.amount, 80_000);
  for (const instalment of loan.instalments.slice(0, -1)) instalment.isPaid = true;
  const { maxTotalRepaymentWithBoost, maxTotalRepaymentWithoutBoost } = capacityOf(bank, line, 'CASH');
  const boostLeft = maxTotalRepaymentWithBoost.minus(maxTotalRepaymentWithoutBoost);
  assert.equal(boostLeft.toFixed(), Decimal.mul(line.creditLimit, 2).minus(outstandingPrincipalOf(loan)).toFixed());
});

test('a declaration that asks for secured debts alone keeps the others', async (t) => {
  const { bank, api, id, line } = await start(t, 'emily');
  const declare = (changes: object) =>
    api.read('mutation ($input: DebtDeclarationInput!) { declareSecuredDebt(input: $input) }', {
      input: { declarationChannel: 'LOC_APPLICATION', creditAccountId: line.id, ...changes },
    });
  const room = () => capacityOf(bank, line, 'CASH').maxMonthlyRepayment;
  const before = room();
  await declare({ totalMonthlyRepaymentAmount: 0, unsecuredMonthlyRepaymentAmount: 15_000 });
  await declare({ totalMonthlyRepaymentAmount: 2000 });
  const { secured, unsecured } = borrowerOf(bank, id).debts ?? assert.fail();
  assert.deepEqual([secured, unsecured], ['2000', '15000']);
  // What is repaid elsewhere each month can't be repaid here.
  assert.equal(room().toNumber(), Math.max(before.minus(17_000).toNumber(), 0));
  await declare({ totalMonthlyRepaymentAmount: 2000, unsecuredMonthlyRepaymentAmount: 1000 });
  assert.equal(before.minus(room()).toNumber(), 3000);
});

test('a mistyped debt or a cancelled application is no refusal of the loan of the sign-up', async (t) => {
  const { bank, api, id, line, apply, practice } = await start(t, 'carmen');
  await practice.scenario('carmen', 'loan-signup-pending');
  const statuses = [];
  for (const totalMonthlyRepaymentAmount of [200_000, 2000]) {
    const input = { declarationChannel: 'LOC_APPLICATION', creditAccountId: line.id, totalMonthlyRepaymentAmount };
    await api.read('mutation ($input: DebtDeclarationInput!) { declareSecuredDebt(input: $input) }', { input });
    statuses.push(bank.state.applications[id]?.loan?.status);
  }
  bank.clock.advance(7 * SECOND);
  const locId = (await apply(22_000, 12)).loan().id;
  await api.read(`mutation { cancelLoanApplication(locId: "${locId}", reason: CUSTOMER_MANUAL_REVIEW_CANCEL) { id } }`);
  statuses.push(bank.state.applications[id]?.loan?.status);
  assert.deepEqual(statuses, ['REJECTED', 'PENDING', 'POSTPONED']);
});

test('the loan of the sign-up ends when it is refused, or when other debts leave no room for one', async (t) => {
  const { bank, api, id, line, apply, practice } = await start(t, 'carmen');
  const refuse = () => apply(11_000, 12);
  const declare = () =>
    api.read('mutation ($input: DebtDeclarationInput!) { declareSecuredDebt(input: $input) }', {
      input: {
        declarationChannel: 'LOC_APPLICATION',
        creditAccountId: line.id,
        totalMonthlyRepaymentAmount: 1_000_000,
      },
    });
  await practice.scenario('carmen', 'loan-signup-pending');
  const statusAfter = async (amount: number) => {
    await apply(amount, 12);
    return bank.state.applications[id]?.loan?.status;
  };
  assert.deepEqual([await statusAfter(66_000), await statusAfter(39_000)], ['REJECTED', 'APPROVED']);
  for (const end of [refuse, declare]) {
    await practice.scenario('carmen', 'loan-signup-pending');
    const { loan } = bank.state.applications[id] ?? assert.fail();
    await end();
    assert.equal(loan?.status, 'REJECTED');
  }
  bank.clock.advance(2 * DAY);
  assert.ok(!bank.state.notifications.some(({ messageCode }) => /LOAN_ONBOARDING_INACTIVITY/.test(messageCode)));
});

test('a loan that waited for documents is paid out only if debts declared since leave room for it', async (t) => {
  const { bank, api, mainId, line, apply, balance } = await start(t, 'carmen');
  const statuses = [];
  for (const totalMonthlyRepaymentAmount of [1000, 200_000]) {
    const loan = (await apply(22_000, 12, { loanName: `Loan ${totalMonthlyRepaymentAmount}` })).loan();
    const cash = balance(mainId);
    const input = { declarationChannel: 'LOC_APPLICATION', creditAccountId: line.id, totalMonthlyRepaymentAmount };
    await api.read('mutation ($input: DebtDeclarationInput!) { declareSecuredDebt(input: $input) }', { input });
    const process = processOfCase(bank, loan.id) ?? assert.fail();
    journeyOf(bank, process)?.onAccepted(bank, process);
    bank.clock.advance(7 * SECOND);
    statuses.push([loan.status, balance(mainId).minus(cash).toNumber()]);
  }
  assert.deepEqual(statuses, [
    ['ACTIVE', 22_000],
    ['REJECTED', 0],
  ]);
});

test('amounts pick the hard cases, and only a granted loan moves money', async (t) => {
  const { api, mainId, apply, balance, line, available } = await start(t, 'carmen');
  const cash = balance(mainId);
  assert.equal((await apply(11_000, 12)).loan().status, 'REJECTED');
  const soft = (await apply(66_000, 12)).loan();
  assert.deepEqual(line.loanHolds, {});
  const { getSingleLoanOffer } = await api.read('{ getSingleLoanOffer { principal originationLoanId } }');
  assert.deepEqual(getSingleLoanOffer, { principal: 39_000, originationLoanId: soft.id });

  const unreadable = (await apply(55_000, 12)).loan();
  assert.equal(await api.errorCode(`{ loanDetails(locId: "${unreadable.id}") { id } }`), 'UNKNOWN_ERROR');
  const credit = available();
  assert.equal((await apply(22_000, 12)).loan().status, 'VERIFY');
  assert.equal(credit.minus(available()).toFixed(), '22000');
  const { creditAccount } = await api.read('{ creditAccount { balances { heldForApplications { amount } } } }');
  assert.equal(creditAccount.balances.heldForApplications.amount, 22_000);
  assert.equal((await apply(5_000, 12)).errorCode, 'ERR_LOC_103_004');
  assert.equal(balance(mainId).minus(cash).toFixed(), '55000');
});

for (const isShownOffers of [true, false]) {
  test(`a smaller loan is ${isShownOffers ? '' : 'not '}promised to who is ${isShownOffers ? '' : 'not '}shown it`, async (t) => {
    const { bank, id, apply } = await start(t, 'carmen');
    setCustomerFlag(bank, id, 'loan_offer_v2', isShownOffers);
    await apply(66_000, 12);
    const isPromised = /smaller/.test(bank.state.notifications.at(-1)?.body.en ?? '');
    assert.deepEqual([isPromised, offersOf(bank, id).length], [isShownOffers, Number(isShownOffers)]);
  });
}

test('an offer is read and taken by its own customer only', async (t) => {
  const { bank, api, as, apply } = await start(t, 'carmen');
  makeOffer(bank, { customerId: CAST.ada.id, productType: 'CASH', origin: 'SALES', principal: '20000', tenor: 24 });
  const loanOfferId = offersOf(bank, CAST.ada.id)[0]?.id;
  const query = 'query ($loanOfferId: ID!) { loanOffer(loanOfferId: $loanOfferId) { status } }';

  assert.equal((await as('ada').read(query, { loanOfferId })).loanOffer.status, 'ACTIVE');
  assert.equal(await api.errorCode(query, { loanOfferId }), 'FORBIDDEN');
  assert.equal((await apply(20_000, 24, { loanOfferId })).errorCode, 'FORBIDDEN');
});

test('an offer that is taken up in its last second is accepted', async (t) => {
  const { bank, id, apply } = await start(t, 'carmen');
  makeOffer(bank, { customerId: id, productType: 'CASH', origin: 'SALES', principal: '20000', tenor: 24 });
  const offer = offersOf(bank, id)[0] ?? assert.fail();
  bank.clock.advance(Date.parse(offer.expiresAt) - bank.clock.now().getTime() - SECOND);
  await apply(20_000, 24, { loanOfferId: offer.id });
  assert.equal(offer.status, 'ACCEPTED');
});

test('an early repayment costs its quote, once, and only the borrower can make it', async (t) => {
  const { bank, api, as, mainId, apply, balance, line, available } = await start(t, 'carmen');
  const loan = (await apply(12_000, 12)).loan();
  bank.clock.advance(10 * DAY);
  const quote = earlyRepaymentQuoteOf(bank, loan);
  assert.equal(quote.earlyRepaymentFee, '240');
  // Ten days of the first instalment's 62.03, in a month of 28 to 31.
  assert.ok(Number(quote.accruedInterest) >= 20 && Number(quote.accruedInterest) <= 22.2);

  const cash = balance(mainId);
  const input = { requestId: 'r', locId: loan.id, fromAccountId: mainId, totalAmount: quote.totalAmount };
  assert.equal(await as('ada').errorCode(REPAY, { input }), 'FORBIDDEN');
  const fromAda = { ...input, requestId: 'w', fromAccountId: mainAccountOf(bank, CAST.ada.id).id };
  assert.equal(await api.errorCode(REPAY, { input: fromAda }), 'FORBIDDEN');
  assert.equal(await api.errorCode(REPAY, { input: { ...input, requestId: 'x', totalAmount: 1 } }), 'ERR_LOC_301_002');
  // The line can carry the loan's principal already, but neither fee nor interest.
  const { creditLimit } = line;
  line.creditLimit = available().negated().plus(creditLimit).toFixed();
  const fromLine = { ...input, requestId: 'z', fromAccountId: line.id };
  assert.equal(await api.errorCode(REPAY, { input: fromLine }), 'ERR_LOC_301_003');
  line.creditLimit = creditLimit;
  line.currentDpd = 20;
  assert.equal(await api.errorCode(REPAY, { input: { ...fromLine, requestId: 'overdue' } }), 'ERR_LOC_301_004');
  line.currentDpd = 0;

  loan.isEarlyRepaymentBarred = true;
  assert.equal(await api.errorCode(REPAY, { input: { ...input, requestId: 'barred' } }), 'ERR_LOC_301_001');
  loan.isEarlyRepaymentBarred = false;

  loan.willRejectEarlyRepayment = true;
  await api.read(REPAY, { input: { ...input, requestId: 'rejected' } });
  assert.equal(bank.state.notifications.at(-1)?.title.en, 'Your early repayment didn’t go through');
  assert.equal(balance(mainId).toFixed(), cash.toFixed());

  // Exactly as much as it costs is enough.
  const spare = cash.minus(quote.totalAmount);
  post(bank, { from: mainId, to: BankAccounts.otherBanks, unit: 'HKD', amount: spare });
  await api.read(REPAY, { input });
  await api.read(REPAY, { input });
  assert.equal(await api.errorCode(REPAY, { input: { ...input, requestId: 'y' } }), 'ERR_LOC_301_001');
  bank.clock.advance(2 * SECOND);
  assert.equal(loan.status, 'CLOSED');
  assert.equal(balance(mainId).toFixed(), '0');
  assert.equal(balance(loanAccountId(loan)).toFixed(), '0');
  assert.deepEqual(line.loanHolds, {});
});

test('only the applicant cancels an application, and never a running loan', async (t) => {
  const { bank, id, api, as } = await start(t, 'daniel');
  const cancel =
    'mutation ($locId: ID!) { cancelLoanApplication(locId: $locId, reason: CUSTOMER_MANUAL_REVIEW_CANCEL) { id } }';
  const named = (name: string) => ({ locId: loansOf(bank, id).find((loan) => loan.name === name)?.id });
  assert.equal(await as('ada').errorCode(cancel, named('Home office')), 'FORBIDDEN');
  assert.equal(await api.errorCode(cancel, named('Wedding banquet')), 'ERR_LOC_302_001');
});

test('a top-up closes the old cash loans and pays out the rest', async (t) => {
  const { bank, id, mainId, apply, balance } = await start(t, 'daniel');
  const old = loansToTopUp(bank, id);
  const owed = sum(old.map(outstandingPrincipalOf));
  const cash = balance(mainId);

  assert.equal((await apply(90_000, 36, {}, 'submitTopUpLoanApplication')).errorCode, undefined);
  assert.deepEqual(
    old.map(({ status }) => status),
    ['CLOSED', 'CLOSED'],
  );
  assert.equal(balance(mainId).minus(cash).plus(owed).toFixed(), '90000');
  for (const loan of bank.state.loans) {
    assert.ok(balance(loanAccountId(loan)).plus(outstandingPrincipalOf(loan)).isZero(), loan.name);
  }
});

test('a top-up pays off the loans that the customer reviewed, or is reviewed again', async (t) => {
  const { bank, id, mainId, apply } = await start(t, 'daniel');
  const reviewed = loansToTopUp(bank, id);
  const [repaid, left] = reviewed;
  assert.ok(repaid && left);
  const topUp = async (loans: typeof reviewed) =>
    (await apply(90_000, 36, { replacedLoanIds: loans.map((loan) => loan.id) }, 'submitTopUpLoanApplication'))
      .errorCode;
  post(bank, { from: BankAccounts.otherBanks, to: mainId, unit: 'HKD', amount: 100_000 });
  repayEarly(bank, repaid, { requestId: 'on another phone', fromAccountId: mainId });
  assert.deepEqual([await topUp(reviewed), await topUp([left])], ['ERR_LOC_102_002', undefined]);
});

test('a top-up with a boost leaves room for what closing the old loans costs, and needs no place of its own', async (t) => {
  const { bank, id, line, apply, available } = await start(t, 'daniel');
  const openLoans = () => loansOf(bank, id).filter((loan) => isOnLine(loan) && isOpen(loan)).length;
  while (openLoans() < 12) {
    const name = `Shoes ${openLoans()}`;
    seedLoan(bank, { customerId: id, kind: 'SPLIT_PURCHASE', name, principal: '500', tenor: 3 }, 0);
  }
  assert.equal((await apply(5000, 12)).errorCode, 'ERR_LOC_103_002');
  assert.ok(eligibilityOf(bank, id, 'CASH').rejectionCodes.includes('TOO_MANY_LOANS'));
  assert.ok(eligibilityOf(bank, id, 'TOP_UP').canApply);
  const old = loansToTopUp(bank, id);
  borrowerOf(bank, id).boost = 'ACTIVATED';
  Object.assign(bank.state.customers[id]?.occupation ?? {}, { avgMonthlyIncome: 200_000 });
  post(bank, { from: line.id, to: BankAccounts.merchants, unit: 'HKD', amount: available() });
  const amount = sum(old.map(outstandingPrincipalOf)).plus(5_000).toNearest(1_000, Decimal.ROUND_UP).toNumber();
  assert.equal((await apply(amount, 3, {}, 'submitTopUpLoanApplication')).errorCode, undefined);
  assert.ok(available().gte(0), available().toFixed());
});

test('while a top-up waits for documents, only its old loans are owed', async (t) => {
  const { bank, api, id, line, apply, available } = await start(t, 'daniel');
  const owed = async () =>
    (await api.read('{ creditAccount { balances { owedOnLoans { amount } } } }')).creditAccount.balances.owedOnLoans;
  const before = await owed();
  borrowerOf(bank, id).boost = 'ACTIVATED';
  post(bank, { from: line.id, to: BankAccounts.merchants, unit: 'HKD', amount: available() });
  const boosted = { activateAdditionalCredit: true };
  const topUp = (await apply(122_000, 36, boosted, 'submitTopUpLoanApplication')).loan();
  assert.equal(topUp.status, 'VERIFY');
  assert.deepEqual(await owed(), before);
});

test('a top-up that waited while its old loans were repaid pays out what was reviewed, and no more', async (t) => {
  const { bank, id, mainId, apply, balance } = await start(t, 'daniel');
  bank.clock.advance(5 * DAY);
  const owed = () => sum(loansToTopUp(bank, id).map(outstandingPrincipalOf));
  const reviewed = Decimal.sub(122_000, owed());
  const topUp = (await apply(122_000, 36, {}, 'submitTopUpLoanApplication')).loan();
  bank.clock.advance(28 * DAY);
  const [left, cash] = [owed(), balance(mainId)];
  decideLoan(bank, topUp, { outcome: 'GRANT' });
  assert.equal(balance(mainId).minus(cash).toFixed(), reviewed.toFixed());
  assert.equal(topUp.principal, reviewed.plus(left).toFixed());
});

test('a total of monthly repayments counts running loans only', async (t) => {
  const { bank, id, api } = await start(t, 'daniel');
  const { customer } = await api.read('{ customer { loansOverview { totalInstallmentAmount } } }');
  const running = loansOf(bank, id).filter((loan) => loan.creditAccountId && loan.status === 'ACTIVE');
  assert.equal(
    customer.loansOverview.totalInstallmentAmount,
    sum(running.map(({ pricing }) => pricing.monthlyRepaymentAmount)).toNumber(),
  );
});

for (const ending of ['repaid', 'called in']) {
  test(`a top-up that waits for documents lapses when one of its old loans is ${ending}`, async (t) => {
    const { bank, api, practice, id, line, apply } = await start(t, 'daniel');
    const [old] = loansToTopUp(bank, id);
    assert.ok(old);
    const topUp = (await apply(122_000, 36, {}, 'submitTopUpLoanApplication')).loan();
    assert.equal(topUp.status, 'VERIFY');

    if (ending === 'repaid') {
      const { totalAmount } = earlyRepaymentQuoteOf(bank, old);
      const input = { requestId: randomUUID(), locId: old.id, totalAmount };
      assert.equal((await api.send(REPAY, { input })).error, undefined);
    } else {
      // The oldest loan on the line comes first.
      while (old.status === 'ACTIVE') await practice.scenario('daniel', 'loan-called-in');
    }
    bank.clock.advance(SECOND);
    assert.deepEqual([topUp.status, line.loanHolds[topUp.id]], ['REJECTED', undefined]);
  });
}

test('a personal loan that its account cannot pay is overdue until it can', async (t) => {
  const { bank, id } = await start(t, 'frankie');
  const loan = seedLoan(
    bank,
    { customerId: id, kind: 'INSTALMENT_LOAN', name: 'Loan', principal: '6000', tenor: 6 },
    0,
  );
  bank.clock.advance(35 * DAY);
  assert.equal(overdueInstalmentsOf(loan).length, 1);
  const listed = toPersonalLoanAccount(loan).instalments.numOfInstalmentsCharged;
  assert.deepEqual([listed, toAccountDetails(loan).numOfInstalmentsPaid], [0, 0]);
  // It is tried again each day, and told once. So is the next.
  const messages = () => bank.state.notifications.filter(({ data }) => data.loanId === loan.id);
  const told = () => messages().length;
  assert.equal(told(), 1);
  bank.clock.advance(30 * DAY);
  assert.equal(told(), 2);
  assert.deepEqual(
    messages().map(({ body }) => /overdue in all/.test(body.en)),
    [false, true],
  );

  loan.repayFrom = 'bank:other-banks';
  bank.clock.advance(DAY);
  assert.equal(overdueInstalmentsOf(loan).length, 0);
  assert.equal(told(), 3);
  // An instalment that is paid in time is no news.
  bank.clock.advance(31 * DAY);
  assert.equal(told(), 3);

  // Whoever waits for another try would wait in vain.
  loan.repayFrom = null;
  bank.clock.advance(31 * DAY);
  assert.match(messages().at(-1)?.body.en ?? '', /No account of yours pays it\. Please choose one\.$/);
});
