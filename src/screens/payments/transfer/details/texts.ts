import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'payment.inputDetails.fee': { en: 'Plus a fee of {fee}', zh: '另收手續費 {fee}' },
  'payment.inputDetails.merchantFee': {
    en: 'The merchant adds a fee of {fee}. You pay {total}.',
    zh: '商戶另收附加費 {fee}，你共需支付 {total}。',
  },
  'payment.inputDetails.feeFailed': {
    en: 'We couldn’t work out the fee for this amount.',
    zh: '未能計算此金額的手續費。',
  },
  'payment.inputDetails.billNumber.title': { en: 'Bill number', zh: '賬單號碼' },
  'payment.inputDetails.billNumber.needed': {
    en: 'This merchant needs the number on your bill.',
    zh: '此商戶需要你賬單上的號碼。',
  },
  'payment.inputDetails.merchantReference.title': { en: 'Merchant reference', zh: '商戶參考編號' },
  'payment.inputDetails.merchantReference.needed': {
    en: 'This merchant needs a reference, such as your order number.',
    zh: '此商戶需要參考編號，例如你的訂單編號。',
  },
  'payment.inputDetail.rtgsPayeeInsightsBox.title': {
    en: '{currency} goes by RTGS, for a fee',
    zh: '{currency} 經 RTGS 轉賬，須付手續費',
  },
  'payment.suspicious.description': {
    en: 'This payee has been reported in connection with a scam. Money that is sent may not be recoverable.',
    zh: '此收款人曾被舉報與騙案有關，款項轉出後可能無法追回。',
  },
  'payment.transferMoney.onlyOneAccountInsight.title': { en: 'That’s you', zh: '這是你自己的戶口' },
  'payment.transferMoney.onlyOneAccountInsight.description': {
    en: 'Move money between your Kiv accounts instead.',
    zh: '如要在你的 Kiv 戶口之間調動資金，請使用戶口互轉。',
  },
  'payment.transferMoney.onlyOneAccountInsight.cta': { en: 'Move', zh: '戶口互轉' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
