import type { Feature } from '#/core/features/feature';
import { DeeplinkTypes } from '#/core/links/linkTypes';

const loadLumenLinks = async () => (await import('./lumen/handleLumenEvent')).handleLumenEvent;

export const rewardsFeature: Feature = {
  name: 'rewards',
  events: async () => (await import('./rewardEvents')).rewardEvents,
  links: {
    [DeeplinkTypes.LumenAccountLinkage]: loadLumenLinks,
    [DeeplinkTypes.LumenHub]: loadLumenLinks,
    [DeeplinkTypes.Zephyr]: async () => (await import('./zephyr/handleZephyrDeepLink')).handleZephyrDeepLink,
  },
};
