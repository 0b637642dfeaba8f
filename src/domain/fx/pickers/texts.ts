import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'payment.fx.account.foreign': { en: 'Main account', zh: '主要戶口' },
  'payment.fx.account.investmentCash': { en: 'Investment cash', zh: '投資現金' },
  'payment.fx.account.bonusInterest': { en: 'Bonus interest accounts', zh: '額外利息戶口' },
  'payment.fx.account.goal': { en: 'Goals', zh: '儲蓄目標' },
  'payment.fx.account.other': { en: 'Other currencies', zh: '其他貨幣' },
  'remit.instruction.confirmation.from.value': { en: '{sourceCurrency} account', zh: '{sourceCurrency} 戶口' },
  'accounts.fx.exchange.sell': { en: 'You sell', zh: '賣出' },
  'accounts.fx.exchange.buy': { en: 'You buy', zh: '買入' },
  'accounts.fx.exchange.sell.picker': { en: 'Currency to sell', zh: '賣出貨幣' },
  'accounts.fx.exchange.buy.picker': { en: 'Currency to buy', zh: '買入貨幣' },
  'accounts.fx.exchange.swap': { en: 'Swap currencies', zh: '對調貨幣' },
  'accounts.fx.exchange.error.aboveBalance': {
    en: 'That’s more than this account holds.',
    zh: '金額超出此戶口的結餘。',
  },
  'accounts.fx.exchange.error.aboveMaximum': {
    en: 'You can exchange up to {amount} at a time.',
    zh: '每次最多可兌換 {amount}。',
  },
  'accounts.fx.exchange.error.belowMinimum': {
    en: 'The least you can exchange is {amount}.',
    zh: '最低兌換金額為 {amount}。',
  },
  'accounts.fx.exchange.input.type.oneTime': { en: 'Now', zh: '即時' },
  'accounts.fx.exchange.input.type.recurring': { en: 'Recurring', zh: '定期' },
  'accounts.fx.exchange.input.type.targetPrice': { en: 'Target price', zh: '目標價' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
