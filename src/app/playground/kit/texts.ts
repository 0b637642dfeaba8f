/*
 * Defines the English and Chinese links to one PDF.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'common.dev.playground.pdf.link': {
    en: '/documents/TermsAndConditionsKivCredit/schedule3TnC.en.pdf',
    zh: '/documents/TermsAndConditionsKivCredit/schedule3TnC.zh.pdf',
  },
});

/**
 * Merges the key into the shared Texts interface, so the compiler accepts it.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
