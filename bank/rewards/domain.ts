import { CAST } from '../customer/cast.ts';
import { currentCustomer } from '../customer/customer.ts';
import type { Domain } from '../frame/domain.ts';
import { cumulativeSpendCampaigns, MONTHLY_SPEND_CAMPAIGN } from './campaigns.ts';
import { membershipsOf } from './memberships.ts';

export const rewards: Domain = {
  name: 'rewards',
  schema: new URL('./schema.graphql', import.meta.url),
  seed({ state }) {
    state.memberships = {
      [CAST.ada.id]: { programme: 'CASHBACK', campaignIds: [MONTHLY_SPEND_CAMPAIGN] },
      [CAST.ben.id]: { programme: 'ZEPHYR' },
      [CAST.carmen.id]: { kivPlusPlan: 'KIV_PLUS', hasKivPicks: true, programme: 'CASHBACK' },
      [CAST.daniel.id]: { programme: 'CASHBACK' },
      [CAST.emily.id]: { programme: 'ZEPHYR' },
      [CAST.frankie.id]: { programme: 'CASHBACK' },
    };
  },
  resolvers: {
    Query: {
      cumulativeSpendCampaignsWithProgress: (_, { filter }, context) =>
        cumulativeSpendCampaigns(context.bank, currentCustomer(context).id, filter?.enrolled),
    },
    Customer: {
      isPCLOEnrolled: ({ id }, _, { bank }) => membershipsOf(bank, id).hasKivPicks ?? false,
    },
  },
};
