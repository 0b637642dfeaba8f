/** The hosts of this feature's links on the app's scheme. */
export const RewardsDeeplinkTypes = {
  CumulativeSpend: 'cumulative-spend',
  LumenAccountLinkage: 'lumen-account-linkage',
  LumenHub: 'lumen-hub',
  Referral: 'refer-a-friend',
  ScratchCards: 'scratch-cards',
  WelcomeBonus: 'welcome-bonus',
  Zephyr: 'zephyr',
} as const;
