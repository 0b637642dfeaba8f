import { accountsOf } from '../../../bank/accounts/accounts.ts';
import type { Setting } from '../Stop.ts';
import type { Tour } from '../Tour.ts';

const cashIn =
  (currencyCode: string) =>
  ({ bank, customerId }: Setting) => ({
    currencyCode,
    tmAccountId: accountsOf(bank, customerId, 'investmentCash')[0]?.id ?? '',
  });

export const tour: Tour = [
  { route: 'InvestmentsCashAccountDetails', params: cashIn('HKD') },
  { route: 'InvestmentsCashAccountDetails', name: 'US dollars', params: cashIn('USD'), customer: 'carmen' },
  {
    route: 'InvestmentsCashAccountDetails',
    name: 'money out',
    params: cashIn('USD'),
    steps: [{ press: 'investments.cashAccountDetails.cta.out' }],
  },
  {
    route: 'InvestmentsCashAccountDetails',
    name: 'explained',
    params: cashIn('HKD'),
    steps: [{ press: 'investments.cashAccountDetails.cta.explain' }],
  },
  { route: 'InvestmentsRevokeConsent' },
  {
    route: 'InvestmentsRevokeConsent',
    name: 'details',
    steps: [{ press: 'common.cta.continue' }, { press: 'investments.revokeConsentFlow.details.cta' }],
  },
  {
    route: 'InvestmentsRevokeConsent',
    name: 'revoked',
    prepare: ({ practice, customer }) => practice.scenario(customer, 'consent-revoked'),
  },
  { route: 'InvestmentsActivateUsTrading', customer: 'frankie' },
  {
    route: 'InvestmentsActivateUsTrading',
    name: 'confirmation',
    customer: 'frankie',
    steps: [{ press: 'common.cta.next' }],
  },
  { route: 'InvestmentsOffboardingStack' },
  {
    route: 'InvestmentsOffboardingStack',
    name: 'information',
    steps: [{ press: 'investments.offboarding.start.primaryButton' }],
  },
  {
    route: 'InvestmentsOffboardingStack',
    name: 'refused',
    steps: [
      { press: 'investments.offboarding.start.primaryButton' },
      { press: 'investments.offboarding.info.cta' },
      { see: 'investments.offboarding.failure.title' },
    ],
  },
  {
    route: 'InvestmentsOffboardingStack',
    name: 'ready',
    customer: 'frankie',
    steps: [
      { press: 'investments.offboarding.start.primaryButton' },
      { press: 'investments.offboarding.info.cta' },
      { press: 'investments.offboarding.success.cta' },
    ],
  },
  { route: 'InvestmentsOffboardingSubmitted', within: 'InvestmentsStack' },
  { route: 'InvestmentsDocumentsUploadStack', customer: 'frankie' },
  {
    route: 'InvestmentsDocumentsUploadStack',
    name: 'details',
    customer: 'frankie',
    steps: [{ press: 'investments.onboarding.documentsUpload.prompt.cta' }],
  },
  { route: 'InvestmentsDocumentHubScreen' },
  { route: 'InvestmentsApplicationSummary' },
  { route: 'InvestmentsDocumentListScreen' },
  { route: 'InvestmentsDocumentListScreen', name: 'empty', customer: 'frankie' },
  {
    route: 'InvestmentsDocumentListScreen',
    name: 'one of them',
    steps: [{ press: /\b20\d\d\b/ }],
    reaches: 'InvestmentsDocumentDetailsScreen',
  },
  {
    route: 'InvestmentsW8BenStack',
    params: { screen: 'InvestmentsW8BenFormWaiting', params: { w8BenType: 'SIGNED' } },
  },
  {
    route: 'InvestmentsDocumentHubScreen',
    name: 'tax form',
    steps: [{ press: 'investments.documentHub.w8Ben' }],
    reaches: 'InvestmentsW8BenForm',
  },
  { route: 'InvestmentsW8BenFormWaiting', within: 'InvestmentsW8BenStack' },
];
