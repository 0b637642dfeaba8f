/*
 * Holds the English and Chinese texts of the performance tab: chart, returns, dividends and the
 * unit label of the position. The components import it for its side effect and then look texts up
 * by key through useTranslation. The type declaration at the end adds the same keys to the shared
 * Texts interface, so texts and types can't drift apart.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Some keys are put together at run time, so a search for the full key won't find their use. The
 * returns card appends a member of FUND_PERIODS to the subsection.period prefix, and 'period' or
 * 'calendar' to the returns prefix. Renaming one of these keys means changing the matching
 * constant too. A name in braces, such as {date}, is filled from the values passed with the key
 * and must be spelled the same in both languages.
 */
const texts = defineTexts({
  'mutualFunds.singleFund.navChart.title': { en: 'Unit value', zh: '單位價格' },
  'mutualFunds.singleFund.navChart.period.oneMonth': { en: '1M', zh: '1個月' },
  'mutualFunds.singleFund.navChart.period.threeMonths': { en: '3M', zh: '3個月' },
  'mutualFunds.singleFund.navChart.period.sixMonths': { en: '6M', zh: '6個月' },
  'mutualFunds.singleFund.navChart.period.oneYear': { en: '1Y', zh: '1年' },
  'mutualFunds.singleFund.navChart.period.threeYears': { en: '3Y', zh: '3年' },
  'mutualFunds.singleFund.navChart.period.fiveYears': { en: '5Y', zh: '5年' },
  'mutualFunds.singleFund.navChart.lowest': { en: 'Lowest', zh: '最低' },
  'mutualFunds.singleFund.navChart.highest': { en: 'Highest', zh: '最高' },
  'mutualFunds.singleFund.navChart.noData': {
    en: 'The chart starts with the fund’s first unit value.',
    zh: '基金公布首個單位價格後，即可查看走勢圖。',
  },
  'mutualFunds.singleFund.navChart.performance.disclaimer': {
    en: 'Past performance says nothing certain about the future. The value of your investment can go down as well as up.',
    zh: '過往表現並不代表將來表現。投資價值可升可跌。',
  },
  'mutualFunds.product.details.performance.returns.title': { en: 'Returns', zh: '回報' },
  'mutualFunds.product.details.performance.returns.asOf': {
    en: 'As of {date}, dividends included',
    zh: '截至 {date}，已計入股息',
  },
  'mutualFunds.product.details.performance.returns.period': { en: 'By period', zh: '按期間' },
  'mutualFunds.product.details.performance.returns.calendar': { en: 'By year', zh: '按年度' },
  'mutualFunds.product.details.performance.subsection.period.oneMonth': { en: '1 month', zh: '1 個月' },
  'mutualFunds.product.details.performance.subsection.period.threeMonths': { en: '3 months', zh: '3 個月' },
  'mutualFunds.product.details.performance.subsection.period.sixMonths': { en: '6 months', zh: '6 個月' },
  'mutualFunds.product.details.performance.subsection.period.yearToDate': { en: 'This year so far', zh: '年初至今' },
  'mutualFunds.product.details.performance.subsection.period.oneYear': { en: '1 year', zh: '1 年' },
  'mutualFunds.product.details.performance.subsection.period.threeYears': {
    en: '3 years, per year',
    zh: '3 年（年率化）',
  },
  'mutualFunds.product.details.performance.subsection.period.fiveYears': {
    en: '5 years, per year',
    zh: '5 年（年率化）',
  },
  'mutualFunds.product.details.dividend.title': { en: 'Dividends', zh: '股息' },
  'mutualFunds.product.details.dividend.frequency': { en: 'Paid', zh: '派息次數' },
  'mutualFunds.product.details.dividend.frequency.MONTHLY': { en: 'Every month', zh: '每月' },
  'mutualFunds.product.details.dividend.frequency.QUARTERLY': { en: 'Every quarter', zh: '每季' },
  'mutualFunds.product.details.dividend.yield': { en: 'Yield per year', zh: '年息率' },
  'mutualFunds.product.details.dividend.last': { en: 'Last dividend per unit', zh: '最近每單位股息' },
  'mutualFunds.product.details.dividend.exDate': { en: 'Ex-date', zh: '除息日' },
  'mutualFunds.product.details.dividend.info': {
    en: 'We pay dividends in cash into your investment account. To get one, you must hold the fund before the ex-date. Dividends aren’t guaranteed, and the fund may pay them out of its capital, which lowers the value of your units.',
    zh: '股息會以現金存入你的投資戶口。你須於除息日前已持有基金，方可收取股息。派息並無保證，基金亦可能從資本中派息，令單位價格下跌。',
  },
  'mutualFunds.positionsModule.units': { en: 'Units', zh: '單位' },
});

/**
 * Module augmentation: TypeScript merges this interface with the one declared in defineTexts. It
 * exists for the type checker only and adds nothing at run time.
 */
declare module '#/core/texts/defineTexts' {
  // The body is empty because the members all come from the type of the texts constant, so a new
  // entry there is picked up without a change here.
  interface Texts extends TextsOf<typeof texts> {}
}
