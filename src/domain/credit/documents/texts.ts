/*
 * Defines the two subtitles for upload hints and adds their keys to the shared Texts interface.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'lending.credit.documentUpload.upload.latest': { en: 'The latest one', zh: '最近一期' },
  'lending.credit.documentUpload.upload.currentlyValid': { en: 'Still valid', zh: '仍然有效' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
