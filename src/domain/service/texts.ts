import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'contactService.helpCentre.topicSelect.header': { en: 'What is it about?', zh: '你想查詢甚麼？' },
  'contactService.helpCentre.enquiry.chatWithUs': { en: 'Chat with us', zh: '與我們對話' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
