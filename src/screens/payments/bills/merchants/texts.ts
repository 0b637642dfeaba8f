import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'payment.billPayment.merchantListDrawer.placeholder': { en: 'Merchant', zh: '商戶' },
  'payment.billPayment.merchantListDrawer.title': { en: 'Choose a merchant', zh: '選擇商戶' },
  'payment.billPayment.merchantList.search': { en: 'Merchant name or number', zh: '商戶名稱或編號' },
  'payment.billPayment.merchantList.empty.title': { en: 'No merchant found', zh: '找不到商戶' },
  'payment.billPayment.merchantList.empty.description': {
    en: 'Try the name or the merchant number printed on your bill.',
    zh: '請嘗試輸入賬單上的商戶名稱或編號。',
  },
  'payment.billPayment.merchantNumber': { en: 'Merchant number {number}', zh: '商戶編號 {number}' },
  'payment.billPayment.billNumber.helper': { en: 'As printed on your bill', zh: '請按賬單所示輸入' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
