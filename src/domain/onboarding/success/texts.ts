import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'lending.creditApplication.success.infoBox.creditLimitChatContact': {
    en: 'Questions about your credit limit? {chatLink}',
    zh: '對信貸額有疑問？{chatLink}',
  },
  'lending.creditApplication.success.infoBox.chatLink': { en: 'Chat with us', zh: '與我們對話' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
