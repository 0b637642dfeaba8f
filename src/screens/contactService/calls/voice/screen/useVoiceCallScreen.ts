import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useEffectOnce } from '#/components/hooks/useEffectOnce';
import { checkPermission } from '#/core/device/permissions';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import type { AppThunk } from '#/core/state/types';
import { AllowedPermission, PermissionStatus } from '#/platform/permissions/types';
import { hasHungUp, isInCall, isUnanswered } from '../callRules';
import { VoiceCallScreenState } from '../VoiceCallScreenState';
import { endCall, initialiseTwilioVoice } from '../voiceCallActions';
import {
  resetToInitialState,
  setCallTopic,
  setIsInVoiceCallScreen,
  setScreenState,
  type VoiceCallState,
} from '../voiceCallSlice';

type CallStage = 'connecting' | 'inCall' | 'ended' | 'unanswered' | 'failed' | 'notSupported' | 'noPermission';

/** Only a connected call has a bar to come back by, so any other ends with its screen. */
const leaveScreen = (): AppThunk => (dispatch, getState) => {
  if (getState().voiceCall.callState === null) dispatch(endCall());
  dispatch(setIsInVoiceCallScreen(false));
};

const setUpCall = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const microphone = await checkPermission(AllowedPermission.Microphone);
  if (microphone === PermissionStatus.UNAVAILABLE) dispatch(setScreenState(VoiceCallScreenState.NotSupported));
  else await dispatch(initialiseTwilioVoice());
  if (!getState().voiceCall.isInVoiceCallScreen) dispatch(leaveScreen());
};

function getStage(call: VoiceCallState): CallStage | undefined {
  const { screenState, callState, agentName } = call;
  if (screenState === VoiceCallScreenState.Normal) return undefined;
  if (screenState === VoiceCallScreenState.Error) return 'failed';
  if (screenState === VoiceCallScreenState.NotSupported) return 'notSupported';
  if (hasHungUp(callState)) return isUnanswered(call) ? 'unanswered' : 'ended';
  return isInCall(callState, agentName) ? 'inCall' : 'connecting';
}

/** Places a call when the screen opens without one, and says how the call stands. */
export function useVoiceCallScreen() {
  const dispatch = useTypedDispatch();
  const isFocused = useIsFocused();
  const call = useTypedSelector((state) => state.voiceCall);
  // What the screen shows while the store holds no call: before it begins, or after it ended behind another screen.
  const [stageWithoutCall, setStageWithoutCall] = useState<CallStage>('connecting');

  useEffect(() => {
    if (!isFocused) return;
    dispatch(setIsInVoiceCallScreen(true));
    return () => dispatch(leaveScreen());
  }, [isFocused, dispatch]);

  function start() {
    setStageWithoutCall('connecting');
    dispatch(setUpCall()).then(
      () => setStageWithoutCall('ended'),
      () => setStageWithoutCall('noPermission'),
    );
  }

  useEffectOnce(start);

  function callAgain() {
    dispatch(resetToInitialState());
    dispatch(setIsInVoiceCallScreen(true));
    dispatch(setCallTopic(call.topic));
    start();
  }

  return { stage: getStage(call) ?? stageWithoutCall, call, callAgain };
}
