/*
 * Checks that one obstacle closes every listed road to new money in the same way, and that offers
 * and room to borrow follow the same state. The first group puts Grace and Ben into a
 * circumstance, then asks the pages, the advertisements and the mutations, and expects the same
 * single reason wherever reasons are given. The other two groups toggle a flag on the credit line
 * to hide an offer, and compare the monthly room before and after a consolidation moves on from
 * its draft. Each test starts its own bank, so no circumstance leaks into another.
 */
import assert from 'node:assert/strict';
import { randomUUID } from 'node:crypto';
import { test } from 'node:test';
import { Decimal } from 'decimal.js';
import { suggestAddresses } from '../../base/reference/addresses.ts';
import { openApplication } from '../../credit/applying/applyForCredit.ts';
import { decline } from '../../credit/applying/decisions.ts';
import { findLiveCreditAccount, ownCreditAccount } from '../../credit/creditAccounts.ts';
import { CAST } from '../../customer/cast.ts';
import type { Bank } from '../../frame/bank.ts';
import { startTestBank } from '../../testing/startTestBank.ts';
import { seedLoan } from '../accounts/seedLoan.ts';
import { borrowerOf } from '../card/borrowers.ts';
import { makeOffer } from '../card/offers.ts';
import { draftOf } from '../consolidation/drafts.ts';
import { makeOffer as makeConsolidationOffer } from '../consolidation/offers.ts';
import { priceLoan } from '../pricing/priceLoan.ts';
import { roomToBorrow } from './roomToBorrow.ts';

/**
 * Amount, tenor and pricing come from one place, so that the price sent belongs to the loan asked
 * for.
 */
const pricedAs = (kind: 'CASH' | 'BALANCE_TRANSFER' | 'INSTALMENT_LOAN') => ({
  amount: 5000,
  tenor: 12,
  pricing: priceLoan(kind, 5000, 12),
});
/**
 * A function, because the table of roads is built once and used by several tests: each order needs
 * a request id and loan name of its own.
 */
const onLine = () => ({
  requestId: randomUUID(),
  loanName: randomUUID().slice(0, 20),
  keyFactStatementConsent: true,
  termsAndConditionsConsent: true,
});

/** Every way to new money, for Grace, who has a credit line, and Ben, who has none. */
const ROADS = [
  [
    'grace',
    'submitCashLoanApplication',
    'CashLoanApplicationInput',
    () => ({ ...onLine(), ...pricedAs('CASH'), loanPurpose: 'STUDIES' }),
  ],
  [
    'grace',
    'submitBalanceTransferApplication',
    'BalanceTransferApplicationInput',
    () => ({ ...onLine(), ...pricedAs('BALANCE_TRANSFER'), merchantNo: '9113', billAccount: '55501234' }),
  ],
  [
    'grace',
    'createPersonalLoanApplication',
    'CreatePersonalLoanApplicationInput',
    () => ({
      terms: { loanType: 'INSTALMENT_LOAN', principalAmount: 5000, tenor: 12, tncConsent: true },
      instalmentLoan: { loanPurpose: 'STUDIES', monthlySecuredDebt: 0, monthlyUnsecuredDebt: 0, totalUnsecuredDebt: 0 },
      pricing: pricedAs('INSTALMENT_LOAN').pricing,
    }),
  ],
  [
    'grace',
    'saveBalconDraft',
    'SaveBalconDraftInput',
    () => ({ principalAmount: 20_000, tenor: 12, tncConsent: true }),
  ],
  [
    'ben',
    'applyForCredit',
    'ApplyForCreditInput',
    () => ({ requestId: randomUUID(), monthlyIncome: 30_000, hasAcceptedTerms: true, hasAllowedCreditCheck: true }),
  ],
] as const;

/**
 * Does nothing for a customer without a credit line, such as Ben.
 */
function setDaysPastDue(bank: Bank, customerId: string, days: number) {
  const line = findLiveCreditAccount(bank, customerId);
  if (line) line.currentDpd = days;
}

const LOAN = { name: 'Loan', principal: '6000' };

// Each row names a circumstance, brings it about and gives the one obstacle expected, or undefined
// where borrowing stays open. The overdue loan has three instalments behind it with the last
// unpaid: 1 and 2 are paid, 3 is not. The relief plan has all three paid, so that only the plan
// itself stands in the way. Thirteen days late bars nothing here, since for these roads the line
// counts as overdue only once it is on hold; a split or a higher limit would be barred from the
// first day.
for (const [circumstance, arrange, refusal] of [
  ['nothing', () => {}, undefined],
  [
    'an overdue instalment',
    (bank: Bank, customerId: string) =>
      seedLoan(bank, { ...LOAN, customerId, kind: 'INSTALMENT_LOAN', tenor: 12 }, 3, 1),
    'LOAN_OVERDUE',
  ],
  ['a late repayment of Kiv Credit', (bank: Bank, id: string) => setDaysPastDue(bank, id, 13), undefined],
  [
    'a debt relief plan',
    (bank: Bank, customerId: string) =>
      seedLoan(bank, { ...LOAN, customerId, kind: 'PERSONAL_DEBT_RELIEF_PLAN', tenor: 24 }, 3),
    'DEBT_RELIEF',
  ],
  [
    'a refused application for Kiv Credit',
    (bank: Bank, id: string) => decline(bank, openApplication(bank, id)),
    'RECENTLY_DECLINED',
  ],
  [
    'a home in a hall of residence',
    (bank: Bank, customerId: string) =>
      Object.assign(bank.state.customers[customerId]?.residentialAddress ?? {}, {
        buildingId: suggestAddresses('Scholars Hall')[0]?.kivAddressId,
      }),
    'HOME_NOT_PERMANENT',
  ],
  [
    'a failed credit assessment',
    (bank: Bank, customerId: string) => Object.assign(borrowerOf(bank, customerId), { isDeclined: true }),
    'CREDIT_RISK',
  ],
] as const) {
  test(`with ${circumstance}, ${refusal ? 'no' : 'every'} way to new money is open`, async (t) => {
    const { bank, as } = await startTestBank(t);
    // Both are arranged for, since the roads below are split between them.
    for (const name of ['grace', 'ben'] as const) arrange(bank, CAST[name].id);
    const start = '{ balanceTransferLimits(productType: BT) { rejectionCodes } }';
    const { rejectionCodes } = (await as('grace').read(start)).balanceTransferLimits;
    // The whole list is compared, so a second obstacle that a circumstance brings along would fail
    // the test, too.
    assert.deepEqual(rejectionCodes, refusal ? [refusal] : [], 'before the first page of a transfer');
    // Set after the arranging and on the same record, so a failed assessment stays in place beside
    // it. Without a boost, the answer below could be no for a reason other than the circumstance.
    borrowerOf(bank, CAST.grace.id).boost = 'ACTIVATED';
    const { id } = ownCreditAccount(bank, CAST.grace.id);
    const boost = await as('grace').read(`{ getLoanAboveLineByAccountId(id: "${id}") { eligible } }`);
    assert.equal(boost.getLoanAboveLineByAccountId.eligible, !refusal, 'in an advertisement for the boost');
    const { stories, post } = await as('grace').read(`{
      stories: contentfulKivStoryCollection { items { slug } }
      post: contentfulDiscoverFeaturedPostCollection(slug: "BALANCE-TRANSFER") { items { slug } }
    }`);
    // The story's slug has an underscore, while the post is asked for with a hyphen.
    const isInvited = stories.items.some(({ slug }: { slug: string }) => slug === 'BALANCE_TRANSFER');
    assert.deepEqual([isInvited, post.items.length], refusal ? [false, 0] : [true, 1], 'in a story and a post');
    // The roads are taken one after another in the same bank. With nothing in the way, each must
    // still be open after the ones before it, which works because a pending application only bars
    // another of its own kind. Listing the same road twice could therefore fail.
    for (const [name, field, type, order] of ROADS) {
      const query = `mutation ($input: ${type}!) { ${field}(input: $input) { __typename } }`;
      const { error } = await as(name).confirm(query, { input: order() });
      // Without an error both sides are undefined. An error that carries no reasons is compared
      // itself, so it shows up in the failure message.
      assert.deepEqual(error?.additionalData?.reasons ?? error, refusal && [refusal], field);
    }
  });
}

test('an open offer is not shown while its customer may not borrow', async (t) => {
  const { bank, as } = await startTestBank(t);
  const { id: customerId } = CAST.grace;
  makeOffer(bank, { customerId, productType: 'CASH', origin: 'SALES', principal: '20000', tenor: 24 });
  const offer = async () => (await as('grace').read('{ getSingleLoanOffer { principal } }')).getSingleLoanOffer;
  const line = ownCreditAccount(bank, customerId);
  const seen = [];
  // The offer is made once, before the loop. Its return in the third round shows that it was only
  // hidden while the flag was set, not withdrawn.
  for (const isDrp of [false, true, false]) {
    line.isDrp = isDrp;
    seen.push((await offer())?.principal);
  }
  assert.deepEqual(seen, [20_000, undefined, 20_000]);
});

for (const [what, status, isOffered] of [
  ['a draft', 'DRAFT', false],
  ['an application', 'IN_PROGRESS', false],
  ['an offer that is still open', 'IN_PROGRESS', true],
] as const) {
  test(`${what} for a consolidation ${status === 'DRAFT' ? 'leaves' : 'takes'} room for other loans`, async (t) => {
    const { bank } = await startTestBank(t);
    const { id } = CAST.emily;
    // Worked out afresh at each call, with no debts elsewhere, so that two calls differ only by
    // what changed in between.
    const room = () => roomToBorrow(bank, id, { elsewhere: new Decimal(0) }).monthly;
    const draft = draftOf(bank, id) ?? assert.fail();
    // Has to be read before the status changes, while the consolidation is still a draft and takes
    // no room.
    const before = room();
    Object.assign(draft, { status });
    if (isOffered) makeConsolidationOffer(bank, draft);
    const { principal, tenor } = draft;
    // The same choice that `roomToBorrow` makes: the pricing of an offer goes before a price
    // worked out from the draft.
    const promised = draft.offer?.pricing ?? priceLoan('BALANCE_CONSOLIDATION', principal, tenor);
    const taken = status === 'DRAFT' ? '0' : promised.monthlyRepaymentAmount;
    // Holds only while Emily has room to spare, since the room never goes below zero: with 3000
    // left and an instalment of 3500, the difference would be 3000.
    assert.equal(before.minus(room()).toFixed(), taken);
  });
}
