import type { Tour } from '../Tour.ts';

export const tour: Tour = [
  { route: 'CampaignProgressScreen' },
  { route: 'CampaignProgressScreen', name: 'ended', steps: [{ press: 'discover.rewards.hub.progress.completed' }] },
  { route: 'CampaignProgressScreen', name: 'nothing joined', customer: 'frankie' },
  { route: 'JoinByCodeScreen' },
  {
    route: 'JoinByCodeScreen',
    name: 'wrong code',
    steps: [{ fill: 'rewards.joinByCode.label', with: 'NOSUCHCODE' }, { press: 'rewards.joinByCode.join' }],
  },
  {
    route: 'JoinByCodeScreen',
    name: 'joined',
    steps: [{ fill: 'rewards.joinByCode.label', with: 'LEARN' }, { press: 'rewards.joinByCode.join' }],
    reaches: 'CampaignRegistrationSuccess',
  },
  { route: 'CampaignRegistrationSuccess' },
  { route: 'MGMCampaignsScreen' },
  { route: 'PostOnboardCampaignsScreen', params: { groupId: 'everyday' } },
  {
    route: 'GroupedCampaignsScreen',
    params: {
      title: 'Pick your everyday reward',
      campaigns: [
        {
          id: 'everyday-rides',
          slug: 'everyday-rides',
          title: 'Getting around',
          subTitle: 'Spend 800 HKD on trams, trains and taxis, and get 50 HKD back',
          category: '',
          productCategories: [],
          coverImage: {},
          enrolmentStatus: 'noQuota',
          invitationCodesToRegister: [],
          group: 'everyday',
          enrolmentEndDate: '2027-03-31T15:59:59.999Z',
        },
      ],
    },
  },
  { route: 'WelcomeBonus', customer: 'ben' },
  {
    route: 'WelcomeBonus',
    name: 'first form',
    customer: 'daniel',
    prepare: ({ practice, customer }) => practice.scenario(customer, 'welcome-bonus-1'),
  },
  {
    route: 'WelcomeBonus',
    name: 'second form',
    customer: 'daniel',
    prepare: ({ practice, customer }) => practice.scenario(customer, 'welcome-bonus-2'),
  },
  { route: 'WelcomeBonus', name: 'no longer new' },
];
