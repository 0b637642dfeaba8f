import { useEffect } from 'react';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { VoiceCallScreenState } from '../VoiceCallScreenState';
import { askForAgent, logVoiceFailure } from '../voiceCallActions';

const ASKING_PAUSE = 15_000;

/** An event says that an agent has taken the call. In case it is lost, the bank is also asked now and then. */
export function useAskForAgent(): void {
  const dispatch = useTypedDispatch();
  const waitingSid = useTypedSelector(({ voiceCall }) =>
    voiceCall.screenState === VoiceCallScreenState.Calling ? voiceCall.callSid : null,
  );

  useEffect(() => {
    if (!waitingSid) return;
    const asking = setInterval(() => dispatch(askForAgent(waitingSid)).catch(logVoiceFailure), ASKING_PAUSE);
    return () => clearInterval(asking);
  }, [waitingSid, dispatch]);
}
