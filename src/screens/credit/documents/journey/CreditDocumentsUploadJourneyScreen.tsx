import type { ScreenProps } from '#/core/navigation/routes';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { CreditDocumentsUploadScreenV2 } from '../upload/CreditDocumentsUploadScreenV2';
import { useCreditDocumentUploadScreenPresenter } from './useCreditDocumentUploadScreenPresenter';

export function CreditDocumentsUploadJourneyScreen({ route }: ScreenProps<'CreditDocumentsUploadJourney'>) {
  const {
    creditDocumentsUploadParams: params,
    isLoading,
    hasError,
    refetch,
  } = useCreditDocumentUploadScreenPresenter(route.params);
  if (isLoading) return <FullscreenLoadingWheel withNavbar />;
  if (hasError || !params) return <FullscreenError withNavbar refetch={refetch} />;
  return <CreditDocumentsUploadScreenV2 route={{ params }} />;
}
