/** The merchants of limited and of unlimited cashback. */
export const TierType = { Limited: 'Limited', Unlimited: 'Unlimited' } as const;
export type TierType = (typeof TierType)[keyof typeof TierType];
