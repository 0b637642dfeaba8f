/*
 * Defines the default button label in English and Chinese and adds its key to the shared `Texts`
 * type.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'common.cta.viewDetails': { en: 'View details', zh: '查看詳情' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
