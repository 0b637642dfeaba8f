import {
  AccountApplicationStatus,
  AccountStatus,
  CurrencyCode,
  LoanOnboardingApplicationStatus,
  RewardSelectionRewardType,
} from '#/core/graphql/schema.generated';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { getItem, setItem } from '#/core/storage/storage';
import { PolicyStatus } from '#/domain/insurance/insuranceEnums';
import { renderHookWithApp } from '#testing/renderWithApp';
import { chooseHints } from './chooseHints';
import type { DashboardHintsQuery } from './hints.generated';
import { sortPoliciesByLatest } from './policyInsight';
import { useZephyrShowForThirtyDays } from './useZephyrShowForThirtyDays';

type CreditAccount = NonNullable<DashboardHintsQuery['creditAccount']>;

const TODAY = '2026-03-20';
const money = (amount: number) => ({ __typename: 'Money' as const, amount, currency: CurrencyCode.HKD });

function creditAccount({ dpd = 0, minimum = 0, pastDue = 0 } = {}): CreditAccount {
  return {
    __typename: 'CreditAccount',
    id: 'credit',
    status: AccountStatus.AccountStatusOpen,
    creditLimit: 20_000,
    isDrp: false,
    nextPaymentDueDate: '2026-04-01T16:00:00Z',
    nextMinimumDueDate: '2026-04-01T16:00:00Z',
    lateRepaymentDays: [],
    nextStatementCutOffDate: '2026-04-06T16:00:00Z',
    creditAccountDpd: { __typename: 'CreditAccountDpd', currentDpd: dpd },
    balances: {
      __typename: 'CreditAccountBalances',
      remainingStatementBalance: money(minimum * 10),
      remainingMinimumAmountDue: money(minimum),
      pastDueBalance: money(pastDue),
      repaidSinceStatement: money(0),
      repaidBySplitBalance: money(0),
      loanOutstandingBalance: money(0),
      owedOnLoans: money(0),
      heldForApplications: money(0),
      positiveBalance: money(0),
      availableBalance: money(0),
      outstandingBalance: money(0),
      creditSpentBalance: money(0),
    },
  };
}

const statementDue = (day: string): DashboardHintsQuery['creditAccountStatement'] => ({
  __typename: 'CreditAccountStatement',
  id: 'march',
  currentStatementBalance: 1000,
  minimumAmountDue: 100,
  cutOffDate: '2026-03-01',
  paymentDueDate: day,
  nextStatementCutOffDate: '2026-04-01',
});

const newcomer: DashboardHintsQuery['customer'] = {
  __typename: 'Customer',
  id: 'customer',
  refereeRewardSelection: null,
  creditAccountApplications: [],
};

const approvedCredit = (decisionTimestamp = '2026-03-07T04:00:00Z') => ({
  ...newcomer,
  creditAccountApplications: [
    {
      __typename: 'CreditAccountApplication' as const,
      id: 'application',
      status: AccountApplicationStatus.Accepted,
      applicationTimestamp: '2026-03-01T00:00:00Z',
      decisionTimestamp,
    },
  ],
});

const signUpLoan: DashboardHintsQuery['findLatestLoanOnboardingApplicationV3'] = {
  __typename: 'LoanOnboardingApplication',
  status: LoanOnboardingApplicationStatus.Pending,
  tenor: 12,
  principalAmount: 30_000,
};

const lockedTransfers = { __typename: 'SameNameTransferLimits' as const, isSameNameTransferRestrictionPending: true };

const overdueLoan = (overdueAmount: number) => ({
  __typename: 'PersonalLoanAccountResponse' as const,
  id: `loan ${overdueAmount}`,
  overdueAmount,
});

function hintsOf(facts: Partial<DashboardHintsQuery>, circumstances: Partial<Parameters<typeof chooseHints>[1]> = {}) {
  const data: DashboardHintsQuery = {
    creditAccount: null,
    creditAccountStatement: null,
    personalLoanAccounts: [],
    sameNameTransferLimits: null,
    findLatestLoanOnboardingApplicationV3: null,
    zephyrMembershipV2: null,
    customer: newcomer,
    ...facts,
  };
  const hints = chooseHints(data, {
    today: TODAY,
    policies: undefined,
    hasTransferLimits: true,
    hasLoanNotice: false,
    dismissedClosure: null,
    ...circumstances,
  });
  return Object.fromEntries(Object.entries(hints).filter(([, value]) => value));
}

test.each([
  ['paid', { minimum: 0 }, '2026-03-21', undefined],
  ['due in five days', { minimum: 100 }, '2026-03-25', undefined],
  ['due in four days', { minimum: 100 }, '2026-03-24', { state: 'DUE_SOON', amount: 100, dueDate: '2026-03-24' }],
  ['1 day late', { dpd: 1, minimum: 100, pastDue: 250 }, '2026-03-19', { state: 'OVERDUE', amount: 250 }],
  ['11 days late', { dpd: 11, pastDue: 250 }, '2026-03-09', { state: 'OVERDUE', amount: 250 }],
  [
    '11 days late, with a new statement',
    { dpd: 11, minimum: 600, pastDue: 250 },
    '2026-03-29',
    { state: 'OVERDUE', amount: 250 },
  ],
  ['12 days late', { dpd: 12, pastDue: 250 }, '2026-03-08', { state: 'DELINQUENT', amount: 250, daysToHold: 1 }],
  ['13 days late', { dpd: 13, pastDue: 250 }, '2026-03-07', { state: 'DELINQUENT', amount: 250, daysToHold: 0 }],
  ['14 days late', { dpd: 14, pastDue: 250 }, '2026-03-06', { state: 'BLOCKED', amount: 250 }],
])('a repayment that is %s', (_, account, dueDate, credit) => {
  const facts = { creditAccount: creditAccount(account), creditAccountStatement: statementDue(dueDate) };
  expect(hintsOf(facts).credit).toEqual(credit);
});

test('whoever has something to do is told all of it, and nothing else', () => {
  const policy = { policyId: 'p', productId: 'x', policyStatus: PolicyStatus.IN_GRACE };
  const policies = { customer: { bancassurancePolicies: { policies: [policy] } } };
  const facts = {
    creditAccount: creditAccount({ dpd: 20, pastDue: 250 }),
    personalLoanAccounts: [overdueLoan(0), overdueLoan(700), overdueLoan(300)],
    sameNameTransferLimits: lockedTransfers,
    findLatestLoanOnboardingApplicationV3: signUpLoan,
    customer: approvedCredit(),
  };
  expect(Object.keys(hintsOf(facts, { policies }))).toEqual(['credit', 'overdueLoans', 'policy', 'hasLockedTransfers']);
  expect(hintsOf(facts).overdueLoans).toEqual([overdueLoan(700), overdueLoan(300)]);
  expect(hintsOf({ sameNameTransferLimits: lockedTransfers }, { hasTransferLimits: false })).toEqual({});
});

test.each([
  ['13 days after the approval', '2026-03-07T04:00:00Z', {}, { waitingLoan: { amount: 30_000 } }],
  ['14 days after it', '2026-03-05T16:00:00Z', {}, {}],
  ['while a notice speaks of a loan', undefined, { hasLoanNotice: true }, {}],
])('the loan of the sign-up, %s', (_, decisionTimestamp, circumstances, hints) => {
  const facts = {
    creditAccount: creditAccount(),
    findLatestLoanOnboardingApplicationV3: signUpLoan,
    customer: approvedCredit(decisionTimestamp),
  };
  expect(hintsOf(facts, circumstances)).toEqual(hints);
});

test('a closed credit account is mentioned until the customer has dismissed it', () => {
  const facts = { customer: approvedCredit() };
  expect(hintsOf(facts)).toEqual({ closedCredit: 'application' });
  expect(hintsOf(facts, { dismissedClosure: 'an earlier one' })).toEqual({ closedCredit: 'application' });
  expect(hintsOf(facts, { dismissedClosure: 'application' })).toEqual({});
  expect(hintsOf({})).toEqual({});
});

test('whoever chose miles needs a membership, whatever else there is to say', () => {
  const customer = { ...newcomer, refereeRewardSelection: RewardSelectionRewardType.Zephyr };
  const zephyrMembershipV2 = { __typename: 'ZephyrMembership' as const, id: 'membership' };
  expect(hintsOf({ customer })).toEqual({ hasUnlinkedMiles: true });
  expect(hintsOf({ customer, zephyrMembershipV2 })).toEqual({});
  const sameNameTransferLimits = lockedTransfers;
  expect(hintsOf({ customer, sameNameTransferLimits })).toEqual({ hasLockedTransfers: true, hasUnlinkedMiles: true });
});

test('the newest policy comes first, and one without a date before all others', () => {
  const policies = [
    ['march', '2026-03-01'],
    ['undated', null],
    ['may', '2026-05-01'],
    ['may too', '2026-05-01'],
  ].map(([policyId, creationDate]) => ({
    policyId: policyId ?? '',
    productId: '',
    policyStatus: PolicyStatus.IN_FORCE,
    creationDate,
  }));
  jest.useFakeTimers({ now: Date.parse('2026-06-01') });
  const sorted = sortPoliciesByLatest({ customer: { bancassurancePolicies: { policies } } });
  jest.useRealTimers();
  expect(sorted.map(({ policyId }) => policyId)).toEqual(['undated', 'may too', 'may', 'march']);
  expect(sortPoliciesByLatest({ customer: {} })).toEqual([]);
});

const HOUR = 60 * 60 * 1000;
const hoursAgo = (hours: number) => new Date(Date.now() - hours * HOUR).toUTCString();

test.each([
  ['30 days and 23 hours ago', hoursAgo(30 * 24 + 23), true, false],
  ['31 days ago', hoursAgo(31 * 24), false, false],
  ['a value that is no date', 7, true, true],
  ['nothing', null, true, true],
])('the thirty days of the miles hint: %s', async (_, stored, isShown, startsAnew) => {
  const key = AsyncStorageKeys.ZEPHYR_DASHBOARD_INSIGHTBOX_DISPLAYED_TIMESTAMP;
  await setItem(key, stored);
  const { result } = await renderHookWithApp(useZephyrShowForThirtyDays);
  expect(result.current.shouldKeepShowing).toBe(isShown);
  const kept = await getItem(key);
  expect(startsAnew ? Date.now() - Date.parse(String(kept)) < HOUR : kept === stored).toBe(true);
});
