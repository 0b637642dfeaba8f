import { createAction, createReducer } from '@reduxjs/toolkit';
import { defineSetters } from '#/core/state/defineSetters';
import type { TwilioVoiceCallState } from '#/platform/calls/voiceTypes';
import { VoiceCallScreenState } from './VoiceCallScreenState';

export type VoiceCallState = {
  screenState: VoiceCallScreenState;
  callState: TwilioVoiceCallState | null;
  /** Milliseconds since the epoch, from the agent's answer on. */
  callStartTime: number | null;
  isMuted: boolean;
  isSpeakerPhoneActive: boolean;
  agentName: string | null;
  /** Null for a general call. */
  topic: { key: string; infoText: string } | null;
  callSid: string | null;
  isInVoiceCallScreen: boolean;
  /** Otherwise a call that ends has been ended by the contact centre. */
  isEndedByCustomer: boolean;
};

declare module '#/core/state/types' {
  interface RootState {
    voiceCall: VoiceCallState;
  }
}

const initialState: VoiceCallState = {
  screenState: VoiceCallScreenState.Normal,
  callState: null,
  callStartTime: null,
  isMuted: false,
  isSpeakerPhoneActive: false,
  agentName: null,
  topic: null,
  callSid: null,
  isInVoiceCallScreen: false,
  isEndedByCustomer: false,
};

const { setter, applySetter } = defineSetters<VoiceCallState>('VOICE_CALL');

export const setScreenState = setter('SET_SCREEN_STATE', 'screenState');
export const setCallState = setter('SET_CALL_STATE', 'callState');
export const setCallStartTime = setter('SET_CALL_START_TIME', 'callStartTime');
export const setIsMuted = setter('SET_IS_MUTED', 'isMuted');
export const setIsSpeakerPhoneActive = setter('SET_IS_SPEAKER_PHONE_ACTIVE', 'isSpeakerPhoneActive');
export const agentAcceptedVoiceCall = setter('AGENT_ACCEPTED_VOICE_CALL', 'agentName');
export const setCallTopic = setter('SET_CALL_TOPIC', 'topic');
export const setCallSid = setter('SET_CALL_SID', 'callSid');
export const setIsInVoiceCallScreen = setter('SET_IS_IN_VOICE_CALL_SCREEN', 'isInVoiceCallScreen');
export const setIsEndedByCustomer = setter('SET_IS_ENDED_BY_CUSTOMER', 'isEndedByCustomer');
export const resetToInitialState = createAction('VOICE_CALL/RESET_TO_INITIAL_STATE');

export const voiceCallReducer = createReducer(initialState, (builder) =>
  builder.addCase(resetToInitialState, () => initialState).addDefaultCase(applySetter),
);
