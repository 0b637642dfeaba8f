/*
 * Defines the signature pad's texts in English and Chinese, and adds their keys to the app's typed
 * texts.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'common.signature.area': { en: 'Signature area', zh: '簽署位置' },
  'common.signature.prompt': { en: 'Sign here', zh: '請在此簽署' },
  'common.signature.clear': { en: 'Start again', zh: '重新簽署' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
