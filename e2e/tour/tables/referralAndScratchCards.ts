/*
 * Visits the referral and scratch card screens, repeating a route with another customer, campaign
 * or prepared scenario to bring out its other states.
 */
import type { Tour } from '../Tour.ts';

const source = 'DashboardDrawer';

export const tour: Tour = [
  { route: 'DiscoverMGMDetailScreen', params: { source } },
  { route: 'DiscoverMGMDetailScreen', name: 'KivPlus, no friends yet', customer: 'carmen', params: { source } },
  {
    route: 'DiscoverMGMDetailScreen',
    name: 'paused',
    params: { source },
    // The customer comes from the setting, so the scenario follows the stop if it is given to
    // someone else.
    prepare: ({ practice, customer }) => practice.scenario(customer, 'referral-off'),
  },
  { route: 'DiscoverMGMSwitchRewardScreen' },
  { route: 'DiscoverScratchCardsScreen', params: {} },
  { route: 'DiscoverScratchCardsScreen', name: 'miles', params: { campaignId: 'scratch-miles' } },
  { route: 'DiscoverScratchCardsScreen', name: 'none', customer: 'ben', params: {} },
  { route: 'ScratchCardsRedeemScreen', params: { campaignId: 'scratch-miles', themeType: 'Generic' } },
  { route: 'ScratchCardsRedeemScreenV2', params: { campaignId: 'scratch-festive', themeType: 'Christmas' } },
];
