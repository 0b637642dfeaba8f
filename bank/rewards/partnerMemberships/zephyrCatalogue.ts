/*
 * Lists the Zephyr campaigns and builds the English and Chinese wording that goes with them. The
 * same fields that steer counting and crediting, such as `type`, `target`, `miles` and
 * `daysToReward`, also feed textsOf, so its labels and terms follow a changed entry. The titles
 * and descriptions are written by hand and often repeat the figures, so they have to be changed
 * along with them.
 */
import { artwork } from '../../content/artwork/artwork.ts';
import type { Wording } from '../../content/DomainContent.ts';
import { grouped } from '../../content/figures.ts';
import type { InvestmentZephyrCampaignType } from '../../frame/schema.generated.ts';

export interface ZephyrCampaign {
  /** Stories split at underscores, so it holds none. */
  readonly id: string;
  /** Of a campaign for investing; the others count card purchases. */
  readonly type?: InvestmentZephyrCampaignType;
  /** Its first and last day, counted from that of the seed. */
  readonly days: readonly [first: number, last: number];
  /** In Hong Kong dollars. */
  readonly target: number;
  /**
   * Earned for each full target under USAGE, for each month that reaches it under BONUS_USAGE, and
   * once in the other campaigns.
   */
  readonly miles: number;
  /** From the end of what counts to the crediting. */
  readonly daysToReward: number;
  /**
   * Handed to the app with the spend record of a joined card campaign, where an absent value
   * becomes false.
   */
  readonly isLegacy?: boolean;
  /** A name from `@iconify-json/fluent-emoji-flat`. */
  readonly picture: string;
  /**
   * The type demands a leading slash, so a bare file name does not compile.
   */
  readonly cover: `/${string}`;
  /**
   * Also serves as the title above the customer's progress, through textsOf.
   */
  readonly title: Wording;
  /**
   * Figures in here are plain text; nothing ties them to `target` and `miles`.
   */
  readonly description: Wording;
}

/**
 * The order here is the order in which the customer's campaigns are listed. Ids have to be unique,
 * because a lookup takes the first match, and they are stored with each enrolment: after a change
 * of id, existing enrolments find no campaign and are passed over when miles are credited. Days
 * are relative, so [-70, -4] has its last day four days before the seed's, while [-12, 33] is
 * running on it.
 */
export const ZEPHYR_CAMPAIGNS: readonly ZephyrCampaign[] = [
  {
    id: 'miles-winter-sun',
    days: [-12, 33],
    target: 15_000,
    miles: 3500,
    daysToReward: 14,
    picture: 'desert-island',
    cover: artwork('beach', 'blue'),
    title: { en: 'Chase the winter sun', zh: '追逐冬日暖陽' },
    description: {
      en: 'Spend on what you’d buy anyway, and land 3,500 miles closer to the beach.',
      zh: '日常簽賬，輕鬆賺取 3,500 里數，離海灘更近一步。',
    },
  },
  {
    id: 'miles-city-break',
    days: [-70, -4],
    target: 25_000,
    miles: 4000,
    daysToReward: 14,
    isLegacy: true,
    picture: 'cityscape',
    cover: artwork('city', 'coral'),
    title: { en: 'City break bonus', zh: '城市小旅行獎賞' },
    description: {
      en: 'A long weekend starts with 4,000 miles.',
      zh: '4,000 里數，讓你的長週末提早起飛。',
    },
  },
  {
    id: 'miles-summer-skies',
    days: [-190, -120],
    target: 5000,
    miles: 1200,
    daysToReward: 14,
    picture: 'sun-behind-small-cloud',
    cover: artwork('travel', 'amber'),
    title: { en: 'Summer skies', zh: '夏日晴空' },
    description: { en: '1,200 miles for a summer of card spending.', zh: '夏日簽賬，賺取 1,200 里數。' },
  },
  {
    id: 'miles-first-flight',
    days: [-5, 55],
    target: 5000,
    miles: 3000,
    daysToReward: 7,
    picture: 'airplane-departure',
    cover: artwork('travel', 'blue'),
    title: { en: 'Your first flight is on its way', zh: '首程里數，蓄勢待發' },
    description: {
      en: 'Join, spend 5,000 HKD by card, and we’ll add 3,000 miles to your Zephyr account.',
      zh: '登記並以卡簽賬滿 5,000 HKD，即獲 3,000 里數存入你的 Zephyr 戶口。',
    },
  },
  {
    id: 'miles-invest-monthly',
    type: 'BONUS_USAGE',
    days: [-40, 80],
    target: 10_000,
    miles: 500,
    daysToReward: 1,
    picture: 'chart-increasing',
    cover: artwork('investing', 'jade'),
    title: { en: 'Invest monthly, fly yearly', zh: '每月投資，年年出發' },
    description: {
      en: 'Each month that you buy 10,000 HKD or more of stocks and ETFs earns 500 miles.',
      zh: '每月買入股票或 ETF 滿 10,000 HKD，即賺 500 里數。',
    },
  },
  {
    id: 'miles-invest-always',
    type: 'USAGE',
    days: [-60, 300],
    target: 5000,
    miles: 50,
    daysToReward: 1,
    picture: 'seedling',
    cover: artwork('investing', 'purple'),
    title: { en: 'Miles that grow with you', zh: '里數隨投資增長' },
    description: {
      en: 'Every 5,000 HKD that you invest adds 50 miles.',
      zh: '每投資 5,000 HKD，即可累積 50 里數。',
    },
  },
  {
    id: 'miles-invest-first',
    type: 'ACQUISITION',
    days: [-10, 80],
    target: 2000,
    miles: 1000,
    daysToReward: 1,
    picture: 'rocket',
    cover: artwork('stars', 'night'),
    title: { en: 'An investment that takes off', zh: '投資達標，即刻起飛' },
    description: {
      en: 'Buy 2,000 HKD or more of stocks or ETFs, and earn 1,000 miles.',
      zh: '買入股票或 ETF 滿 2,000 HKD，即獲 1,000 里數。',
    },
  },
];

/**
 * A closed list of keys, so that textsOf does not compile when a text is missing or misspelt.
 */
type Texts = Record<
  | 'spendProgressTitle'
  | 'spendProgressSubTitle'
  | 'bottomText'
  | 'spendAchievedPendingRewardsTooltip'
  | 'promotionPeriodTitle'
  | 'promotionPeriodDateRange'
  | 'targetSpendTitle'
  | 'targetSpendDescription'
  | 'rewardTableRow1Value1'
  | 'rewardTableRow1Value2'
  | 'rewardTableRow2Value1'
  | 'rewardTableRow2Value2'
  | 'progressTableKey1'
  | 'progressTableKey2'
  | 'terms',
  Wording
>;

/**
 * For figures, which read the same in both languages.
 */
const setting = (text: string): Wording => ({ en: text, zh: text });

/** The texts of a campaign's card and page. Values in braces are the customer's own. */
export function textsOf({ title, type, target, miles, daysToReward }: ZephyrCampaign): Texts {
  // Each month of such a campaign is counted and credited by itself, so the texts speak of the
  // month where the others speak of the campaign.
  const isMonthly = type === 'BONUS_USAGE';
  const verb = type ? { en: 'Invest', zh: '投資' } : { en: 'Spend', zh: '簽賬' };
  // Puts into words what the counting in zephyrCampaigns.ts does, so the two have to change
  // together: purchases without their fees for investing, and the return of miles after a refund
  // for card campaigns alone.
  const counted = type
    ? {
        en: 'Executed purchases of stocks and ETFs count, in Hong Kong dollars. Funds, IPOs and fees don’t.',
        zh: '只計算已成交的股票及 ETF 買入交易（以港元計），不包括基金、新股認購及費用。',
      }
    : {
        en: 'Settled card purchases count. Cash, transfers, bills and refunds don’t. Miles go back if a later refund takes you below the target.',
        zh: '只計算已入賬的卡簽賬，不包括提款、轉賬、繳費及退款。如其後因退款而低於目標，里數會被扣回。',
      };
  // Written to fit into the middle of a sentence, as the tooltip and the terms both use it. A
  // value of 14 gives “14 days after the campaign ends”, and 1 in a monthly campaign gives “1 day
  // after the month ends”. The Chinese text needs no plural.
  const payday = {
    en: `${daysToReward} day${daysToReward > 1 ? 's' : ''} after the ${isMonthly ? 'month' : 'campaign'} ends`,
    zh: `${isMonthly ? '每月' : '推廣期'}結束後 ${daysToReward} 日`,
  };
  // Names in bare braces stay in the text as placeholders for later, while those after a dollar
  // sign are filled in here. The reward table and the terms therefore carry fixed figures and
  // days, and the progress texts can show the customer's own.
  return {
    spendProgressTitle: title,
    spendProgressSubTitle: type
      ? { en: '{milesEarned} miles earned so far', zh: '至今已賺取 {milesEarned} 里數' }
      : {
          en: '{totalEligibleSpend} of {targetSpend} HKD spent',
          zh: '已簽賬 {totalEligibleSpend} / {targetSpend} HKD',
        },
    bottomText: isMonthly
      ? {
          en: 'Invest {targetSpend} HKD this month for {rewardValue} miles',
          zh: '本月投資滿 {targetSpend} HKD，可賺 {rewardValue} 里數',
        }
      : {
          en: `${verb.en} {targetSpend} HKD for {rewardValue} miles`,
          zh: `${verb.zh}滿 {targetSpend} HKD，可賺 {rewardValue} 里數`,
        },
    spendAchievedPendingRewardsTooltip: {
      en: `Target reached. Your miles arrive ${payday.en}`,
      zh: `已達標，里數會於${payday.zh}存入`,
    },
    promotionPeriodTitle: { en: 'Campaign period', zh: '推廣期' },
    promotionPeriodDateRange: { en: 'Until further notice', zh: '直至另行通知' },
    targetSpendTitle: { en: `${verb.en} {targetSpend} HKD`, zh: `${verb.zh}滿 {targetSpend} HKD` },
    targetSpendDescription: { en: 'and earn {rewardValue} miles', zh: '即賺 {rewardValue} 里數' },
    rewardTableRow1Value1: isMonthly
      ? { en: 'Invested in a month', zh: '每月投資額' }
      : { en: verb.en === 'Spend' ? 'Card spending' : 'Invested', zh: `${verb.zh}額` },
    rewardTableRow1Value2: { en: 'Miles', zh: '里數' },
    rewardTableRow2Value1: { en: `${grouped(target)} HKD`, zh: `${grouped(target)} HKD` },
    rewardTableRow2Value2: setting(grouped(miles)),
    progressTableKey1: isMonthly
      ? { en: 'Invested this month', zh: '本月投資額' }
      : { en: 'Invested so far', zh: '至今投資額' },
    progressTableKey2: { en: 'Miles earned', zh: '已賺取里數' },
    terms: {
      en: `1. You need a linked Zephyr membership, and have to join before the campaign ends. What you did before you joined doesn’t count.
2. ${counted.en}
3. We credit the miles ${payday.en}. They can’t be exchanged for cash.`,
      zh: `1. 你須已連結 Zephyr 會籍，並於推廣期結束前登記。登記前的交易不計算在內。
2. ${counted.zh}
3. 里數會於${payday.zh}存入，不可兌換現金。`,
    },
  };
}
