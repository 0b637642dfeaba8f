import type { NotificationDisplay, ShownNotification } from './types';

const timers = new Map<string, ReturnType<typeof setTimeout>>();

async function showNow({ id, title, body, data }: ShownNotification) {
  if (!('Notification' in window) || (await Notification.requestPermission()) !== 'granted') return;
  const shown = new Notification(title, { body, tag: id });
  shown.onclick = () => {
    window.focus();
    shown.close();
    const presses = new BroadcastChannel('kiv.push.opened');
    presses.postMessage(data ?? {});
    presses.close();
  };
}

/** The browser's own notifications. One that is scheduled shows only if the page is still open by then. */
export const notificationDisplay: NotificationDisplay = {
  createChannel: async () => {},
  async show(notification) {
    const { id, timestamp } = notification;
    if (!timestamp) return showNow(notification);
    clearTimeout(timers.get(id));
    timers.set(
      id,
      setTimeout(() => showNow(notification), timestamp - Date.now()),
    );
  },
  cancelScheduled: async (id) => clearTimeout(timers.get(id)),
};
