import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'cards.feeWaiver.title': { en: 'Fee waivers', zh: '費用豁免' },
  'cards.feeWaiver.join': { en: 'Join now', zh: '立即登記' },
  'cards.feeWaiver.joined': { en: 'You’ve joined', zh: '已登記' },
  'cards.feeWaiver.enrolled': { en: 'You’re in', zh: '登記成功' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
