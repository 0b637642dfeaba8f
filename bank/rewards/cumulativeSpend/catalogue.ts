/*
 * Defines the spend campaigns and writes their texts. The entries in SPEND_CAMPAIGNS hold days,
 * tiers and wording; postOf turns one into a post with the sections of its page, and
 * progressTextsOf gives the lines for its progress. Both end their text keys with the campaign's
 * id, which keeps the campaigns' texts apart. Amounts that concern a whole campaign are filled in
 * here, while those of a single tier stay as placeholders.
 */
import { artwork, type Motif, type Palette } from '../../content/artwork/artwork.ts';
import type { Wording } from '../../content/DomainContent.ts';
import { grouped } from '../../content/figures.ts';
import type { Post } from '../../content/posts/Post.ts';

export interface SpendCampaign {
  /**
   * Goes into the post's slug, its deeplink, the text keys and the ids of the tiers, and is stored
   * with each enrolment. After a rename, existing enrolments no longer find their campaign.
   */
  readonly id: string;
  /** Its first and last day, counted from that of the seed. */
  readonly days: readonly [first: number, last: number];
  /** In Hong Kong dollars, the lowest first. */
  readonly tiers: readonly { readonly spend: string; readonly reward: string }[];
  readonly title: Wording;
  /** `{spend}` is the highest target, and `{total}` what all tiers pay together. */
  readonly subtitle: Wording;
  readonly picture: readonly [Motif, Palette];
  /** That of its page, where only the upper half shows: a name from `@iconify-json/fluent-emoji-flat`. */
  readonly banner: string;
}

/**
 * Day 0 is the day of the seed and the last day still counts: 'monthly-spend' began 12 days before
 * it, runs through day 18 and is over on day 19.
 */
export const SPEND_CAMPAIGNS: readonly SpendCampaign[] = [
  {
    id: 'monthly-spend',
    days: [-12, 18],
    tiers: [
      { spend: '3000', reward: '30' },
      { spend: '8000', reward: '100' },
    ],
    title: { en: 'Everyday spending adds up', zh: '日常簽賬，積少成多' },
    subtitle: { en: 'Up to {total} HKD back on what you buy anyway', zh: '平日消費高達 {total} HKD 回贈' },
    picture: ['shopping', 'jade'],
    banner: 'shopping-bags',
  },
  {
    id: 'season-spend',
    days: [-3, 33],
    tiers: [{ spend: '10000', reward: '200' }],
    title: { en: 'Gifts, dinners, one reward', zh: '送禮聚餐，一次過賞你' },
    subtitle: {
      en: 'Spend {spend} HKD by card, get {total} HKD back',
      zh: '以卡簽賬滿 {spend} HKD 享 {total} HKD 回贈',
    },
    picture: ['gifts', 'coral'],
    banner: 'wrapped-gift',
  },
];

export const spendCampaignOf = (id: string) => SPEND_CAMPAIGNS.find((campaign) => campaign.id === id);

/**
 * For links, which are the same in both languages but have to be a Wording like the other
 * sections.
 */
const same = (text: string): Wording => ({ en: text, zh: text });

/** The texts of the campaign's page, by slug without the campaign's id. */
const PAGE: Record<string, Wording> = {
  'cards.cumulativeCampaign.details.title': { en: 'How it works', zh: '參加方法' },
  'cards.cumulativeCampaign.details.content1.title': { en: 'Join, then pay by card', zh: '登記後以卡簽賬' },
  'cards.cumulativeCampaign.details.content1.description': {
    en: 'Purchases count from the moment that you join, in shops and online.',
    zh: '登記後的實體店及網上簽賬均計算在內。',
  },
  'cards.cumulativeCampaign.details.content2.title': { en: 'Reach the target', zh: '達到目標' },
  'cards.cumulativeCampaign.details.content2.description': {
    en: 'The reward arrives in your main account at once. It goes back if a refund takes you below the target again.',
    zh: '獎賞會即時存入你的主要戶口。如因退款而低於目標，獎賞會被扣回。',
  },
  'cards.cumulativeCampaign.merchantIcons': same(
    '{origin}/merchant-icons/shopping-cart.hot-beverage.t-shirt.clapper-board.bus.fork-and-knife-with-plate.png?w=780',
  ),
  'cards.cumulativeCampaign.promotionPeriod': { en: 'Campaign period', zh: '推廣期' },
  'cards.cumulativeCampaign.targetSpendIcon': same('{origin}/pictures/bullseye.png?w=240'),
  'cards.cumulativeCampaign.details.targetSpend.title': {
    en: 'Spend {thresholdValue} HKD',
    zh: '簽賬滿 {thresholdValue} HKD',
  },
  'cards.cumulativeCampaign.details.targetSpend.description': {
    en: 'Get {rewardValue} HKD back',
    zh: '獲 {rewardValue} HKD 回贈',
  },
};

function subtitleOf({ tiers, subtitle }: SpendCampaign): Wording {
  // For 'monthly-spend' this is 30 + 100 = 130, since a customer who reaches the top tier is paid
  // for the lower one too.
  const total = tiers.reduce((sum, { reward }) => sum + Number(reward), 0);
  // The last tier is the highest only because tiers are listed lowest first. Without tiers, the
  // target reads as 0.
  const spend = grouped(tiers.at(-1)?.spend ?? 0);
  // Replaces just the first occurrence of each placeholder, so a subtitle can use each of them
  // once.
  const fill = (text: string) => text.replace('{total}', String(total)).replace('{spend}', spend);
  return { en: fill(subtitle.en), zh: fill(subtitle.zh) };
}

export function postOf(campaign: SpendCampaign): Post {
  const { id, days, title, picture, banner } = campaign;
  const [from, until] = days;
  const subtitle = subtitleOf(campaign);
  const cover = artwork(...picture);
  // The campaign's own texts join the shared ones before the id is added, so they all get it in
  // the same way. {origin}, {thresholdValue} and {rewardValue} are left unfilled.
  const sections = {
    ...PAGE,
    'cards.cumulativeCampaign.title': title,
    'cards.cumulativeCampaign.description': subtitle,
    'cards.cumulativeCampaign.bannerImageLink': same(`{origin}/campaign-banners/${banner}.png`),
  };
  // The days go on as they are, still counted from the seed. A section's key gets the id at its
  // end, as in 'cards.cumulativeCampaign.title.monthly-spend'.
  return {
    slug: id,
    title,
    subtitle,
    cover,
    postType: 'Personalised',
    deeplinkUrl: `cumulative-spend/${id}`,
    promotion: { from, until },
    sections: Object.fromEntries(Object.entries(sections).map(([slug, text]) => [`${slug}.${id}`, text])),
  };
}

/** How the progress reads in the rewards hub. The braces are filled by the app. */
export const progressTextsOf = ({ id, title }: SpendCampaign): Record<string, Wording> => ({
  [`discover.rewards.spend.progress.title.${id}`]: title,
  [`discover.rewards.spend.progress.description.earned.${id}`]: {
    en: 'You’ve earned {earned} HKD',
    zh: '你已賺取 {earned} HKD',
  },
  [`discover.rewards.spend.progress.description.${id}`]: {
    en: 'Spend {thresholdValue} HKD to earn {rewardValue} HKD',
    zh: '簽賬滿 {thresholdValue} HKD 即賺 {rewardValue} HKD',
  },
  [`discover.rewards.spend.progress.description.hasSpend.${id}`]: {
    en: 'Spend {remaining} HKD more to earn {rewardValue} HKD',
    zh: '再簽賬 {remaining} HKD 即賺 {rewardValue} HKD',
  },
});
