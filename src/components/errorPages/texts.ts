/*
 * Defines the error code line; the screen supplies the value for {code}.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'components.errorAlert.code': { en: 'Error code: {code}', zh: '錯誤代碼：{code}' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
