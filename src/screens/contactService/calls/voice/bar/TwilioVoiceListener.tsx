import '../texts';
import { useEffect, useEffectEvent } from 'react';
import { VoiceCallEvents } from '#/core/analytics/AnalyticsEvent';
import { hideCallBar, showCallBarWithType } from '#/core/callBar/callBarActions';
import { showSnackbar } from '#/core/state/appActions';
import { isLoggedInSelector } from '#/core/state/authSelectors';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import type { AppThunk } from '#/core/state/types';
import { useTranslation } from '#/core/texts/useTranslation';
import { TwilioVoiceService } from '#/platform/calls/TwilioVoiceService';
import { twilioVoiceEventEmitter as events } from '#/platform/calls/twilioVoiceEventEmitter';
import { EventHandleName, TwilioVoiceCallState } from '#/platform/calls/voiceTypes';
import { hasFailed, hasHungUp, isUnanswered, shouldShowCallBar } from '../callRules';
import { checkShowVoiceSurvey, useShowVoiceCallSurveyOverlay } from '../survey/voiceSurvey';
import { trackVoiceCall } from '../trackVoiceCall';
import { VoiceCallScreenState } from '../VoiceCallScreenState';
import { createVoiceConversation, failVoiceCall, logVoiceFailure, makeCall } from '../voiceCallActions';
import { resetToInitialState, setCallState, type VoiceCallState } from '../voiceCallSlice';
import { useAskForAgent } from './useAskForAgent';

export function removeEventListeners(): void {
  events.removeAllListeners(EventHandleName.DEVICE_READY);
  events.removeAllListeners(EventHandleName.DEVICE_NOT_READY);
  events.removeAllListeners(EventHandleName.CONNECTION_DID_CONNECT);
  events.removeAllListeners(EventHandleName.CONNECTION_DID_DISCONNECT);
  events.removeAllListeners(EventHandleName.VOICE_SERVICE_DID_RECEIVE_ERROR);
}

const followConnect =
  (callSid: string): AppThunk =>
  (dispatch, getState) => {
    // The speaker may have been switched on before there was a call to put on it.
    TwilioVoiceService.setSpeakerPhone(getState().voiceCall.isSpeakerPhoneActive);
    dispatch(setCallState(TwilioVoiceCallState.CONNECTED));
    dispatch(createVoiceConversation(callSid)).catch(logVoiceFailure);
  };

const followDisconnect =
  (callState: TwilioVoiceCallState): AppThunk =>
  (dispatch) => {
    // The survey is for a call that is connected, so it is asked first.
    dispatch(checkShowVoiceSurvey());
    dispatch(setCallState(callState));
  };

function useVoiceEvents() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const isLoggedIn = useTypedSelector(isLoggedInSelector);
  const placeCall = useEffectEvent(() => dispatch(makeCall(t)));

  useEffect(() => {
    if (!isLoggedIn) return;
    const fail = ({ error }: { error: unknown }) => dispatch(failVoiceCall(error));
    events.addListener(EventHandleName.DEVICE_READY, () => placeCall());
    events.addListener(EventHandleName.DEVICE_NOT_READY, fail);
    events.addListener(EventHandleName.VOICE_SERVICE_DID_RECEIVE_ERROR, fail);
    events.addListener(EventHandleName.CONNECTION_DID_CONNECT, ({ callSid }) => dispatch(followConnect(callSid)));
    events.addListener(EventHandleName.CONNECTION_DID_DISCONNECT, (end) => dispatch(followDisconnect(end.callState)));

    // After a logout, or under a page that bars the app, nothing would be left to close the microphone with.
    return () => {
      removeEventListeners();
      TwilioVoiceService.disconnect();
      dispatch(resetToInitialState());
      dispatch(hideCallBar());
    };
  }, [isLoggedIn, dispatch]);
}

const CONNECTION_TIMEOUT = 30_000;

/** Some calls neither connect nor fail. On a slow line, getting ready and calling each take their time. */
function useConnectionTimeout({ callState, screenState }: VoiceCallState) {
  const dispatch = useTypedDispatch();
  const { Preinit, Calling } = VoiceCallScreenState;
  const step = callState === null && (screenState === Preinit || screenState === Calling) && screenState;

  useEffect(() => {
    if (!step) return;
    const timer = setTimeout(() => {
      dispatch(failVoiceCall(new Error('The call was not connected in time.')));
      TwilioVoiceService.disconnect();
    }, CONNECTION_TIMEOUT);
    return () => clearTimeout(timer);
  }, [step, dispatch]);
}

/** Keeps the store, the call bar and the survey in step with the call, wherever the customer is. */
export function TwilioVoiceListener() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const call = useTypedSelector((state) => state.voiceCall);
  const { callState, screenState, isInVoiceCallScreen } = call;
  const isWaitedInVain = isUnanswered(call);
  const isMinimised = !isInVoiceCallScreen && shouldShowCallBar(callState, screenState);
  // The call screen shows how a call ended, so the next one is made possible only once it has closed.
  const isDone = !isInVoiceCallScreen && (hasHungUp(callState) || hasFailed(screenState));

  useVoiceEvents();
  useConnectionTimeout(call);
  useAskForAgent();
  useShowVoiceCallSurveyOverlay();

  // Behind another screen, the bar would vanish without a word.
  const lostCall = isWaitedInVain ? 'contactService.voicecall.unanswered.title' : 'contactService.voicecall.dropped';
  const hasLostCall = isWaitedInVain || screenState === VoiceCallScreenState.Error;
  const reportLostCall = useEffectEvent(() => {
    if (!isInVoiceCallScreen) dispatch(showSnackbar({ message: t(lostCall) }));
  });

  useEffect(() => {
    if (hasLostCall) reportLostCall();
  }, [hasLostCall]);

  useEffect(() => {
    if (!isMinimised) return;
    dispatch(showCallBarWithType('voice'));
    trackVoiceCall(VoiceCallEvents.VOICE_MINIMIZE_CALL_BAR_APPEAR);
    return () => dispatch(hideCallBar());
  }, [isMinimised, dispatch]);

  useEffect(() => {
    if (isDone) dispatch(resetToInitialState());
  }, [isDone, dispatch]);

  return null;
}
