import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'lending.creditAccountDetailsV2.afterActivation': {
    en: 'Up to {limit} once you activate your card',
    zh: '啟動卡後最高 {limit}',
  },
  'lending.creditAccountDetailsV2.increase.documents': {
    en: 'A higher limit needs your documents',
    zh: '提升信貸額須提交文件',
  },
  'lending.creditAccountDetailsV2.increase.review': { en: 'We’re checking your documents', zh: '我們正審核你的文件' },
  'lending.creditAccountDetailsV2.title': { en: 'Account details', zh: '戶口資料' },
  'lending.creditAccountDetailsV2.creditUsedHeader': { en: 'Total credit used', zh: '已用信貸總額' },
  'lending.creditAccountDetailsV2.onHold': {
    en: 'On hold until you repay what’s overdue',
    zh: '已暫停使用，償還逾期款項後即可恢復',
  },
  'lending.creditAccountDetailsV2.available': { en: '{amount} available', zh: '尚可使用 {amount}' },
  'lending.creditAccountDetailsV2.setAside': {
    en: '{amount} set aside for a loan that you’ve applied for',
    zh: '已為你申請的貸款預留 {amount}',
  },
  'lending.creditAccountDetailsV2.boosted': {
    en: '{amount} from a credit boost, outside your limit',
    zh: '貸款中有 {amount} 屬額外信貸，不佔用信貸額',
  },
  'lending.creditAccountDetailsV2.moveOut': { en: 'Move out {amount}', zh: '轉出 {amount}' },
  'lending.creditAccountDetailsV2.manageLimit': { en: 'Manage', zh: '管理' },
  'lending.repaymentCalculator.title': { en: 'Repayment calculator', zh: '還款計算機' },
  'lending.repaymentCalculator.intro.title': { en: 'Nothing to work out yet', zh: '暫時毋須計算' },
  'lending.repaymentCalculator.intro.description': {
    en: 'When you owe something, you can compare here what each way of repaying costs.',
    zh: '有結欠時，你可在此比較各種還款方式的費用。',
  },
  'lending.repaymentCalculator.firstPayment': { en: 'First payment', zh: '首期還款額' },
  'lending.repaymentCalculator.payments': { en: 'Monthly payments', zh: '還款期數' },
  'lending.repaymentCalculator.interest': { en: 'Interest', zh: '利息總額' },
  'lending.repaymentCalculator.total': { en: 'You pay in all', zh: '還款總額' },
  'lending.repaymentCalculator.MINIMUM_PAYMENT.title': { en: 'Pay only the minimum', zh: '只償還最低還款額' },
  'lending.repaymentCalculator.MINIMUM_PAYMENT.explanation': {
    en: 'The slowest way, and the dearest. Swipe to see what paying more would save.',
    zh: '需時最長，利息亦最高。左右滑動，看看多還一點可節省多少。',
  },
  'lending.repaymentCalculator.THREE_YEARS.title': { en: 'Clear it in 3 years', zh: '3 年內還清' },
  'lending.repaymentCalculator.THREE_YEARS.explanation': {
    en: 'Pay the same amount each month for 36 months.',
    zh: '每月償還相同金額，為期 36 個月。',
  },
  'lending.repaymentCalculator.ONE_YEAR.title': { en: 'Clear it in 1 year', zh: '1 年內還清' },
  'lending.repaymentCalculator.ONE_YEAR.explanation': {
    en: 'Pay the same amount each month for 12 months.',
    zh: '每月償還相同金額，為期 12 個月。',
  },
  'lending.repaymentCalculator.IN_FULL.title': { en: 'Pay it all at once', zh: '一次過還清' },
  'lending.repaymentCalculator.IN_FULL.explanation': {
    en: 'Pay each statement in full by its due date, and you pay no interest.',
    zh: '每期於到期日或之前全數還款，即可免息。',
  },
  'lending.repaymentCalculator.IN_FULL.late': {
    en: 'Your last statement wasn’t paid in full by its due date, so your next one asks for this interest.',
    zh: '由於上期月結單未有準時全數還清，下期月結單將收取此利息。',
  },
  'lending.repaymentCalculator.assumptions': {
    en: 'An estimate for what you owe today, at {rate} a year, if you spend nothing more and pay on time. Any loan instalments come on top.',
    zh: '按你今日的結欠及年利率 {rate} 估算，並假設沒有新簽賬且準時還款。如有貸款，每期還款須另加繳付。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
