import { CallBar } from './CallBar';
import { TwilioVoiceListener } from './TwilioVoiceListener';

export function VoiceCallLayer() {
  return (
    <>
      <TwilioVoiceListener />
      <CallBar />
    </>
  );
}
