const LOGOUT = 'kiv.logout';
const OPEN = 'kiv.open';

// Held by each tab that has the app open, until it is closed, reloaded or gone.
void navigator.locks.request(OPEN, { mode: 'shared' }, () => new Promise(() => {}));

export const otherTabs = {
  tellOfLogout() {
    const channel = new BroadcastChannel(LOGOUT);
    channel.postMessage(null);
    channel.close();
  },

  onLogout(listener: () => unknown) {
    const channel = new BroadcastChannel(LOGOUT);
    channel.onmessage = () => listener();
    return () => channel.close();
  },

  async areOpen() {
    const { held = [] } = await navigator.locks.query();
    return held.filter(({ name }) => name === OPEN).length > 1;
  },
};
