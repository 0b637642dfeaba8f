import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'investments.postOnboardHint.stockUnavailable.title': {
    en: 'Stocks and ETFs aren’t open to you',
    zh: '你未能買入股票及 ETF',
  },
  'investments.postOnboardHint.stockUnavailable.description': {
    en: 'That follows from your investment profile. Update it if your answers have changed.',
    zh: '這是按你的投資概況而定。如答案有變，請更新投資概況。',
  },
  'investments.postOnboardHint.stockUnavailable.cta': { en: 'See my profile', zh: '查看投資概況' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
