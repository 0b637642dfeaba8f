import { CreditDocumentsUploadType } from '#/core/graphql/schema.generated';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { ReviewProgress } from './ReviewProgress';
import { useGetLoanApplicationProcessHistoryFromLocId } from './useGetLoanApplicationProcessHistoryFromLocId';

/** The step of a loan on the credit line that waits for documents. The flow draws the bar. */
export function DocumentUploadInfo({ locId, onLater }: { locId: string; onLater: () => void }) {
  const { application, hasError, refetch } = useGetLoanApplicationProcessHistoryFromLocId(locId);
  if (!application) return hasError ? <FullscreenError refetch={refetch} /> : <FullscreenLoadingWheel />;
  return <ReviewProgress {...application} journey={CreditDocumentsUploadType.LocApplication} onLater={onLater} />;
}
