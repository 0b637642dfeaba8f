import type { RootState } from '#/core/state/types';
import { VideoCallScreenStatus } from '#/domain/service/videoCall/videoCallSlice';
import { shouldShowCallBar } from '#/screens/contactService/calls/voice/callRules';

// The voice call's slice arrives in the course of the login.
type State = Pick<RootState, 'callBar' | 'videoCall'> & Partial<Pick<RootState, 'voiceCall'>>;

/** The customer is talking to the bank, or waiting in line for it. */
export const isOnCallSelector = ({ callBar, videoCall, voiceCall }: State): boolean =>
  callBar.isActive ||
  shouldShowCallBar(voiceCall?.callState, voiceCall?.screenState) ||
  videoCall.screenStatus === VideoCallScreenStatus.Calling ||
  videoCall.screenStatus === VideoCallScreenStatus.Incall;
