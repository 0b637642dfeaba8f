import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'lending.creditAccount.dueToCountdown.title': {
    en: 'Repay at least {amount} by {date}',
    zh: '請於 {date}或之前償還最少 {amount}',
  },
  'lending.creditAccount.dueToCountdown.description': {
    en: 'Repay the whole statement to pay no interest.',
    zh: '還清月結單結欠，即可免息。',
  },
  'lending.credit.paymentOverdue.title': { en: 'Your repayment is overdue', zh: '你的還款已逾期' },
  'lending.credit.paymentOverdue.description.v2': {
    en: 'Repay at least **{MAD}** now to keep using Kiv Credit.',
    zh: '請即償還最少 **{MAD}**，以繼續使用 Kiv 信貸。',
  },
  'lending.credit.delinquency.dpd21.description.v2': {
    en: 'Repay at least **{MAD}** by **{PBD}**, or Kiv Credit will be put on hold.',
    zh: '請於 **{PBD}**或之前償還最少 **{MAD}**，否則 Kiv 信貸將會暫停使用。',
  },
  'lending.credit.blocked.title': { en: 'Kiv Credit is on hold', zh: 'Kiv 信貸已暫停使用' },
  'lending.credit.blocked.description': {
    en: 'Repay at least **{MAD}** and you can use it again at once. If that’s hard right now, talk to us.',
    zh: '償還最少 **{MAD}** 後即可恢復使用。如還款有困難，請與我們聯絡。',
  },
  'dashboard.hints.overdueLoan.title': { en: 'Your loan repayment is overdue', zh: '你的貸款還款已逾期' },
  'dashboard.hints.overdueLoan.description': {
    en: 'We couldn’t take **{amount}**. Check which account repays the loan, and that it holds enough.',
    zh: '我們未能收取 **{amount}**。請檢查貸款的還款戶口，並備妥足夠款項。',
  },
  'dashboard.hints.overdueLoan.open': { en: 'See the loan', zh: '查看貸款' },
  'dashboard.hints.repay': { en: 'Repay', zh: '還款' },
  'dashboard.hints.talkToUs': { en: 'Chat with us', zh: '與我們對話' },
  'dashboard.hints.transferLimit.title': { en: 'Your same-name transfers are locked', zh: '你的同名轉賬尚未解鎖' },
  'dashboard.hints.transferLimit.description': {
    en: 'Unlock a limit to move money between Kiv and your accounts at other banks.',
    zh: '解鎖限額後，即可在 Kiv 與你的其他銀行戶口之間轉賬。',
  },
  'dashboard.hints.transferLimit.unlock': { en: 'Unlock', zh: '解鎖' },
  'dashboard.hints.loan.title': { en: 'Still want your loan of {amount}?', zh: '仍需要 {amount} 貸款嗎？' },
  'dashboard.hints.loan.description': {
    en: 'Your credit is approved. See how much you can borrow now.',
    zh: '你的信貸申請已獲批核，可查看現時的可借金額。',
  },
  'dashboard.hints.creditClosed.title': { en: 'Your Kiv Credit is closed', zh: '你的 Kiv 信貸戶口已結束' },
  'dashboard.hints.creditClosed.description': {
    en: 'Your card now pays from your main account. Your statements stay here.',
    zh: '你的卡現由主要戶口付款，過往月結單仍可查閱。',
  },
  'dashboard.hints.creditClosed.statements': { en: 'Statements', zh: '月結單' },
  'discover.zephyr.insightBox.title': { en: 'Where shall your miles go?', zh: '你的里數要存到哪裏？' },
  'discover.zephyr.insightBox.desc': {
    en: 'Link your Zephyr membership, so that they can reach you.',
    zh: '連結你的 Zephyr 會籍，即可收取里數。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
