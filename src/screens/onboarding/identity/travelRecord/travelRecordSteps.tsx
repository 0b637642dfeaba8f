import type { ReactNode } from 'react';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useTypedDispatch } from '#/core/state/hooks';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { OnboardingTransitions } from '#/store/onboarding/journeys';
import { setNextState } from '#/store/onboarding/stateMachine';
import { OnboardingScreens } from '../../flow/OnboardingScreens';
import { useIsStepBusy } from '../../flow/useIsStepBusy';
import { useOnboardingScreenStartView } from '../../questions/frame/useOnboardingScreenStartView';
import { TravelRecordStatus as StatusView } from './TravelRecordStatus';
import { TravelRecordUpload } from './TravelRecordUpload';
import { useOnboardingContextQuery } from './travelRecord.generated';
import { confirmUploadSuccess, type OnboardingContext, uploadTravelRecord } from './travelRecordActions';
import { useTravelRecordUploadContent, useTravelRecordUploadStatusContent } from './travelRecordContent';

function WithOnboardingContext({ children }: { children: (context: OnboardingContext) => ReactNode }) {
  const { data, hasError, refetch } = useQueryState(useOnboardingContextQuery(), (answer) => answer.onboardingContext);
  useOnboardingScreenStartView(OnboardingScreens.OnboardingTravelRecord);
  if (data) return children(data);
  return hasError ? <FullscreenError refetch={refetch} /> : <FullscreenLoadingWheel />;
}

export function TravelRecord() {
  const dispatch = useTypedDispatch();
  const isLoadingApi = useIsStepBusy();
  const content = useTravelRecordUploadContent();

  return (
    <WithOnboardingContext>
      {(context) => (
        <TravelRecordUpload
          content={content}
          isUploading={isLoadingApi}
          onPick={(file) => dispatch(uploadTravelRecord(context, file))}
        />
      )}
    </WithOnboardingContext>
  );
}

export function TravelRecordStatus() {
  const dispatch = useTypedDispatch();
  const isLoadingApi = useIsStepBusy();
  const content = useTravelRecordUploadStatusContent();

  return (
    <WithOnboardingContext>
      {(context) => (
        <StatusView
          documentUploadId={context.sotrDocumentUploadId}
          content={content}
          isCTALoading={isLoadingApi}
          onSuccess={(customerDocumentId) => dispatch(confirmUploadSuccess(context, customerDocumentId))}
          onRetry={() => dispatch(setNextState(OnboardingTransitions.UPLOAD_AGAIN))}
        />
      )}
    </WithOnboardingContext>
  );
}
