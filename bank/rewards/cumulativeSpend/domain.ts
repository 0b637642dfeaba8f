/*
 * Connects the spend campaigns to the bank: their posts, a seeded enrolment, the hooks for
 * purchases and refunds, and the queries for progress and texts. The counting and paying are left
 * to progress.ts; the code here chooses which campaigns to list and gives the results their shape.
 */
import { languageOf } from '../../content/DomainContent.ts';
import { CAST } from '../../customer/cast.ts';
import { currentCustomer } from '../../customer/customer.ts';
import type { Domain } from '../../frame/domain.ts';
import { DAY, later } from '../../frame/time.ts';
import { postOf, progressTextsOf, SPEND_CAMPAIGNS } from './catalogue.ts';
import { countPurchase, countRefund, enrolmentIn, isRunning, progressOf, promoCampaignOf } from './progress.ts';

export const cumulativeSpend: Domain = {
  name: 'cumulativeSpend',
  schema: new URL('./schema.graphql', import.meta.url),
  content: { posts: SPEND_CAMPAIGNS.map(postOf) },
  seed({ state, clock }) {
    // Short of every target: what is in the history has paid nothing.
    const joinedAt = later(clock.now(), -2 * DAY);
    // openedOn is day 0 for the days of all spend campaigns. The seeded customer joined two days
    // earlier, which is within the season of 'monthly-spend', as that began on day -12.
    state.cumulativeSpend = {
      openedOn: clock.today(),
      enrolments: [{ customerId: CAST.ada.id, campaignId: 'monthly-spend', joinedAt, rewardedAt: {} }],
    };
  },
  onPurchase: countPurchase,
  onRefund: countRefund,
  // Lists just the campaigns that are running now, joined or not, unlike the query below, which
  // doesn't check the season.
  eligibleCampaigns: (bank, { id }) =>
    SPEND_CAMPAIGNS.filter((campaign) => isRunning(bank, campaign)).map((campaign) => {
      const { campaignStartsAt, campaignEndsAt } = promoCampaignOf(bank, campaign);
      return {
        campaignId: campaign.id,
        boundedContext: 'CUMULATIVE_SPEND',
        enrolmentStatus: enrolmentIn(bank, id, campaign.id) ? 'ENROLLED' : 'OPEN',
        enrolmentStartDate: campaignStartsAt,
        enrolmentEndDate: campaignEndsAt,
      };
    }),
  resolvers: {
    Query: {
      cumulativeSpendCampaignsWithProgress(_, { filter }, context) {
        const { bank } = context;
        const { id: customerId } = currentCustomer(context);
        return SPEND_CAMPAIGNS.flatMap((campaign) => {
          const enrolment = enrolmentIn(bank, customerId, campaign.id);
          // Without a filter, the enrolment is compared with itself and every campaign stays. With
          // enrolled true, just the joined ones stay, and with false, just the others.
          if ((filter?.enrolled ?? Boolean(enrolment)) !== Boolean(enrolment)) return [];
          // A campaign that the customer hasn't joined comes without progress.
          return {
            promoCampaign: promoCampaignOf(bank, campaign),
            promoCampaignCustomerProgress: enrolment && progressOf(bank, campaign, enrolment),
          };
        });
      },
      cumulativeSpendTexts: (_, { locale }) =>
        SPEND_CAMPAIGNS.flatMap((campaign) =>
          Object.entries(progressTextsOf(campaign)).map(([key, wording]) => ({
            key,
            text: wording[languageOf(locale)],
          })),
        ),
    },
  },
};
