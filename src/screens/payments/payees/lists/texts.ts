import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'payment.payee.list.empty': {
    en: 'Save the people you pay, and they’re one tap away.',
    zh: '儲存收款人，下次轉賬一按即可。',
  },
  'payment.payee.list.search': { en: 'Search by name or number', zh: '搜尋名稱或號碼' },
  'payment.payee.registered.drawer.title': { en: 'Limits for payees', zh: '收款人轉賬限額' },
  'payment.payee.registered.drawer.description': {
    en: 'To protect your money, a lower daily limit applies to everybody you haven’t registered. Register a payee once, with a security check, to pay them up to your full limit.',
    zh: '為保障你的資金，轉賬予未登記收款人設有較低的每日限額。只需通過一次安全驗證登記收款人，即可使用全部限額。',
  },
  'payment.payee.registered.drawer.registered': { en: 'All payees, a day', zh: '所有收款人（每日）' },
  'payment.payee.registered.drawer.others': { en: 'Of that, not registered', zh: '其中未登記收款人' },
  'payment.payee.registered.drawer.manage': { en: 'Manage limits', zh: '管理限額' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
