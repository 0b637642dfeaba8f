import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'cards.cardDeliveryStatusScreen.title': { en: 'Your new card', zh: '你的新卡' },
  'cards.details.delivery.title': { en: 'Delivery', zh: '郵寄進度' },
  'cards.details.delivery.IN_PROGRESS': { en: 'We’re making your card', zh: '正在製作你的卡' },
  'cards.details.delivery.MAILED': { en: 'Your card is in the post', zh: '你的卡已寄出' },
  'cards.details.delivery.DELIVERED': { en: 'Your card should have arrived', zh: '你的卡應已寄達' },
  'cards.details.delivery.step.IN_PROGRESS': { en: 'Being made', zh: '製作中' },
  'cards.details.delivery.step.MAILED': { en: 'Posted', zh: '已寄出' },
  'cards.details.delivery.step.DELIVERED': { en: 'Delivered', zh: '已寄達' },
  'cards.details.delivery.estimate': { en: 'Estimated delivery: {dates}', zh: '預計寄達：{dates}' },
  'cards.details.delivery.noEstimate': {
    en: 'We’ll show the delivery dates once it is posted.',
    zh: '寄出後我們會顯示預計寄達日期。',
  },
  'cards.details.delivery.missing': { en: 'Not arrived?', zh: '未收到？' },
  'cards.details.delivery.note': {
    en: 'We post your card to your mailing address. Activate it only when you have it in your hands.',
    zh: '我們會將卡寄往你的通訊地址。請在收到卡後才啟動。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
