import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'settings.fps.proxy.phone': { en: 'Mobile number', zh: '手機號碼' },
  'settings.fps.proxy.email': { en: 'Email', zh: '電郵地址' },
  'settings.fps.proxy.hkid': { en: 'Hong Kong ID card', zh: '香港身份證' },
  'settings.fps.receivingAccount': { en: 'Paid into', zh: '收款戶口' },
  'settings.fps.deregisterReceivingAccount': { en: 'No longer paid into', zh: '停止存入' },
  'payment.registration.callout.showRate': { en: '1', zh: '1' },
  'settings.fps.linked': { en: 'Linked to FPS', zh: '已連結轉數快' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
