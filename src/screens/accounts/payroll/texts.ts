/*
 * Holds the English and Chinese words of the payroll screens and adds their ids to the app's text
 * types. The screens import it for its effect alone, so that the texts are defined before they are
 * looked up.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Ids under `accounts.payroll.hub.` are put together at run time, so a search for the full id
 * finds no use of it. Names in braces must match the parameters that the offer row passes. Ramplet
 * and the time deposit have a description only in its placeholder form, which is why their rows
 * show none without a rate.
 */
const texts = defineTexts({
  'accounts.payroll.title': { en: 'Payroll', zh: '出糧' },
  'accounts.payroll.banner.switch': { en: 'Get paid into Kiv and earn more', zh: '用 Kiv 出糧，賺取更多利息' },
  'accounts.payroll.banner.hub': { en: 'Make more of your salary', zh: '善用你的薪金' },
  'accounts.payroll.thisMonth': { en: 'Salary this month', zh: '本月薪金' },
  'accounts.payroll.lastMonth': { en: 'Salary last month', zh: '上月薪金' },
  'accounts.payroll.moreActions': { en: 'Put it to work', zh: '善用薪金' },
  'accounts.payroll.detail.title': { en: 'Details for your employer', zh: '給僱主的戶口資料' },
  'accounts.payroll.detail.description': {
    en: 'Give these to whoever pays your salary.',
    zh: '請把以下資料交給負責出糧的同事。',
  },
  'accounts.payroll.hub.overview.creditCard': { en: 'Credit', zh: '信貸' },
  'accounts.payroll.hub.overview.bankTransfer': { en: 'Transfer', zh: '轉賬' },
  'accounts.payroll.hub.overview.feesCharges': { en: 'Pay bills', zh: '繳費' },
  'accounts.payroll.hub.module.action.ramplet.title': { en: 'Ramplet', zh: 'Ramplet' },
  'accounts.payroll.hub.module.action.ramplet.description.placeholder': {
    en: 'Up to {placeHolder}% a year on new funds',
    zh: '新資金年利率高達 {placeHolder}%',
  },
  'accounts.payroll.hub.module.action.time.deposit.title': { en: 'Time deposit', zh: '定期存款' },
  'accounts.payroll.hub.module.action.time.deposit.description.placeholder': {
    en: 'Lock in up to {placeHolder}% a year in {currency}',
    zh: '鎖定 {currency} 年利率高達 {placeHolder}%',
  },
  'accounts.payroll.hub.module.action.investment.title': { en: 'Investments', zh: '投資' },
  'accounts.payroll.hub.module.action.investment.description': {
    en: 'Stocks and funds, in one place',
    zh: '股票及基金，一站式管理',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
