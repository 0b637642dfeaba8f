import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'insurance.documents.title': { en: 'Insurance documents', zh: '保單文件' },
  'insurance.documents.ofPolicy': { en: 'Your documents', zh: '你的文件' },
  'insurance.documents.none': {
    en: 'Documents appear here once the policy is issued.',
    zh: '保單發出後，文件便會在這裏顯示。',
  },
  'insurance.documents.neverIssued': {
    en: 'There are no documents, since no policy was issued.',
    zh: '由於保單未有發出，因此沒有任何文件。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
