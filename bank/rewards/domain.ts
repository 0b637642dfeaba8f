import { CAST } from '../customer/cast.ts';
import { currentCustomer } from '../customer/customer.ts';
import type { Domain } from '../frame/domain.ts';
import { addMonths, firstOfMonth, startOfDay } from '../frame/time.ts';
import { cumulativeSpendCampaigns, MONTHLY_SPEND_CAMPAIGN } from './campaigns.ts';
import { membershipsOf } from './memberships.ts';
import { unlimitedCashbackInfo } from './unlimitedCashback.ts';

export const rewards: Domain = {
  name: 'rewards',
  schema: new URL('./schema.graphql', import.meta.url),
  seed({ state, clock }) {
    state.memberships = {
      [CAST.ada.id]: { programme: 'CASHBACK', campaignIds: [MONTHLY_SPEND_CAMPAIGN] },
      [CAST.ben.id]: { programme: 'ZEPHYR', freeSelectionUntil: startOfDay(addMonths(firstOfMonth(clock.today()), 1)) },
      [CAST.carmen.id]: { kivPlusPlan: 'STANDARD', hasKivPicks: true, programme: 'CASHBACK' },
    };
  },
  resolvers: {
    Query: {
      kivPlusInfo(_, __, context) {
        const { kivPlusPlan } = membershipsOf(context.bank, currentCustomer(context).id);
        return kivPlusPlan && { planType: kivPlusPlan };
      },
      cvpProgramData(_, __, context) {
        const { programme, freeSelectionUntil } = membershipsOf(context.bank, currentCustomer(context).id);
        return { customerCvpProgramType: programme, freeProgramSelectionUntilDate: freeSelectionUntil };
      },
      unlimitedCashbackInfo: (_, __, context) => unlimitedCashbackInfo(context.bank, currentCustomer(context).id),
      cumulativeSpendCampaignsWithProgress: (_, { filter }, context) =>
        cumulativeSpendCampaigns(context.bank, currentCustomer(context).id, filter?.enrolled),
    },
    Customer: {
      isPCLOEnrolled: ({ id }, _, { bank }) => membershipsOf(bank, id).hasKivPicks ?? false,
    },
  },
  scenarios: [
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
