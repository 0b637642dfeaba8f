import './texts';
import { VoiceCallEvents } from '#/core/analytics/AnalyticsEvent';
import { isMicrophonePermissionEnabled } from '#/core/device/permissions';
import { AppError } from '#/core/errors/AppError';
import { apolloClient } from '#/core/graphql/apolloClient';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import type { AppThunk, RootState } from '#/core/state/types';
import type { TextKey } from '#/core/texts/defineTexts';
import { TwilioVoiceService } from '#/platform/calls/TwilioVoiceService';
import { TwilioVoiceCallState } from '#/platform/calls/voiceTypes';
import { IS_IOS } from '#/platform/device/operatingSystem';
import { getContactTopic } from '../../chat/state/topics';
import { isCallKitServiceAvailable } from '../isCallKitServiceAvailable';
import { trackVoiceCall } from './trackVoiceCall';
import { VoiceCallErrorCodes } from './VoiceCallAppErrors';
import { VoiceCallScreenState } from './VoiceCallScreenState';
import {
  CreateVoiceConversationDocument,
  TwilioVoiceTokenDocument,
  VoiceConversationDocument,
} from './voiceCall.generated';
import {
  agentAcceptedVoiceCall,
  setCallSid,
  setCallStartTime,
  setCallState,
  setIsEndedByCustomer,
  setIsMuted,
  setIsSpeakerPhoneActive,
  setScreenState,
} from './voiceCallSlice';

const FRESH = { fetchPolicy: 'no-cache', errorPolicy: 'none' } as const;

const isNormal = ({ voiceCall }: RootState) => voiceCall.screenState === VoiceCallScreenState.Normal;
const isUnconnected = ({ voiceCall }: RootState, screenState: VoiceCallScreenState) =>
  voiceCall.screenState === screenState && voiceCall.callState === null;
const isBeingSetUp = (state: RootState) => isUnconnected(state, VoiceCallScreenState.Preinit);

export const logVoiceFailure = (error: unknown) =>
  Logger.warn(
    error,
    { debugMessage: 'A step of the voice call failed' },
    { squad: Squad.OPS_TECH, journey: Journey.VOICE_CALL },
  );

/** A failure that comes in after the call was given up concerns nobody. */
export const failVoiceCall =
  (error: unknown): AppThunk =>
  (dispatch, getState) => {
    if (isNormal(getState())) return;
    logVoiceFailure(error);
    dispatch(setScreenState(VoiceCallScreenState.Error));
  };

/** The listener places the call when the client says that it is ready. */
export const initTwilioVoiceCall =
  (token: string | null | undefined, countryCode?: string | null): AppThunk<Promise<void>> =>
  async (dispatch) => {
    try {
      if (!token) {
        throw new AppError(VoiceCallErrorCodes.FailToInitTwilioVoice, { debugMessage: 'Null Twilio Voice token' });
      }
      const hasCallKit = await isCallKitServiceAvailable(countryCode);
      if (!IS_IOS || hasCallKit) await TwilioVoiceService.initWithToken(token);
      else await TwilioVoiceService.initWithTokenNoCallKit(token);
    } catch (error) {
      dispatch(failVoiceCall(error));
    }
  };

/** Rejects only when the microphone is not allowed. */
export const initialiseTwilioVoice = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  if (!isNormal(getState())) return;
  if (!(await isMicrophonePermissionEnabled())) {
    throw new AppError(VoiceCallErrorCodes.NoMicrophonePermission, { debugMessage: 'No microphone permission' });
  }
  if (!isNormal(getState())) return;

  dispatch(setScreenState(VoiceCallScreenState.Preinit));
  try {
    const { data } = await apolloClient.query({ query: TwilioVoiceTokenDocument, ...FRESH });
    const { token, countryCode } = data.twilioVoiceToken;
    if (isBeingSetUp(getState())) void dispatch(initTwilioVoiceCall(token, countryCode));
  } catch (error) {
    dispatch(failVoiceCall(error));
  }
};

export const makeCall =
  (translate: (key: TextKey) => string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const state = getState();
    if (!isBeingSetUp(state)) return;
    const topicKey = state.voiceCall.topic?.key;

    try {
      trackVoiceCall(VoiceCallEvents.VOICE_CALL);
      dispatch(setScreenState(VoiceCallScreenState.Calling));
      const Topic = topicKey && getContactTopic(topicKey, state.kivPlus.hasKivPlus);
      if (!isUnconnected(getState(), VoiceCallScreenState.Calling)) return;
      await TwilioVoiceService.connect({
        To: translate('contactService.voicecall.to.description'),
        CustomerId: state.auth.customerId ?? '',
        AppLanguage: state.app.locale,
        ...(Topic && { Topic }),
      });
    } catch (error) {
      dispatch(failVoiceCall(error));
    }
  };

export const createVoiceConversation =
  (callSid: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { auth, app, voiceCall } = getState();
    if (!auth.customerId) return;
    dispatch(setCallSid(callSid));
    const input = { callSid, customerId: auth.customerId, language: app.locale, topic: voiceCall.topic?.key };
    await apolloClient.mutate({ mutation: CreateVoiceConversationDocument, variables: { input } });
  };

const isWaitingForAgent = ({ voiceCall }: RootState, callSid: string) =>
  voiceCall.callSid === callSid &&
  voiceCall.callState === TwilioVoiceCallState.CONNECTED &&
  voiceCall.screenState === VoiceCallScreenState.Calling;

export const followAgentAccepted =
  (callSid: string, agentName: string): AppThunk =>
  (dispatch, getState) => {
    if (!isWaitingForAgent(getState(), callSid)) return;
    dispatch(setCallStartTime(Date.now()));
    dispatch(agentAcceptedVoiceCall(agentName));
    dispatch(setScreenState(VoiceCallScreenState.InCall));
    trackVoiceCall(VoiceCallEvents.VOICE_TASK_ACCEPTED);
  };

/** The bank does not repeat an event, and a caller who has missed this one could not mute. */
export const askForAgent =
  (callSid: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const { data } = await apolloClient.query({ query: VoiceConversationDocument, variables: { callSid }, ...FRESH });
    const { agentName } = data.voiceConversation;
    if (agentName) dispatch(followAgentAccepted(callSid, agentName));
  };

export const endCall = (): AppThunk => (dispatch, getState) => {
  if (!isNormal(getState())) dispatch(setIsEndedByCustomer(true));
  TwilioVoiceService.disconnect();
  // The client knows nothing of a call that has not been placed yet.
  if (isBeingSetUp(getState()) || isUnconnected(getState(), VoiceCallScreenState.Calling))
    dispatch(setCallState(TwilioVoiceCallState.CANCELLED));
};

export const toggleMute = (): AppThunk => (dispatch, getState) => {
  const isMuted = !getState().voiceCall.isMuted;
  TwilioVoiceService.setMuted(isMuted);
  dispatch(setIsMuted(isMuted));
  trackVoiceCall(isMuted ? VoiceCallEvents.VOICE_MUTE : VoiceCallEvents.VOICE_UNMUTE);
};

export const toggleSpeakerPhone = (): AppThunk => (dispatch, getState) => {
  const isActive = !getState().voiceCall.isSpeakerPhoneActive;
  TwilioVoiceService.setSpeakerPhone(isActive);
  dispatch(setIsSpeakerPhoneActive(isActive));
  trackVoiceCall(isActive ? VoiceCallEvents.VOICE_SPEAKER_PHONE_ON : VoiceCallEvents.VOICE_SPEAKER_PHONE_OFF);
};
