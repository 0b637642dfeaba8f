import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'payment.payee.add': { en: 'Add a payee', zh: '新增收款人' },
  'payment.payee.currency': { en: 'Currency', zh: '貨幣' },
  'payment.payee.registered': { en: 'Registered payee', zh: '已登記收款人' },
  'payment.payee.registered.entry': { en: 'About limits for payees', zh: '了解收款人轉賬限額' },
  'payment.payee.errors.ERR_PAY_601.title': { en: 'We can’t find this payee', zh: '找不到此收款人' },
  'payment.payee.errors.ERR_PAY_601.description': {
    en: 'Check the details with your payee. A mobile number or email address must be registered for FPS.',
    zh: '請向收款人核對資料。手機號碼或電郵地址須已登記轉數快。',
  },
  'payment.payee.errors.ERR_PAY_602.title': { en: 'Already saved', zh: '已儲存此收款人' },
  'payment.payee.errors.ERR_PAY_602.description': {
    en: 'You’ve already saved a payee with these details.',
    zh: '你已儲存相同資料的收款人。',
  },
  'payment.payee.errors.ERR_PAY_603.title': { en: 'Choose another name', zh: '請使用其他名稱' },
  'payment.payee.errors.ERR_PAY_603.description': {
    en: 'Each payee needs a name of their own, of up to 35 characters.',
    zh: '每位收款人須有不同名稱，最多 35 個字元。',
  },
  'payment.payee.errors.ERR_PAY_604.title': { en: 'New payees are locked', zh: '已鎖定新收款人' },
  'payment.payee.errors.ERR_PAY_604.description': {
    en: 'This could be someone new. You can allow new payees again under payment controls in Settings.',
    zh: '對方可能是新收款人。你可於「付款保障」重新允許登記收款人。',
  },
  'payment.payee.errors.ERR_PAY_605.title': { en: 'This currency can’t be sent there', zh: '未能以此貨幣轉賬' },
  'payment.payee.errors.ERR_PAY_605.description': {
    en: 'The payee’s bank doesn’t accept it. Choose another currency or bank.',
    zh: '收款銀行不接受此貨幣，請選擇其他貨幣或銀行。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
