/*
 * Connects the welcome bonus to the rest of the bank: its post, its seeded state, its query, its
 * campaign entry and its payment when due. The calculations are in bonus.ts; what is decided here
 * is who counts as already paid, at the start and when an account is closed.
 */
import { artwork } from '../../content/artwork/artwork.ts';
import { currentCustomer } from '../../customer/customer.ts';
import type { Domain, Scenario } from '../../frame/domain.ts';
import { DAY, later } from '../../frame/time.ts';
import { dueBonuses, unpaidBonusOf, WELCOME_BONUS, welcomeBonusOf } from './bonus.ts';

const CAMPAIGN = 'welcome-bonus';

/** Makes anybody new again, under an earlier form of the promotion. */
const joinedUnder = (edition: number): Scenario => ({
  name: `welcome-bonus-${edition}`,
  group: 'Rewards',
  description: `Joined 20 days ago, under form ${edition} of the new customers’ bonus.`,
  // Leaves 70 of the 90 days. The customer must also come off the paid list, or the new period
  // would end without a bonus.
  apply(bank, customer) {
    customer.onboardedAt = later(bank.clock.now(), -20 * DAY);
    bank.state.welcomeBonuses.editions[customer.id] = edition;
    bank.state.welcomeBonuses.paidTo = bank.state.welcomeBonuses.paidTo.filter((id) => id !== customer.id);
  },
});

/**
 * The 2% in the post is written by hand, unlike the days, and matches the current edition's rates:
 * 1% and twice 0.5%. Whoever changes those must change it too.
 */
export const welcomeBonus: Domain = {
  name: 'welcomeBonus',
  schema: new URL('./schema.graphql', import.meta.url),
  content: {
    posts: [
      {
        slug: CAMPAIGN,
        title: { en: 'Your welcome bonus', zh: '你的迎新利息' },
        subtitle: {
          en: `Up to 2% a year extra in your first ${WELCOME_BONUS.days} days`,
          zh: `首 ${WELCOME_BONUS.days} 日享高達 2% 額外年利率`,
        },
        cover: artwork('savings', 'jade'),
        postType: 'Personalised',
        order: 1,
        deeplinkUrl: CAMPAIGN,
      },
    ],
  },
  seed({ state, clock }) {
    // Customers whose days were over before the bank began count as paid, or the first due work
    // would credit them an old bonus.
    const hasEnded = ({ onboardedAt }: { onboardedAt: string | null }) =>
      onboardedAt !== null && onboardedAt < later(clock.now(), -WELCOME_BONUS.days * DAY);
    state.welcomeBonuses = {
      editions: {},
      paidTo: Object.values(state.customers)
        .filter(hasEnded)
        .map(({ id }) => id),
    };
  },
  closure: {
    unpaidRewards: unpaidBonusOf,
    // Stops the later payment. The unpaid amount has to be read before this, as afterwards there
    // is none.
    close: ({ state }, customerId) => void state.welcomeBonuses.paidTo.push(customerId),
  },
  dueWork: dueBonuses,
  eligibleCampaigns(bank, customer) {
    const bonus = welcomeBonusOf(bank, customer);
    if (!bonus) return [];
    return [
      {
        campaignId: CAMPAIGN,
        boundedContext: 'MARKETING',
        enrolmentStatus: 'ENROLLED',
        enrolmentStartDate: bonus.startsAt,
        enrolmentEndDate: bonus.endsAt,
      },
    ];
  },
  resolvers: {
    Query: { welcomeBonus: (_, __, context) => welcomeBonusOf(context.bank, currentCustomer(context)) },
  },
  scenarios: [joinedUnder(1), joinedUnder(2)],
};
