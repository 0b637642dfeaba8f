/*
 * Defines the notice texts in English and Chinese, and adds their keys to the app-wide text type.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'dashboard.notice.dismiss': { en: 'Dismiss this notice', zh: '關閉此提示' },
  'dashboard.notice.dismissed': { en: 'Notice dismissed', zh: '已關閉提示' },
  'dashboard.notice.recover': { en: 'Undo', zh: '復原' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
