import type { PushEvents, PushPayload } from './types';

function listen(name: string, listener: (data: PushPayload) => unknown) {
  const channel = new BroadcastChannel(name);
  channel.onmessage = ({ data }: MessageEvent<PushPayload>) => listener(data);
  return () => channel.close();
}

/** In the browser a push lies in the practice page's inbox, and is delivered or pressed there. */
export const pushEvents: PushEvents = {
  onMessage: (listener) => listen('kiv.push.received', (data) => listener({ data })),
  onOpened: (listener) => listen('kiv.push.opened', (data) => listener({ data })),
  getInitialNotification: () => undefined,
};
