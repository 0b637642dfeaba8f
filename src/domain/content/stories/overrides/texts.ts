/*
 * Holds the English and Chinese wording that the card and credit overrides look up by key. A
 * placeholder must keep the name of the value its override passes, such as {amount} or
 * {deliveryEndDate}, in both languages.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'stories.cvp3.linkToCredit.cta': { en: 'Spend from Kiv Credit', zh: '以 Kiv 信貸簽賬' },
  'stories.cvp3.debitOnly.cta': { en: 'Apply for Kiv Credit', zh: '申請 Kiv 信貸' },
  'stories.card.activate.cta': { en: 'Activate my card', zh: '啟動我的卡' },
  'stories.card.detail.cta': { en: 'See my card', zh: '查看我的卡' },
  'stories.card.delivery.contentDescription.v2': {
    en: 'It should be in your letterbox by {deliveryEndDate}. Then activate it with the code from its letter.',
    zh: '預計於 {deliveryEndDate}或之前送達。收到後，請輸入信件上的啟動碼啟動。',
  },
  'stories.credit.documents.cta': { en: 'Upload documents', zh: '上載文件' },
  'lending.manageCreditLimit.story.contentDescription': {
    en: 'You’re approved for up to {amount}. Choose the limit that suits you, and change it at any time.',
    zh: '你獲批的信貸額上限為 {amount}。你可選擇適合自己的信貸額，並隨時更改。',
  },
});

/**
 * Merges these keys into the shared interface for the type checker; it does nothing at runtime.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
