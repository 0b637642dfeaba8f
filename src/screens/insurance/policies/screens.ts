/*
 * Collects the policy and claims screens in one object, so that they can be registered together.
 * The details of a policy have three screens: a general one, one for home and one for travel.
 */
import { ClaimDetailScreen } from '../claims/detail/ClaimDetailScreen';
import { ClaimsProcessingScreen } from '../claims/filing/ClaimsProcessingScreen';
import { ClaimsRedirectScreen } from '../claims/filing/ClaimsRedirectScreen';
import { InitiateClaimScreen } from '../claims/filing/InitiateClaimScreen';
import { ClaimsHubScreen } from '../claims/hub/ClaimsHubScreen';
import { InsuranceCancellationQuestionnaireScreen } from './cancellation/questionnaire/InsuranceCancellationQuestionnaireScreen';
import { HomeInsurancePolicyDetailsScreen } from './details/HomeInsurancePolicyDetailsScreen';
import { InsurancePolicyDetailsScreen } from './details/InsurancePolicyDetailsScreen';
import { TravelInsurancePolicyDetailsScreen } from './details/TravelInsurancePolicyDetailsScreen';
import { InsuranceDocumentHubScreen } from './documents/InsuranceDocumentHubScreen';
import { InsuranceDocumentScreen } from './documents/InsuranceDocumentScreen';
import { InsuranceEmergencyCardScreen } from './emergency/InsuranceEmergencyCardScreen';
import { InsurancePolicyListScreen } from './InsurancePolicyListScreen';
import { ChangePaymentSelectionScreen } from './payment/ChangePaymentSelectionScreen';

/**
 * The keys are what counts, as they are the names used for navigation:
 * ChangePaymentSelectionScreen reads its params under InsuranceChangePaymentSelectionScreen. Where
 * a key is written out, the component has a shorter name of its own. In the shorthand entries the
 * two are the same, so renaming such a component changes its key as well unless the old key is
 * written out.
 */
export const screens = {
  InsurancePolicyListScreen,
  InsurancePolicyDetailsScreen,
  HomeInsurancePolicyDetailsScreen,
  TravelInsurancePolicyDetailsScreen,
  InsuranceEmergencyCardScreen,
  InsuranceChangePaymentSelectionScreen: ChangePaymentSelectionScreen,
  InsuranceCancellationQuestionnaireScreen,
  InsuranceDocumentHubScreen,
  InsuranceDocumentScreen,
  InsuranceClaimsHubScreen: ClaimsHubScreen,
  InsuranceClaimDetailScreen: ClaimDetailScreen,
  InsuranceInitiateClaimScreen: InitiateClaimScreen,
  InsuranceRedirectClaimUrlScreen: ClaimsRedirectScreen,
  InsuranceClaimsProcessingScreen: ClaimsProcessingScreen,
};
