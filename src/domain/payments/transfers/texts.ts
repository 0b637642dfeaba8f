import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'payment.payment.description.lengthExceeded.error': {
    en: 'Use at most {maxCharacters} characters.',
    zh: '最多可輸入 {maxCharacters} 個字元。',
  },
  'payment.payment.description.emoji.error': { en: 'Other banks can’t show emojis.', zh: '其他銀行未能顯示表情符號。' },
  'payment.payment.description.link.error': {
    en: 'For everyone’s safety, a message can’t hold a link.',
    zh: '為保障安全，訊息不可包含連結。',
  },
  'payment.payment.description.regex.error': {
    en: 'Leave out special symbols such as < > and |.',
    zh: '請勿使用 < > | 等特殊符號。',
  },
  'payment.rtgs.description.regex.error': {
    en: 'Use English letters, numbers and simple punctuation only.',
    zh: '只可使用英文字母、數字及基本標點符號。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
