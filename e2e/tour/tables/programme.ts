/*
 * Lists tour stops as plain data, each naming a route and, where needed, its params, customer,
 * steps and the route those steps reach. Several routes come back with another customer or further
 * steps, so one screen is visited in more than one state.
 */
import type { Tour } from '../Tour.ts';

/**
 * `as const` keeps the key a literal type; without it the property would widen to string.
 */
const change = { press: 'cards.cvp3.selection.zephyr.name' } as const;

/**
 * Where a route repeats, its first stop goes unnamed and each later one carries a name of its own.
 */
export const tour: Tour = [
  { route: 'CVP3Intro', params: {} },
  { route: 'CVP3DebitIntro', params: {}, steps: [{ press: 'common.cta.next' }, { press: 'common.cta.next' }] },
  { route: 'CVP3Selection', params: {} },
  { route: 'CVP3Selection', name: 'confirmation', params: {}, steps: [change, { press: 'common.cta.continue' }] },
  { route: 'CVP3SpendingReward' },
  {
    route: 'CVP3SpendingReward',
    name: 'spend from credit',
    customer: 'ben',
    steps: [{ press: 'cards.cvp3.spendingReward.detail.credit' }],
    reaches: 'CreditAccountCreationHome',
  },
  { route: 'CVP3SpendingReward', name: 'miles', customer: 'emily' },
  { route: 'CVP3SpendingReward', name: 'no programme', customer: 'grace' },
  { route: 'CardHub', name: 'without a programme', customer: 'grace' },
  { route: 'TieredFoundingMerchant', params: { tierType: 'Limited' } },
  { route: 'CashbackDetail' },
  { route: 'CashbackDetail', name: 'unlocked', customer: 'carmen' },
  { route: 'CashbackDetail', name: 'miles', customer: 'emily' },
  { route: 'CashbackEarning' },
  { route: 'CashRewardsEarning' },
  { route: 'ZephyrEarning', customer: 'emily' },
  { route: 'CashbackSpendingBenefit' },
  { route: 'UnlimitedCashbackIntro' },
  { route: 'KivPlusBenefitScreen' },
  { route: 'KivPlusBenefitScreen', name: 'member', customer: 'carmen', isFlagged: true },
  { route: 'KivPlusWelcome', customer: 'carmen' },
  { route: 'ShareKiv' },
];
