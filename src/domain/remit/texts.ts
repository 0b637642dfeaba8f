import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'remit.progress.PENDING': { en: 'We’re checking your transfer', zh: '正在核實匯款' },
  'remit.progress.PROCESSING': { en: 'Money taken from your account', zh: '已從你的戶口扣款' },
  'remit.progress.IN_TRANSIT': { en: 'Sent to the receiving bank', zh: '已匯往收款銀行' },
  'remit.progress.COMPLETED': { en: 'Money arrived', zh: '款項已到賬' },
  'remit.progress.REFUNDED': { en: 'Returned to your account', zh: '款項已退回你的戶口' },
  'remit.progress.CANCELLED': { en: 'Cancelled and refunded', zh: '已取消並退款' },
  'remit.progress.FAILED': { en: 'Not sent, and refunded', zh: '未能匯出，已退款' },
  'remit.progress.expected': { en: 'Expected to arrive', zh: '預計到賬' },
  'remit.progress.sendAgain': { en: 'Send again', zh: '再次匯款' },
  'remit.receipt.title': { en: 'Receipt', zh: '收據' },
  'remit.field.fees': { en: 'Total fees', zh: '總費用' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
