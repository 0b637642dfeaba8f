/*
 * Checks that records from the two loan sources land in the right status group with the right
 * product, instalment count and overdue flag, and that some statuses lead to no list at all.
 */
import type { LoanOnCardAccountFragment, PersonalLoanAccountFragment } from './loanAccounts.generated';
import { mapLoanAccount } from './mapLoanAccount';

/**
 * The fields that carry the same name in both kinds of record.
 */
const terms = { id: 'a', currency: 'HKD', monthlyRepaymentAmount: 700, tenor: 12 } as const;
/**
 * Always carries a closure time, so the closed case can check the exact date.
 */
const onCard = (statusV2: LoanOnCardAccountFragment['statusV2']): LoanOnCardAccountFragment => ({
  ...terms,
  __typename: 'LoanDetailsResponse',
  statusV2,
  name: 'Piano',
  type: 'DEBT_RELIEF_PLAN',
  principalAmount: 8000,
  creationDate: '2026-01-05T02:00:00Z',
  merchantLogo: null,
  transactionCategory: 'Others',
  installmentsCharged: 3,
  closureTimestamp: '2026-05-05T02:00:00Z',
});
/**
 * Has an overdue amount of 700 and no closing date, which covers the overdue flag and the fallback
 * to the present time.
 */
const personal = (status: PersonalLoanAccountFragment['status']): PersonalLoanAccountFragment => ({
  ...terms,
  __typename: 'PersonalLoanAccountResponse',
  status,
  personalLoanType: 'DEBT_RELIEF_PLAN',
  principal: 8000,
  createdAt: '2026-01-05T02:00:00Z',
  instalments: { __typename: 'PersonalLoanInstalmentProgress', numOfInstalmentsCharged: 2 },
  overdueAmount: 700,
  closedAt: null,
});

// The same debt relief type must give different products for the two sources. The closed personal
// loan can only be checked for being a Date, because its value is the time of the run.
test.each([
  [
    onCard('ACTIVE'),
    { loanAccountStatus: 'Active', productType: 'loc-debtreliefplan', numberOfInstalmentsCharged: 3, isOverdue: false },
  ],
  [onCard('VERIFY'), { loanAccountStatus: 'Pending' }],
  [onCard('PENDING_CLOSURE'), { loanAccountStatus: 'Closed', closedAt: new Date('2026-05-05T02:00:00Z') }],
  [personal('ACTIVE'), { productType: 'ploan-debtreliefplan', numberOfInstalmentsCharged: 2, isOverdue: true }],
  [personal('CLOSED'), { loanAccountStatus: 'Closed', closedAt: expect.any(Date) }],
])('a loan is listed in the group of its status (%#)', (record, expected) => {
  // Compares just the fields named in the case and ignores the others.
  expect(mapLoanAccount(record)).toMatchObject(expected);
});

test('a rejected loan, and a personal loan that has not started, are in no list', () => {
  expect([onCard('REJECTED'), personal('PENDING_ACTIVE')].map(mapLoanAccount)).toEqual([null, null]);
});
