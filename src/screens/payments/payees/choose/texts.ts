import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'payment.choosePayee.saved': { en: 'Saved payees', zh: '已儲存收款人' },
  'payment.choosePayee.recent': { en: 'Paid before', zh: '曾經轉賬' },
  'payment.choosePayee.phoneBook': { en: 'Contacts', zh: '通訊錄' },
  'payment.choosePayee.phoneBook.notAllowed': {
    en: 'Pay anybody in your phone’s contacts by name.',
    zh: '按名稱即可轉賬給手機通訊錄中的朋友。',
  },
  'payment.choosePayee.phoneBook.failed': { en: 'We couldn’t read your contacts.', zh: '未能讀取你的通訊錄。' },
  'payment.choosePayee.phoneBook.show': { en: 'Show', zh: '顯示' },
  'payment.choosePayee.hint': {
    en: 'Type a whole mobile number or email address to pay somebody new. For a number outside Hong Kong, start with +.',
    zh: '輸入完整手機號碼或電郵地址，即可轉賬給新收款人。香港以外號碼請以 + 開頭。',
  },
  'payment.choosePayee.typed': {
    en: 'Next, we’ll show you who is behind {identifier}.',
    zh: '下一步會顯示 {identifier} 的收款人名稱。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
