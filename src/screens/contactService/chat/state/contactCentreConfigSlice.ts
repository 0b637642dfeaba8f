import { createAction, createReducer } from '@reduxjs/toolkit';
import { withPayload } from '#/core/state/actionHelpers';

/** The channels that the contact centre offers right now. */
type ContactCentreConfigState = {
  isChatAvailable: boolean;
  isVoiceAvailable: boolean;
  isSurveyAvailable: boolean;
  isAppSupportCallAvailable: boolean;
};

declare module '#/core/state/types' {
  interface RootState {
    contactCentreConfig: ContactCentreConfigState;
  }
}

const initialState: ContactCentreConfigState = {
  isChatAvailable: true,
  isVoiceAvailable: true,
  isSurveyAvailable: true,
  isAppSupportCallAvailable: false,
};

export const setContactCentreConfig = createAction(
  'CONTACT_CENTRE_CONFIG/SET_CONTACT_CENTRE_CONFIG',
  (change: Partial<ContactCentreConfigState>) => withPayload({ ...change }),
);

export const contactCentreConfigReducer = createReducer(initialState, (builder) =>
  builder.addCase(setContactCentreConfig, (state, { payload }) => ({ ...state, ...payload })),
);
