/*
 * Holds the words of the Discover home in English and Chinese. The modules that use these keys
 * import it for its effect alone, so that defineTexts has run before they draw.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Names in braces are filled from the params given to the translate function, so both languages
 * must keep the same ones. The rewards entries are Markdown: double asterisks mark the bold line,
 * and the blank line parts the paragraphs. The entry for one campaign has its number written out
 * and takes no param.
 */
const texts = defineTexts({
  'discover.home.title': { en: 'Discover', zh: '探索' },
  'discover.home.featured': { en: 'For you', zh: '為你精選' },
  'discover.home.highlights': { en: 'Get more from Kiv', zh: '善用 Kiv' },
  'discover.home.groups': { en: 'Collections', zh: '主題專輯' },
  'discover.home.lending': { en: 'When you need a little more', zh: '需要周轉時' },
  'discover.home.merchants': { en: 'Offers from our partners', zh: '合作商戶優惠' },
  'discover.home.referral': { en: 'Refer a friend', zh: '推薦朋友' },
  'discover.home.foundingMerchants': { en: 'Our founding merchants', zh: '創始合作商戶' },
  'discover.home.sectionError': { en: 'We couldn’t load this part', zh: '未能載入此部分' },
  'discover.highlight.viewMore': { en: 'Show more', zh: '顯示更多' },
  'discover.highlight.viewall': { en: 'See all', zh: '查看全部' },
  'discover.highlight.viewallWithTotal': { en: 'See all {total}', zh: '查看全部 {total} 項' },
  'discover.rewards.entry.none': {
    en: '**Rewards for what you do anyway**\n\nCashback, miles and offers from our partners.',
    zh: '**日常消費，自有回報**\n\n現金回贈、里數及合作商戶優惠。',
  },
  'discover.rewards.entry.one': {
    en: '**1 campaign is waiting for you**\n\nJoin it, and earn on top of your usual rewards.',
    zh: '**有 1 項推廣等你參加**\n\n登記後，即可賺取額外獎賞。',
  },
  'discover.rewards.entry.many': {
    en: '**{count} campaigns are waiting for you**\n\nJoin them, and earn on top of your usual rewards.',
    zh: '**有 {count} 項推廣等你參加**\n\n登記後，即可賺取額外獎賞。',
  },
  'discover.rewards.entry.cta': { en: 'See your rewards', zh: '查看獎賞' },
});

/**
 * Adds these keys to the shared Texts interface by declaration merging, so the type follows the
 * table above without a second list.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
