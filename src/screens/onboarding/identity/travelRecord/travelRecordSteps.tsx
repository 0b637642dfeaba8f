/*
 * Connects the travel record upload and its status view to the onboarding flow. Both screens get
 * the onboarding context from `WithOnboardingContext`, which shows a loading wheel or an error
 * until the query has answered. The callbacks then pass that context to the thunks in
 * `travelRecordActions`, and `useIsStepBusy` feeds the loading state of the views.
 */
import type { ReactNode } from 'react';
import { OnboardingScreens } from '#/core/analytics/AnalyticsScreen';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useTypedDispatch } from '#/core/state/hooks';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { OnboardingTransitions } from '#/domain/onboarding/journeys';
import { setNextState } from '#/domain/onboarding/stateMachine';
import { TravelRecordStatus as StatusView } from '#/domain/onboarding/travelRecord/TravelRecordStatus';
import { TravelRecordUpload } from '#/domain/onboarding/travelRecord/TravelRecordUpload';
import { useOnboardingContextQuery } from '#/domain/onboarding/travelRecord/travelRecord.generated';
import {
  useTravelRecordUploadContent,
  useTravelRecordUploadStatusContent,
} from '#/domain/onboarding/travelRecord/travelRecordContent';
import { useIsStepBusy } from '../../flow/useIsStepBusy';
import { useOnboardingScreenStartView } from '../../questions/frame/useOnboardingScreenStartView';
import { confirmUploadSuccess, type OnboardingContext, uploadTravelRecord } from './travelRecordActions';

/**
 * Takes a function as its child, so the content is built only once there is a context and needs no
 * check for a missing one.
 */
function WithOnboardingContext({ children }: { children: (context: OnboardingContext) => ReactNode }) {
  const { data, hasError, refetch } = useQueryState(useOnboardingContextQuery(), (answer) => answer.onboardingContext);
  // Called before the returns below, since hooks must run in the same order on every render. Both
  // screens therefore report the same analytics screen.
  useOnboardingScreenStartView(OnboardingScreens.OnboardingTravelRecord);
  // Data is tested first: an error that arrives while a context is at hand does not replace the
  // content.
  if (data) return children(data);
  return hasError ? <FullscreenError refetch={refetch} /> : <FullscreenLoadingWheel />;
}

/**
 * The file picked goes out with the context of the current render, including an upload id that was
 * stored earlier.
 */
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

/**
 * Success and retry leave by different routes: success saves the customer document id and then
 * moves on, while retry takes the `UPLOAD_AGAIN` transition and writes nothing itself. The view is
 * imported as `StatusView` because this component has the same name.
 */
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
