import { createAction, createReducer } from '@reduxjs/toolkit';
import type { RouteName } from '#/core/navigation/routes';
import { resetStateAfterLogout, withPayload } from '#/core/state/actionHelpers';

interface InvitationCodeState {
  /** Where the success page of the next registration leads back to. */
  readonly routeAfterSuccessRegistration?: RouteName;
}

declare module '#/core/state/types' {
  interface RootState {
    invitationCode: InvitationCodeState;
  }
}

export const invitationCodeInitialState: InvitationCodeState = {};

/** Without a route, the success page goes back one screen. */
export const setInvitationOnDoneRouteTo = createAction(
  'INVITATION_CODE/REGISTRATION/SET_DONE_ROUTE',
  (route?: RouteName) => withPayload({ route }),
);

export const invitationCodeReducer = createReducer(invitationCodeInitialState, (builder) =>
  builder
    .addCase(setInvitationOnDoneRouteTo, (_, { payload }) => ({ routeAfterSuccessRegistration: payload.route }))
    .addCase(resetStateAfterLogout, () => invitationCodeInitialState),
);
