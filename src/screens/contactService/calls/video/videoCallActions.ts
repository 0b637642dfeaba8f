import type { RefObject } from 'react';
import type { CallSubject } from '#/auth/videoVerification/videoCallViews';
import { checkPermission } from '#/core/device/permissions';
import { failIfSilent } from '#/core/device/unlessSilent';
import { ErrorService } from '#/core/errors/ErrorService';
import { apolloClient } from '#/core/graphql/apolloClient';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import type { AppDispatch, AppThunk } from '#/core/state/types';
import { VideoActionCode } from '#/domain/service/videoCall/VideoActionCode';
import { VideoCallErrorCodes } from '#/domain/service/videoCall/VideoCallErrors';
import {
  CreateVideoActionStepupConversationDocument,
  CreateVideoForgotPasscodeConversationDocument,
  CreateVideoIdvConversationDocument,
  CreateVideoRebindingConversationDocument,
  TwilioVideoRebindingTokenDocument,
  TwilioVideoTokenDocument,
} from '#/domain/service/videoCall/videoCall.generated';
import {
  setCallStartTime,
  setCallState,
  setErrorCode,
  setScreenStatus,
  VideoCallScreenStatus,
} from '#/domain/service/videoCall/videoCallSlice';
import { TwilioVideoCallState, type VideoCallEvent, type VideoViewHandle } from '#/platform/calls/types';
import { AllowedPermission, PermissionStatus } from '#/platform/permissions/types';
import { getCallFailure } from './getCallFailure';

/** What the customer wants verified, or who of the staff has asked for the call. */
export type VideoCallSubject = CallSubject | { staffIdentifier: string | null };

type ViewRef = RefObject<VideoViewHandle | null>;
type CallToken = { token: string; countryCode: string | null };

// A call token opens one room, once.
const FRESH = { fetchPolicy: 'no-cache', errorPolicy: 'none' } as const;

async function lacksDevice(): Promise<boolean> {
  const devices = [AllowedPermission.Camera, AllowedPermission.Microphone];
  return (await Promise.all(devices.map(checkPermission))).includes(PermissionStatus.UNAVAILABLE);
}

/** Calling again would fail again then. */
const explainMissingDevice: AppThunk<Promise<void>> = async (dispatch, getState) => {
  const isMissing = await lacksDevice().catch(() => false);
  const hasFailed = getState().videoCall.screenStatus === VideoCallScreenStatus.Error;
  if (isMissing && hasFailed) dispatch(setScreenStatus(VideoCallScreenStatus.NotSupported));
};

const failCall =
  (error: unknown): AppThunk =>
  (dispatch) => {
    Logger.warn(
      error,
      { debugMessage: 'The video call failed' },
      { squad: Squad.OPS_TECH, journey: Journey.VIDEO_CALL },
    );
    const isClosed = ErrorService.getErrorCode(error) === VideoCallErrorCodes.OutOfServiceHour;
    if (isClosed) dispatch(setErrorCode(VideoCallErrorCodes.OutOfServiceHour));
    dispatch(setScreenStatus(VideoCallScreenStatus.Error));
    if (!isClosed) void dispatch(explainMissingDevice);
  };

async function startVideoViewCall(
  dispatch: AppDispatch,
  videoView: VideoViewHandle,
  { token, countryCode }: CallToken,
) {
  dispatch(setScreenStatus(VideoCallScreenStatus.Calling));
  // Until it has joined the room, no agent knows of the call.
  await failIfSilent(videoView.connect(token, countryCode));
}

const startCall =
  (videoViewRef: ViewRef, fetchToken: () => Promise<CallToken>): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (!videoViewRef.current || getState().videoCall.screenStatus !== null) return;
    // The customer may hang up while the bank is answering, and that takes the view away.
    try {
      const token = await fetchToken();
      if (videoViewRef.current) await startVideoViewCall(dispatch, videoViewRef.current, token);
    } catch (error) {
      if (videoViewRef.current) dispatch(failCall(error));
    }
  };

export const startVideoCall = (videoViewRef: ViewRef) =>
  startCall(videoViewRef, async () => {
    const { data } = await apolloClient.query({ query: TwilioVideoTokenDocument, ...FRESH });
    return data.twilioVideoToken;
  });

export const startVideoCallRebinding = (videoViewRef: ViewRef, idCardNumber: string) =>
  startCall(videoViewRef, async () => {
    const variables = { input: { idCardNumber } };
    const { data } = await apolloClient.query({ query: TwilioVideoRebindingTokenDocument, variables, ...FRESH });
    return data.twilioVideoRebindingToken;
  });

export const createRebindingVideoConversation =
  (roomSid: string, hkId: string, customAttribute?: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { auth, app } = getState();
    if (!auth.idxDeviceId) return dispatch(failCall('There is no device id'));
    const input = { roomSid, hkId, resourceId: auth.idxDeviceId, language: app.locale, customAttribute };
    await apolloClient
      .mutate({ mutation: CreateVideoRebindingConversationDocument, variables: { input } })
      .catch((error: unknown) => dispatch(failCall(error)));
  };

type ConversationRequest = { actionCode: VideoActionCode; roomSid: string; resourceId: string };

export const createVideoActionStepupConversation =
  ({ actionCode, ...fields }: ConversationRequest): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const input = { ...fields, language: getState().app.locale };
    const sending =
      actionCode === VideoActionCode.FORGOT_PASSCODE
        ? apolloClient.mutate({ mutation: CreateVideoForgotPasscodeConversationDocument, variables: { input } })
        : apolloClient.mutate({
            mutation: CreateVideoActionStepupConversationDocument,
            variables: { input: { ...input, actionCode } },
          });
    await sending.catch((error: unknown) => dispatch(failCall(error)));
  };

const createVideoIdvConversation =
  (roomSid: string, staffIdentifier: string | null): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const input = { roomSid, staffIdentifier, language: getState().app.locale };
    await apolloClient
      .mutate({ mutation: CreateVideoIdvConversationDocument, variables: { input } })
      .catch((error: unknown) => dispatch(failCall(error)));
  };

function createConversation(roomSid: string, subject: VideoCallSubject) {
  if ('idCardNumber' in subject) return createRebindingVideoConversation(roomSid, subject.idCardNumber);
  if ('staffIdentifier' in subject) return createVideoIdvConversation(roomSid, subject.staffIdentifier);
  return createVideoActionStepupConversation({ ...subject, roomSid });
}

export const placeCall = (videoViewRef: ViewRef, subject: VideoCallSubject) =>
  'idCardNumber' in subject
    ? startVideoCallRebinding(videoViewRef, subject.idCardNumber)
    : startVideoCall(videoViewRef);

/** The idle time-out waits while the store holds a call. Why one has failed stays there, for the page that says so. */
export const leaveCall: AppThunk = (dispatch, getState) => {
  if (!getCallFailure(getState().videoCall)) dispatch(setScreenStatus(null));
};

export const followCallEvent =
  (event: VideoCallEvent, subject: VideoCallSubject): AppThunk =>
  (dispatch) => {
    dispatch(setCallState(event.callState));
    switch (event.callState) {
      case TwilioVideoCallState.Connected:
        // No agent sees the room until the bank knows what the call is about.
        void dispatch(createConversation(event.roomSid, subject));
        break;
      case TwilioVideoCallState.ParticipantDidConnect:
        dispatch(setCallStartTime(Date.now()));
        dispatch(setScreenStatus(VideoCallScreenStatus.Incall));
        break;
      case TwilioVideoCallState.Disconnected:
      case TwilioVideoCallState.FailToConnect:
        dispatch(failCall(event.callState));
    }
  };
