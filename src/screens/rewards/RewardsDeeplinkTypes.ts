/** The hosts of this feature's links on the app's scheme. */
export const RewardsDeeplinkTypes = {
  LumenAccountLinkage: 'lumen-account-linkage',
  LumenHub: 'lumen-hub',
  Zephyr: 'zephyr',
} as const;
