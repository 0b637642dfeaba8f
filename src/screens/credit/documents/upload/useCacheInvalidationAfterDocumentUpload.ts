import { invalidateCacheAndRefetchQueries } from '#/core/graphql/apolloClient';
import type { CreditDocumentsUploadType } from '#/core/graphql/schema.generated';
import { invalidatePersonalLoanApplicationsCache } from '#/domain/loans/cacheInvalidation';

const REFRESH: Record<CreditDocumentsUploadType, () => void> = {
  LOC_APPLICATION: () => invalidateCacheAndRefetchQueries(['locApplication', 'creditRiskLocApplication']),
  PERSONAL_LOAN: () => invalidatePersonalLoanApplicationsCache(),
  // The applications are a field of the customer.
  CREDIT_APPLICATION: () => invalidateCacheAndRefetchQueries(['customer', 'creditAccountMetadata']),
  CREDIT_LIMIT_INCREASE: () => invalidateCacheAndRefetchQueries(['limitIncreaseApplications']),
};

export function useCacheInvalidationAfterDocumentUpload({ journey }: { journey: CreditDocumentsUploadType }) {
  return {
    invalidateCacheForCreditRiskDocumentUpload() {
      invalidateCacheAndRefetchQueries(['creditRiskUploadedDocumentsList']);
      REFRESH[journey]();
    },
  };
}
