import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'insurance.documents.title': { en: 'Insurance documents', zh: '保單文件' },
  'insurance.documents.ofPolicy': { en: 'Your documents', zh: '你的文件' },
  'insurance.documents.none': {
    en: 'Documents appear here once the policy is issued.',
    zh: '保單發出後，文件便會在這裏顯示。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
