/*
 * Defines the texts of the dashboard's benefit tiles in English and Chinese. The hooks that build
 * the tiles fill in the placeholders.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * In `interest.upTo` the percent sign is part of the text, so the rate must be passed without one.
 * In `cashback.upTo` it is not, so the rate must arrive already formatted. The `kivPicks.offers`
 * and `kivPicks.join` keys are put together at run time from a template, so a search for the full
 * key won't find their use.
 */
const texts = defineTexts({
  'dashboard.benefits': { en: 'What you earn', zh: '你的回報' },
  'dashboard.benefits.interest': { en: 'Interest', zh: '存款利息' },
  'dashboard.benefits.interest.highest': { en: 'Highest base rate a year', zh: '最高基本年利率' },
  'dashboard.benefits.interest.yearly': { en: 'on the first {cap} HKD', zh: '首 {cap} HKD 年利率' },
  'dashboard.benefits.interest.upTo': {
    en: 'Up to {rate}% on {cap} HKD',
    zh: '首 {cap} HKD 年利率高達 {rate}%',
  },
  'dashboard.benefits.cashback': { en: 'Cashback', zh: '現金回贈' },
  'dashboard.benefits.cashback.purchases': { en: 'On purchases', zh: '簽賬回贈' },
  'dashboard.benefits.cashback.upTo': { en: 'Up to {rate}', zh: '高達 {rate}' },
  'dashboard.benefits.cashback.unlimited': { en: 'No monthly limit', zh: '不設每月上限' },
  'dashboard.benefits.miles': { en: 'Miles', zh: '里數' },
  'dashboard.benefits.miles.forOne': { en: 'earns a mile', zh: '儲 1 里' },
  'dashboard.benefits.card': { en: 'Card rewards', zh: 'Kiv 卡獎賞' },
  'dashboard.benefits.card.choose': { en: 'Choose', zh: '立即選擇' },
  'dashboard.benefits.card.kinds': { en: 'Cashback or miles', zh: '回贈或里數' },
  'dashboard.benefits.kivPicks.offers': { en: 'Your offers', zh: '你的優惠' },
  'dashboard.benefits.kivPicks.join': { en: 'Join free', zh: '免費登記' },
  'dashboard.benefits.kivPicks.description': { en: 'At shops you like', zh: '精選商戶' },
  'dashboard.benefits.unavailable': { en: 'Not available now', zh: '暫時未能顯示' },
});

/**
 * Merges the keys into the shared interface; this affects types and does nothing at run time.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
