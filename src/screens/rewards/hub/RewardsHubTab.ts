/**
 * Names the hub's tabs, in the order the tab bar shows them.
 */
export const RewardsHubTab = { overview: 'overview', kivPicks: 'kivPicks' } as const;
export type RewardsHubTab = (typeof RewardsHubTab)[keyof typeof RewardsHubTab];
