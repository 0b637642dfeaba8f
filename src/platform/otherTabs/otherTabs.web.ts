const LOGOUT = 'kiv.logout';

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
};
