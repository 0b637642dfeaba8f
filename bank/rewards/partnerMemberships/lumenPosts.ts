/*
 * Holds the posts about Lumen as fixed content in English and Chinese. The first two are of the
 * type 'Lumen' and run for a limited promotion; the other three sit in the 'lumen hub' in the
 * order that `order` gives, each with a button that leads to the partner. The rate comes from
 * `HKD_PER_POINT`, so the texts about earning follow it: 12 months at 200 HKD give 2400 / 5 = 480
 * points. The prices of the offers, such as 300 points for two tickets, are plain words and don't
 * move with the rate.
 */
import { artwork } from '../../content/artwork/artwork.ts';
import type { Post } from '../../content/posts/Post.ts';
import { HKD_PER_POINT } from './lumen.ts';

/**
 * One array serves all five posts, so an edit here changes the small print of each of them. The
 * clauses form a single string with a line break between them, and both languages number them
 * alike. The first clause mirrors `creditPoints`, which pays nothing without a linked membership.
 */
const terms = [
  {
    title: { en: 'Lumen offers', zh: 'Lumen 優惠' },
    content: {
      en: '1. You need a linked Lumen membership, and pay with your Kiv card.\n2. We credit points as soon as the purchase is booked. A refund takes its share back.\n3. An offer can’t be combined with others unless it says so.',
      zh: '1. 你須已連結 Lumen 會籍，並以 Kiv 卡付款。\n2. 積分於簽賬入賬後即時存入，退款時會按比例扣回。\n3. 除另有註明外，優惠不可與其他優惠同時使用。',
    },
  },
];

/** Two campaigns, and what partners offer to Lumen's members alone. */
export const lumenPosts: readonly Post[] = [
  {
    slug: 'lumen-double-points',
    postType: 'Lumen',
    title: { en: 'Points on all that you buy', zh: '日日簽賬，日日賺分' },
    subtitle: { en: `1 point for every ${HKD_PER_POINT} HKD`, zh: `每 ${HKD_PER_POINT} HKD 賺 1 積分` },
    body: {
      en: `Pay with your Kiv card, and each ${HKD_PER_POINT} HKD of a purchase earns **1 point**, beside what your card earns anyway.\n\nThere’s nothing to sign up for: it works for every linked member.`,
      zh: `以 Kiv 卡付款，每 ${HKD_PER_POINT} HKD 可獲 **1 積分**，你的卡原有的獎賞照計。\n\n已連結 Lumen 的會員自動參加，毋須登記。`,
    },
    cover: artwork('stars', 'purple'),
    promotion: { from: -10, until: 70 },
    terms,
  },
  {
    slug: 'lumen-first-plan',
    postType: 'Lumen',
    title: { en: 'Your phone plan earns points too', zh: '電話月費，同樣賺分' },
    subtitle: { en: 'Pay it with your Kiv card', zh: '以 Kiv 卡付款' },
    body: {
      en: `Give your Kiv card as the way to pay for your Lumen plan. A plan of 200 HKD a month earns **${(12 * 200) / HKD_PER_POINT} points** in a year.`,
      zh: `於 Lumen 月費計劃登記以 Kiv 卡付款。以每月 200 HKD 計，一年可獲 **${(12 * 200) / HKD_PER_POINT} 積分**。`,
    },
    cover: artwork('phone', 'blue'),
    promotion: { from: -3, until: 40 },
    terms,
  },
  {
    slug: 'lumen-cinema-night',
    locations: ['lumen hub'],
    order: 1,
    title: { en: 'Two cinema tickets for 300 points', zh: '300 積分換兩張戲票' },
    body: {
      en: 'Choose any evening show from Monday to Thursday. Your tickets arrive by SMS.',
      zh: '適用於星期一至四晚間場次，戲票會以短訊發送。',
    },
    cover: artwork('cinema', 'night'),
    ctaText: { en: 'Choose a show', zh: '選擇場次' },
    ctaUrl: 'https://lanterncinema.example/lumen',
    terms,
  },
  {
    slug: 'lumen-coffee-break',
    locations: ['lumen hub'],
    order: 2,
    title: { en: 'A coffee for 40 points', zh: '40 積分換咖啡一杯' },
    body: {
      en: 'Show your Lumen code at any Pier Seven Coffee. Oat milk is on them.',
      zh: '於任何七號碼頭咖啡分店出示 Lumen 會員碼即可換領，轉燕麥奶免費。',
    },
    cover: artwork('coffee', 'amber'),
    ctaText: { en: 'Find a café', zh: '尋找分店' },
    ctaUrl: 'https://pierseven.example/lumen',
    terms,
  },
  {
    slug: 'lumen-city-pass',
    locations: ['lumen hub'],
    order: 3,
    title: { en: '15% off a city data pass', zh: '外遊數據卡 85 折' },
    body: {
      en: 'Land, switch on, and you’re online in 60 cities. The discount comes off when you pay with your Kiv card.',
      zh: '落機開機即可上網，覆蓋 60 個城市。以 Kiv 卡付款即享折扣。',
    },
    cover: artwork('city', 'jade'),
    ctaText: { en: 'Pick a city', zh: '選擇城市' },
    ctaUrl: 'https://lumen.example/city-pass',
    terms,
  },
];
