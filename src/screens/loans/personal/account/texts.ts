import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'personalLoan.loanDetails.overdue.title': { en: 'A repayment is overdue', zh: '還款已逾期' },
  'personalLoan.loanDetails.overdue.description': {
    en: 'We couldn’t collect {amount}, and try again every day. Check your repayment method and its balance, or talk to us if it’s hard to pay.',
    zh: '我們未能扣取 {amount}，會每日再嘗試扣賬。請檢查還款方式及戶口結餘；如還款有困難，請與我們聯絡。',
  },
  'personalLoan.loanDetails.closedLoan.closedDate': { en: 'Closed on {date}', zh: '已於 {date}結清' },
  'personalLoan.loanDetails.closedLoan.title': { en: 'Repaid in full', zh: '已全數清還' },
  'personalLoan.loanDetails.closing': { en: 'We are closing this loan.', zh: '我們正在結束這筆貸款。' },
  'personalLoan.loanDetails.left': { en: 'Left to repay', zh: '尚餘還款額' },
  'personalLoan.loanDetails.progress': {
    en: '{paid} of {tenor} instalments paid',
    zh: '已還 {paid} 期，共 {tenor} 期',
  },
  'personalLoan.loanDetails.balance.principal': { en: 'Principal', zh: '本金' },
  'personalLoan.loanDetails.balance.interest': { en: 'Interest to come', zh: '餘下利息' },
  'personalLoan.loanDetails.balance.fees': { en: 'Fees', zh: '費用' },
  'personalLoan.loanDetails.balance.error': { en: 'We couldn’t load the balance.', zh: '暫時未能載入結欠。' },
  'personalLoan.loanDetails.about': { en: 'About this loan', zh: '貸款資料' },
  'personalLoan.loanDetails.startDate': { en: 'Paid out on', zh: '放款日' },
  'personalLoan.loanDetails.reference': { en: 'Reference number', zh: '參考編號' },
  'personalLoan.loanDetails.earlyRepayment.title': { en: 'Clear it ahead of time', zh: '提早清還整筆貸款' },
  'personalLoan.earlyRepayment.title': { en: 'Repay early', zh: '提早還款' },
  'personalLoan.earlyRepayment.total': { en: 'To close the loan today', zh: '今日結清貸款所需金額' },
  'personalLoan.earlyRepayment.principal': { en: 'Outstanding principal', zh: '未償還本金' },
  'personalLoan.earlyRepayment.interest': { en: 'Interest so far', zh: '累計利息' },
  'personalLoan.earlyRepayment.fee': { en: 'Early repayment fee', zh: '提早還款手續費' },
  'personalLoan.earlyRepayment.interestSaved': { en: 'Interest you save', zh: '可節省的利息' },
  'personalLoan.earlyRepayment.cheaperToKeep': {
    en: 'Repaying today costs you more than keeping the loan: the fee is higher than the interest you save.',
    zh: '今日提早清還的總支出，會高於按期還款：手續費多於可節省的利息。',
  },
  'personalLoan.earlyRepayment.balance': { en: 'In your main account', zh: '主要戶口結餘' },
  'personalLoan.earlyRepayment.note': {
    en: 'The amount leaves your main account at once, even if you pay by direct debit. No further instalments are taken.',
    zh: '即使你以直接扣賬繳付每期還款，此金額仍會即時從主要戶口扣除，之後不會再收取分期還款。',
  },
  'personalLoan.earlyRepayment.insight.eligibleToCloseLoan.description': {
    en: 'Your main account has enough to close this loan.',
    zh: '你的主要戶口有足夠結餘結清這筆貸款。',
  },
  'personalLoan.earlyRepayment.insight.notEnoughBalance.description': {
    en: 'Your main account doesn’t have enough. Add money, then come back.',
    zh: '你的主要戶口結餘不足，請先存入款項。',
  },
  'personalLoan.earlyRepayment.cta': { en: 'Repay in full', zh: '全數清還' },
  'personalLoan.earlyRepayment.contactUs': { en: 'Contact us', zh: '聯絡我們' },
  'personalLoan.earlyRepayment.confirm.title': { en: 'Repay {amount} now?', zh: '現在清還 {amount}？' },
  'personalLoan.earlyRepayment.confirm.description': {
    en: 'This closes the loan and can’t be undone.',
    zh: '貸款會隨即結束，不能撤回。',
  },
  'personalLoan.earlyRepayment.confirm.cta': { en: 'Yes, repay', zh: '確認清還' },
  'personalLoan.earlyRepayment.success.title': { en: 'Your loan is repaid', zh: '貸款已清還' },
  'personalLoan.earlyRepayment.failure.title': { en: 'The repayment didn’t go through', zh: '未能完成還款' },
  'personalLoan.earlyRepayment.failure.description': {
    en: 'No money has left your account. Check the latest amount and try again.',
    zh: '你的戶口並未被扣款。請查看最新金額後再試。',
  },
  'personalLoan.earlyRepayment.failure.cta': { en: 'See the latest amount', zh: '查看最新金額' },
  'lending.earlyRepayment.ineligible.description': {
    en: 'This loan can’t be repaid early in the app. Contact us and we’ll help.',
    zh: '這筆貸款不能在應用程式內提早還款，請聯絡我們。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
