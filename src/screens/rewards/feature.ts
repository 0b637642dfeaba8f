import type { Feature } from '#/core/features/feature';
import { invitationCodeReducer } from '#/store/invitationCode/invitationCodeSlice';
import { campaignRoutes } from './campaigns/routes';
import { hubRoutes } from './hub/routes';
import { RewardsDeeplinkTypes } from './RewardsDeeplinkTypes';

const loadLumenLinks = async () => (await import('./lumen/handleLumenEvent')).handleLumenEvent;

export const rewardsFeature: Feature = {
  name: 'rewards',
  routes: { ...campaignRoutes, ...hubRoutes },
  reducers: { invitationCode: invitationCodeReducer },
  events: async () => (await import('./rewardEvents')).rewardEvents,
  links: {
    [RewardsDeeplinkTypes.LumenAccountLinkage]: loadLumenLinks,
    [RewardsDeeplinkTypes.LumenHub]: loadLumenLinks,
    [RewardsDeeplinkTypes.Zephyr]: async () => (await import('./zephyr/handleZephyrDeepLink')).handleZephyrDeepLink,
  },
};
