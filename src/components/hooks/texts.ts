import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'common.copiedToClipboard': { en: 'Copied', zh: '已複製' },
  'components.clipboard.failed': { en: 'We couldn’t copy that. Please try again.', zh: '未能複製，請再試一次。' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
