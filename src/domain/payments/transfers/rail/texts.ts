import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'payment.fpsStatus.title': { en: 'FPS is unavailable right now', zh: '轉數快暫停服務' },
  'payment.fpsStatus.description.bankAccount': {
    en: 'You can still pay Kiv customers, and other banks by account number.',
    zh: '你仍可轉賬給 Kiv 客戶，或以戶口號碼轉賬至其他銀行。',
  },
  'payment.fpsStatus.description.kiv2Kiv': {
    en: 'You can still pay Kiv customers. For other banks, please try again later.',
    zh: '你仍可轉賬給 Kiv 客戶。如要轉賬至其他銀行，請稍後再試。',
  },
  'payment.fpsStatus.description.none': {
    en: 'We can’t make this transfer at the moment. Please try again later.',
    zh: '暫時未能進行此轉賬，請稍後再試。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
