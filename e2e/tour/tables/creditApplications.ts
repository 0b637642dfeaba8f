import { ownCreditAccount } from '../../../bank/credit/creditAccounts.ts';
import { processOfCase, recordEvent } from '../../../bank/credit/documents/processes.ts';
import { applyForIncrease } from '../../../bank/credit/limits/increases.ts';
import { loansOf } from '../../../bank/loans/accounts/loans.ts';
import type { Setting } from '../Stop.ts';
import type { Tour } from '../Tour.ts';

const verifyingLoanId = ({ bank, customerId }: Setting) =>
  loansOf(bank, customerId).find(({ status }) => status === 'VERIFY')?.id ?? '';

const scenario =
  (name: string) =>
  ({ practice, customer }: Setting) =>
    practice.scenario(customer, name);

async function refuseProofForHigherLimit({ bank, customerId }: Setting) {
  const process = processOfCase(bank, applyForIncrease(bank, ownCreditAccount(bank, customerId), () => {}).id);
  if (!process) return;
  for (const document of process.requiredDocuments) document.reuploadReasons = ['UNCLEAR'];
  recordEvent(bank, process, 'REUPLOAD_PENDING');
}

export const tour: Tour = [
  { route: 'CreditAccountCreationHome', customer: 'ben' },
  { route: 'CreditApplication', customer: 'ben' },
  { route: 'CreditAccountCreationHome', name: 'documents', customer: 'ben', prepare: scenario('credit-documents') },
  { route: 'CreditApprovedNotificationLoadingScreen', reaches: 'CreditAccountHomeV2' },
  { route: 'CreditLimitManage', customer: 'emily' },
  { route: 'CreditLimitIncrease', customer: 'emily' },
  { route: 'CreditLimitIncreaseNotificationScreen', customer: 'emily', reaches: 'CreditPortfolioReview' },
  { route: 'FpsThresholdDetailsScreen', customer: 'grace' },
  {
    route: 'CreditDocumentsUploadInfoScreen',
    customer: 'daniel',
    params: (setting) => ({ applicationId: verifyingLoanId(setting), loanProductType: 'loc-cash' }),
  },
  {
    route: 'CreditDocumentsUploadInfoScreen',
    name: 'accepted documents',
    customer: 'daniel',
    params: (setting) => ({ applicationId: verifyingLoanId(setting), loanProductType: 'loc-cash' }),
    steps: [{ press: 'loanOnCard.documentUploadInfo.papers' }],
  },
  {
    route: 'CreditAccountDetails',
    name: 'refused document',
    customer: 'emily',
    prepare: refuseProofForHigherLimit,
    steps: [{ see: 'lending.creditAccountDetailsV2.increase.documents' }],
  },
  { route: 'CreditAccountDetails', name: 'card not activated', customer: 'ben', prepare: scenario('credit-approved') },
  {
    route: 'LoanOnCardListV2',
    name: 'borrow more',
    prepare: scenario('classic'),
    steps: [{ press: 'loanOnCard.loanOnCardListV2.borrowMore' }, { see: 'loanOnCard.moreMenu.borrow.splitPurchase' }],
  },
  { route: 'CreditDocumentsUploadJourney', customer: 'daniel', params: { type: 'LOC_APPLICATION' } },
  {
    route: 'CreditDocumentsUploadV2',
    customer: 'daniel',
    params: (setting) => ({
      journey: 'LOC_APPLICATION',
      customerDocumentsUploadId: processOfCase(setting.bank, verifyingLoanId(setting))?.id ?? '',
      requiredDocuments: [
        {
          requiredDocumentId: '',
          documentType: 'INCOME_PROOF',
          documentSubTypes: ['PAYSLIP'],
          reuploadReasons: [],
          active: true,
        },
      ],
    }),
    steps: [
      { press: 'lending.documentUpload.selection.choose' },
      { press: 'lending.credit.documentUpload.documentSubType.payslip' },
      { press: 'lending.documentUpload.requirementDetail.example' },
    ],
  },
  {
    route: 'CreditApprovedNotificationLoadingScreen',
    name: 'loan of the sign-up',
    customer: 'ben',
    prepare: scenario('loan-signup-pending'),
    reaches: 'PostLoanOnboarding',
  },
  {
    route: 'CreditApprovedNotificationLoadingScreen',
    name: 'debts',
    customer: 'ben',
    prepare: scenario('loan-signup-pending'),
    steps: [{ press: 'loanOnCard.loanOnboarding.approved.continue' }],
    reaches: 'LoanOnboardingSecuredDebtScreen',
  },
];
