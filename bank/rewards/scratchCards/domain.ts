/*
 * Connects scratch cards to the rest of the bank: starting data, promotional posts, purchase and
 * refund hooks, reminders, account closure and the GraphQL resolvers. The rules themselves stay in
 * the campaign and card modules, and the resolvers mostly pick a campaign and shape the answer.
 * Posts are built once from the campaign list when the module loads, while the resolvers read
 * cards from the bank's state at each request.
 */
import { artwork } from '../../content/artwork/artwork.ts';
import type { Wording } from '../../content/DomainContent.ts';
import { grouped } from '../../content/figures.ts';
import type { Post } from '../../content/posts/Post.ts';
import { CAST } from '../../customer/cast.ts';
import { currentCustomer } from '../../customer/customer.ts';
import type { Bank } from '../../frame/bank.ts';
import type { Domain } from '../../frame/domain.ts';
import { executeOnce } from '../../frame/executeOnce.ts';
import { lastMomentOf } from '../../frame/seasons.ts';
import { enrolledAt, periodOf, redemptionEndOf, restOf, SCRATCH_CAMPAIGNS, type ScratchCampaign } from './campaigns.ts';
import {
  campaignById,
  cardsOf,
  deal,
  dealForPurchase,
  dueReminders,
  givesCards,
  mainCampaignOf,
  openCampaignsOf,
  prizesLeft,
  scratch,
  takeBackCards,
} from './cards.ts';

/**
 * Taken by position, so a campaign put in front of these two would give the seeded cards to the
 * wrong ones.
 */
const [MILES, FESTIVE] = SCRATCH_CAMPAIGNS;

/** How many cards a customer has received, and how many of them are scratched. */
const SEEDED = [
  [MILES, 'ada', 3, 2],
  [MILES, 'carmen', 5, 3],
  [FESTIVE, 'ada', 7, 4],
] as const;

function seed(bank: Bank) {
  // Has to come before the loop, together with the empty list: deal works out the campaign's
  // period from this day and counts the cards already there.
  bank.state.scratchCardsSince = bank.clock.today();
  bank.state.scratchCards = [];
  for (const [campaign, name, received, scratched] of SEEDED) {
    if (!campaign) continue;
    for (let index = 0; index < received; index += 1) {
      // The card returned is the very one in the state, so setting its status here is enough, and
      // no prize is booked for it. With 3 received and 2 scratched, the first two are SCRATCHED
      // and the third is NEW. The prize order runs on between customers: the first three miles
      // cards hold 200, 500 and 100, and the next customer starts at 1000.
      deal(bank, campaign, CAST[name].id).status = index < scratched ? 'SCRATCHED' : 'NEW';
    }
  }
}

/** A post stands as long as its cards can be scratched. */
const seasonsOf = (campaign: ScratchCampaign) => {
  // For the festive campaign, cards are given until day 25 and can be scratched for 20 more, so
  // its post is published until day 45.
  const [from, until] = campaign.days;
  return {
    promotion: { from, until, rest: restOf(campaign) },
    published: { from, until: until + campaign.daysToScratch },
  };
};

type Telling = Pick<Post, 'title' | 'cover'> & { readonly condition?: Wording };

const TELLINGS: Readonly<Record<string, Telling>> = {
  'scratch-festive': {
    title: { en: 'Spend, scratch, smile', zh: '簽賬刮一刮，驚喜日日有' },
    cover: artwork('gifts', 'coral'),
  },
  'scratch-miles': {
    title: { en: 'Scratch your way to the airport', zh: '刮出里數，準備出發' },
    condition: { en: 'Link your Zephyr membership first. ', zh: '請先連結你的 Zephyr 會籍。' },
    cover: artwork('travel', 'purple'),
  },
};

const posts = SCRATCH_CAMPAIGNS.flatMap((campaign): Post[] => {
  const { id, programme, prizes, minimumSpend } = campaign;
  const telling = TELLINGS[id];
  // A campaign without an entry in TELLINGS still deals cards, but has no post.
  if (!telling) return [];
  // The condition isn't a field of a post, so it is split off here and goes in front of the body
  // instead.
  const { condition, ...post } = telling;
  // Prizes are text and have to become numbers first. For the festive campaign this gives 88.
  const highest = grouped(Math.max(...prizes.map(Number)));
  const prize = programme === 'ZEPHYR' ? { en: 'Zephyr miles', zh: 'Zephyr 里數' } : { en: 'HKD', zh: 'HKD' };
  return [
    {
      ...post,
      slug: id,
      tag: { en: 'Scratch cards', zh: '刮刮卡' },
      subtitle: {
        en: `Every card wins, up to ${highest} ${prize.en}`,
        zh: `張張有獎，最高可贏 ${highest} ${prize.zh}`,
      },
      body: {
        en: `${condition?.en ?? ''}Until the campaign ends, each card purchase of **${minimumSpend} HKD** or more brings you a scratch card.`,
        zh: `${condition?.zh ?? ''}推廣期內，每次以卡簽賬滿 **${minimumSpend} HKD** 可獲一張刮刮卡。`,
      },
      ctaText: { en: 'See my scratch cards', zh: '查看我的刮刮卡' },
      ctaUrl: `scratch-cards?campaign=${id}`,
      locations: ['discover'],
      scratchCardCampaignId: id,
      ...seasonsOf(campaign),
    },
  ];
});

export const scratchCards: Domain = {
  name: 'scratchCards',
  schema: new URL('./schema.graphql', import.meta.url),
  seed,
  content: { posts },
  onPurchase: dealForPurchase,
  onRefund: takeBackCards,
  dueWork: dueReminders,
  closure: {
    requirements(bank, customerId) {
      // Expired cards are already left out, so they don't hold up a closure. Once the count is
      // zero the entry disappears, which is why isDone can stay false.
      const count = openCampaignsOf(bank, customerId).reduce((total, { unscratched }) => total + unscratched, 0);
      if (count === 0) return [];
      return [
        {
          key: 'scratchCards',
          section: 'BEFORE_YOU_GO',
          title: { en: `Cards to scratch first: ${count}`, zh: `先刮開你的 ${count} 張刮刮卡` },
          advice: {
            en: 'Every card wins, and they end with your account.',
            zh: '張張有獎，戶口結束後便會失效。',
          },
          destination: 'SCRATCH_CARDS',
          isDone: false,
        },
      ];
    },
    close({ state }, leaving) {
      state.scratchCards = state.scratchCards.filter(({ customerId }) => customerId !== leaving);
    },
  },
  resolvers: {
    Query: {
      scratchCards(_, { campaignId }, context) {
        const { id } = currentCustomer(context);
        // No campaign named means the customer's main one, whereas an unknown id gives an empty
        // list, not an error.
        const campaign = campaignId ? campaignById(campaignId) : mainCampaignOf(context.bank, id);
        return campaign ? cardsOf(context.bank, id, campaign) : [];
      },
      openScratchCardCampaigns: (_, __, context) =>
        openCampaignsOf(context.bank, currentCustomer(context).id).map(({ campaign, unscratched }) => ({
          id: campaign.id,
          cvpProgramType: campaign.programme,
          unscratched,
        })),
      getScratchCardCampaignMetadataById(_, { id }, context) {
        const { bank } = context;
        const { id: customerId } = currentCustomer(context);
        const campaign = id ? campaignById(id) : mainCampaignOf(bank, customerId);
        // The date until which cards are given is null once the season is over, the stock is gone
        // or the customer has reached the limit. A missing membership doesn't make it null; the
        // enrolment fields tell that.
        return (
          campaign && {
            id: campaign.id,
            givesCardsUntil: givesCards(bank, campaign, customerId) ? lastMomentOf(periodOf(bank, campaign)) : null,
            cvpProgramType: campaign.programme,
            isEnrolmentRequired: campaign.programme === 'ZEPHYR',
            enrolledAt: enrolledAt(bank, campaign, customerId),
            campaignRedemptionPeriodEndsAt: redemptionEndOf(bank, campaign),
            scratchCardLimitPerCustomer: campaign.limitPerCustomer,
            availablePrizeQuantity: prizesLeft(bank, campaign),
            minimumSpend: campaign.minimumSpend,
            theme: campaign.theme,
            headerAnimation: campaign.headerAnimation ? { url: context.origin + campaign.headerAnimation } : null,
          }
        );
      },
    },
    Mutation: {
      redeemScratchCard(_, { input: { cardId, requestId } }, context) {
        const { id: customerId } = currentCustomer(context);
        const intent = { customerId, operation: 'redeemScratchCard', requestId };
        // The answer is a copy, so later changes to the stored card don't reach it. A second
        // request with another requestId pays nothing either, because scratch returns a scratched
        // card as it is.
        return executeOnce(context.bank, intent, () => ({ ...scratch(context.bank, customerId, cardId) }));
      },
    },
  },
};
