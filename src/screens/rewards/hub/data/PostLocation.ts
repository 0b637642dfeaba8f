/** Where the content service places posts in the reward areas, as it names the places. */
export const PostLocation = {
  BANK_OFFERS: 'bank offers',
  KIV_PICKS: 'kiv picks',
  ZEPHYR_HUB: 'zephyr hub',
  KIV_PLUS_HUB: 'kiv+ hub',
  LUMEN_HUB: 'lumen hub',
} as const;
export type PostLocation = (typeof PostLocation)[keyof typeof PostLocation];
