import type { PushEvents, PushPayload } from './types';

/** The practice page leaves the last pressed push here, for an app that is still starting. */
const PRESSED_KEY = 'kiv.push.pressed';

function listen(name: string, listener: (data: PushPayload) => unknown) {
  const channel = new BroadcastChannel(name);
  channel.onmessage = ({ data }: MessageEvent<PushPayload>) => listener(data);
  return () => channel.close();
}

/** In the browser a push lies in the practice page's inbox, and is delivered or pressed there. */
export const pushEvents: PushEvents = {
  onMessage: (listener) => listen('kiv.push.received', (data) => listener({ data })),
  onOpened: (listener) =>
    listen('kiv.push.opened', (data) => {
      localStorage.removeItem(PRESSED_KEY);
      listener({ data });
    }),
  getInitialNotification() {
    const pressed = localStorage.getItem(PRESSED_KEY);
    localStorage.removeItem(PRESSED_KEY);
    return pressed ? { data: JSON.parse(pressed) } : undefined;
  },
};
