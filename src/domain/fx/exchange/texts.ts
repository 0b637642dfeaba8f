import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'accounts.fx.maintenance.error.title': { en: 'Exchange is taking a short break', zh: '外幣兌換暫停服務' },
  'accounts.fx.maintenance.error.description': {
    en: 'We’re doing some maintenance. Your money is safe, and we’ll be back soon.',
    zh: '系統正在維護，你的存款不受影響，服務將盡快恢復。',
  },
  'accounts.inputScreen.exchangeRisk.short': { en: 'Currency exchange involves risk.', zh: '外幣兌換涉及風險。' },
  'accounts.inputScreen.exchangeRisk.title': { en: 'Exchange rate risk', zh: '匯率風險' },
  'accounts.inputScreen.exchangeRisk.long': {
    en: 'Exchange rates can fall as well as rise. If you later change a foreign currency back into Hong Kong dollars or another currency, you may get less than you paid. Each exchange also has a cost.',
    zh: '匯率可升可跌。日後如把外幣兌換回港元或其他貨幣，所得金額可能少於你當初所付，而每次兌換亦有成本。',
  },
  'accounts.inputScreen.exchangeRisk.CNY.long': {
    en: 'Exchange rates can fall as well as rise, and you may get back less than you paid. Each exchange also has a cost. The renminbi is not freely convertible: its exchange is subject to rules that may change, and the offshore rate in Hong Kong can differ from the rate on the mainland.',
    zh: '匯率可升可跌，你取回的金額可能少於當初所付，而每次兌換亦有成本。人民幣並非可自由兌換的貨幣，兌換受不時更改的規定限制，而香港的離岸匯率亦可能與內地匯率不同。',
  },
  'accounts.fx.sourceAccount.reminder': {
    en: 'Leave enough for your upcoming payments. Your card pays in Hong Kong dollars, also abroad.',
    zh: '請預留足夠款項，以應付即將到期的付款。Kiv 卡在海外同樣以港元扣賬。',
  },
  'accounts.fx.sourceAccount.reminder.abroad': {
    en: 'Leave enough for your upcoming payments. To use your card abroad or send {currency} there, keep Hong Kong dollars.',
    zh: '請預留足夠款項，以應付即將到期的付款。如要在海外使用 Kiv 卡，或匯出 {currency}，請保留港元。',
  },
  'accounts.fx.tdOffer.reminder': {
    en: 'Buy {minimum} or more, and earn up to {interest} a year on a short-term time deposit, before the cost of changing back.',
    zh: '買入 {minimum} 或以上，可隨即開立短期定期存款，年利率高達 {interest}，未計兌換成本。',
  },
  'accounts.fx.result.done.title': { en: 'Money exchanged', zh: '兌換成功' },
  'accounts.fx.result.drawer.description': {
    en: 'You sold {sold} and bought {bought}.',
    zh: '你已賣出 {sold}，買入 {bought}。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
