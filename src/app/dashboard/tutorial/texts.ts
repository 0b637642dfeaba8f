import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'lending.creditAccount.actionButtons.tooltip.secondStep.primaryButton': { en: 'Got it', zh: '知道了' },
  'lending.creditAccount.actionButtons.tooltip.secondStep.tertiaryButton': { en: 'Skip', zh: '略過' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
