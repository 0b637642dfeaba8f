/*
 * Holds the English and Chinese wording for a personal loan offer, from the news of approval
 * through review and confirmation to payout, along with the overdue and closed cases. Importing it
 * runs the defineTexts call on the table, and the declaration at the end merges the type of that
 * table into the shared Texts interface. Code that shows these strings therefore imports the file
 * for its effect, as the review presenter does, and then looks a string up by its key.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Names in braces are slots filled by the caller, and they have to be spelled the same in both
 * languages. For example, confirm.description has {monthly} and {tenor} in en and in zh, so one
 * set of values fills either. Renaming a slot means changing both strings and each place that
 * passes the value.
 */
const texts = defineTexts({
  'personalLoan.offer.intro.title': { en: 'Good news, you’re approved', zh: '好消息，貸款已獲批核' },
  'personalLoan.offer.intro.description': {
    en: 'To clear your other debts, we can lend you',
    zh: '為助你清還其他欠款，我們可借出',
  },
  'personalLoan.offer.intro.review': { en: 'Review offer', zh: '查看貸款方案' },
  'personalLoan.offer.notNow': { en: 'Not now', zh: '稍後再說' },
  'personalLoan.offer.appliedFor': { en: 'You applied for {amount}', zh: '你申請的金額為 {amount}' },
  'personalLoan.offer.review.title': { en: 'Your offer', zh: '你的貸款方案' },
  'personalLoan.offer.review.openUntil': { en: 'Open until {date}', zh: '有效期至 {date}' },
  'personalLoan.offer.review.breakdown': { en: 'See every instalment', zh: '查看每期還款' },
  'personalLoan.offer.review.accept': { en: 'Accept offer', zh: '接受方案' },
  'personalLoan.offer.lines.title': { en: 'Where the money goes', zh: '貸款用於' },
  'personalLoan.offer.lines.otherLender': { en: 'Another lender', zh: '其他貸款機構' },
  'personalLoan.offer.lines.ending': { en: 'Ending in {accountNumber}', zh: '尾號 {accountNumber}' },
  'personalLoan.offer.lines.toLenders': { en: 'To your lenders', zh: '清還其他機構' },
  'personalLoan.offer.lines.toCustomer': { en: 'To your main account', zh: '存入主要戶口' },
  'personalLoan.offer.lines.remaining': { en: 'Still owed elsewhere', zh: '其他機構尚餘欠款' },
  'personalLoan.offer.lines.remaining.info': {
    en: 'The loan is smaller than these debts. We pay them from the top, and you keep repaying the rest to the lender.',
    zh: '貸款額少於這些欠款。我們會由上而下清還，餘額須由你繼續向有關機構償還。',
  },
  'personalLoan.offer.lines.mailingNote': {
    en: 'We pay these debts, and close no accounts for you. Your lenders may still write to your mailing address, and may charge you for repaying a loan early.',
    zh: '我們只代你還款，不會替你取消有關賬戶。相關機構仍可能寄信至你的通訊地址，亦可能就提早清還貸款向你收費。',
  },
  'personalLoan.offer.confirm.title': { en: 'Borrow {amount}?', zh: '借入 {amount}？' },
  'personalLoan.offer.confirm.description': {
    en: 'We take {monthly} a month from your main account for {tenor} months.',
    zh: '我們會每月從你的主要戶口扣取 {monthly}，為期 {tenor} 個月。',
  },
  'personalLoan.offer.confirm.accept': { en: 'Yes, borrow', zh: '確定借入' },
  'personalLoan.offer.overdue.title': { en: 'First pay what’s overdue', zh: '請先清還逾期款項' },
  'personalLoan.offer.overdue.description': {
    en: 'Nothing was borrowed, because a repayment to us is overdue. Once you’ve paid it, you can still accept this offer while it’s open.',
    zh: '由於你有逾期未還的款項，貸款尚未發放。清還後，你仍可在有效期內接受此方案。',
  },
  'personalLoan.offer.accepted.title': { en: 'Your loan is paid out', zh: '貸款已發放' },
  'personalLoan.offer.accepted.description': {
    en: 'We have paid out {amount}: first to your lenders, and anything left to your main account.',
    zh: '我們已發放 {amount}：先清還你的其他欠款，餘額存入主要戶口。',
  },
  'personalLoan.offer.accepted.viewLoan': { en: 'View loan', zh: '查看貸款' },
  'personalLoan.offer.closed.title': { en: 'This offer is no longer open', zh: '此貸款方案已結束' },
  'personalLoan.offer.closed.description': {
    en: 'It has been accepted, cancelled or withdrawn, or has expired.',
    zh: '此方案已接受、取消、撤回或過期。',
  },
  'personalLoan.offer.closed.viewApplication': { en: 'View application', zh: '查看申請' },
});

/**
 * This merges into an interface of an existing module, so the path and the name Texts must match
 * that module exactly.
 */
declare module '#/core/texts/defineTexts' {
  // The members come from typeof texts, so a key added to the table reaches the type without a
  // second list to maintain.
  interface Texts extends TextsOf<typeof texts> {}
}
