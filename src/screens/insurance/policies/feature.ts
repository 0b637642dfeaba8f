import type { Feature } from '#/core/features/feature';
import { routesOf } from '#/core/navigation/routesOf';
import type { InsuranceProduct } from '#/domain/insurance/insuranceConstants';
import type { InsuranceClaimFragment } from '../claims/claims.generated';
import type { CancellationAnswer } from './cancellation/questionnaire/formatAndValidateResponse';

type PolicyReference = { policyId: string; productId: string; planId?: string };

declare module '#/core/navigation/routes' {
  interface RouteParams {
    InsuranceHub: undefined;
    InsurancePolicyListScreen: undefined;
    InsurancePolicyDetailsScreen: { policyId: string };
    HomeInsurancePolicyDetailsScreen: { policyId: string };
    TravelInsurancePolicyDetailsScreen: { policyId: string };
    InsuranceEmergencyCardScreen: PolicyReference;
    /** With `isOverdue` the method that is in use can be tried again. */
    InsuranceChangePaymentSelectionScreen: { productId: string; planId: string; policyId: string; isOverdue?: boolean };
    InsuranceCancellationQuestionnaireScreen: {
      product: InsuranceProduct;
      planId?: string;
      /** Gone when the navigation has been restored. */
      onSubmit?: (answer: CancellationAnswer) => void;
    };
    InsuranceDocumentHubScreen: undefined;
    InsuranceDocumentScreen: { documentId: string; title: string };
    InsuranceClaimsHubScreen: undefined;
    InsuranceClaimDetailScreen: { claim: InsuranceClaimFragment };
    InsuranceInitiateClaimScreen: PolicyReference;
    InsuranceRedirectClaimUrlScreen: PolicyReference;
    InsuranceClaimsProcessingScreen: undefined;
  }
}

export const insurancePoliciesFeature: Feature = {
  name: 'insurancePolicies',
  routes: {
    InsuranceHub: {
      load: async () => (await import('../hub/InsureHubScreenProxy')).InsureHubScreenProxy,
      prefetch: async () => (await import('../hub/prefetchInsuranceHub')).prefetchInsuranceHub(),
    },
    ...routesOf(async () => (await import('./screens')).screens, {
      InsurancePolicyListScreen: {},
      InsurancePolicyDetailsScreen: {},
      HomeInsurancePolicyDetailsScreen: {},
      TravelInsurancePolicyDetailsScreen: {},
      InsuranceEmergencyCardScreen: {},
      InsuranceChangePaymentSelectionScreen: {},
      InsuranceCancellationQuestionnaireScreen: {},
      InsuranceDocumentHubScreen: {},
      InsuranceDocumentScreen: {},
      InsuranceClaimsHubScreen: {},
      InsuranceClaimDetailScreen: {},
      InsuranceInitiateClaimScreen: {},
      InsuranceRedirectClaimUrlScreen: {},
      InsuranceClaimsProcessingScreen: {},
    }),
  },
  push: {
    BANCASSURANCE_PREMIUM_FAILED: async () => (await import('./pushHandlers')).openInsuranceHub,
    BANCASSURANCE_POLICY_LAPSED: async () => (await import('./pushHandlers')).openInsuranceHub,
    BANCASSURANCE_POLICY_UPDATED: async () => (await import('./pushHandlers')).openInsuranceHub,
    BANCASSURANCE_CLAIM_UPDATED: async () => (await import('./pushHandlers')).openClaimsOfPush,
    BANCASSURANCE_POLICY_CANCEL: async () => (await import('./pushHandlers')).bancassurancePolicyCancelHandler,
    BANCASSURANCE_POLICY_NO_CLAIM_BONUS: async () =>
      (await import('./pushHandlers')).bancassurancePolicyNoClaimBonusHandler,
  },
};
