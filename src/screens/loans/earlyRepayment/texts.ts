import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'lending.earlyRepayment.title': { en: 'Early repayment', zh: '提早還款' },
  'lending.earlyRepayment.heading': { en: 'To close {name} today', zh: '今日清還「{name}」需付' },
  'lending.earlyRepayment.remaining': { en: 'Principal and interest', zh: '本金及利息' },
  'lending.earlyRepayment.feeInsight': {
    en: 'You pay interest up to today only. The fee is the one in your loan’s Key Facts Statement.',
    zh: '利息只計算至今日。手續費按貸款的產品資料概要收取。',
  },
  'lending.earlyRepayment.noFee': {
    en: 'You pay interest up to today only, and no fee for repaying early.',
    zh: '利息只計算至今日，提早還款免手續費。',
  },
  'lending.earlyRepayment.interestSaved': { en: 'Interest you save', zh: '可節省的利息' },
  'lending.earlyRepayment.cheaperToKeep': {
    en: 'Repaying today costs you more than keeping the loan: the fee is higher than the interest you save.',
    zh: '今日提早清還的總支出，會高於按期還款：手續費多於可節省的利息。',
  },
  'lending.earlyRepayment.learnMore': { en: 'Learn more', zh: '了解更多' },
  'lending.earlyRepayment.oneTimeFee': { en: 'One-time fee', zh: '一次性手續費' },
  'lending.earlyRepayment.total': { en: 'Total', zh: '總額' },
  'lending.earlyRepayment.from': { en: 'Pay from', zh: '付款戶口' },
  'lending.earlyRepayment.method.main': { en: 'Main account', zh: '主要戶口' },
  'lending.earlyRepayment.method.main.description': { en: 'Paid now', zh: '即時扣款' },
  'lending.earlyRepayment.method.credit.description': { en: 'On your statement', zh: '記入月結單' },
  'lending.earlyRepayment.topUp': { en: 'Need more cash instead? Top up your loan.', zh: '需要更多現金？可加借貸款。' },
  'lending.earlyRepayment.confirm.title': { en: 'Repay this loan in full?', zh: '全數清還這筆貸款？' },
  'lending.earlyRepayment.confirm.description': {
    en: 'The loan will close. This can’t be undone.',
    zh: '貸款將會結束，確認後無法撤回。',
  },
  'lending.earlyRepayment.confirm.onCredit': {
    en: 'This can’t be undone. You pay interest on the total unless you repay each Kiv Credit statement in full and on time.',
    zh: '確認後無法撤回。如未有每期準時全數清還 Kiv 信貸結欠，須就總額支付利息。',
  },
  'lending.earlyRepayment.confirm.unavailable': {
    en: 'We couldn’t work out today’s amount.',
    zh: '暫時未能計算今日的還款額。',
  },
  'lending.earlyRepayment.confirm.button': { en: 'Repay now', zh: '立即還款' },
  'lending.earlyRepayment.closed.title': { en: 'All paid off', zh: '已全數清還' },
  'loanOnCard.cashLoc.earlyRepaymentPending.title': { en: 'We’re closing your loan', zh: '正在結束你的貸款' },
  'loanOnCard.cashLoc.earlyRepaymentSuccess.closedSuffix': { en: 'closed', zh: '已結束' },
  'loanOnCard.splitStatement.earlyRepaymentPending.title': {
    en: 'We’re closing your statement plan',
    zh: '正在結束你的月結單分期',
  },
  'loanOnCard.splitStatement.earlyRepaymentSuccess.closedSuffix': { en: 'closed', zh: '已結束' },
  'loanOnCard.splitPurchase.earlyRepaymentPending.title': {
    en: 'We’re closing your split purchase',
    zh: '正在結束你的簽賬分期',
  },
  'loanOnCard.splitPurchase.earlyRepaymentSuccess.closedSuffix': { en: 'closed', zh: '已結束' },
  'loanOnCard.merchantInstalment.earlyRepaymentPending.title': {
    en: 'We’re closing your instalment plan',
    zh: '正在結束你的商戶分期',
  },
  'loanOnCard.merchantInstalment.earlyRepaymentSuccess.closedSuffix': { en: 'closed', zh: '已結束' },
  'loanOnCard.balanceTransferEarlyRepaymentPending.title': {
    en: 'We’re closing your balance transfer',
    zh: '正在結束你的結餘轉戶',
  },
  'loanOnCard.balanceTransferEarlyRepaymentSuccess.closedSuffix': { en: 'closed', zh: '已結束' },
  'loanOnCard.balanceTransferEarlyRepaymentSuccess.earlyRepaymentFee': {
    en: 'Early repayment fee',
    zh: '提早還款手續費',
  },
  'loanOnCard.cashLocEarlyRepaymentSuccess.earlyRepaymentFee': { en: 'Early repayment fee', zh: '提早還款手續費' },
  'loanOnCard.earlyRepaymentSuccess.earlyRepaymentFee': { en: 'Early repayment fee', zh: '提早還款手續費' },
  'loanOnCard.paymentHolidaysEarlyRepayment.title': { en: 'We’re processing your repayment', zh: '正在處理你的還款' },
  'loanOnCard.paymentHolidaysEarlyRepayment.currentDueDate': { en: 'Original date', zh: '原定還款日' },
  'loanOnCard.paymentHolidaysEarlyRepayment.newDueDate': { en: 'New date', zh: '新還款日' },
  'lending.errors.ERR_LOC_301_001.title': { en: 'This loan can’t be repaid early', zh: '這筆貸款不能提早清還' },
  'lending.errors.ERR_LOC_301_001.description': {
    en: 'It may be closing already. Check its details, or chat with us.',
    zh: '貸款或已在結束中。請查看貸款詳情，或與我們對話。',
  },
  'lending.errors.ERR_LOC_301_002.title': { en: 'The amount has changed', zh: '還款額已更新' },
  'lending.errors.ERR_LOC_301_002.description': {
    en: 'Interest builds up each day. Nothing was paid: please check the new amount.',
    zh: '利息按日計算。我們並未扣款，請核對新的還款額。',
  },
  'lending.errors.ERR_LOC_301_003.title': { en: 'Not enough in that account', zh: '戶口結餘不足' },
  'lending.errors.ERR_LOC_301_003.description': {
    en: 'Nothing was paid. Add money, or pay from another account.',
    zh: '我們並未扣款。請存入款項，或改用其他戶口付款。',
  },
  'lending.errors.ERR_LOC_301_004.title': {
    en: 'Kiv Credit can’t pay at the moment',
    zh: 'Kiv 信貸暫時不能用作付款',
  },
  'lending.errors.ERR_LOC_301_004.description': {
    en: 'Nothing was paid. Make the payment that is due on Kiv Credit, or repay from your main account.',
    zh: '我們並未扣款。請先繳付 Kiv 信貸的到期款項，或改由主要戶口還款。',
  },
  'lending.errors.ERR_LOC_302_001.title': { en: 'It’s too late to cancel', zh: '已無法取消' },
  'lending.errors.ERR_LOC_302_001.description': {
    en: 'We’ve already decided on this application.',
    zh: '我們已完成審批此申請。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
