import type { PushMessaging, PushPayload } from './types';

/** In the browser a push lies in the practice page's inbox, and is pressed there. */
export const watchOpenedPushes: PushMessaging['onOpened'] = (listener) => {
  const channel = new BroadcastChannel('kiv.push.opened');
  channel.onmessage = ({ data }: MessageEvent<PushPayload>) => listener(data);
  return () => channel.close();
};
