/*
 * Lists stops for applying for a personal loan and for looking at existing ones. Application
 * screens sit within one stack, and one stop walks from the calculator to the confirmation.
 * Screens for existing loans get their loanId from a function that searches the customer's loans
 * by a condition, so the table holds no loan ids.
 */
import { type Loan, loansOf } from '../../../bank/loans/accounts/loans.ts';
import type { Setting } from '../Stop.ts';
import type { Tour } from '../Tour.ts';

/**
 * Also used as the route of the first stop, which opens the stack itself.
 */
const within = 'PersonalInstalmentLoanApplicationStack';
const customer = 'daniel';
const next = { press: 'personalLoan.topup.application.next' } as const;

/**
 * Returns a params function that picks the customer's first loan that has no creditAccountId and
 * passes `fits`. The result of `fits` is judged by truthiness, hence its unknown return type: `({
 * closedAt }) => closedAt` selects closed loans without a comparison. When nothing fits, loanId is
 * an empty string.
 */
const loanThat =
  (fits: (loan: Loan) => unknown) =>
  ({ bank, customerId }: Setting) => ({
    loanId: loansOf(bank, customerId).find((loan) => !loan.creditAccountId && fits(loan))?.id ?? '',
  });

/**
 * The comparison is strict, so a loan whose repayFrom is undefined would not count.
 */
const overdue = loanThat(({ repayFrom }) => repayFrom === null);
const large = loanThat(({ kind }) => kind === 'BALANCE_CONSOLIDATION');

/**
 * Makes one stop per status and lowercases the status for its name, so 'REJECTED' is listed as
 * 'rejected'. The `as const` on route and within keeps them literal types, which a mapped object
 * would otherwise widen to string. APPROVED is left out because it needs an existing loan's id.
 */
const outcomes = (['REJECTED', 'PENDING', 'VERIFY'] as const).map((status) => ({
  route: 'PersonalInstalmentLoanApplicationOutcomeScreen' as const,
  name: status.toLowerCase(),
  within: 'PersonalInstalmentLoanApplicationStack' as const,
  params: { applicationOutcome: { applicationId: 'application', status } },
}));

/**
 * The 'confirmation' steps follow the order of the screens: the amount and term, then a purpose,
 * then both debt answers, with `next` closing each of the three. The repayment figure is checked
 * before the first `next`, while the calculator is still open.
 */
export const tour: Tour = [
  { route: within, reaches: 'PersonalInstalmentLoanApplicationIntroScreen', isFlagged: true },
  { route: 'PersonalInstalmentLoanApplicationKfsScreen', within },
  { route: 'PersonalInstalmentLoanApplicationTncScreen', within },
  { route: 'PersonalInstalmentLoanApplicationCalculatorScreen', within },
  { route: 'PersonalInstalmentLoanApplicationLoanPurposeScreen', within },
  { route: 'PersonalInstalmentLoanApplicationDebtDeclarationScreen', within },
  {
    route: 'PersonalInstalmentLoanApplicationCalculatorScreen',
    name: 'confirmation',
    within,
    steps: [
      { fill: /^(Loan amount|貸款額).*HKD/, with: '1000' },
      { press: /^24 (months|個月)/ },
      { see: /42,966.67/ },
      next,
      { press: 'loanOnCard.purpose.STUDIES' },
      next,
      { press: { testID: 'debt-secured-no' } },
      { press: { testID: 'debt-unsecured-no' } },
      next,
    ],
    reaches: 'PersonalInstalmentLoanApplicationConfirmationScreen',
  },
  ...outcomes,
  {
    route: 'PersonalInstalmentLoanApplicationOutcomeScreen',
    name: 'approved',
    within,
    customer,
    // Calls `large` with the same setting and passes the loan's id on as the applicationId.
    params: (setting) => ({ applicationOutcome: { applicationId: large(setting).loanId, status: 'APPROVED' } }),
  },
  { route: 'PersonalLoanLegalScreen', params: { legalScreenType: 'KEY_FACT_STATEMENT', loanType: 'INSTALMENT_LOAN' } },
  {
    route: 'PersonalLoanSimulatedRepaymentScheduleScreen',
    params: { loanType: 'INSTALMENT_LOAN', amount: 50_000, tenor: 12 },
  },
  { route: 'PersonalLoanDetailsScreen', name: 'overdue', customer, params: overdue },
  { route: 'PersonalLoanDetailsScreen', name: 'large', customer, params: large },
  { route: 'PersonalLoanDetailsScreen', name: 'closed', customer, params: loanThat(({ closedAt }) => closedAt) },
  {
    route: 'PersonalLoanDetailsScreen',
    name: 'instalments',
    customer,
    params: overdue,
    steps: [{ press: 'loanOnCard.cashloc.calculator.schedule' }],
    reaches: 'PersonalLoanInstalmentBreakdownScreen',
  },
  { route: 'PersonalLoanAccountRepaymentScheduleScreen', customer, params: overdue },
  { route: 'PersonalLoanEarlyRepaymentScreen', customer, params: large },
];
