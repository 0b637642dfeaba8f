/*
 * Defines the English and Chinese wording of the post pages and adds the keys to the app's text
 * types. FeaturedPost and TeleMarketingConsentPost import it for its effect alone.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * The keys are flat, so a title and its title.chosen variant are separate entries and neither
 * falls back to the other here. Names in braces must be the same in both languages. FeaturedPost
 * asks for the terms statement without a value for ctaText and hands the link's wording to the
 * block separately.
 */
const texts = defineTexts({
  'discover.featured.termsStatement': { en: 'The {ctaText} apply.', zh: '受{ctaText}約束。' },
  'discover.featured.notFound.title': { en: 'This page has moved on', zh: '此頁面已移除' },
  'discover.featured.notFound.description': {
    en: 'The campaign may have ended. There is plenty more to discover.',
    zh: '有關推廣可能已結束，不妨看看其他優惠。',
  },
  'discover.featured.notFound.cta': { en: 'See your rewards', zh: '查看獎賞' },
  'discover.featured.creditApplied.title': { en: 'You’ve already applied for Kiv Credit', zh: '你已申請 Kiv 信貸' },
  'discover.featured.creditApplied.description': { en: 'Find out where things stand.', zh: '可查看最新情況。' },
  'discover.featured.creditApplied.cta': { en: 'Go to Kiv Credit', zh: '前往 Kiv 信貸' },
  'discover.featured.promotionPeriod.completed': { en: 'Ended', zh: '已結束' },
  'discover.featured.rewardOptions.title': { en: 'Choose your reward', zh: '選擇你的獎賞' },
  'discover.featured.rewardOptions.title.chosen': { en: 'Your reward', zh: '你的獎賞' },
  'discover.featured.rewardOptions.or': { en: 'or', zh: '或' },
  'discover.featured.rewardOptions.join': { en: 'Join', zh: '登記' },
  'discover.featured.rewardOptions.joined': { en: 'Joined', zh: '已登記' },
  'discover.featured.steps': { en: 'Your progress', zh: '你的進度' },
  'discover.featured.consent.give': { en: 'Yes, call me', zh: '好，歡迎致電' },
  'discover.featured.consent.given': { en: 'Thanks, we’ll be in touch', zh: '多謝，我們會與你聯絡' },
  'discover.featured.copyCode': { en: 'Copy the code', zh: '複製優惠碼' },
  'discover.offer.from.date': { en: 'From {date}', zh: '由 {date}起' },
  'discover.offer.until.date': { en: 'Until {date}', zh: '至 {date}' },
});

/**
 * A key added above becomes part of the shared type by itself, and one removed there disappears
 * from it.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
