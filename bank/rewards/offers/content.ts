import { artwork, type Motif, type Palette } from '../../content/artwork/artwork.ts';
import type { DomainContent, Wording } from '../../content/DomainContent.ts';
import { MERCHANTS } from '../../content/merchants/catalogue.ts';
import type { Post, PostLocation } from '../../content/posts/Post.ts';
import { setting } from '../../content/texts.ts';
import type { ContentTexts } from '../../frame/domain.ts';
import { schemeOfferOf } from './catalogue.ts';

type Offer = {
  slug: string;
  categories: string[];
  picture: [Motif, Palette];
  title: Wording;
  subtitle: Wording;
  steps: Wording;
};

const HOW = { en: '## How to get it', zh: '## 如何享用' };

const post =
  (location: PostLocation) =>
  ({ slug, categories, picture, title, subtitle, steps }: Offer, index: number): Post => {
    const days = { from: -14, until: 45 + 7 * index };
    return {
      slug,
      title,
      subtitle,
      cover: artwork(...picture),
      locations: [location],
      order: index + 1,
      postType: 'General',
      productCategories: categories,
      promotion: days,
      published: days,
      body: {
        en: `${subtitle.en}.\n\n${HOW.en}\n\n${steps.en}`,
        zh: `${subtitle.zh}。\n\n${HOW.zh}\n\n${steps.zh}`,
      },
    };
  };

const PICKS: readonly Offer[] = [
  {
    slug: 'picks-rooftop-cinema',
    categories: ['WELLNESS'],
    picture: ['cinema', 'night'],
    title: { en: 'Two for one at Lantern Rooftop Cinema', zh: '燈籠天台戲院 買一送一' },
    subtitle: { en: 'Bring a friend to any weekday screening', zh: '平日任何場次，帶朋友免費入場' },
    steps: {
      en: '1. Pick a screening from Monday to Thursday.\n2. Pay for one seat with your Kiv card at the door.\n3. Your friend sits beside you for free.',
      zh: '1. 選擇星期一至四的場次。\n2. 到場時以 Kiv 卡支付一張戲票。\n3. 朋友即可免費同行。',
    },
  },
  {
    slug: 'harbour-brunch',
    categories: ['DINING'],
    picture: ['food', 'coral'],
    title: { en: 'Slow brunch at The Tidehouse', zh: '潮屋 悠閒早午餐' },
    subtitle: { en: 'A free dessert with every set for two', zh: '惠顧雙人套餐送甜品' },
    steps: {
      en: '1. Book a table for Saturday or Sunday, before 2 pm.\n2. Order a brunch set for two.\n3. Pay with your Kiv card, and choose a dessert on the house.',
      zh: '1. 預訂星期六或日下午 2 時前的座位。\n2. 惠顧雙人早午餐套餐。\n3. 以 Kiv 卡付款，即可自選一款免費甜品。',
    },
  },
  {
    slug: 'picks-island-stay',
    categories: ['TRAVEL'],
    picture: ['beach', 'blue'],
    title: { en: 'Stay three nights, pay for two', zh: '住三晚，只付兩晚' },
    subtitle: { en: 'Island weekends at Saltwood Lodge', zh: '鹽木度假屋，週末出走小島' },
    steps: {
      en: '1. Choose three nights on the lodge’s website.\n2. Enter your Kiv card when you book.\n3. The cheapest night comes off your bill at check-out.',
      zh: '1. 在度假屋網站預訂三晚住宿。\n2. 預訂時使用 Kiv 卡。\n3. 退房時會扣除最低價的一晚。',
    },
  },
  {
    slug: 'picks-linen-week',
    categories: ['SHOPPING'],
    picture: ['home', 'jade'],
    title: { en: '20% off at Oak & Linen', zh: '木與麻 八折' },
    subtitle: { en: 'New sheets, softer Sundays', zh: '換上新床品，享受更舒適的星期日' },
    steps: {
      en: '1. Spend 800 HKD or more on bed linen in one purchase.\n2. Pay with your Kiv card.\n3. The discount is taken off at the till.',
      zh: '1. 單次購買床品滿 800 HKD。\n2. 以 Kiv 卡付款。\n3. 結賬時即享折扣。',
    },
  },
];

const GROCER = MERCHANTS.find(({ id }) => id === 'harbour-fresh');

const BANK_OFFERS: readonly Offer[] = [
  {
    slug: 'offer-first-flight',
    categories: ['TRAVEL'],
    picture: ['travel', 'blue'],
    title: { en: '300 HKD off your next flight', zh: '下一程機票減 300 HKD' },
    subtitle: {
      en: 'On return trips of 3,000 HKD or more with Zephyr Air',
      zh: '惠顧 Zephyr 航空來回機票滿 3,000 HKD',
    },
    steps: {
      en: '1. Choose a return trip on the airline’s website.\n2. Pay with your Kiv card.\n3. The airline takes 300 HKD off the price before you pay.',
      zh: '1. 在航空公司網站選擇來回機票。\n2. 以 Kiv 卡付款。\n3. 航空公司會於付款前扣減 300 HKD。',
    },
  },
  {
    slug: 'offer-market-monday',
    categories: ['SHOPPING', 'DINING'],
    picture: ['groceries', 'jade'],
    title: { en: 'Market Mondays', zh: '街市星期一' },
    subtitle: {
      en: `${GROCER?.cashback}% extra cashback at ${GROCER?.name.en}, on Mondays and every other day`,
      zh: `於${GROCER?.name.zh}簽賬享額外 ${GROCER?.cashback}% 現金回贈，日日適用`,
    },
    steps: {
      en: '1. Fill your basket in any of its shops.\n2. Pay with your Kiv card or phone.\n3. The extra cashback reaches your main account at once, beside what your card earns anyway.',
      zh: '1. 到任何分店購物。\n2. 以 Kiv 卡或手機付款。\n3. 額外回贈會即時存入你的主要戶口，你的卡原有的獎賞照計。',
    },
  },
  {
    slug: 'offer-table-for-four',
    categories: ['DINING'],
    picture: ['friends', 'amber'],
    title: { en: 'The fourth guest eats free', zh: '四人同行一人免費' },
    subtitle: { en: 'At twelve neighbourhood restaurants', zh: '適用於十二間社區餐廳' },
    steps: {
      en: '1. Book a table for four at a partner restaurant.\n2. Order a main course each.\n3. Pay with your Kiv card, and the cheapest one is free.',
      zh: '1. 在合作餐廳預訂四人座位。\n2. 每人惠顧一款主菜。\n3. 以 Kiv 卡付款，最低價的一款免費。',
    },
  },
  {
    slug: 'offer-new-season-run',
    categories: ['WELLNESS', 'SHOPPING'],
    picture: ['health', 'purple'],
    title: { en: 'A head start for your new season', zh: '新一季，跑在前面' },
    subtitle: { en: '10% off running gear, and a free fitting', zh: '跑步裝備九折，兼免費試鞋服務' },
    steps: {
      en: '1. Book a fitting at Fleetfoot Running.\n2. Bring your Kiv card along.\n3. Get 10% off whatever fits.',
      zh: '1. 在 Fleetfoot Running 預約試鞋。\n2. 帶同你的 Kiv 卡。\n3. 選購合適裝備即享九折。',
    },
  },
];

export const offersContent: DomainContent = {
  posts: [...PICKS.map(post('kiv picks')), ...BANK_OFFERS.map(post('bank offers'))],
  faqs: [
    {
      id: 'kiv-picks-how',
      tags: ['main-rewards', 'main-cards'],
      question: { en: 'How do KivPicks work?', zh: 'KivPicks 是甚麼？' },
      answer: {
        en: 'KivPicks are offers linked to your Kiv card. They are for holders of a Hong Kong identity card. Join once, activate the offers that you like, and pay with your card as usual. When a purchase counts, the reward arrives in your main account about five days later.',
        zh: 'KivPicks 是與你的 Kiv 卡連結的優惠，只適用於香港身份證持有人。登記一次，啟動喜歡的優惠，再如常以卡付款。合資格簽賬的獎賞約五日後存入你的主要戶口。',
      },
    },
    {
      id: 'kiv-picks-missing',
      tags: ['main-rewards'],
      question: { en: 'Why hasn’t my purchase earned a reward?', zh: '為何我的簽賬沒有獎賞？' },
      answer: {
        en: 'Check that you activated the offer before you paid, that the purchase reached the minimum, and that you haven’t earned the offer’s maximum yet. What is refunded doesn’t count.',
        zh: '請確認你在付款前已啟動優惠、簽賬已達最低金額，以及尚未達到獎賞上限。已退款的金額不會計算在內。',
      },
    },
  ],
  documentSections: [
    {
      document: 'TermsAndConditions',
      id: 'kivPicksTnC',
      title: { en: 'KivPicks', zh: 'KivPicks' },
      content: {
        en: '**1. What you join**\n\nKivPicks are offers linked to your Kiv card. They are open to holders of a Hong Kong identity card. Joining is free, and you can use as many offers as you like.\n\n**2. What we share**\n\nTo tell which purchases count, we share a code that stands for your card with the card scheme, along with the merchant, date and amount of each purchase. We never share your name, your address or your balance.\n\n**3. How you earn**\n\nActivate an offer before you pay, unless it says that it is active already. The purchase must reach the offer’s minimum, in one payment, by the offer’s last day. What is refunded earns nothing, and a refund after we paid takes its share back.\n\n**4. When we pay**\n\nRewards arrive in your main account about five days after the purchase. Each offer has a maximum for each customer.\n\n**5. Changes**\n\nMerchants may end an offer early. What you have earned by then stays yours.',
        zh: '**1. 計劃內容**\n\nKivPicks 是與你的 Kiv 卡連結的優惠，只適用於香港身份證持有人。登記費用全免，優惠使用次數不限。\n\n**2. 資料分享**\n\n為確認合資格簽賬，我們會向卡組織提供代表你的卡的編碼，以及每宗簽賬的商戶、日期和金額。我們不會分享你的姓名、地址或結餘。\n\n**3. 如何賺取獎賞**\n\n除非優惠已自動啟動，否則須於付款前啟動。單次簽賬須在優惠最後一日或之前達到最低金額。已退款的金額不享獎賞；如獎賞已存入，退款時會按比例扣回。\n\n**4. 存入時間**\n\n獎賞約於簽賬後五日存入你的主要戶口。每項優惠設有每位客戶的獎賞上限。\n\n**5. 更改**\n\n商戶或會提早結束優惠，你已賺取的獎賞不受影響。',
      },
    },
  ],
};

const CATEGORIES: Record<string, Wording> = {
  ALL: { en: 'All', zh: '全部' },
  DINING: { en: 'Dining', zh: '餐飲' },
  TRAVEL: { en: 'Travel', zh: '旅遊' },
  SHOPPING: { en: 'Shopping', zh: '購物' },
  WELLNESS: { en: 'Leisure', zh: '休閒' },
};

const categoryTexts = (prefix: string): ContentTexts => ({
  [`${prefix}.allCategories`]: setting('DINING|TRAVEL|SHOPPING|WELLNESS'),
  ...Object.fromEntries(Object.entries(CATEGORIES).map(([key, name]) => [`${prefix}.${key}`, name])),
});

const COFFEE = schemeOfferOf('pier-seven-coffee');

const ENROLMENT_OFFERS: readonly { picture: [Motif, Palette]; title: Wording; description: Wording }[] = [
  {
    picture: ['coffee', 'amber'],
    title: {
      en: `**${COFFEE?.percentage}% back** on your morning coffee`,
      zh: `每日咖啡享 **${COFFEE?.percentage}% 回贈**`,
    },
    description: { en: 'Activate it first, then pay as you always do.', zh: '先啟動優惠，之後如常付款即可。' },
  },
  {
    picture: ['japan', 'coral'],
    title: { en: 'Rewards that **travel with you**', zh: '獎賞**隨你出發**' },
    description: { en: 'Find offers in the country where you are.', zh: '身處外地，也能找到當地優惠。' },
  },
  {
    picture: ['cinema', 'night'],
    title: { en: 'Treats **picked by Kiv**', zh: 'Kiv **精選禮遇**' },
    description: { en: 'Only for Kiv cardholders.', zh: 'Kiv 卡持有人專享。' },
  },
];

/** What editors decide about the lists and the way into KivPicks. */
export const offersTexts: ContentTexts = {
  ...categoryTexts('discover.rewards.hub.bankOffers.category'),
  ...categoryTexts('discover.rewards.hub.kivPicksOffers.category'),
  'discover.rewards.kivPicks.logo.url': setting('{origin}/static/kiv-picks/logo.png'),
  'discover.rewards.kivPicks.logo.white.url': setting('{origin}/static/kiv-picks/logo-white.png'),
  'cards.kivPicks.enrolment.welcomeModal.image.url': setting(`{origin}${artwork('stars', 'jade', 'card')}`),
  ...Object.fromEntries(
    ENROLMENT_OFFERS.flatMap(({ picture, title, description }, index) => {
      const prefix = `cards.kivPicks.enrolment.offer${index + 1}`;
      return [
        [`${prefix}.image.url`, setting(`{origin}${artwork(...picture, 'card')}`)],
        [`${prefix}.title`, title],
        [`${prefix}.description`, description],
      ];
    }),
  ),
};
