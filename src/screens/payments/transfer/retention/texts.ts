import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'payment.antiAttrition.abroad.title': { en: 'Sending money abroad?', zh: '要匯款到海外？' },
  'payment.antiAttrition.abroad.description': {
    en: 'You can send it straight from Kiv, and see the rate and fee first.',
    zh: '你可直接在 Kiv 匯款，匯率及收費一目了然。',
  },
  'payment.antiAttrition.ramplet.title': { en: 'Earn up to {rate} p.a. here', zh: '在 Kiv 賺取高達 {rate} 年利率' },
  'payment.antiAttrition.ramplet.description': {
    en: 'Ramplet pays a bonus rate on new funds.',
    zh: 'Ramplet 為新資金提供額外利息。',
  },
  'payment.antiAttrition.ramplet.cta': { en: 'See how', zh: '了解詳情' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
