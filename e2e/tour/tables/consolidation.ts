import { loansOf } from '../../../bank/loans/accounts/loans.ts';
import { applicationsOf } from '../../../bank/loans/personal/applications.ts';
import type { Setting } from '../Stop.ts';
import type { Tour } from '../Tour.ts';

const step = { within: 'BalconApplicationStack', customer: 'emily' } as const;
const params = ({ bank, customerId }: Setting) => ({ applicationId: applicationsOf(bank, customerId)[0]?.id ?? '' });
const approved = {
  customer: 'grace',
  params,
  prepare: ({ practice, customer }: Setting) => practice.scenario(customer, 'consolidation-approved'),
} as const;

export const tour: Tour = [
  { route: 'BalconApplicationStack', customer: 'emily', reaches: 'BalconApplicationResumeIntroScreen' },
  { route: 'BalconApplicationIntroScreen', ...step },
  { route: 'BalconApplicationKfsScreen', ...step },
  { route: 'BalconApplicationTncScreen', ...step },
  { route: 'BalconApplicationLoanCalculatorScreen', ...step },
  { route: 'BalconApplicationResidentialDetailsScreen', ...step },
  { route: 'BalconApplicationEditResidentialDetailsScreen', ...step },
  { route: 'BalconApplicationPreliminaryConfirmationScreen', ...step },
  { route: 'BalconApplicationPreliminaryResultScreen', ...step, params: { hasPassed: true } },
  { route: 'BalconApplicationEmploymentDetailsScreen', ...step },
  { route: 'BalconApplicationOfficeAddressScreen', ...step },
  { route: 'BalconApplicationOtherInformationScreen', ...step },
  { route: 'BalconApplicationDebtDeclarationScreen', ...step },
  { route: 'BalconApplicationLoanPurposeScreen', ...step },
  { route: 'BalconApplicationConfirmationScreen', ...step },
  { route: 'BalconApplicationSubmittedScreen', ...step },
  { route: 'PersonalLoanApplicationEligibilityErrorScreen', customer: 'emily' },
  { route: 'PersonalLoanOfferAcceptedScreen', customer: 'emily', params: { loanId: 'loan', amount: 2_000_000 } },
  { route: 'PersonalLoanApplicationDetailsScreen', customer: 'daniel', params },
  {
    route: 'PersonalLoanEditAutopayMethodScreen',
    customer: 'daniel',
    params: ({ bank, customerId }) => ({
      loanId: loansOf(bank, customerId).find(({ repayFrom }) => repayFrom === null)?.id ?? '',
    }),
  },
  {
    route: 'PersonalLoanOfferIntroScreen',
    ...approved,
    steps: [{ press: 'personalLoan.offer.intro.review' }, { see: 'personalLoan.offer.lines.title' }],
    reaches: 'PersonalLoanOfferReviewScreen',
  },
];
