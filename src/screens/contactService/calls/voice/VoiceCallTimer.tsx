import { useTypedSelector } from '#/core/state/hooks';
import { CallTimer, type CallTimerProps } from '../CallTimer';

export function VoiceCallTimer({ fontType }: Pick<CallTimerProps, 'fontType'>) {
  const callStartTime = useTypedSelector((state) => state.voiceCall.callStartTime);
  return <CallTimer callStartTime={callStartTime} fontType={fontType} />;
}
