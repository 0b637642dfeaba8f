/*
 * Holds the English and Chinese titles and messages of the payment flow, the daily limit prompt
 * and the processing notice. They are defined when the module is loaded, which is why stepRules
 * imports it without taking a name from it.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'payment.payment.title.bank': { en: 'Pay a bank account', zh: '轉賬至銀行戶口' },
  'payment.payment.title.fpsId': { en: 'Pay an FPS ID', zh: '轉賬至轉數快識別碼' },
  'payment.payment.title.phoneOrEmail': { en: 'Pay by phone or email', zh: '以手機或電郵轉賬' },
  'payment.payment.title.qrCode': { en: 'QR code', zh: '二維碼' },
  'payment.payment.title.app2app': { en: 'Pay a merchant', zh: '向商戶付款' },
  'payment.payment.title.upiPayment': { en: 'UnionPay', zh: '銀聯付款' },
  'payment.payment.title.laisee': { en: 'Send a laisee', zh: '派利是' },
  'payment.title.topUpFlow': { en: 'Top up', zh: '增值' },
  'payment.payment.quitTransfer': { en: 'Quit transfer', zh: '退出轉賬' },
  'payment.setTransferLimit.title': { en: 'First, set your daily limit', zh: '請先設定每日限額' },
  'payment.setTransferLimit.subtitle': {
    en: 'It caps what can be sent from your account in a day. You can change it at any time.',
    zh: '限額是你每日最多可轉出的金額，可隨時更改。',
  },
  'payment.setTransferLimit.cta': { en: 'Set limit', zh: '設定限額' },
  'payment.processing.title': { en: 'Your transfer is being processed', zh: '正在處理你的轉賬' },
  'payment.processing.description': {
    en: 'It’s taking longer than usual. There’s no need to send it again: we’ll tell you how it ends.',
    zh: '所需時間比平常長。你毋須再次轉賬，我們會通知你結果。',
  },
});

/**
 * Declaration merging adds these keys to the shared Texts interface, next to those that other
 * modules declare. A key removed above therefore disappears from the type as well.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
