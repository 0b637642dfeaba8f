/*
 * Holds the English and Chinese wording of the rewards hub and adds its keys to the app-wide text
 * type. Modules that show these texts import this one for its side effect, so that defineTexts has
 * run before they look a key up.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Keys are flat strings, not paths into nested objects, which is why a key such as
 * 'discover.rewards.hub.campaigns' can hold a text and still be the beginning of
 * 'discover.rewards.hub.campaigns.error'. Give a new entry both languages, as the others have.
 * Keys under 'discover.rewards.hub.screen.' can also be reached through
 * useRewardHubScreenDynamicTranslation, which adds that prefix itself, so renaming them affects
 * lookups that a search for the full key does not find.
 */
const texts = defineTexts({
  'discover.rewards.hub.title': { en: 'Rewards', zh: '獎賞' },
  'discover.rewards.hub.tab.overview': { en: 'My rewards', zh: '我的獎賞' },
  'discover.rewards.hub.tab.kivPicks': { en: 'KivPicks', zh: 'KivPicks' },
  'discover.rewards.hub.earned': { en: 'Earned in the past 12 months', zh: '過去 12 個月賺取' },
  'discover.rewards.hub.action.interest': { en: 'Interest', zh: '利息' },
  'discover.rewards.hub.action.cashback': { en: 'Cashback', zh: '現金回贈' },
  'discover.rewards.hub.action.promotions': { en: 'Campaigns', zh: '推廣獎賞' },
  'discover.rewards.hub.action.rewards': { en: 'Card rewards', zh: 'Kiv 卡獎賞' },
  'discover.rewards.hub.action.zephyr': { en: 'Zephyr miles', zh: 'Zephyr 里數' },
  'discover.rewards.hub.action.lumenpoint': { en: 'Lumen points', zh: 'Lumen 積分' },
  'discover.rewards.hub.screen.progress.title': { en: 'My campaign progress', zh: '我的推廣進度' },
  'discover.rewards.hub.screen.progress.cta': { en: 'View', zh: '查看' },
  'discover.rewards.hub.screen.sectionHeader.viewAll': { en: 'See all', zh: '查看全部' },
  'discover.rewards.hub.campaigns': { en: 'For you', zh: '為你而設' },
  'discover.rewards.hub.campaigns.error': { en: 'Your campaigns couldn’t be loaded', zh: '未能載入你的推廣' },
  'discover.rewards.hub.bankOffers': { en: 'Offers from Kiv', zh: 'Kiv 優惠' },
  'discover.rewards.hub.bankOffers.error': { en: 'Our offers couldn’t be loaded', zh: '未能載入 Kiv 優惠' },
  'discover.rewards.hub.link.joinByCode': { en: 'Join with a code', zh: '以推廣碼登記' },
  'discover.rewards.hub.link.joinByCode.description': {
    en: 'Got one from us, a shop or an event?',
    zh: '從我們、商戶或推廣取得？',
  },
  'discover.rewards.hub.more': { en: 'More ways to earn', zh: '更多賺取方法' },
  'discover.rewards.hub.link.discover': { en: 'Discover', zh: '探索' },
  'discover.rewards.hub.link.discover.description': {
    en: 'Ideas, campaigns and good reads',
    zh: '理財靈感、推廣及文章',
  },
  'discover.rewards.hub.link.kivPlus': { en: 'KivPlus', zh: 'KivPlus' },
  'discover.rewards.hub.link.kivPlus.description': {
    en: 'Twice the rewards, and more besides',
    zh: '雙倍獎賞，更多禮遇',
  },
  'discover.rewards.hub.link.referral': { en: 'Refer a friend', zh: '推薦朋友' },
  'discover.rewards.hub.link.referral.description': {
    en: 'A reward for you, and one for them',
    zh: '你和朋友都有獎賞',
  },
  'discover.rewards.hub.link.merchants': { en: 'Partner offers', zh: '商戶優惠' },
  'discover.rewards.hub.link.merchants.description': {
    en: 'Extra cashback and treats near you',
    zh: '身邊商戶的額外回贈及禮遇',
  },
  'discover.rewards.hub.link.kivPicks': { en: 'KivPicks', zh: 'KivPicks' },
  'discover.rewards.hub.link.kivPicks.description': {
    en: 'Offers that come with your card',
    zh: '與你的 Kiv 卡連結的優惠',
  },
  'discover.rewards.hub.link.scratchCards': { en: 'Scratch cards', zh: '刮刮卡' },
  'discover.rewards.hub.link.scratchCards.description': {
    en: 'See what’s hiding under yours',
    zh: '刮開看看有甚麼獎賞',
  },
});

/**
 * Declaration merging adds these keys to the shared interface instead of replacing it, so other
 * text modules can do the same. The types come from the object above, so a key removed there also
 * disappears from the type.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
