import type { Feature } from '#/core/features/feature';
import type { CreditDocumentsUploadType } from '#/core/graphql/schema.generated';
import { routesOf } from '#/core/navigation/routesOf';
import type { LoanProductType } from '#/screens/loans/personal/common/lendingTypes';
import type { RequiredDocument } from './documents/requiredDocuments';

declare module '#/core/navigation/routes' {
  interface RouteParams {
    CreditDocumentsUploadV2: {
      customerDocumentsUploadId: string;
      requiredDocuments: readonly RequiredDocument[];
      journey: CreditDocumentsUploadType;
      caseInfo?: { personalLoanApplicationId: string | undefined };
    };
    CreditDocumentsUploadJourney: { type: 'LOC_APPLICATION' | 'PERSONAL_LOAN'; applicationId?: string };
    CreditDocumentsUploadInfoScreen: {
      applicationId: string;
      loanProductType: LoanProductType;
      onDismiss?: () => void;
    };
  }
}

const IN_LOAN_FLOWS = { stacks: ['LoggedInStack', 'LoanPostOnboardingStack'] } as const;

export const creditApplyFeature: Feature = {
  name: 'creditApply',
  routes: {
    ...routesOf(async () => (await import('./documents/screens')).screens, {
      CreditDocumentsUploadV2: IN_LOAN_FLOWS,
      CreditDocumentsUploadJourney: {},
      CreditDocumentsUploadInfoScreen: {},
    }),
  },
};
