/*
 * Defines the legal document texts in English and Chinese; importing the module is enough to run
 * the definition.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'common.termsDocument.agree': { en: 'I agree', zh: '我同意' },
  'common.termsDocument.readOn': { en: 'Read to the end to continue', zh: '請細閱全文以繼續' },
  'common.termsDocument.footer': { en: 'Version {version} · Updated {date}', zh: '版本 {version} · 更新日期：{date}' },
});

/**
 * Adds these keys to the shared Texts type.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
