import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'payment.bankCodes.defaultBank': { en: 'Default bank', zh: '預設銀行' },
  'payment.bankCodes.defaultBank.description': {
    en: 'The bank that the payee has chosen for FPS payments',
    zh: '收款人為轉數快選定的收款銀行',
  },
  'payment.bankCodes.crossBorder.defaultBank': { en: 'Default mainland bank', zh: '預設內地銀行' },
  'payment.bankCodes.crossBorder.defaultBank.description': {
    en: 'The bank that the payee has linked to this mobile number',
    zh: '收款人為此手機號碼連結的銀行',
  },
  'payment.bankCodes.title': { en: 'Bank', zh: '銀行' },
  'payment.bankCodes.drawer.title': { en: 'Choose a bank', zh: '選擇銀行' },
  'payment.bankCodes.search': { en: 'Search by name or bank code', zh: '搜尋名稱或銀行編號' },
  'payment.bankCodes.information.title': { en: 'Can’t find the bank?', zh: '找不到銀行？' },
  'payment.bankCodes.information.description': {
    en: 'The list holds every bank that can receive this kind of transfer. Ask your payee for their bank code and search by that: it is printed on their statement.',
    zh: '名單包括所有可接收此類轉賬的銀行。你可向收款人查詢其月結單上的銀行編號，再以編號搜尋。',
  },
  'common.search.noResults': { en: 'No results', zh: '找不到結果' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
