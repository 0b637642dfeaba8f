import { speak, stop } from 'expo-speech';
import { twilioVoiceEventEmitter as events } from '../twilioVoiceEventEmitter';
import { TwilioVoiceCallState, type VoiceCallsModule } from '../voiceTypes';
import { MISSED_POLLS_UNTIL_DROPPED, POLL_INTERVAL, post, readToken } from './deskLine';

type Call = {
  readonly url: string;
  readonly language: string;
  /** From the desk's answer on. */
  key?: string;
  isMuted: boolean;
  isOnSpeaker: boolean;
  wordsHeard: number;
  missedPolls: number;
};

type LineView = { status: 'waiting' | 'answered' | 'ended'; words?: string[] };

const EARPIECE_VOLUME = 0.35;

/** If this does not arrive, the bank ends the call when it no longer hears from the phone. */
function leave({ url, key }: Call) {
  if (key) post(`${url}/leave`, { key }).catch(() => {});
}

/** Calls the local bank's support desk. No sound leaves the phone, and the phone's own voice speaks the agent's words. */
export function createVoiceStandIn(): VoiceCallsModule {
  let access: ReturnType<typeof readToken> | undefined;
  let current: Call | undefined;

  function close(call: Call) {
    current = undefined;
    leave(call);
    if (call.wordsHeard > 0) stop().catch(() => {});
  }

  function disconnect() {
    if (!current) return;
    const callState = current.key ? TwilioVoiceCallState.DISCONNECTED : TwilioVoiceCallState.CANCELLED;
    close(current);
    events.emit('connectionDidDisconnect', { callState });
  }

  async function poll(call: Call) {
    if (call !== current) return;
    const view = await post<LineView>(`${call.url}/stay`, { key: call.key, isMuted: call.isMuted }).catch(() => null);
    if (call !== current) return;

    call.missedPolls = view ? 0 : call.missedPolls + 1;
    if (call.missedPolls === MISSED_POLLS_UNTIL_DROPPED) {
      close(call);
      return events.emit('voiceServiceDidReceiveError', { error: new Error('The line has dropped.') });
    }
    if (view?.status === 'ended') return disconnect();

    setTimeout(() => poll(call), POLL_INTERVAL);
    for (const words of view?.words?.slice(call.wordsHeard) ?? []) {
      call.wordsHeard += 1;
      speak(words, { language: call.language, volume: call.isOnSpeaker ? 1 : EARPIECE_VOLUME });
    }
  }

  async function initWithToken(token: string) {
    access = readToken(token);
    events.emit('deviceReady', undefined);
  }

  return {
    initWithToken,
    initWithTokenNoCallKit: initWithToken,
    disconnect,

    async connect(parameters) {
      if (!access || current) throw new Error('The voice client is not ready for a call.');
      const { url, ticket } = access;
      const language = parameters.AppLanguage === 'zh-Hant' ? 'zh-HK' : 'en-GB';
      const call: Call = { url, language, isMuted: false, isOnSpeaker: false, wordsHeard: 0, missedPolls: 0 };
      access = undefined;
      current = call;

      try {
        const { callSid, key } = await post<{ callSid: string; key: string }>(`${url}/dial`, { ...parameters, ticket });
        call.key = key;
        if (call !== current) return leave(call);
        events.emit('connectionDidConnect', { callSid });
        setTimeout(() => poll(call), POLL_INTERVAL);
      } catch (error) {
        if (call !== current) return;
        close(call);
        throw error;
      }
    },

    setMuted(isMuted) {
      if (current) current.isMuted = isMuted;
    },
    setSpeakerPhone(isActive) {
      if (current) current.isOnSpeaker = isActive;
    },
  };
}
