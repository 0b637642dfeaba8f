/*
 * Supplies the wording of the transfer confirmation in both languages: the sheet's title and
 * buttons, the fraud warning and the row titles. `TransferSheet` looks up the former itself, while
 * the row titles are reached through `ConfirmationKeyTitles`.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * The main button reads `send` or `schedule` depending on the sheet's `isLater`. The key for the
 * message row begins with `payment.payment`, and `ConfirmationKeyTitles` spells it the same way,
 * so both must change together.
 */
const texts = defineTexts({
  'payment.confirmMenu.title': { en: 'Confirm transfer', zh: '確認轉賬' },
  'payment.confirmMenu.send': { en: 'Send now', zh: '立即轉賬' },
  'payment.confirmMenu.schedule': { en: 'Schedule', zh: '預設轉賬' },
  'payment.confirmMenu.acceptRisk': {
    en: 'I understand the risk and still want to pay',
    zh: '我明白風險，仍要繼續轉賬',
  },
  'payment.transferFields.amount': { en: 'Amount', zh: '金額' },
  'payment.transferFields.bank': { en: 'Bank', zh: '銀行' },
  'payment.transferFields.name': { en: 'Name', zh: '名稱' },
  'payment.transferFields.fpsId': { en: 'FPS ID', zh: '轉數快識別碼' },
  'payment.transferFields.email': { en: 'Email', zh: '電郵' },
  'payment.transferFields.phone': { en: 'Phone', zh: '電話' },
  'payment.transferFields.accountNumber': { en: 'Account number', zh: '戶口號碼' },
  'payment.transferFields.accountHolderName': { en: 'Account holder', zh: '戶口持有人' },
  'payment.transferFields.merchant': { en: 'Merchant', zh: '商戶' },
  'payment.transferFields.billType': { en: 'Bill type', zh: '賬單類別' },
  'payment.transferFields.upi.merchantNameOther': { en: 'Also known as', zh: '商戶別名' },
  'payment.transferFields.upi.merchantCategory': { en: 'Merchant category', zh: '商戶類別' },
  'payment.transferFields.upi.merchantId': { en: 'Merchant ID', zh: '商戶編號' },
  'payment.transferFields.upi.orderAmount': { en: 'Order amount', zh: '訂單金額' },
  'payment.transferFields.upi.tipsAmount': { en: 'Tip', zh: '小費' },
  'payment.payment.transferFields.description': { en: 'Message', zh: '訊息' },
  'payment.suspicious.title': { en: 'High risk of fraud', zh: '高危詐騙警示' },
});

/**
 * Without this merge the keys would be missing from `Texts`, and with it from the type that row
 * titles are checked against.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
