/*
 * Defines the English and Chinese wording of the currency account screens: action buttons,
 * interest pill, further offers and rate card. Names in braces are placeholders for values passed
 * in by the code that uses the text, so they must match those values and be the same in both
 * languages.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'accounts.fx.action.buy': { en: 'Buy', zh: '買入' },
  'accounts.fx.action.sell': { en: 'Sell', zh: '賣出' },
  'accounts.fx.action.transfer': { en: 'Transfer', zh: '轉賬' },
  'accounts.fx.action.remit': { en: 'Send abroad', zh: '海外匯款' },
  'accounts.fx.action.pull': { en: 'From a bank', zh: '從銀行轉入' },
  'accounts.fx.action.invest': { en: 'Invest', zh: '轉至投資' },
  'accounts.actions.moneyOut.fx': { en: 'To another currency', zh: '兌換成其他貨幣' },
  'accounts.fx.interestPill.rate': { en: '{rate} p.a.', zh: '年利率 {rate}' },
  'accounts.fx.interestPill.earned': { en: '{rate} p.a. · {amount} this month', zh: '年利率 {rate} · 本月 {amount}' },
  'accounts.fx.detailScreen.moreButton.title': { en: 'Earn more on it', zh: '賺取更多利息' },
  'accounts.fx.detailScreen.moreAction.timeDeposit.title': { en: 'Time deposit', zh: '定期存款' },
  'accounts.fx.detailScreen.moreAction.timeDeposit.upToRate.label': {
    en: 'Up to {rate} p.a.',
    zh: '年利率高達 {rate}',
  },
  'accounts.fx.detailScreen.moreAction.ramplet.title': { en: 'Ramplet', zh: 'Ramplet' },
  'accounts.fx.detailScreen.moreAction.ramplet.upToRate.label': {
    en: 'Up to {rate} p.a. on new funds',
    zh: '新資金年利率高達 {rate}',
  },
  'accounts.fx.rateCard.title': { en: 'Exchange rate', zh: '匯率' },
  'accounts.fx.rateCard.viewTrend': { en: 'View trend', zh: '查看走勢' },
});

/**
 * Merges these keys into the shared `Texts` interface. The types follow from the object above, so
 * a new text needs no change here.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
