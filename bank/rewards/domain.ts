import { CAST } from '../customer/cast.ts';
import { type Customer, currentCustomer } from '../customer/customer.ts';
import type { Domain } from '../frame/domain.ts';
import { membershipsOf } from './memberships.ts';

export const rewards: Domain = {
  name: 'rewards',
  schema: new URL('./schema.graphql', import.meta.url),
  seed({ state }) {
    state.memberships = {
      [CAST.ada.id]: { zephyrId: '1700550100' },
      [CAST.carmen.id]: { zephyrId: '1700550300', kivPlusPlan: 'STANDARD', hasKivPicks: true },
    };
  },
  resolvers: {
    Query: {
      kivPlusInfo(_, __, context) {
        const { kivPlusPlan } = membershipsOf(context.bank, currentCustomer(context).id);
        return kivPlusPlan && { planType: kivPlusPlan };
      },
      mgmCurrentCampaign: (_, __, context) => ({
        isMgmOn: !membershipsOf(context.bank, currentCustomer(context).id).isReferralOff,
      }),
      zephyrMembershipV2(_, __, context) {
        const { zephyrId } = membershipsOf(context.bank, currentCustomer(context).id);
        return zephyrId && { id: zephyrId };
      },
    },
    Customer: {
      isPCLOEnrolled: ({ id }: Customer, _, { bank }) => membershipsOf(bank, id).hasKivPicks ?? false,
    },
  },
  scenarios: [
    {
      name: 'referral-off',
      group: 'Rewards',
      description: 'The referral programme is paused.',
      apply(bank, { id }) {
        bank.state.memberships[id] = { ...membershipsOf(bank, id), isReferralOff: true };
      },
    },
    {
      name: 'kivplus-trial',
      group: 'Rewards',
      description: 'Starts a KivPlus trial.',
      apply(bank, { id }) {
        bank.state.memberships[id] = { ...membershipsOf(bank, id), kivPlusPlan: 'TRIAL' };
      },
    },
  ],
};
