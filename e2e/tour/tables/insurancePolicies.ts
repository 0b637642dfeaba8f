import type { Setting } from '../Stop.ts';
import type { Tour } from '../Tour.ts';

const accident = { policyId: 'PA-2204-8831', productId: 'PERSONAL_ACCIDENT', planId: 'B2' };
const travel = { policyId: 'TR-3310-4172', productId: 'TRAVEL' };
const home = { policyId: 'HO-5127-9046', productId: 'HOME' };

const withScenarios =
  (...names: string[]) =>
  async ({ practice, customer }: Setting) => {
    for (const name of names) await practice.scenario(customer, name);
  };

export const tour: Tour = [
  { route: 'InsuranceHub', isFlagged: true },
  { route: 'InsuranceHub', name: 'no policies', customer: 'ben' },
  {
    route: 'InsuranceHub',
    name: 'first version, with notices',
    prepare: withScenarios('flag:insurance_insurehub_v2', 'premium-failed', 'insurer-maintenance'),
  },
  { route: 'InsurancePolicyListScreen' },
  {
    route: 'InsurancePolicyDetailsScreen',
    params: accident,
    steps: [{ press: 'insurance.common.viewMore' }],
    isFlagged: true,
  },
  {
    route: 'InsurancePolicyDetailsScreen',
    name: 'cancelling',
    params: accident,
    steps: [{ press: 'insurance.common.cancelPolicyButton' }, { see: 'insurance.cancellationSurvey.title' }],
    reaches: 'InsuranceCancellationQuestionnaireScreen',
  },
  {
    route: 'TravelInsurancePolicyDetailsScreen',
    params: travel,
    steps: [{ press: 'insurance.policyDetails.whatIsCovered' }, { see: 'insurance.travel.benefits.cancellation' }],
  },
  {
    route: 'TravelInsurancePolicyDetailsScreen',
    name: 'add-ons',
    params: { ...travel, policyId: 'TR-1893-2650' },
    steps: [{ press: 'insurance.policyDetails.whatIsCovered' }, { see: /^(Twice the cash|航班延誤六小時)/ }],
  },
  {
    route: 'HomeInsurancePolicyDetailsScreen',
    params: home,
    steps: [{ press: 'insurance.policyDetails.whatIsCovered' }, { see: 'insurance.home.benefits.valuables' }],
  },
  { route: 'InsuranceEmergencyCardScreen', params: travel },
  { route: 'InsuranceEmergencyCardScreen', name: 'home', params: home },
  { route: 'InsuranceChangePaymentSelectionScreen', params: accident },
  { route: 'InsuranceDocumentHubScreen' },
  { route: 'InsuranceDocumentScreen', params: { documentId: `${travel.policyId}/schedule`, title: 'Policy schedule' } },
  { route: 'InsuranceClaimsHubScreen' },
  { route: 'InsuranceClaimsHubScreen', name: 'no policies', customer: 'ben' },
  {
    route: 'InsuranceClaimDetailScreen',
    params: {
      claim: {
        __typename: 'InsuranceClaim',
        claimNumber: 'CL-999999',
        status: 'ADDITIONAL_INFO_REQUIRED',
        productType: travel.productId,
        dateOfLoss: '2026-03-14',
        amount: 124_200,
        policyNumber: travel.policyId,
        policyHolderName: 'Ada Chan',
        insuredPersonName: 'Alexandria Featherstonehaugh-Cheung',
      },
    },
  },
  { route: 'InsuranceInitiateClaimScreen', params: accident },
  { route: 'InsuranceRedirectClaimUrlScreen', params: home },
  { route: 'InsuranceClaimsProcessingScreen' },
];
