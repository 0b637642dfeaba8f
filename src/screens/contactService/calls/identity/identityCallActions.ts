import { checkAuthRoutes } from '#/auth/session/checkAuthRoutes';
import { apolloClient } from '#/core/graphql/apolloClient';
import type { AppThunk } from '#/core/state/types';
import { VideoCaseDocument } from '#/domain/service/videoCall/videoCall.generated';
import { resetToInitialState, setStaffIdentifier } from '#/domain/service/videoCall/videoCallSlice';

/** Anybody could have written the push, so the camera opens on the bank's word only. */
export const isVideoCaseOpen = (): AppThunk<Promise<boolean>> => async (_, getState) => {
  const { data } = await apolloClient.query({
    query: VideoCaseDocument,
    variables: { staffIdentifier: getState().videoCall.staffIdentifier },
    fetchPolicy: 'no-cache',
    errorPolicy: 'none',
  });
  return data.videoCase.isOpen;
};

/** Forgets the last try, but not who is waiting. */
export const resetIdentityCall = (): AppThunk => (dispatch, getState) => {
  const { staffIdentifier } = getState().videoCall;
  dispatch(resetToInitialState());
  dispatch(setStaffIdentifier(staffIdentifier));
};

export const leaveIdentityCall = (): AppThunk => (dispatch) => {
  dispatch(resetToInitialState());
  dispatch(checkAuthRoutes());
};
