import { BASE_MARKUP, YEN_PROMOTION } from '../../fx/pricing.ts';
import { artwork } from '../artwork/artwork.ts';
import { inPercent } from '../figures.ts';
import type { Post, Season, TermsSection } from './Post.ts';

/** The price never pauses, so neither does what is said of it. */
const YEN_SEASON: Season = { from: -12, until: 33, rest: 0 };

const EXCHANGE_TERMS: readonly TermsSection[] = [
  {
    title: { en: 'The offer', zh: '優惠內容' },
    content: {
      en: `1. During the campaign, our markup when you buy Japanese yen is at most ${inPercent(YEN_PROMOTION)}, for every customer and every amount.\n2. The rate that you see before you confirm is the rate that you get.`,
      zh: `1. 推廣期內，所有客戶買入任何金額日圓，差價最多為 ${inPercent(YEN_PROMOTION)}。\n2. 確認前顯示的匯率即為成交匯率。`,
    },
  },
  {
    title: { en: 'Exchange rates move', zh: '匯率風險' },
    content: {
      en: 'The yen can lose value against the Hong Kong dollar, and changing it back costs something too.',
      zh: '日圓兌港元可能貶值，兌換回港元亦有成本。',
    },
  },
];

/** The posts of the Discover home. */
export const discoverPosts: readonly Post[] = [
  {
    slug: 'watching-the-yen',
    locations: ['discover'],
    order: 1,
    tag: { en: 'Foreign currency', zh: '外幣' },
    title: { en: 'Watching the yen?', zh: '留意日圓匯率？' },
    subtitle: { en: 'A lower markup until the campaign ends', zh: '推廣期內差價更低' },
    cover: artwork('japan', 'purple'),
    promotion: YEN_SEASON,
    websiteSlug: 'yen-offer',
    body: {
      en: 'Buy yen in the app whenever the rate suits you, at a lower markup than usual.\n\nYour Kiv card works in Japan too. It always pays in Hong Kong dollars, never from the yen that you hold.',
      zh: '匯率合適時，隨時在應用程式買入日圓，差價更低。\n\nKiv 卡在日本同樣通用，並一律以港元扣賬，不會動用你持有的日圓。',
    },
    offers: [
      {
        id: 'yen-half-markup',
        title: { en: 'Yen at a lower markup', zh: '日圓差價優惠' },
        description: {
          en: `At most **${inPercent(YEN_PROMOTION)}** when you buy yen, in place of ${inPercent(BASE_MARKUP)}. You see the cost before you confirm.`,
          zh: `買入日圓的差價由 ${inPercent(BASE_MARKUP)} 減至最多 **${inPercent(YEN_PROMOTION)}**，確認前會顯示實際成本。`,
        },
        iconName: 'currencies',
        iconGradient: 'S2BluePurple',
        runs: YEN_SEASON,
      },
    ],
    timelines: [
      {
        title: { en: 'Buy at your rate', zh: '在心儀價位買入' },
        orderedList: true,
        items: [
          {
            title: { en: 'Set a price alert', zh: '設定匯率提示' },
            content: {
              en: 'We tell you when the yen reaches the rate you want.',
              zh: '日圓到達你的心儀價位時，我們會通知你。',
            },
          },
          {
            title: { en: 'Exchange in the app', zh: '在應用程式兌換' },
            content: { en: 'From any amount, at any hour.', zh: '任何金額，隨時兌換。' },
          },
        ],
      },
    ],
    terms: EXCHANGE_TERMS,
    ctaText: { en: 'Buy yen', zh: '買入日圓' },
    ctaUrl: 'product/exchange/JPY',
  },
  {
    slug: 'pay-yourself-first',
    locations: ['discover'],
    order: 3,
    tag: { en: 'Saving', zh: '儲蓄' },
    title: { en: 'Pay yourself first', zh: '出糧先儲錢' },
    subtitle: { en: 'The saving habit that needs no willpower', zh: '不用靠意志力的儲蓄方法' },
    cover: artwork('savings', 'blue'),
    body: {
      en: 'Most of us save what is left at the end of the month. Turn it around: put something aside on pay day, and live on the rest.\n\nA goal does the work for you. Give it a name, an amount and a day, and add a rule that fills it every month.',
      zh: '大部分人月底才把剩餘的錢存起來。不如反過來：出糧當日先儲一筆，再用餘下的過活。\n\n儲蓄目標會替你代勞。為它改個名，定下金額和日期，再設定每月的儲蓄指示。',
    },
    timelines: [
      {
        title: { en: 'A start that lasts', zh: '由小處開始' },
        orderedList: true,
        items: [
          {
            title: { en: 'Begin small', zh: '金額由小開始' },
            content: { en: 'Five percent is enough to begin with.', zh: '先由百分之五開始已經足夠。' },
          },
          {
            title: { en: 'Let it run by itself', zh: '設定自動存入' },
            content: { en: 'Choose the day after your salary arrives.', zh: '日期選在出糧翌日。' },
          },
          {
            title: { en: 'Raise it with your salary', zh: '加薪時一併調高' },
            content: { en: 'You won’t miss what you never had.', zh: '先儲後使，自然不覺得少了。' },
          },
        ],
      },
    ],
    ctaText: { en: 'Create a goal', zh: '建立儲蓄目標' },
    ctaUrl: 'product/add-goal',
  },
  {
    slug: 'dinner-for-two',
    locations: ['discover'],
    order: 4,
    tag: { en: 'Dining', zh: '餐飲' },
    title: { en: 'Dinner for two, dessert from us', zh: '二人晚餐，甜品由我們請客' },
    cover: artwork('food', 'coral'),
    promotion: { from: -40, until: -1 },
    published: { until: 30 },
    body: {
      en: 'Thank you to everyone who dined out with us this season. The offer has ended, and the next one is in the oven.',
      zh: '多謝各位今季與我們一起外出用餐。優惠已經結束，下一輪正在準備中。',
    },
    ctaText: { en: 'See what’s on now', zh: '查看現有獎賞' },
    ctaUrl: 'product/rewards',
  },
  {
    slug: 'card-abroad',
    locations: ['discover'],
    tag: { en: 'Cards', zh: '卡' },
    title: { en: 'Your card abroad: three good habits', zh: '外遊用卡的三個好習慣' },
    cover: artwork('travel', 'amber'),
    body: {
      en: '1. **Pay in the local currency.** If a terminal offers Hong Kong dollars, say no. The shop’s rate costs more than ours.\n2. **Keep the app at hand.** You can block your card in two taps, and unblock it when it turns up in your other coat.\n3. **Bring a second way to pay.** A lock stops the card on your phone too, so take another card or some cash.',
      zh: '1. **以當地貨幣付款。** 刷卡機問你是否以港元付款，請選「否」，商戶的匯率通常較貴。\n2. **隨時打開應用程式。** 兩下即可鎖卡，找回後再解鎖。\n3. **多帶一種付款方法。** 鎖卡後，手機內的卡亦不能付款，請另備一張卡或現金。',
    },
    ctaText: { en: 'Look at your card', zh: '查看你的卡' },
    ctaUrl: 'product/card',
  },
  {
    slug: 'next-year-on-your-wrist',
    locations: ['discover'],
    title: { en: 'Kiv on your wrist', zh: '手腕上的 Kiv' },
    cover: artwork('phone', 'night'),
    versions: { iOsMinimumVersion: '99.0.0', androidMinimumVersion: '99.0.0' },
  },
  {
    slug: 'stop-a-scam',
    locations: ['discover'],
    isShuffled: true,
    tag: { en: 'Security', zh: '保安' },
    title: { en: 'Five seconds that stop a scam', zh: '停一停五秒，騙徒難得手' },
    cover: artwork('protection', 'purple'),
    body: {
      en: 'A message says that your account is frozen, your parcel is stuck or your child needs money. It always says “now”.\n\n- **Stop.** Whoever hurries you is not your bank.\n- **Hang up and call back** on the number in the app.\n- **Tell nobody your codes.** We never ask for them, not even in a call that you began.',
      zh: '訊息說你的戶口被凍結、包裹被扣，或子女急需用錢，而且總是「立即」。\n\n- **先停一停。** 催促你的，不會是銀行。\n- **掛線，再致電應用程式內的號碼** 查證。\n- **切勿透露驗證碼。** 我們絕不會索取，即使是你主動來電。',
    },
  },
  {
    slug: 'first-step-into-investing',
    locations: ['discover'],
    isShuffled: true,
    tag: { en: 'Investing', zh: '投資' },
    title: { en: 'Your first step into investing', zh: '踏出投資第一步' },
    cover: artwork('investing', 'blue'),
    body: {
      en: 'You don’t need to pick the right day. A fixed amount each month buys more when prices are low and less when they are high.\n\nInvest only what you can leave alone for some years: prices fall as well as rise, and you may get back less than you paid in.',
      zh: '毋須苦等最佳時機。每月投入固定金額，價低時買得較多，價高時買得較少。\n\n只投資未來數年不需動用的錢：價格可升可跌，你取回的金額可能少於投入的本金。',
    },
    ctaText: { en: 'Look around', zh: '隨意看看' },
    ctaUrl: 'investments',
  },
];
