import { TwilioVoiceCallState } from '#/platform/calls/voiceTypes';
import { VoiceCallScreenState } from './VoiceCallScreenState';
import type { VoiceCallState } from './voiceCallSlice';

type CallState = TwilioVoiceCallState | null | undefined;

export const hasHungUp = (callState: CallState) =>
  callState === TwilioVoiceCallState.DISCONNECTED || callState === TwilioVoiceCallState.CANCELLED;

export const hasFailed = (screenState: VoiceCallScreenState) =>
  screenState === VoiceCallScreenState.Error || screenState === VoiceCallScreenState.NotSupported;

/** A call is going on, with an agent or in the queue. */
export function shouldShowCallBar(callState: CallState, screenState: VoiceCallScreenState | null | undefined): boolean {
  const isPlaced = screenState === VoiceCallScreenState.Calling || screenState === VoiceCallScreenState.InCall;
  return isPlaced && Boolean(callState) && !hasHungUp(callState);
}

export const isInCall = (callState: CallState, agentName: string | null) =>
  callState === TwilioVoiceCallState.CONNECTED && agentName !== null;

type Ending = Pick<VoiceCallState, 'callState' | 'agentName' | 'isEndedByCustomer'>;

/** The customer has waited, and nobody has taken the call. */
export const isUnanswered = ({ callState, agentName, isEndedByCustomer }: Ending) =>
  hasHungUp(callState) && agentName === null && !isEndedByCustomer;
