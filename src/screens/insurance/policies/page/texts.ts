/*
 * Registers the copy labels in English and Chinese; {label} takes the name of what is copied.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'insurance.policyDetails.copy': { en: 'Copy', zh: '複製' },
  'insurance.policyDetails.copyValue': { en: 'Copy: {label}', zh: '複製{label}' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
