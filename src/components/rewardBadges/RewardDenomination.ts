/** What a step of a campaign pays. */
export const RewardDenomination = {
  hkd: 'hkd',
  miles: 'miles',
  coupon: 'coupon',
  scratchCard: 'scratchCard',
} as const;
export type RewardDenomination = keyof typeof RewardDenomination;

export const ThumbnailType = { DEFAULT: 'DEFAULT', LARGE: 'LARGE', SMALL: 'SMALL' } as const;
export type ThumbnailType = keyof typeof ThumbnailType;
