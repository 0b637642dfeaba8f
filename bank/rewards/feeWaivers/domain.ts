/*
 * Keeps the fee waiver campaigns and the fees already waived in the bank's state, and lets
 * customers list and join the campaigns. Joining stores a moment under the customer's id, and
 * purchases, refunds and due work go to the functions in `refunds.ts`. The same queries and the
 * mutation also answer for spend campaigns and programme campaigns, which are kept elsewhere.
 */
import { CAST } from '../../customer/cast.ts';
import { currentCustomer } from '../../customer/customer.ts';
import { forbidden } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import type { Domain } from '../../frame/domain.ts';
import { addDays, endOfDay, startOfDay } from '../../frame/time.ts';
import { spendCampaignOf } from '../cumulativeSpend/catalogue.ts';
import { enrol, findPromoCampaign } from '../cumulativeSpend/progress.ts';
import { PROGRAMME_CAMPAIGNS } from '../programme/domain.ts';
import { FEE_WAIVERS, postOf } from './campaigns.ts';
import {
  type Campaign,
  canBringFeesBack,
  countPurchase,
  countRefund,
  dueRefunds,
  feesDueBack,
  type WaivedFee,
} from './refunds.ts';

declare module '../../frame/domain.ts' {
  interface BankState {
    feeWaivers: Campaign[];
    waivedFees: WaivedFee[];
  }
}

/**
 * Counts both the first and the last day: with 12 days left, a campaign runs from 32 days before
 * today to 12 days after it.
 */
const DAYS_OF_A_CAMPAIGN = 45;

const findCampaign = (bank: Bank, campaignId: string) => bank.state.feeWaivers.find(({ id }) => id === campaignId);
/**
 * The end is the close of the last day, so a campaign with 0 days left can still be joined today.
 */
const hasEnded = (bank: Bank, { campaignEndsAt }: { campaignEndsAt: string }) =>
  Date.parse(campaignEndsAt) < bank.clock.now().getTime();

export const feeWaivers: Domain = {
  name: 'feeWaivers',
  schema: new URL('./schema.graphql', import.meta.url),
  content: { posts: FEE_WAIVERS.map(postOf) },
  seed({ state, clock }) {
    state.waivedFees = [];
    // `joinedAt` maps customer ids to the moment of joining; at first only Ada has joined, and
    // only the campaign on cash. A campaign that ended before the seed starts out settled.
    state.feeWaivers = FEE_WAIVERS.map(({ id, daysLeft }) => ({
      id,
      campaignStartsAt: startOfDay(addDays(clock.today(), daysLeft + 1 - DAYS_OF_A_CAMPAIGN)),
      campaignEndsAt: endOfDay(addDays(clock.today(), daysLeft)),
      joinedAt: Object.fromEntries(id === 'waiver-cash' ? [[CAST.ada.id, clock.now().toISOString()]] : []),
      isSettled: daysLeft < 0,
    }));
  },
  closure: {
    unpaidRewards: feesDueBack,
    close({ state }, customerId) {
      for (const { joinedAt } of state.feeWaivers) delete joinedAt[customerId];
      state.waivedFees = state.waivedFees.filter((waived) => waived.customerId !== customerId);
    },
  },
  onPurchase: countPurchase,
  onRefund: countRefund,
  dueWork: dueRefunds,
  resolvers: {
    Query: {
      // A fee waiver is looked for first, so it would win over a spend campaign of the same id.
      getPromoCampaignById: (_, { campaignId }, { bank }) =>
        findCampaign(bank, campaignId) ?? findPromoCampaign(bank, campaignId),
      getCustomerRewardCampaigns(_, { filter }, context) {
        const { id } = currentCustomer(context);
        // These come back as bare ids, and the filters on enrolment and activity are not applied
        // to them.
        if (filter.campaignType === 'CVP') return PROGRAMME_CAMPAIGNS.map((campaignId) => ({ id: campaignId }));
        return context.bank.state.feeWaivers.filter((campaign) => {
          const isEnrolled = id in campaign.joinedAt;
          // Without `filter.enrolled`, `isEnrolled` is compared with itself and both kinds pass.
          // Campaigns that the customer has joined stay listed even if no fee can come back;
          // others must be able to bring one back.
          return (
            (filter.enrolled ?? isEnrolled) === isEnrolled &&
            !(filter.activeOnly && hasEnded(context.bank, campaign)) &&
            (isEnrolled || canBringFeesBack(context.bank, campaign, id))
          );
        });
      },
    },
    Mutation: {
      enrollPromoCampaign(_, { campaignId }, context) {
        const { id } = currentCustomer(context);
        const spendCampaign = spendCampaignOf(campaignId);
        if (spendCampaign) return enrol(context.bank, id, spendCampaign);

        const campaign = findCampaign(context.bank, campaignId);
        // Comes before the check of the end, so whoever has joined gets the campaign even after it
        // is over. Joining twice keeps the first moment, and with it the purchases counted since.
        if (campaign?.joinedAt[id]) return campaign;
        if (!campaign || hasEnded(context.bank, campaign)) throw forbidden('campaign');
        campaign.joinedAt[id] = context.bank.clock.now().toISOString();
        return campaign;
      },
    },
  },
};
