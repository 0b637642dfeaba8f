import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'accounts.noRules.button.label': { en: 'Add a rule', zh: '新增指示' },
  'accounts.rules.unsuccessful.disclaimer': {
    en: 'A saving rule didn’t run this month: {account} was short of money.',
    zh: '本月有儲蓄指示因「{account}」結餘不足而未能執行。',
  },

  'accounts.actions.moneyIn': { en: 'Add money', zh: '存入款項' },
  'accounts.actions.moneyIn.otherBanks': { en: 'From another bank', zh: '從其他銀行轉入' },
  'accounts.actions.moneyIn.fx': { en: 'From another currency', zh: '從其他貨幣兌換' },
  'accounts.actions.moneyIn.betweenKiv': { en: 'Between my Kiv accounts', zh: '在我的 Kiv 戶口之間轉賬' },

  'accounts.baseRate.title': { en: 'Interest rates', zh: '存款利率' },
  'accounts.baseRate.upTo': { en: 'Up to {rate} p.a.', zh: '年利率高達 {rate}' },
  'accounts.baseRate.description': {
    en: 'Your money earns interest every day, and we pay it on the first of each month.',
    zh: '存款每日計息，利息於每月首日存入。',
  },
  'accounts.baseRate.tier.all': { en: 'Any balance', zh: '任何結餘' },
  'accounts.baseRate.tier.first': { en: 'First {upperBoundary} {currency}', zh: '首 {upperBoundary} {currency}' },
  'accounts.baseRate.tier.between': {
    en: '{lowerBoundaryIncrement} to {upperBoundary} {currency}',
    zh: '{lowerBoundaryIncrement} 至 {upperBoundary} {currency}',
  },
  'accounts.baseRate.tier.above': { en: 'Above {lowerBoundary} {currency}', zh: '{lowerBoundary} {currency} 以上' },
  'accounts.baseRate.note': {
    en: 'Rates are per year and may change. Each is paid on the part of an account’s balance that falls within its tier.',
    zh: '以上為年利率，或會不時調整。各利率只適用於戶口結餘中屬於該級別的部分。',
  },
  'payment.rules.section.payments': { en: 'Payments', zh: '付款' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
