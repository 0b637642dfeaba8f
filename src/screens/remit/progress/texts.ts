import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'remit.complete.title': { en: 'Your money is on its way', zh: '款項已匯出' },
  'remit.complete.description': { en: 'We’ll tell you when it arrives.', zh: '到賬後我們會通知你。' },
  'remit.complete.scheduled.title': { en: 'Your transfer is scheduled', zh: '已設定預設匯款' },
  'remit.complete.setUp': {
    en: 'Send to them regularly? Let us do it for you.',
    zh: '定期匯款給對方？交給我們自動處理。',
  },
  'remit.progress.PENDING': { en: 'We’re checking your transfer', zh: '正在核實匯款' },
  'remit.progress.PROCESSING': { en: 'Money taken from your account', zh: '已從你的戶口扣款' },
  'remit.progress.IN_TRANSIT': { en: 'Sent to the receiving bank', zh: '已匯往收款銀行' },
  'remit.progress.COMPLETED': { en: 'Money arrived', zh: '款項已到賬' },
  'remit.progress.REFUNDED': { en: 'Returned to your account', zh: '款項已退回你的戶口' },
  'remit.progress.CANCELLED': { en: 'Cancelled and refunded', zh: '已取消並退款' },
  'remit.progress.FAILED': { en: 'Not sent, and refunded', zh: '未能匯出，已退款' },
  'remit.progress.expected': { en: 'Expected to arrive', zh: '預計到賬' },
  'remit.progress.wasToGet': { en: 'They were to get', zh: '原定收款金額' },
  'remit.progress.recipientAccount': { en: 'Their account', zh: '收款戶口' },
  'remit.progress.sendAgain': { en: 'Send again', zh: '再次匯款' },
  'remit.receipt.title': { en: 'Receipt', zh: '收據' },
  'remit.receipt.heading': { en: 'Kiv Bank overseas transfer', zh: 'Kiv Bank 海外匯款' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
