const LOGOUT = 'kiv.logout';
const OPEN = 'kiv.open';

/** Held by each tab that has the app open, until it is closed, reloaded or left. */
const holdOpen = () => navigator.locks.request(OPEN, { mode: 'shared' }, () => new Promise(() => {})).catch(() => {});
void holdOpen();
window.addEventListener('pageshow', ({ persisted }) => persisted && void holdOpen());

export const otherTabs = {
  tellOfLogout() {
    const channel = new BroadcastChannel(LOGOUT);
    channel.postMessage(null);
    channel.close();
    try {
      localStorage.setItem(LOGOUT, String(Date.now()));
    } catch {
      // The browser's storage is full. Open tabs have heard it.
    }
  },

  onLogout(listener: () => unknown) {
    const channel = new BroadcastChannel(LOGOUT);
    channel.onmessage = () => listener();

    // A page that was left for another site is kept for "Back", and Safari tells it nothing meanwhile.
    const listening = new AbortController();
    const { signal } = listening;
    let lastHeard: string | null = null;
    const leave = () => {
      lastHeard = localStorage.getItem(LOGOUT);
    };
    const comeBack = ({ persisted }: PageTransitionEvent) => {
      if (persisted && localStorage.getItem(LOGOUT) !== lastHeard) listener();
    };
    window.addEventListener('pagehide', leave, { signal });
    window.addEventListener('pageshow', comeBack, { signal });

    return () => {
      channel.close();
      listening.abort();
    };
  },

  async areOpen() {
    const { held = [] } = await navigator.locks.query();
    return held.filter(({ name }) => name === OPEN).length > 1;
  },
};
