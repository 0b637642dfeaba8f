import type { Feature } from '#/core/features/feature';

const load = () => import('./pushHandlers');

export const rewardPushes: Feature['push'] = {
  CVP_BALANCE_UPDATE: async () => (await load()).cvpBalanceUpdateHandler,
  KIV_PLUS_ENDED: async () => (await load()).kivPlusEndedPushHandler,
  ZEPHYR_LANDING: async () => (await load()).zephyrLandingPushHandler,
  ZEPHYR_TRANSACTION: async () => (await load()).zephyrTransactionPushHandler,
  ZEPHYR_CAMPAIGN: async () => (await load()).zephyrCampaignPushHandler,
  LUMEN_POINT_CREDIT: async () => (await load()).lumenPointCreditPushHandler,
  SCRATCH_CARD: async () => (await load()).scratchCardPushHandler,
  SCRATCH_CARD_V2: async () => (await load()).scratchCardV2PushHandler,
  MGM_REFEREE_ONBOARD: async () => (await load()).mgmRefereeOnboardHandler,
};
