import type { Tour } from '../Tour.ts';

export const tour: Tour = [
  { route: 'RewardsHubHome' },
  { route: 'RewardsHubHome', name: 'large amounts', customer: 'carmen' },
  {
    route: 'RewardsHubHome',
    name: 'first hub',
    prepare: ({ practice, customer }) => practice.scenario(customer, 'flag:reward_hub_v2'),
  },
];
