import { artwork } from '../../content/artwork/artwork.ts';
import type { Post } from '../../content/posts/Post.ts';
import { CAST } from '../../customer/cast.ts';
import { currentCustomer } from '../../customer/customer.ts';
import type { Bank } from '../../frame/bank.ts';
import type { Domain } from '../../frame/domain.ts';
import { executeOnce } from '../../frame/executeOnce.ts';
import { enrolledAt, redemptionEndOf, restOf, SCRATCH_CAMPAIGNS, type ScratchCampaign } from './campaigns.ts';
import {
  campaignById,
  cardsOf,
  deal,
  dealForPurchase,
  dueReminders,
  newestCampaignOf,
  prizesLeft,
  scratch,
  takeBackCards,
} from './cards.ts';

const [MILES, FESTIVE] = SCRATCH_CAMPAIGNS;

/** How many cards a customer has received, and how many of them are scratched. */
const SEEDED = [
  [MILES, 'ada', 3, 2],
  [MILES, 'carmen', 5, 3],
  [FESTIVE, 'ada', 7, 4],
] as const;

function seed(bank: Bank) {
  bank.state.scratchCardsSince = bank.clock.today();
  bank.state.scratchCards = [];
  for (const [campaign, name, received, scratched] of SEEDED) {
    if (!campaign) continue;
    for (let index = 0; index < received; index += 1) {
      deal(bank, campaign, CAST[name].id).status = index < scratched ? 'SCRATCHED' : 'NEW';
    }
  }
}

const promotionOf = (campaign: ScratchCampaign) => {
  const [from, until] = campaign.days;
  return { from, until, rest: restOf(campaign) };
};

const posts: readonly Post[] = [
  {
    slug: 'scratch-festive',
    tag: { en: 'Scratch cards', zh: '刮刮卡' },
    title: { en: 'Spend, scratch, smile', zh: '簽賬刮一刮，驚喜日日有' },
    subtitle: { en: 'Up to 88 HKD behind every card', zh: '每張卡最高可贏 88 HKD' },
    body: {
      en: 'Each card purchase of **300 HKD** or more brings you a scratch card, up to 12 of them. Every card wins.',
      zh: '每次以卡簽賬滿 **300 HKD** 可獲一張刮刮卡，每人最多 12 張，張張有獎。',
    },
    cover: artwork('gifts', 'coral'),
    ctaText: { en: 'Scratch my cards', zh: '刮開我的卡' },
    ctaUrl: 'scratch-cards',
    locations: ['discover'],
    scratchCardCampaignId: 'scratch-festive',
    promotion: FESTIVE && promotionOf(FESTIVE),
  },
  {
    slug: 'scratch-miles',
    tag: { en: 'Scratch cards', zh: '刮刮卡' },
    title: { en: 'Scratch your way to the airport', zh: '刮出里數，準備出發' },
    subtitle: { en: 'Up to 1,000 Zephyr miles behind every card', zh: '每張卡最高可贏 1,000 Zephyr 里數' },
    body: {
      en: 'Link your Zephyr membership, and each card purchase of **800 HKD** or more brings you a scratch card with miles, up to 5 of them.',
      zh: '連結你的 Zephyr 會籍後，每次以卡簽賬滿 **800 HKD** 可獲一張里數刮刮卡，每人最多 5 張。',
    },
    cover: artwork('travel', 'purple'),
    ctaText: { en: 'Scratch my cards', zh: '刮開我的卡' },
    ctaUrl: 'scratch-cards?campaign=scratch-miles',
    locations: ['discover'],
    scratchCardCampaignId: 'scratch-miles',
    promotion: MILES && promotionOf(MILES),
  },
];

export const scratchCards: Domain = {
  name: 'scratchCards',
  schema: new URL('./schema.graphql', import.meta.url),
  seed,
  content: { posts },
  onPurchase: dealForPurchase,
  onRefund: takeBackCards,
  dueWork: dueReminders,
  closure: {
    close({ state }, leaving) {
      state.scratchCards = state.scratchCards.filter(({ customerId }) => customerId !== leaving);
    },
  },
  resolvers: {
    Query: {
      scratchCards(_, { campaignId }, context) {
        const { id } = currentCustomer(context);
        return cardsOf(context.bank, id, campaignId ?? newestCampaignOf(context.bank, id)?.id);
      },
      getScratchCardCampaignMetadataById(_, { id }, context) {
        const { bank } = context;
        const { id: customerId } = currentCustomer(context);
        const campaign = id ? campaignById(id) : newestCampaignOf(bank, customerId);
        return (
          campaign && {
            id: campaign.id,
            cvpProgramType: campaign.programme,
            isEnrolmentRequired: campaign.programme === 'ZEPHYR',
            enrolledAt: enrolledAt(bank, campaign, customerId),
            campaignRedemptionPeriodEndsAt: redemptionEndOf(bank, campaign),
            scratchCardLimitPerCustomer: campaign.limitPerCustomer,
            availablePrizeQuantity: prizesLeft(bank, campaign),
            minimumSpend: campaign.minimumSpend,
            theme: campaign.theme,
          }
        );
      },
    },
    Mutation: {
      redeemScratchCard(_, { input: { cardId, requestId } }, context) {
        const { id: customerId } = currentCustomer(context);
        const intent = { customerId, operation: 'redeemScratchCard', requestId };
        return executeOnce(context.bank, intent, () => ({ ...scratch(context.bank, customerId, cardId) }));
      },
    },
  },
};
