/*
 * Ties Zephyr miles and Lumen points into the bank as one domain: it seeds some customers'
 * memberships, reacts to purchases and refunds, hands over the miles work that falls due, answers
 * the app's queries and mutations, and offers two failure scenarios. The rules live in the
 * imported modules; the resolvers mostly find the current customer and pass that id on with the
 * bank. Mutations that write go through `once`, which keys the work by customer, operation and
 * request. The modules share `bank.state`, so `seed` has to fill it before a hook or resolver
 * reads it.
 */
import { languageOf } from '../../content/DomainContent.ts';
import { CAST } from '../../customer/cast.ts';
import { currentCustomer } from '../../customer/customer.ts';
import type { Bank } from '../../frame/bank.ts';
import type { Context, Domain } from '../../frame/domain.ts';
import { executeOnce, nothingLeftOf } from '../../frame/executeOnce.ts';
import type { ZephyrMembershipInput } from '../../frame/schema.generated.ts';
import { DAY, later } from '../../frame/time.ts';
import { requireStepUp } from '../../identity/stepUp.ts';
import { milesRequirements } from './leaving.ts';
import { createLumen, creditPoints, findLumenMember, linkedLumenMembershipOf, linkLumen } from './lumen.ts';
import { lumenPosts } from './lumenPosts.ts';
import { notifyPoints } from './notifications.ts';
import { terms } from './terms.ts';
import { texts } from './texts.ts';
import { changeZephyr, describeZephyrMembership, findZephyrRefusal, isLinkedToZephyr, linkZephyr } from './zephyr.ts';
import {
  cardZephyrCampaigns,
  countRefund,
  dueZephyrMiles,
  enrolInZephyrCampaign,
  investmentZephyrCampaigns,
} from './zephyrCampaigns.ts';
import { textsOf, ZEPHYR_CAMPAIGNS } from './zephyrCatalogue.ts';

/** How many days ago she joined, by campaign. */
const JOINED_BY_ADA = {
  'miles-winter-sun': 11,
  'miles-city-break': 60,
  'miles-summer-skies': 180,
  'miles-invest-monthly': 35,
  'miles-invest-always': 50,
};

/** In Hong Kong dollars, newest month first. */
const SPENT_BY_CARMEN = [6240, 8115, 4380, 7760, 5925, 9340, 6610, 3890, 7205, 5480, 8850];

/** What the campaigns of her past have earned her by now. */
function creditPastMiles(bank: Bank): void {
  const now = bank.clock.now().toISOString();
  // Reads the due work afresh on each call, because the loop below has to see what the last pass
  // has settled.
  const overdue = () => [...dueZephyrMiles(bank)].filter(({ at }) => at <= now);
  // Ends only when nothing dated up to `now` is left, so a `run` must take its own entry out of
  // what `dueZephyrMiles` yields, or this would loop for good.
  for (let work = overdue(); work.length > 0; work = overdue()) {
    for (const { at, run } of work) bank.clock.at(at, run);
  }
}

/**
 * Finds the customer first, so that the same request id from two customers makes two separate
 * keys. `then?: never` makes the type checker reject a `work` that returns a promise: the work has
 * to finish synchronously.
 */
function once<Answer extends object>(
  { bank, requestId, ...context }: Context,
  operation: string,
  work: (customerId: string) => Answer & { then?: never },
): Answer {
  const customerId = currentCustomer({ bank, requestId, ...context }).id;
  return executeOnce(bank, { customerId, operation, requestId }, () => work(customerId));
}

/**
 * Creating and updating share this path and differ only in `save`. The state is compared with the
 * input twice: before saving, so that a repeat writes nothing, and again after `once`, so that
 * success is reported only while the membership still holds what was asked for.
 */
function saveZephyr(context: Context, operation: string, input: ZephyrMembershipInput, save: typeof linkZephyr) {
  const { bank, requestId } = context;
  // Another phone may have saved the same: that uses up none of the year’s changes.
  const saved = once(context, operation, (id) =>
    isLinkedToZephyr(bank, id, input) ? { createdAt: bank.clock.now().toISOString() } : save(bank, id, input),
  );
  // Or it has changed this one since.
  if (!isLinkedToZephyr(bank, currentCustomer(context).id, input)) throw nothingLeftOf(requestId);
  return saved;
}

export const partnerMemberships: Domain = {
  name: 'partnerMemberships',
  schema: new URL('./schema.graphql', import.meta.url),
  texts,
  content: { documentSections: terms, posts: lumenPosts },
  // The order counts. Enrolments are set before `creditPastMiles` works through what is due, and
  // Lumen's members before the purchases at the end, since `creditPoints` looks up the member.
  seed(bank) {
    const { state, clock } = bank;
    const ago = (days: number) => later(clock.now(), -days * DAY);
    // Ada linked 240 days ago and has changed once since, so she has one of her two changes left.
    // Carmen linked 500 days ago and is in her second year, with both changes unused.
    state.zephyrMemberships = {
      [CAST.ada.id]: {
        membershipNumber: '1700550100',
        familyName: 'Chan',
        givenName: 'Ada',
        linkedAt: ago(240),
        changedAt: [ago(60)],
      },
      [CAST.carmen.id]: {
        membershipNumber: '1700550300',
        familyName: 'Lee',
        givenName: 'Carmen',
        linkedAt: ago(500),
        changedAt: [],
      },
    };
    state.zephyrCampaigns = {
      openedOn: clock.today(),
      enrolments: Object.entries(JOINED_BY_ADA).map(([campaignId, daysAgo]) => ({
        customerId: CAST.ada.id,
        campaignId,
        joinedAt: ago(daysAgo),
        credited: {},
      })),
      failsFor: [],
    };
    creditPastMiles(bank);
    // Only Carmen has `linkedAt`. Ada and Grace are known to Lumen but not linked: they can be
    // found, yet their purchases earn no points until they link.
    state.lumenMembers = {
      [CAST.ada.id]: { membershipId: '880100127' },
      [CAST.carmen.id]: { membershipId: '880100342', linkedAt: ago(500) },
      [CAST.grace.id]: { membershipId: '880100385' },
    };
    state.lumenRefuses = [];
    // The index is the age in months: entry 0 falls 2 days ago and entry 10 falls 10 × 30 + 2 =
    // 302 days ago, well after Carmen's linking. The newest, 6240 HKD, is worth 6240 / 5 = 1248
    // points.
    for (const [monthsAgo, spent] of SPENT_BY_CARMEN.entries()) {
      const purchase = { id: `lumen-${monthsAgo}`, customerId: CAST.carmen.id, amount: spent };
      // These purchases carry no timestamp, so `creditPoints` falls back on the bank's clock;
      // running it through `clock.at` ties each credit to its own day.
      clock.at(ago(30 * monthsAgo + 2), () => creditPoints(bank, purchase));
    }
  },
  dueWork: dueZephyrMiles,
  closure: {
    requirements: milesRequirements,
    close({ state: { zephyrCampaigns } }, leaving) {
      zephyrCampaigns.enrolments = zephyrCampaigns.enrolments.filter(({ customerId }) => customerId !== leaving);
    },
  },
  onPurchase(bank, purchase) {
    // Undefined when the customer had no linked membership at the time of the purchase, and then
    // no notification goes out.
    const earned = creditPoints(bank, purchase);
    if (earned) notifyPoints(bank, purchase.customerId, earned.amount, earned.originalId);
  },
  onRefund: countRefund,
  resolvers: {
    Query: {
      zephyrMembershipV2: (_, __, context) => describeZephyrMembership(context.bank, currentCustomer(context).id),
      zephyrCampaignsV2: (_, { filter }, context) =>
        cardZephyrCampaigns(context.bank, currentCustomer(context).id, filter?.showEnrolled),
      zephyrInvestmentCampaigns: (_, { filter }, context) =>
        investmentZephyrCampaigns(context.bank, currentCustomer(context).id, filter?.showEnrolled),
      zephyrProgressContent(_, { boundedContext, campaignIds, locale }, { origin }) {
        const language = languageOf(locale);
        // A campaign with a `type` belongs to investments, one without to cards. The result
        // follows the order of the catalogue, not that of `campaignIds`, and an id that is unknown
        // or of the other context is left out without an error.
        return ZEPHYR_CAMPAIGNS.filter(
          ({ id, type }) => campaignIds.includes(id) && boundedContext === (type ? 'investments' : 'cards'),
        ).map((campaign) => {
          const { id, picture, cover, title, description } = campaign;
          // Reduces each bilingual wording to the one language asked for: `title: { en, zh }`
          // becomes the pair `title` and its English or Chinese string, ready to be spread into
          // the answer.
          const written = Object.entries({ title, description, ...textsOf(campaign) }).map(([key, wording]) => [
            key,
            wording[language],
          ]);
          return {
            campaignId: id,
            imageUrl: origin + cover,
            thumbnailUrl: `${origin}/pictures/${picture}.png?w=168`,
            ...Object.fromEntries(written),
          };
        });
      },
      linkedLumenMembership: (_, __, context) => linkedLumenMembershipOf(context.bank, currentCustomer(context).id),
      findLumenMembership: (_, __, context) => findLumenMember(context.bank, currentCustomer(context).id),
    },
    Mutation: {
      validateZephyrMembership(_, { input }, context) {
        // A trial run that writes nothing and uses up no change. It doesn't look at whether the
        // customer should create or update; `check` does that when the membership is saved.
        const errorCode = findZephyrRefusal(context.bank, currentCustomer(context).id, input);
        return { status: errorCode ? 'REFUSED' : 'OK', errorCode };
      },
      createZephyrMembership: (_, { input }, context) =>
        saveZephyr(context, 'createZephyrMembership', input, linkZephyr),
      updateZephyrMembership: (_, { input }, context) =>
        saveZephyr(context, 'updateZephyrMembership', input, (bank, id) =>
          changeZephyr(bank, id, input, (summary) =>
            requireStepUp(context, { userAction: 'profile_update', input, summary }),
          ),
        ),
      enrolZephyrCampaign(_, { campaignId }, context) {
        // The answer of `once` is dropped. What goes back is read from the campaigns afterwards,
        // as they stand now, and a list that lacks the campaign leaves its field undefined.
        once(context, 'enrolZephyrCampaign', (id) => enrolInZephyrCampaign(context.bank, id, campaignId));
        const { id } = currentCustomer(context);
        const isJoined = (campaign: { campaignId: string }) => campaign.campaignId === campaignId;
        return {
          campaignId,
          cardCampaign: cardZephyrCampaigns(context.bank, id, true).find(isJoined),
          investmentCampaign: investmentZephyrCampaigns(context.bank, id, true).find(isJoined),
        };
      },
      linkLumenMembership: (_, __, context) =>
        once(context, 'linkLumenMembership', (id) => linkLumen(context.bank, id)),
      createLumenMembership: (_, __, context) =>
        once(context, 'createLumenMembership', (id) => createLumen(context.bank, id)),
    },
  },
  scenarios: [
    {
      name: 'enrolment-fails',
      group: 'Rewards',
      description: 'The next enrolment in a miles campaign fails.',
      // `void` discards the new length that `push` returns.
      apply: ({ state }, { id }) => void state.zephyrCampaigns.failsFor.push(id),
    },
    {
      name: 'lumen-refused',
      group: 'Rewards',
      description: 'Lumen neither links nor creates a membership.',
      // `checkIsWelcome` only looks the id up, so a refused request doesn't use the refusal up and
      // the next one is refused too.
      apply: ({ state }, { id }) => void state.lumenRefuses.push(id),
    },
  ],
};
