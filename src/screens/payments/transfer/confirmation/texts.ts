import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'payment.confirmMenu.kind.kiv': { en: 'Kiv to Kiv', zh: 'Kiv 客戶之間轉賬' },
  'payment.confirmMenu.kind.fps': { en: 'By FPS', zh: '經轉數快' },
  'payment.confirmMenu.kind.rtgs': { en: 'By RTGS', zh: '經 RTGS' },
  'payment.confirmMenu.kind.laisee': { en: 'Laisee', zh: '利是' },
  'payment.confirmMenu.email': { en: '{email}', zh: '{email}' },
  'payment.confirmMenu.fpsId': { en: 'FPS ID {fpsId}', zh: '轉數快識別碼 {fpsId}' },
  'payment.confirmMenu.phoneNumber': { en: '{phone}', zh: '{phone}' },
  'payment.transferFields.sentAmount': { en: 'Amount sent', zh: '轉賬金額' },
  'payment.transferFields.fee': { en: 'Fee ({chargeRate})', zh: '手續費（{chargeRate}）' },
  'payment.transferFields.fee.least': { en: 'minimum', zh: '最低收費' },
  'payment.transferFields.rtgsFee': { en: 'RTGS fee', zh: 'RTGS 手續費' },
  'payment.transferFields.laterFee': { en: 'Fee on later days', zh: '日後的手續費' },
  'payment.transferFields.merchantFee': { en: 'Including the merchant’s fee', zh: '已包括商戶附加費' },
  'payment.transferFields.total': { en: 'Total', zh: '總額' },
  'payment.transferFields.merchantReference': { en: 'Merchant reference', zh: '商戶參考編號' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
