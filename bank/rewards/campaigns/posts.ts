/*
 * Turns the campaign catalogue into posts for the app. Each campaign is matched by its id with the
 * hand-written texts in POSTS, which fillPrize completes from the challenge; codes, dates, order
 * and timeline come from the campaign or are the same for all. One more post, choice, is written
 * out whole and offers two campaigns by code, with dates looked up through seasonOf. All posts are
 * built once, when the module loads, while taskOf fills the same texts again on demand.
 */
import { artwork } from '../../content/artwork/artwork.ts';
import type { DomainContent, Wording } from '../../content/DomainContent.ts';
import type { Post, PostGroup, Season, TermsSection } from '../../content/posts/Post.ts';
import { setting } from '../../content/texts.ts';
import type { Campaign } from './Campaign.ts';
import { CAMPAIGNS, fillPrize } from './catalogue.ts';

/**
 * The hand-written part of a post. The rest is derived or shared, so a new campaign needs just an
 * entry in POSTS under its exact id. Title and cover take their types from Post and follow any
 * change there.
 */
type Telling = Pick<Post, 'title' | 'cover'> & {
  readonly subtitle: Wording;
  /**
   * No body holds a placeholder at present, though one would be filled. Figures written out here
   * are plain text: the 30 HKD in 'eight-treats' and the 100 HKD in 'everyday-wellness' don't
   * follow the campaign's goal and have to be changed along with it.
   */
  readonly body: Wording;
  /**
   * Has to read well on its own, as it serves as the description of the join option, as the title
   * of the second step and as half of what taskOf returns. 'three-stops' writes out its 40, 800
   * and 9,000 HKD, so these have to be kept equal to the goals of its stages by hand.
   */
  readonly target: Wording;
  readonly reward: Wording;
  /**
   * Becomes the single entry of productCategories and has no part in counting: measure goes by
   * goal.categories. The type is a plain string, so the compiler doesn't catch a misspelt
   * category.
   */
  readonly category: string;
};

/**
 * The posts built from the catalogue all point to this one array, so a change reaches each of
 * them. The texts don't pass through fillPrize and must hold for any campaign, whatever its target
 * or prize. Numbers and line breaks are part of the text: a new rule has to be numbered by hand,
 * in both languages.
 */
const TERMS: readonly TermsSection[] = [
  {
    title: { en: 'Joining', zh: '登記' },
    content: {
      en: '1. Join in the app before the campaign ends or its places are taken.\n2. Each customer can join once.\n3. Purchases before you joined don’t count.',
      zh: '1. 須於推廣結束或名額用完前在應用程式登記。\n2. 每位客戶只可登記一次。\n3. 登記前的簽賬不計算在內。',
    },
  },
  {
    title: { en: 'Purchases that count', zh: '合資格簽賬' },
    content: {
      en: '1. Purchases with your Kiv card count once the merchant has settled them.\n2. Cash, transfers, bill payments and refunded purchases don’t count.\n3. The merchant’s own category decides where a purchase belongs.',
      zh: '1. 以 Kiv 卡的簽賬於商戶入賬後計算。\n2. 提款、轉賬、繳費及已退款的交易不計算在內。\n3. 簽賬類別以商戶登記的類別為準。',
    },
  },
  {
    title: { en: 'Your reward', zh: '獎賞' },
    content: {
      en: 'We pay the reward into your main account on the morning after you reach the target. It goes back if a refund takes you below the target again.',
      zh: '達標後翌日早上，獎賞會存入你的主要戶口。如因退款而低於目標，獎賞會被扣回。',
    },
  },
];

/** `{prize}` and `{spend}` are the campaign's own. */
const POSTS: Readonly<Record<string, Telling>> = {
  'weekend-away': {
    title: { en: 'A weekend away, with {prize} HKD back', zh: '週末小旅行，賺 {prize} HKD' },
    subtitle: { en: 'Spend {spend} HKD on travel', zh: '旅遊簽賬滿 {spend} HKD' },
    body: {
      en: 'Ferries, flights, a room with a view: book your next few days off with your Kiv card, and we’ll add something to the fun.',
      zh: '船票、機票、海景房：以 Kiv 卡預訂短途旅行，玩樂之餘更有獎賞。',
    },
    target: { en: 'Spend {spend} HKD on flights, hotels and tickets', zh: '機票、酒店及旅遊票券簽賬滿 {spend} HKD' },
    reward: { en: 'Get {prize} HKD cash', zh: '獲 {prize} HKD 現金獎賞' },
    cover: artwork('travel', 'blue'),
    category: 'TRAVEL',
  },
  'eight-treats': {
    title: { en: 'Eight little treats', zh: '八個小確幸' },
    subtitle: { en: 'Collect eight stamps, get {prize} HKD', zh: '集齊八個印花，賺 {prize} HKD' },
    body: {
      en: 'The morning coffee, the paper, the pineapple bun at four. Each purchase of 30 HKD or more fills one place on your card.',
      zh: '早上的咖啡、一份報紙、下午四點的菠蘿包。每次簽賬滿 30 HKD，即可填滿一格。',
    },
    target: { en: 'Make eight purchases of 30 HKD or more', zh: '簽賬八次，每次滿 30 HKD' },
    reward: { en: 'Get {prize} HKD cash', zh: '獲 {prize} HKD 現金獎賞' },
    cover: artwork('coffee', 'amber'),
    category: 'DINING',
  },
  'three-stops': {
    title: { en: 'Three stops, one reward', zh: '三站任務，一份獎賞' },
    subtitle: { en: 'Eat, go out, shop, and get {prize} HKD', zh: '飲食、娛樂、購物，賺 {prize} HKD' },
    body: {
      en: 'Take the city in three stops, in any order. Your card keeps count at each.',
      zh: '城中三站，次序隨你。每站以 Kiv 卡簽賬，進度自動更新。',
    },
    target: {
      en: 'Spend 40 HKD on food, 800 HKD on a night out and 9,000 HKD on shopping',
      zh: '飲食滿 40 HKD、娛樂滿 800 HKD、購物滿 9,000 HKD',
    },
    reward: { en: 'Get {prize} HKD cash for all three', zh: '三站全完成，獲 {prize} HKD 現金獎賞' },
    cover: artwork('city', 'purple'),
    category: 'SHOPPING',
  },
  'autumn-table': {
    title: { en: 'Round the table', zh: '圍爐聚餐' },
    subtitle: { en: 'Spend {spend} HKD on meals', zh: '餐飲簽賬滿 {spend} HKD' },
    body: {
      en: 'Hotpot with friends, dim sum with the family. The bill came with something back.',
      zh: '與朋友打邊爐，與家人飲茶。埋單之後，更有獎賞。',
    },
    target: { en: 'Spend {spend} HKD in restaurants', zh: '餐廳簽賬滿 {spend} HKD' },
    reward: { en: 'Get {prize} HKD cash', zh: '獲 {prize} HKD 現金獎賞' },
    cover: artwork('food', 'coral'),
    category: 'DINING',
  },
  'night-market': {
    title: { en: 'Lights of the night', zh: '夜色燈火' },
    subtitle: { en: 'Spend {spend} HKD on shows and concerts', zh: '演出及演唱會簽賬滿 {spend} HKD' },
    body: {
      en: 'A month of late shows, concerts and films under the stars.',
      zh: '整個月的夜場、演唱會與星空電影。',
    },
    target: { en: 'Spend {spend} HKD on entertainment', zh: '娛樂簽賬滿 {spend} HKD' },
    reward: { en: 'Get {prize} HKD cash', zh: '獲 {prize} HKD 現金獎賞' },
    cover: artwork('cinema', 'night'),
    category: 'SHOPPING',
  },
  'everyday-groceries': {
    title: { en: 'A fuller basket', zh: '滿載而歸' },
    subtitle: { en: 'Spend {spend} HKD on groceries, get {prize} HKD', zh: '超市簽賬滿 {spend} HKD，賺 {prize} HKD' },
    body: {
      en: 'Rice, fruit, and the good soy sauce. Your weekly shop earns its own reward.',
      zh: '米、水果，還有那瓶好豉油。每週採購，也有獎賞。',
    },
    target: { en: 'Spend {spend} HKD in supermarkets and markets', zh: '超市及街市簽賬滿 {spend} HKD' },
    reward: { en: 'Get {prize} HKD cash', zh: '獲 {prize} HKD 現金獎賞' },
    cover: artwork('groceries', 'jade'),
    category: 'SHOPPING',
  },
  'everyday-rides': {
    title: { en: 'Getting around', zh: '暢遊全城' },
    subtitle: { en: 'Spend {spend} HKD on rides, get {prize} HKD', zh: '交通簽賬滿 {spend} HKD，賺 {prize} HKD' },
    body: {
      en: 'Trams, trains, taxis and the Star side of the harbour. Go further, and get something back.',
      zh: '電車、火車、的士，來回維港兩岸。走得更遠，賺得更多。',
    },
    target: { en: 'Spend {spend} HKD on transport', zh: '交通簽賬滿 {spend} HKD' },
    reward: { en: 'Get {prize} HKD cash', zh: '獲 {prize} HKD 現金獎賞' },
    cover: artwork('city', 'blue'),
    category: 'TRAVEL',
  },
  'everyday-wellness': {
    title: { en: 'Time for yourself', zh: '善待自己' },
    subtitle: { en: 'Three visits, {prize} HKD back', zh: '光顧三次，賺 {prize} HKD' },
    body: {
      en: 'A class, a swim, an hour at the spa. Three visits of 100 HKD or more are enough.',
      zh: '上一堂課、游一次水、享受一小時水療。三次滿 100 HKD 的消費便達標。',
    },
    target: { en: 'Visit a gym, studio or spa three times', zh: '光顧健身室、瑜伽中心或水療三次' },
    reward: { en: 'Get {prize} HKD cash', zh: '獲 {prize} HKD 現金獎賞' },
    cover: artwork('health', 'coral'),
    category: 'WELLNESS',
  },
  'learn-more': {
    title: { en: 'Learn something new', zh: '學習新事物' },
    subtitle: { en: 'Spend {spend} HKD on courses, get {prize} HKD', zh: '課程簽賬滿 {spend} HKD，賺 {prize} HKD' },
    body: {
      en: 'Pottery, Portuguese or a first marathon: pay for the course with your Kiv card, and we’ll chip in.',
      zh: '陶藝、葡文，或第一次馬拉松：以 Kiv 卡繳付學費，我們也出一分力。',
    },
    target: { en: 'Spend {spend} HKD on courses and books', zh: '課程及書籍簽賬滿 {spend} HKD' },
    reward: { en: 'Get {prize} HKD cash', zh: '獲 {prize} HKD 現金獎賞' },
    cover: artwork('stars', 'purple'),
    category: 'WELLNESS',
  },
  'friend-first-month': {
    title: { en: 'Your first purchases by card', zh: '新卡簽賬獎賞' },
    subtitle: { en: 'Spend {spend} HKD on anything, get {prize} HKD', zh: '任何簽賬滿 {spend} HKD，賺 {prize} HKD' },
    body: {
      en: 'You’re here because of a friend. Use your new card the way you like, and we’ll say thanks.',
      zh: '多謝你經朋友介紹加入 Kiv。新卡任你簽，更有獎賞。',
    },
    target: { en: 'Spend {spend} HKD with your card', zh: '以卡簽賬滿 {spend} HKD' },
    reward: { en: 'Get {prize} HKD cash', zh: '獲 {prize} HKD 現金獎賞' },
    cover: artwork('cards', 'jade'),
    category: 'SHOPPING',
  },
  'friend-city-tour': {
    title: { en: 'Out in the city', zh: '城中漫遊獎賞' },
    subtitle: { en: 'Spend {spend} HKD on going out, get {prize} HKD', zh: '外出消遣滿 {spend} HKD，賺 {prize} HKD' },
    body: {
      en: 'Dinner, a ride home, a film on the way. Better still with the friend who brought you here.',
      zh: '食飯、搭車、看電影，約埋介紹你加入的朋友就更好。',
    },
    target: { en: 'Spend {spend} HKD on food, rides and entertainment', zh: '飲食、交通及娛樂簽賬滿 {spend} HKD' },
    reward: { en: 'Get {prize} HKD cash', zh: '獲 {prize} HKD 現金獎賞' },
    cover: artwork('friends', 'coral'),
    category: 'DINING',
  },
  'friend-dinner': {
    title: { en: 'Dinner with a friend', zh: '與朋友共晉晚餐' },
    subtitle: { en: 'Spend {spend} HKD on meals, get {prize} HKD', zh: '餐飲簽賬滿 {spend} HKD，賺 {prize} HKD' },
    body: {
      en: 'Book the table you keep talking about. The one who pays with Kiv gets something back.',
      zh: '訂好那間講了很久的餐廳，以 Kiv 卡埋單更有獎賞。',
    },
    target: { en: 'Spend {spend} HKD in restaurants', zh: '餐廳簽賬滿 {spend} HKD' },
    reward: { en: 'Get {prize} HKD cash', zh: '獲 {prize} HKD 現金獎賞' },
    cover: artwork('food', 'amber'),
    category: 'DINING',
  },
};

/** What a campaign asks of the customer, and what it pays. */
export function taskOf({ id, challenge }: Campaign) {
  // An id without an entry gives undefined, and the && chain below hands that on instead of a
  // task, as it does for a campaign without a challenge. Callers must be ready for no result.
  // Otherwise both texts match those in the campaign's post, since they are filled from the same
  // challenge.
  const telling = POSTS[id];
  return (
    telling &&
    challenge && { target: fillPrize(telling.target, challenge), reward: fillPrize(telling.reward, challenge) }
  );
}

/**
 * A flatMap, so that a campaign can drop out by returning an empty array. The index is the
 * position in CAMPAIGNS, not among the posts that remain.
 */
const posts = CAMPAIGNS.flatMap(({ id, days: [from, until], challenge }, index): Post[] => {
  const telling = POSTS[id];
  // Without texts there is nothing to show, and without a challenge there is neither a code to
  // join by nor a figure to fill in. Nothing is thrown, so an id that is spelt differently in
  // POSTS and in the catalogue simply leaves no post.
  if (!telling || !challenge) return [];
  const { cover, category } = telling;
  const say = (wording: Wording) => fillPrize(wording, challenge);
  // Filled once, because each is used twice below. The join option and the steps of the timeline
  // therefore show the same words.
  const [target, reward] = [say(telling.target), say(telling.reward)];
  // The order follows the catalogue: index 0 gives 1, and if the campaign at index 1 yields no
  // post, the rest run 1, 3, 4. Moving a campaign in CAMPAIGNS moves its post. The option's code
  // is the challenge's with a suffix, so a challenge BASKET is offered as BASKET_registration,
  // while the post itself bears the bare BASKET. The choice post below writes such codes out by
  // hand and has to keep to this pattern.
  return [
    {
      title: say(telling.title),
      subtitle: say(telling.subtitle),
      body: say(telling.body),
      cover,
      slug: id,
      tag: { en: 'Campaign', zh: '推廣' },
      postType: 'Personalised',
      order: index + 1,
      productCategories: [category],
      promotion: { from, until },
      invitationCode: challenge.code,
      rewardOptions: [{ invitationCode: `${challenge.code}_registration`, title: reward, description: target }],
      timelines: [
        {
          title: { en: 'How it works', zh: '參加方法' },
          orderedList: true,
          items: [
            { title: { en: 'Join here', zh: '在此登記' } },
            { title: target, content: { en: 'With your Kiv card, after you joined.', zh: '登記後以 Kiv 卡簽賬。' } },
            { title: reward, content: { en: 'On the morning after.', zh: '於翌日早上存入。' } },
          ],
        },
      ],
      terms: TERMS,
    },
  ];
});

/** The days of the campaign that a code joins. */
function seasonOf(code: string): Season {
  // Takes the bare code, without _registration, and the first campaign that bears it; those
  // without a challenge are passed over. If none matches, the empty array leaves both ends
  // undefined instead of throwing, so a code renamed in the catalogue has to be renamed in choice
  // too.
  const [from, until] = CAMPAIGNS.find(({ challenge }) => challenge?.code === code)?.days ?? [];
  // These are the same days that the campaign's own post gives as its promotion. The choice post
  // uses those of BASKET for itself as a whole, while its option for RIDES carries its own in
  // runs, so the two campaigns may differ in length.
  return { from, until };
}

/**
 * Separate from TERMS, because this post offers two campaigns, each with its own target. The rule
 * on cash, transfers, bill payments and refunds stands in both, so a change to one needs the same
 * change in the other.
 */
const CHOICE_TERMS: readonly TermsSection[] = [
  {
    title: { en: 'Choosing a reward', zh: '選擇獎賞' },
    content: {
      en: '1. You can join one of the campaigns, or all of them.\n2. Each has its own target. Purchases count from the moment that you join.\n3. Cash, transfers, bill payments and refunded purchases don’t count.',
      zh: '1. 你可登記其中一項或全部推廣。\n2. 每項推廣各有目標，登記後的簽賬方計算在內。\n3. 提款、轉賬、繳費及已退款的交易不計算在內。',
    },
  },
];

/** Stands on the Discover home, and joins campaigns that have posts of their own. */
const choice: Post = {
  slug: 'pick-your-everyday-reward',
  locations: ['discover'],
  order: 2,
  tag: { en: 'Rewards', zh: '獎賞' },
  title: { en: 'Which habit would you like a reward for?', zh: '日常哪項開支，最想有獎賞？' },
  subtitle: { en: 'Something back for what you buy anyway', zh: '日常開支，也有回報' },
  cover: artwork('groceries', 'jade'),
  promotion: seasonOf('BASKET'),
  published: seasonOf('BASKET'),
  body: {
    en: 'You shop for dinner and you ride home anyway. Join below, pay with your Kiv card, and get something back.',
    zh: '買餸、搭車本來就是日常。登記以下推廣，以 Kiv 卡付款，就有回報。',
  },
  rewardOptions: [
    {
      invitationCode: 'BASKET_registration',
      runs: seasonOf('BASKET'),
      title: { en: 'For the groceries', zh: '買餸獎賞' },
      description: { en: 'A reward when your basket reaches the target', zh: '超市及街市簽賬達標即享' },
      picture: artwork('groceries', 'amber'),
    },
    {
      invitationCode: 'RIDES_registration',
      runs: seasonOf('RIDES'),
      title: { en: 'For the ride home', zh: '出行獎賞' },
      description: { en: 'Buses, trains and taxis count', zh: '巴士、鐵路及的士均計算在內' },
      picture: artwork('city', 'blue'),
    },
  ],
  timelines: [
    {
      title: { en: 'How it works', zh: '參加方法' },
      items: [
        {
          title: { en: 'Join here', zh: '在此登記' },
          content: { en: 'It takes one tap.', zh: '一按即成。' },
          iconName: 'tick',
          iconGradient: 'S4BlueGreen',
        },
        {
          title: { en: 'Pay with your Kiv card', zh: '以 Kiv 卡付款' },
          content: { en: 'In shops, on your phone or online.', zh: '實體店、手機或網上均可。' },
          iconName: 'creditCard',
          iconGradient: 'S2BluePurple',
        },
        {
          title: { en: 'Get your reward', zh: '收取獎賞' },
          content: { en: 'We pay it into your main account.', zh: '獎賞會存入你的主要戶口。' },
          iconName: 'gift',
          iconGradient: 'S3PinkOrange',
        },
      ],
    },
  ],
  shareText: {
    en: 'I get rewards for my groceries with Kiv. Join with my code {referralCode}: once you’ve completed the spending challenge, there’s a reward for both of us.',
    zh: '我用 Kiv 買餸都有獎賞。用我的邀請碼 {referralCode} 開戶並完成簽賬任務，大家都有獎賞。',
  },
  sharePosition: 'BOTH',
  terms: CHOICE_TERMS,
};

/**
 * The slugs are repeated as plain strings in campaignTexts below: 'refer-a-friend' as a value and
 * 'everyday' at the end of a key. Nothing ties them together, so rename them in both places. These
 * texts aren't filled from a challenge and can't use {prize} or {spend}.
 */
const postGroups: readonly PostGroup[] = [
  {
    slug: 'everyday',
    title: { en: 'Pick your everyday reward', zh: '日常獎賞任你選' },
    headerTitle: { en: 'Rewards for every day', zh: '每日都有獎賞' },
    headerSubtitle: { en: 'Groceries, rides or time for yourself', zh: '買餸、出行或善待自己' },
    cover: artwork('gifts', 'jade'),
  },
  {
    slug: 'studies',
    title: { en: 'Learn something new', zh: '學習新事物' },
    headerTitle: { en: 'Never stop learning', zh: '學無止境' },
    headerSubtitle: { en: 'Courses and books', zh: '課程及書籍' },
    cover: artwork('stars', 'purple'),
  },
  {
    slug: 'refer-a-friend',
    title: { en: 'A welcome from your friend', zh: '朋友送你的見面禮' },
    headerTitle: { en: 'A welcome from your friend', zh: '朋友送你的見面禮' },
    headerSubtitle: { en: 'Pick the reward that suits you', zh: '選擇最合你心意的獎賞' },
    cover: artwork('friends', 'coral'),
  },
];

/**
 * The hand-written post stands first, then the others in catalogue order. Their campaign figures
 * are already filled in by now, whereas the {referralCode} in choice's share text is passed on as
 * it stands.
 */
export const campaignContent: DomainContent = { posts: [choice, ...posts], postGroups };

/** The campaign that a group's list puts first, and the group that a friend's code opens. */
export const campaignTexts = {
  'discover.groupedCampaigns.screen.defaults.everyday': setting('BASKET'),
  'discover.splash.screen.mgm.campaignGroupId': setting('refer-a-friend'),
};
