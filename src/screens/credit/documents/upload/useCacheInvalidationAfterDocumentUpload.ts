import { invalidateCacheAndRefetchQueries } from '#/core/graphql/apolloClient';
import type { CreditDocumentsUploadType } from '#/core/graphql/schema.generated';
import { invalidatePersonalLoanApplicationsCache } from '#/domain/loans/cacheInvalidation';

const REFRESH: Record<CreditDocumentsUploadType, () => void> = {
  LOC_APPLICATION: () => invalidateCacheAndRefetchQueries(['locApplication']),
  PERSONAL_LOAN: () => invalidatePersonalLoanApplicationsCache(),
  CREDIT_APPLICATION: () => invalidateCacheAndRefetchQueries(['creditAccountApplications', 'creditAccountMetadata']),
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
