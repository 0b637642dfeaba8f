/*
 * Holds the wording for the UnionPay steps: the merchant's fields, the tip, the exchange rate and
 * the confirmation. The components that use it import it for its effect, which is to register the
 * texts as the module loads.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * The names after `field.` match the list in `UpiMerchantKeyValueFields`, which builds its keys
 * from them. `{tip}`, `{rate}`, `{hkd}` and `{cny}` are filled in by the components, so renaming
 * one means changing its caller too.
 */
const texts = defineTexts({
  'payment.upiPayment.field.merchantName': { en: 'Merchant', zh: '商戶' },
  'payment.upiPayment.field.merchantNameOther': { en: 'Also known as', zh: '商戶別名' },
  'payment.upiPayment.field.subMerchantName': { en: 'Branch', zh: '分店' },
  'payment.upiPayment.field.merchantCategory': { en: 'Category', zh: '商戶類別' },
  'payment.upiPayment.field.merchantId': { en: 'Merchant ID', zh: '商戶編號' },
  'payment.upiPayment.tip.title': { en: 'Add a tip', zh: '加小費' },
  'payment.upiPayment.tip.none': { en: 'No tip', zh: '不加' },
  'payment.upiPayment.tip.set': { en: 'The merchant adds a tip of {tip}', zh: '商戶另收小費 {tip}' },
  'payment.upiPayment.exchange.rate': { en: '1 HKD ≈ {rate} CNY', zh: '1 HKD ≈ {rate} CNY' },
  'payment.upiPayment.exchange.total': { en: 'You pay {hkd}, worth {cny}.', zh: '你將支付 {hkd}，相等於 {cny}。' },
  'payment.upiPayment.exchange.hint': {
    en: 'You pay in Hong Kong dollars at this rate.',
    zh: '你將以此匯率以港元付款。',
  },
  'payment.upiPayment.exchange.loading': { en: 'Getting the rate…', zh: '正在取得匯率…' },
  'payment.upiPayment.exchange.missing': { en: 'No current rate', zh: '未有最新匯率' },
  'payment.upiPayment.exchange.missing.description': { en: 'Get a new rate to go on.', zh: '請更新匯率以繼續。' },
  'payment.upiPayment.exchange.refresh': { en: 'Get a new rate', zh: '更新匯率' },
  'payment.upiPayment.exchange.timeLeft': { en: 'Rate held for', zh: '匯率有效時間' },
  'payment.upiPayment.confirm.title': { en: 'Confirm payment', zh: '確認付款' },
  'payment.upiPayment.confirm.kind': { en: 'By UnionPay', zh: '經銀聯' },
  'payment.upiPayment.confirm.check': { en: 'I’ve checked the merchant and the amount', zh: '我已核對商戶及金額' },
  'payment.upiPayment.confirm.pay': { en: 'Pay now', zh: '立即付款' },
});

declare module '#/core/texts/defineTexts' {
  // Merges these keys into the `Texts` that the other text files extend.
  interface Texts extends TextsOf<typeof texts> {}
}
