import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'loanOnCard.details.principalLeft': { en: 'Outstanding principal', zh: '未償還本金' },
  'loanOnCard.details.progress': {
    en: '{charged} of {tenor} instalments charged',
    zh: '已入賬 {charged} 期，共 {tenor} 期',
  },
  'loanOnCard.details.header': { en: 'Loan details', zh: '貸款詳情' },
  'loanOnCard.details.flatRate': { en: 'Monthly flat rate', zh: '每月平息' },
  'loanOnCard.details.appliedOn': { en: 'Applied on', zh: '申請日期' },
  'loanOnCard.details.lastInstalment': { en: 'Last instalment', zh: '最後一期' },
  'loanOnCard.details.reference': { en: 'Reference number', zh: '參考編號' },
  'loanOnCard.details.replaced': { en: 'Loans paid off', zh: '已清還的貸款' },
  'loanOnCard.details.onStatement': {
    en: 'Instalments are charged to Kiv Credit. Pay your statement on time, and the loan takes care of itself.',
    zh: '每期還款會記入 Kiv 信貸，只需準時繳付月結單即可。',
  },
  'loanOnCard.details.merchantInstalment': {
    en: 'You chose to pay **{name}** in **{tenor} monthly instalments**. Each one is charged to Kiv Credit and appears on your statement.',
    zh: '你已選擇分 **{tenor} 期**向 **{name}** 付款。每期款項會記入 Kiv 信貸，並列於月結單。',
  },
  'loanOnCard.details.closed.amount': { en: 'Originally borrowed', zh: '原本貸款額' },
  'loanOnCard.details.closed.pill': { en: 'Closed', zh: '已結束' },
  'loanOnCard.details.closed.closingPill': { en: 'Closing', zh: '結束中' },
  'loanOnCard.details.closed.header': { en: 'Closure', zh: '結束詳情' },
  'loanOnCard.details.closed.date': { en: 'Closing date', zh: '結束日期' },
  'loanOnCard.details.closed.instalments': { en: 'Instalments charged', zh: '已入賬期數' },
  'loanOnCard.details.closed.repaidEarly': { en: 'Repaid early', zh: '提早還款額' },
  'loanOnCard.details.closed.note': {
    en: '**No more instalments will be charged.** Anything already on Kiv Credit is still due with your statement.',
    zh: '**這筆貸款不會再有分期入賬。**已記入 Kiv 信貸的款項，仍須按月結單繳付。',
  },
  'loanOnCard.details.pending.amount': { en: 'Amount applied for', zh: '申請金額' },
  'loanOnCard.details.pending.note': {
    en: 'We’re setting this loan up. We’ll let you know as soon as it’s ready.',
    zh: '我們正在處理這筆貸款，完成後會立即通知你。',
  },
  'loanOnCard.details.pending.settlement': {
    en: 'Your plan starts once the merchant has confirmed the purchase, usually within a few days.',
    zh: '商戶確認交易後，分期計劃便會生效，一般需時數日。',
  },
  'loanOnCard.details.pending.verify': {
    en: 'We need to check a few documents before we can decide on this loan.',
    zh: '我們需要核實部分文件，才能批核這筆貸款。',
  },
  'loanOnCard.details.rejected.pill': { en: 'Ended', zh: '已終止' },
  'loanOnCard.details.rejected.note': {
    en: 'This application has ended. Nothing was borrowed.',
    zh: '此申請已終止，你並未借取任何款項。',
  },
  'loanOnCard.splitPurchaseDetails.repaymentDetails.header': { en: 'Next instalment', zh: '下期還款' },
  'loanOnCard.splitPurchaseDetails.repaymentDetails.nextChargeDate': { en: 'Charged on', zh: '入賬日期' },
  'loanOnCard.splitPurchaseDetails.repaymentDetails.amount': { en: 'Amount', zh: '金額' },
  'loanOnCard.paymentHolidaysDetails.type': { en: 'Payment holiday', zh: '還款假期' },
  'loanOnCard.paymentHolidaysDetails.paid': { en: 'Bill paid', zh: '已繳賬單' },
  'loanOnCard.paymentHolidaysDetails.first': { en: 'First payment', zh: '首期還款' },
  'loanOnCard.paymentHolidaysDetails.last': { en: 'Paid off', zh: '全數清還' },
  'loanOnCard.application.documents': { en: 'Documents and progress', zh: '文件及進度' },
  'loanOnCard.application.cancel': { en: 'Cancel application', zh: '取消申請' },
  'loanOnCard.application.cancel.title': { en: 'Cancel this application?', zh: '取消此申請？' },
  'loanOnCard.application.cancel.description': {
    en: 'It ends now, and frees any credit that it holds. You can apply again later.',
    zh: '申請會即時終止，並釋放所佔的信貸額。你可日後再次申請。',
  },
  'loanOnCard.application.cancel.confirm': { en: 'Yes, cancel it', zh: '確定取消' },
  'loanOnCard.application.cancel.keep': { en: 'Keep it', zh: '保留申請' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
