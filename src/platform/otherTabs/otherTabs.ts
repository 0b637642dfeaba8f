/** The app's other tabs in the same browser. A phone has none. */
export const otherTabs = {
  tellOfLogout() {},
  onLogout: (_listener: () => unknown) => () => {},
  areOpen: async () => false,
};
