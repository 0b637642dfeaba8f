/*
 * Lists stops for the two membership programmes, Zephyr and Lumen: entry, account input, campaigns
 * and account linking. Members and non-members are shown by switching the customer, and campaign
 * states by switching the campaignId.
 */
import type { Tour } from '../Tour.ts';

/**
 * The 'wrong entries' stop presses next without filling anything, so the family name error is what
 * it waits for. Campaign 'miles-first-flight' backs both the enrolled screen and the 'to join'
 * detail, and 'c1' is there to show a campaign that is not known.
 */
export const tour: Tour = [
  { route: 'ZephyrEntry' },
  { route: 'ZephyrEntry', name: 'without credit', customer: 'ben' },
  { route: 'ZephyrEntry', name: 'not a member', customer: 'emily' },
  { route: 'ZephyrAddAccountForCampaignEnrollScreen', customer: 'emily', params: {} },
  { route: 'ZephyrAccountInputScreen', name: 'edit', params: { inputType: 'edit' } },
  {
    route: 'ZephyrAccountInputScreen',
    name: 'wrong entries',
    customer: 'emily',
    params: { inputType: 'add' },
    steps: [{ press: 'common.cta.next' }, { see: 'cards.zephyr.input.familyName.error' }],
  },
  { route: 'ZephyrPostOnboardingStack', reaches: 'ZephyrAddAccountForPostOnboardScreen', customer: 'emily' },
  { route: 'ZephyrTnCScreen', params: { inputType: 'add' } },
  { route: 'ZephyrCampaignEnrolledScreen', params: { campaignId: 'miles-first-flight' } },
  { route: 'ZephyrCashbackCampaignDetailScreen', params: { campaignId: 'miles-winter-sun' } },
  { route: 'ZephyrCashbackCampaignDetailScreen', name: 'to join', params: { campaignId: 'miles-first-flight' } },
  { route: 'ZephyrCashbackCampaignDetailScreen', name: 'unknown', params: { campaignId: 'c1' } },
  { route: 'ZephyrInvestmentCampaignDetailScreen', params: { campaignId: 'miles-invest-monthly' } },
  { route: 'LumenEntry', customer: 'carmen' },
  { route: 'LumenEntry', name: 'not a member' },
  { route: 'LumenOfferDetail', params: { slug: 'lumen-coffee-break' } },
  { route: 'LumenAccountLinkage' },
  {
    route: 'LumenAccountLinkage',
    name: 'authorization',
    steps: [{ press: 'common.cta.continue' }, { see: 'cards.lumen.customerInfo.email' }],
  },
];
