/*
 * Tours the rewards hub, its campaigns and its card offers. The hub is one route seen in many
 * states: the tab comes from params, the customer changes what there is to show, and a flag
 * scenario brings up the first hub.
 */
import type { Tour } from '../Tour.ts';

/**
 * Shared by the plain stop and the one with purchases, so both show the same offer and differ by
 * customer.
 */
const offer = { offerId: 'pier-seven-coffee' };

export const tour: Tour = [
  { route: 'RewardsHubHome', isFlagged: true },
  { route: 'RewardsHubHome', name: 'large amounts', customer: 'carmen' },
  { route: 'RewardsHubHome', name: 'KivPicks', params: { tab: 'kivPicks' } },
  { route: 'RewardsHubHome', name: 'KivPicks of a member', customer: 'carmen', params: { tab: 'kivPicks' } },
  {
    route: 'RewardsHubHome',
    name: 'first hub',
    prepare: ({ practice, customer }) => practice.scenario(customer, 'flag:reward_hub_v2'),
  },
  {
    route: 'RewardsHubHome',
    name: 'first hub of a KivPicks member',
    customer: 'carmen',
    // The KivPicks stops above open their tab through params; this one gets there by pressing the
    // link, then looks for the pill in the offers list.
    prepare: ({ practice, customer }) => practice.scenario(customer, 'flag:reward_hub_v2'),
    steps: [{ press: 'discover.rewards.hub.link.kivPicks' }, { see: 'discover.rewards.hub.kivPicksOffers.list.pill' }],
  },
  { route: 'CampaignsScreen', isFlagged: true },
  { route: 'CumulativeSpendCampaignDetailScreen', params: { campaignId: 'season-spend' } },
  { route: 'CumulativeSpendCampaignDetailScreen', name: 'joined', params: { campaignId: 'monthly-spend' } },
  { route: 'CumulativeSpendCampaignEnrolled', params: { campaignId: 'season-spend' } },
  { route: 'KivPicksEnrolmentIntro', within: 'KivPicksEnrolmentStack' },
  { route: 'KivPicksEnrolmentTnC', within: 'KivPicksEnrolmentStack' },
  { route: 'MastercardOfferDetailScreen', params: offer },
  { route: 'MastercardOfferDetailScreen', name: 'with purchases', customer: 'carmen', params: offer },
  { route: 'MastercardOfferDetailScreen', name: 'gone', params: { offerId: 'none' } },
];
