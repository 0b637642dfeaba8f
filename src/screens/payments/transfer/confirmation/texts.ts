import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'payment.confirmMenu.title': { en: 'Confirm transfer', zh: '確認轉賬' },
  'payment.confirmMenu.send': { en: 'Send now', zh: '立即轉賬' },
  'payment.confirmMenu.schedule': { en: 'Schedule', zh: '預設轉賬' },
  'payment.confirmMenu.acceptRisk': {
    en: 'I understand the risk and still want to pay',
    zh: '我明白風險，仍要繼續轉賬',
  },
  'payment.confirmMenu.kind.kiv': { en: 'Kiv to Kiv', zh: 'Kiv 客戶之間轉賬' },
  'payment.confirmMenu.kind.fps': { en: 'By FPS', zh: '經轉數快' },
  'payment.confirmMenu.kind.rtgs': { en: 'By RTGS', zh: '經 RTGS' },
  'payment.confirmMenu.kind.laisee': { en: 'Laisee', zh: '利是' },
  'payment.confirmMenu.email': { en: '{email}', zh: '{email}' },
  'payment.confirmMenu.fpsId': { en: 'FPS ID {fpsId}', zh: '轉數快識別碼 {fpsId}' },
  'payment.confirmMenu.phoneNumber': { en: '{phone}', zh: '{phone}' },
  'payment.transferFields.amount': { en: 'Amount', zh: '金額' },
  'payment.transferFields.sentAmount': { en: 'Amount sent', zh: '轉賬金額' },
  'payment.transferFields.fee': { en: 'Fee ({chargeRate})', zh: '手續費（{chargeRate}）' },
  'payment.transferFields.rtgsFee': { en: 'RTGS fee', zh: 'RTGS 手續費' },
  'payment.transferFields.laterFee': { en: 'Fee on later days', zh: '日後的手續費' },
  'payment.transferFields.total': { en: 'Total', zh: '總額' },
  'payment.transferFields.bank': { en: 'Bank', zh: '銀行' },
  'payment.transferFields.name': { en: 'Name', zh: '名稱' },
  'payment.transferFields.fpsId': { en: 'FPS ID', zh: '轉數快識別碼' },
  'payment.transferFields.email': { en: 'Email', zh: '電郵' },
  'payment.transferFields.phone': { en: 'Phone', zh: '電話' },
  'payment.transferFields.accountNumber': { en: 'Account number', zh: '戶口號碼' },
  'payment.transferFields.accountHolderName': { en: 'Account holder', zh: '戶口持有人' },
  'payment.transferFields.merchant': { en: 'Merchant', zh: '商戶' },
  'payment.transferFields.billType': { en: 'Bill type', zh: '賬單類別' },
  'payment.transferFields.billNumber': { en: 'Bill number', zh: '賬單號碼' },
  'payment.transferFields.merchantReference': { en: 'Merchant reference', zh: '商戶參考編號' },
  'payment.transferFields.upi.merchantNameOther': { en: 'Also known as', zh: '商戶別名' },
  'payment.transferFields.upi.merchantCategory': { en: 'Merchant category', zh: '商戶類別' },
  'payment.transferFields.upi.merchantId': { en: 'Merchant ID', zh: '商戶編號' },
  'payment.transferFields.upi.orderAmount': { en: 'Order amount', zh: '訂單金額' },
  'payment.transferFields.upi.tipsAmount': { en: 'Tip', zh: '小費' },
  'payment.payment.transferFields.description': { en: 'Message', zh: '訊息' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
