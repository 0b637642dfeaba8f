import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'payment.rtgsPayment.maintenance.popUp.title': { en: 'US dollar transfers are paused', zh: '美元轉賬暫停' },
  'payment.rtgsPayment.maintenance.popUp.description': {
    en: 'The system that carries them is under maintenance. Please try again later.',
    zh: '有關系統正進行維護，請稍後再試。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
