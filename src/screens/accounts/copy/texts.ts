/*
 * Defines the English and Chinese wording for copying account details and registering for FPS, and
 * adds its keys to the shared `Texts` type.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'accounts.copy.title': { en: 'Copy account details', zh: '複製戶口資料' },
  'accounts.copy.proxies.title': { en: 'Get paid by FPS', zh: '以轉數快收款' },
  'accounts.copy.proxies.description': {
    en: 'Once your mobile number or email is registered, people can pay you with just that.',
    zh: '登記手機號碼或電郵後，別人只需輸入這些資料便可向你付款。',
  },
  'accounts.copy.proxies.register': { en: 'Register for FPS', zh: '登記轉數快' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
