import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'common.cta.goBack': { en: 'Go back', zh: '返回' },
  'common.errors.fullscreenError.serverError.title': { en: 'Something went wrong', zh: '出了點問題' },
  'common.errors.fullscreenError.serverError.description': { en: 'Please try again in a moment.', zh: '請稍後再試。' },
  'loanOnCard.loanOnCardError.subtitle': {
    en: 'We couldn’t finish this. Please try again later.',
    zh: '暫時未能完成，請稍後再試。',
  },
  'loanOnCard.securedDebt.error.notEnoughToBorrow.header': {
    en: 'We can’t lend you more right now',
    zh: '我們暫時未能再向你提供貸款',
  },
  'loanOnCard.securedDebt.error.notEnoughToBorrow.tryAgain': {
    en: 'Your income, your credit limit and what you owe leave too little room for another loan. You can try again once one of them has changed.',
    zh: '按你的收入、信貸額及現有欠款計算，可借金額不足。情況有變後，可再作申請。',
  },
  'loanOnCard.securedDebt.error.notEnoughToBorrow.button.title': { en: 'Got it', zh: '知道了' },
  'loanOnCard.securedDebt.error.timeout.header': { en: 'This is taking longer than usual', zh: '處理時間比平常長' },
  'loanOnCard.securedDebt.error.timeout.tryAgain': {
    en: 'We’re still checking what you told us. Please come back in a few minutes.',
    zh: '我們仍在核對你提供的資料，請數分鐘後再試。',
  },
  'loanOnCard.eligibility.cashLoan.sorryScreen.title': {
    en: 'A cash loan isn’t available to you right now',
    zh: '你暫時未能申請現金貸款',
  },
  'loanOnCard.eligibility.cashLoan.sorryScreen.description': {
    en: 'We review this regularly. Paying on time helps.',
    zh: '我們會定期檢視。準時還款有助日後申請。',
  },
  'loanOnCard.eligibility.cashLoan.sorryScreen.button': { en: 'Got it', zh: '知道了' },
  'loanOnCard.eligibility.cashLoan.existingApplication.title': {
    en: 'You have an application under way',
    zh: '你已有申請正在處理',
  },
  'loanOnCard.eligibility.cashLoan.existingApplication.description': {
    en: 'You can apply again once we have decided on it. You’ll find it under Borrow.',
    zh: '有結果後，你便可再次申請。你可在「借貸」中查看進度。',
  },
  'loanOnCard.eligibility.cashLoan.existingApplication.button': { en: 'Got it', zh: '知道了' },
  'loanOnCard.cashLoc.decline.title': { en: 'We can’t approve this loan', zh: '這筆貸款未獲批核' },
  'loanOnCard.cashLoc.decline.description': {
    en: 'Nothing has been borrowed or charged. A smaller amount or a longer term may help next time.',
    zh: '你沒有借入任何款項，亦毋須付費。下次可嘗試減少貸款額或延長還款期。',
  },
  'loanOnCard.splitPurchase.decline.title': { en: 'We can’t split this right now', zh: '暫時未能為你安排分期' },
  'loanOnCard.splitPurchase.decline.description': {
    en: 'Your balance stays as it is, and nothing has been charged.',
    zh: '你的結欠維持不變，亦毋須付費。',
  },
  'loanOnCard.splitPurchase.decline.learnMore': { en: 'Learn more', zh: '了解更多' },
  'loanOnCard.creditRejected.tooManyLoans.header': { en: 'You have too many loans', zh: '你的貸款數目已達上限' },
  'loanOnCard.creditRejected.tooManyLoans.description': {
    en: 'Repay one of your loans, then apply again.',
    zh: '請先清還其中一筆貸款，再作申請。',
  },
  'loanOnCard.creditRejected.tooManyLoansPerDay.header': {
    en: 'No more applications today',
    zh: '今日的申請次數已達上限',
  },
  'loanOnCard.creditRejected.tooManyLoansPerDay.description': {
    en: 'You have applied as often as you can in one day. Please try again tomorrow.',
    zh: '請明日再試。',
  },
  'loanOnCard.creditRejected.cashLoanFeatureNotAvailable.header': {
    en: 'This loan isn’t available',
    zh: '暫時未能申請這項貸款',
  },
  'loanOnCard.creditRejected.cashLoanFeatureNotAvailable.description': {
    en: 'We can’t take your application right now. Please try again later.',
    zh: '我們暫時未能接受你的申請，請稍後再試。',
  },
  'loanOnCard.creditRejected.notAgreed.header': { en: 'Your agreement is missing', zh: '你尚未表示同意' },
  'loanOnCard.creditRejected.notAgreed.description': {
    en: 'Go back, read the documents and agree to them.',
    zh: '請返回細閱文件，並表示同意。',
  },
  'loanOnCard.creditRejected.nameTaken.header': { en: 'Another loan has this name', zh: '已有貸款使用此名稱' },
  'loanOnCard.creditRejected.nameTaken.description': {
    en: 'Go back and give this one another name.',
    zh: '請返回並改用另一個名稱。',
  },
  'loanOnCard.creditRejected.appliedAlready.header': {
    en: 'You’ve just applied for this loan',
    zh: '你剛申請了這筆貸款',
  },
  'loanOnCard.creditRejected.appliedAlready.description': {
    en: 'You’ll find it under Borrow. If you need more, please choose another amount.',
    zh: '你可在「借貸」中查看。如需借入更多，請選擇其他金額。',
  },
  'loanOnCard.creditRejected.notSplittable.header': {
    en: 'This can’t be split any more',
    zh: '這項簽賬已不可分期',
  },
  'loanOnCard.creditRejected.notSplittable.description': {
    en: 'A purchase that you chose has been returned, repaid or split already. Please choose again.',
    zh: '你選擇的簽賬已獲退款、已還清或已轉為分期，請重新選擇。',
  },
  'loanOnCard.creditRejected.termsChanged.header': { en: 'These terms no longer hold', zh: '貸款條件已有變更' },
  'loanOnCard.creditRejected.termsChanged.description': {
    en: 'Your price or the amount that you can borrow has changed. Please choose again.',
    zh: '你的報價或可借金額已有變更，請重新選擇。',
  },
  'lending.creditBoostActivationErrorPopup.title': { en: 'Your credit boost isn’t on yet', zh: '你的額外信貸尚未啟用' },
  'lending.creditBoostActivationErrorPopup.description': {
    en: 'This loan goes above your credit limit. Turn on your credit boost to apply for it.',
    zh: '這筆貸款超出你的信貸額，須啟用額外信貸才可申請。',
  },
  'lending.creditBoostActivationErrorPopup.button': { en: 'Turn on and apply', zh: '啟用並申請' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
