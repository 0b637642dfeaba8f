/*
 * Supplies the English and Chinese wording for a transfer that has been sent or scheduled and for
 * the heading of its receipt, and merges the keys into the shared Texts interface.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'remit.complete.title': { en: 'Your money is on its way', zh: '款項已匯出' },
  'remit.complete.description': { en: 'We’ll tell you when it arrives.', zh: '到賬後我們會通知你。' },
  'remit.complete.scheduled.title': { en: 'Your transfer is scheduled', zh: '已設定預設匯款' },
  'remit.complete.setUp': {
    en: 'Send to them regularly? Let us do it for you.',
    zh: '定期匯款給對方？交給我們自動處理。',
  },
  'remit.receipt.heading': { en: 'Kiv Bank overseas transfer', zh: 'Kiv Bank 海外匯款' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
