import '#/domain/payments/rules/texts';
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'payment.payee.nickname': { en: 'Nickname', zh: '暱稱' },
  'payment.payee.register.title': { en: 'Register this payee', zh: '登記此收款人' },
  'payment.payee.register.description': {
    en: 'Pay them up to your full daily limit. Needs a security check.',
    zh: '可使用全部每日限額轉賬，須通過安全驗證。',
  },
  'payment.payee.register.changed': {
    en: 'With new details, this payee has to be registered again. Needs a security check.',
    zh: '更改資料後須重新登記此收款人，並通過安全驗證。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
