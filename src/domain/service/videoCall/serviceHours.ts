import { AppError } from '#/core/errors/AppError';
import { apolloClient } from '#/core/graphql/apolloClient';
import type { AppThunk } from '#/core/state/types';
import { VideoCallErrorCodes } from './VideoCallErrors';
import { TwilioVideoActionStepupServiceHourDocument, TwilioVideoServiceHourDocument } from './videoCall.generated';
import { resetToInitialState, setErrorCode, setIsInServiceHour, setIsLoadingApi } from './videoCallSlice';

export const checkVideoServiceHour = (): AppThunk<Promise<void>> => async (dispatch) => {
  dispatch(setIsLoadingApi(true));
  try {
    const { data } = await apolloClient.query({
      query: TwilioVideoServiceHourDocument,
      fetchPolicy: 'network-only',
      errorPolicy: 'none',
    });
    if (data.twilioVideoServiceHour.isServiceHour) dispatch(setIsInServiceHour(true));
    else dispatch(setErrorCode(VideoCallErrorCodes.OutOfServiceHour));
  } catch (error) {
    throw new AppError(VideoCallErrorCodes.Generic, { additionalData: { error } });
  } finally {
    dispatch(setIsLoadingApi(false));
  }
};

/** Fails unless an agent is on duty now, whatever an earlier check found. */
export const requireVideoServiceHour = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  dispatch(resetToInitialState());
  await dispatch(checkVideoServiceHour());
  if (!getState().videoCall.videoRebindingState.isInServiceHour) {
    throw new AppError(VideoCallErrorCodes.OutOfServiceHour);
  }
};

export async function checkVideoActionStepupServiceHour() {
  const { data } = await apolloClient.query({
    query: TwilioVideoActionStepupServiceHourDocument,
    fetchPolicy: 'network-only',
  });
  if (!data?.twilioVideoActionStepupServiceHour) throw new AppError(VideoCallErrorCodes.Generic);
  return data.twilioVideoActionStepupServiceHour;
}
