/*
 * Holds the two thunks that carry an applicant's travel record through onboarding: one uploads the
 * picked file, the other records the customer document that came out of it. Both run inside
 * `runStep` for their own state, write ids to the server-side onboarding context through
 * `updateContext`, and move the state machine on last.
 */
import type { PickedFile } from '#/core/files/PickedFile';
import { apolloClient } from '#/core/graphql/apolloClient';
import type { UpdateOnboardingContextInput } from '#/core/graphql/schema.generated';
import type { AppThunk } from '#/core/state/types';
import { OnboardingStates } from '#/domain/onboarding/OnboardingStates';
import { moveToNextStateWithoutSideEffects } from '#/domain/onboarding/stateMachine';
import {
  type OnboardingContextFieldsFragment,
  UpdateOnboardingContextDocument,
} from '#/domain/onboarding/travelRecord/travelRecord.generated';
import {
  travelRecordUploadErrorCodes,
  uploadTravelRecord as upload,
} from '#/domain/onboarding/travelRecord/uploadTravelRecord';
import { runStep } from '../../flow/runStep';

/**
 * Just the two fields the thunks read, so callers needn't hold the whole fragment.
 */
export type OnboardingContext = Pick<OnboardingContextFieldsFragment, 'id' | 'sotrDocumentUploadId'>;

const onboardingDocumentUploadRequestContexts = {
  mcvNtbOnboarding: { boundedContext: 'onboarding', userJourney: 'mcv-ntb-onboarding' },
};

/**
 * Returns the mutation's promise, so callers can wait for the write.
 */
const updateContext = (input: UpdateOnboardingContextInput) =>
  apolloClient.mutate({ mutation: UpdateOnboardingContextDocument, variables: { input } });

export const uploadTravelRecord =
  ({ id, sotrDocumentUploadId: begun }: OnboardingContext, file: PickedFile): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    dispatch(
      runStep([OnboardingStates.TRAVEL_RECORD], async () => {
        // An upload id already on the context is passed along again; `null` becomes `undefined`,
        // which leaves the option unset.
        await upload({
          documentUploadId: begun ?? undefined,
          file,
          mockContextId: getState().onboarding.mockContextId,
          requestContext: onboardingDocumentUploadRequestContexts.mcvNtbOnboarding,
          errorCodes: travelRecordUploadErrorCodes,
          // Stores the new upload id on the context through a callback of the upload, so it
          // doesn't depend on the step reaching its end.
          onDocumentUploadInitialized: (sotrDocumentUploadId) =>
            updateContext({ onboardingContextId: id, sotrDocumentUploadId }),
        });
        // Reached only when the upload resolves; a rejection leaves the state where it was.
        dispatch(moveToNextStateWithoutSideEffects());
      }),
    );

export const confirmUploadSuccess =
  ({ id }: OnboardingContext, sotrCustomerDocumentId: string): AppThunk<Promise<void>> =>
  (dispatch) =>
    dispatch(
      runStep([OnboardingStates.TRAVEL_RECORD_STATUS], async () => {
        // Awaited before the move, so a rejected write keeps the applicant on the status step.
        await updateContext({ onboardingContextId: id, sotrCustomerDocumentId });
        dispatch(moveToNextStateWithoutSideEffects());
      }),
    );
