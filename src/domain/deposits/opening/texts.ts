import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'accounts.timeDeposit.opening.from': { en: 'From', zh: '付款戶口' },

  'accounts.timeDeposit.summary.was': { en: 'Was {value}', zh: '原為 {value}' },
  'accounts.timeDeposit.summary.term': { en: 'Term', zh: '存款期' },
  'accounts.timeDeposit.summary.rate': { en: 'Interest rate', zh: '年利率' },
  'accounts.timeDeposit.summary.rate.value': { en: '{rate} p.a.', zh: '{rate}' },
  'accounts.timeDeposit.summary.interest': { en: 'Interest', zh: '到期利息' },
  'accounts.timeDeposit.summary.miles': { en: 'Zephyr miles', zh: 'Zephyr 里數' },
  'accounts.timeDeposit.summary.maturityDate': { en: 'Matures on', zh: '到期日' },
  'accounts.timeDeposit.summary.atMaturity': { en: 'At maturity', zh: '到期安排' },
  'accounts.timeDeposit.summary.atMaturity.NO_RENEWAL': { en: 'Paid to main account', zh: '存入主要戶口' },
  'accounts.timeDeposit.summary.atMaturity.RENEW_PRINCIPAL': { en: 'Principal renews', zh: '本金續期' },
  'accounts.timeDeposit.summary.atMaturity.RENEW_PRINCIPAL_WITH_INTERESTS': {
    en: 'Renews with interest',
    zh: '連本帶息續期',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
