import { TwilioVideoCallState, type VideoCallEvent } from '../types';
import { MISSED_POLLS_UNTIL_DROPPED, POLL_INTERVAL, post, readToken } from './deskLine';

/** What the local bank's support desk shows of itself. */
export type RoomView = { status: 'waiting' | 'answered' | 'ended'; agentName?: string; caption?: string };

type RoomListener = { onEvent: (event: VideoCallEvent) => void; onView: (view: RoomView) => void };

/** One call with the local bank's support desk. Neither sound nor picture leaves the phone. */
export function createRoom({ onEvent, onView }: RoomListener) {
  let line: { url: string; key: string } | undefined;
  let hasLeft = false;
  let isMuted = false;
  let isAnswered = false;
  let missedPolls = 0;

  function leave() {
    hasLeft = true;
    // If this does not arrive, the bank ends the call when it no longer hears from the phone.
    if (line) post(`${line.url}/leave`, { key: line.key }).catch(() => {});
    line = undefined;
  }

  async function poll() {
    if (!line) return;
    const view = await post<RoomView>(`${line.url}/stay`, { key: line.key, isMuted }).catch(() => null);
    if (hasLeft) return;

    missedPolls = view ? 0 : missedPolls + 1;
    if (missedPolls === MISSED_POLLS_UNTIL_DROPPED) return onEvent({ callState: TwilioVideoCallState.Disconnected });
    if (view?.status === 'ended') return onEvent({ callState: TwilioVideoCallState.ParticipantDidDisconnect });

    if (view) onView(view);
    if (view?.status === 'answered' && !isAnswered) {
      isAnswered = true;
      onEvent({ callState: TwilioVideoCallState.ParticipantDidConnect });
    }
    setTimeout(poll, POLL_INTERVAL);
  }

  return {
    async join(token: string): Promise<void> {
      const { url, ticket } = readToken(token);
      const { roomSid, key } = await post<{ roomSid: string; key: string }>(`${url}/join`, { ticket });
      line = { url, key };
      if (hasLeft) return leave();
      onEvent({ callState: TwilioVideoCallState.Connected, roomSid });
      setTimeout(poll, POLL_INTERVAL);
    },
    setMuted(value: boolean) {
      isMuted = value;
    },
    leave,
  };
}

export type Room = ReturnType<typeof createRoom>;
