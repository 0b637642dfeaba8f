import { createAction, createReducer } from '@reduxjs/toolkit';
import { withPayload } from '#/core/state/actionHelpers';
import { defineSetters } from '#/core/state/defineSetters';
import type { TwilioVideoCallState } from '#/platform/calls/types';
import type { VideoCallErrorCodes } from './VideoCallErrors';

export const VideoCallScreenStatus = {
  Calling: 'Calling',
  Incall: 'InCall',
  Error: 'Error',
  /** The call failed, and the device has no camera or no microphone. */
  NotSupported: 'NotSupported',
} as const;
export type VideoCallScreenStatus = (typeof VideoCallScreenStatus)[keyof typeof VideoCallScreenStatus];

export type VideoCallState = {
  /** Null until a call is started. */
  screenStatus: VideoCallScreenStatus | null;
  callState: TwilioVideoCallState | null;
  /** Milliseconds since the epoch, from the agent's answer on. */
  callStartTime: number | null;
  /** Who has asked the customer to a call. */
  staffIdentifier: string | null;
  isMuted: boolean;
  isSpeakerPhoneActive: boolean;
  errorCode: VideoCallErrorCodes | null;
  isLoadingApi: boolean;
  videoRebindingState: { isInServiceHour: boolean };
};

declare module '#/core/state/types' {
  interface RootState {
    videoCall: VideoCallState;
  }
}

const initialState: VideoCallState = {
  screenStatus: null,
  callState: null,
  callStartTime: null,
  staffIdentifier: null,
  isMuted: false,
  isSpeakerPhoneActive: false,
  errorCode: null,
  isLoadingApi: false,
  videoRebindingState: { isInServiceHour: false },
};

const { setter, applySetter } = defineSetters<VideoCallState>('VIDEO_CALL');

export const setScreenStatus = setter('SET_SCREEN_STATUS', 'screenStatus');
export const setCallState = setter('SET_CALL_STATE', 'callState');
export const setCallStartTime = setter('SET_CALL_START_TIME', 'callStartTime');
export const setStaffIdentifier = setter('SET_STAFF_IDENTIFIER', 'staffIdentifier');
export const setIsMuted = setter('SET_IS_MUTED', 'isMuted');
export const setIsSpeakerPhoneActive = setter('SET_IS_SPEAKER_PHONE_ACTIVE', 'isSpeakerPhoneActive');
export const setErrorCode = setter('SET_ERROR_CODE', 'errorCode');
export const setIsLoadingApi = setter('SET_IS_LOADING_API', 'isLoadingApi');
export const setIsInServiceHour = createAction('VIDEO_CALL/SET_IS_IN_SERVICE_HOUR', withPayload<boolean>);
export const resetToInitialState = createAction('VIDEO_CALL/RESET_TO_INITIAL_STATE');
export const resetToInitialStateWithoutRebinding = createAction('VIDEO_CALL/RESET_TO_INITIAL_STATE_WITHOUT_REBINDING');

export const videoCallReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setIsInServiceHour, (state, { payload }) => {
      state.videoRebindingState.isInServiceHour = payload;
    })
    .addCase(resetToInitialState, () => initialState)
    .addCase(resetToInitialStateWithoutRebinding, ({ videoRebindingState }) => ({
      ...initialState,
      videoRebindingState: { ...videoRebindingState },
    }))
    .addDefaultCase(applySetter),
);
