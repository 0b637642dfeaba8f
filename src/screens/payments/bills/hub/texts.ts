/*
 * Holds the wording of the bills hub and of the notes read before a payment, each entry in English
 * and Chinese. The keys are plain strings, looked up by name elsewhere: BillPaymentRulesScreen
 * imports this module just to use `payment.billPayment.rules.empty`. Renaming a key therefore
 * means changing its users too.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Two entries may share their Chinese and still need separate keys: the title and `action.pay`
 * both read 繳費, while the English differs, "Bills" against "Pay a bill".
 */
const texts = defineTexts({
  'payment.billPayment.hub.title': { en: 'Bills', zh: '繳費' },
  'payment.billPayment.hub.action.pay': { en: 'Pay a bill', zh: '繳費' },
  'payment.billPayment.hub.action.scan': { en: 'Scan a bill', zh: '掃描賬單' },
  'payment.billPayment.hub.action.switch': { en: 'Move to card', zh: '轉用卡繳付' },
  'payment.billPayment.hub.saved': { en: 'Saved bills', zh: '已儲存賬單' },
  'payment.billPayment.hub.saved.empty': {
    en: 'Save a bill once, and pay it in a few taps after that.',
    zh: '儲存賬單後，下次輕按幾下即可繳付。',
  },
  'payment.billPayment.hub.topPaid': { en: 'Often paid', zh: '常用商戶' },
  'payment.billPayment.hub.balanceTransfer.title': { en: 'Balance transfer', zh: '結餘轉戶' },
  'payment.billPayment.hub.balanceTransfer.description': {
    en: 'Pay off another bank’s card in instalments.',
    zh: '分期清還其他銀行的信用卡結欠。',
  },
  'payment.billPayment.hub.balanceTransfer.apply.button': { en: 'Apply', zh: '申請' },
  'payment.billPayment.rules.empty': {
    en: 'No bills scheduled. Pick a later date when you pay one, or let it repeat.',
    zh: '未有預設繳費。繳費時可選擇較後日期或定期繳付。',
  },
  'payment.billPayment.information.title': { en: 'Before you pay a bill', zh: '繳費須知' },
  'payment.billPayment.information.timing.title': { en: 'Pay two working days early', zh: '請提早兩個工作天繳費' },
  'payment.billPayment.information.timing.description': {
    en: 'Merchants need a little time to receive it.',
    zh: '商戶需要時間處理款項。',
  },
  'payment.billPayment.information.limit.title': { en: 'Your daily limit applies', zh: '每日限額同樣適用' },
  'payment.billPayment.information.limit.description': {
    en: 'Bills and transfers share one limit.',
    zh: '繳費與轉賬共用同一限額。',
  },
  'payment.billPayment.information.number.title': { en: 'Check the bill number', zh: '請核對賬單號碼' },
  'payment.billPayment.information.number.description': {
    en: 'A payment can’t be called back once it’s made.',
    zh: '款項一經支付，便不能撤回。',
  },
});

/**
 * Merges these keys into the shared Texts interface. The type is taken from the object above, so a
 * new entry needs no second edit here.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
