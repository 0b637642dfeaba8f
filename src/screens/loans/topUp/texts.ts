/*
 * Defines the English and Chinese wording of the top-up flow and adds its keys to the app-wide
 * Texts type. Screens that use these keys import the module for its side effect alone, without
 * taking a name from it. Some wording of the flow, such as the label for additional funds, has its
 * key defined elsewhere, so those screens import further text modules.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * A name in braces is filled in by the caller and has to be the same in both languages: charged 5
 * and tenor 12 give "5 of 12 charged". Keys are matched exactly, and both topUp and topup occur in
 * them, so copy a key as it is spelt here.
 */
const texts = defineTexts({
  'loanOnCard.topUp.title': { en: 'Top up', zh: '加借' },
  'loanOnCard.topUp.intro.title': { en: 'More cash, one loan', zh: '多借一筆，合而為一' },
  'loanOnCard.topUp.intro.description': {
    en: 'A new loan pays off your earlier cash loans. A separate cash loan usually costs less.',
    zh: '以一筆新貸款清還較早的現金貸款。另借一筆現金貸款，費用一般較低。',
  },
  'loanOnCard.topUp.eligibleLoans.title': { en: 'Loans we’ll replace', zh: '將清還的原有貸款' },
  'loanOnCard.topUp.eligibleLoans.progress': { en: '{charged} of {tenor} charged', zh: '已入賬 {charged}/{tenor} 期' },
  'loanOnCard.topUp.earlyClosureFee': { en: 'Early closure cost', zh: '提早清還費用' },
  'loanOnCard.topUp.earlyClosure.interest': { en: 'Interest so far', zh: '累計利息' },
  'loanOnCard.topUp.earlyClosure.fee': { en: 'Fee', zh: '手續費' },
  'loanOnCard.topUp.earlyClosure.total': { en: 'Total', zh: '總額' },
  'loanOnCard.topUp.earlyClosure.notice': {
    en: 'We charge this to Kiv Credit when your new loan starts. Interest grows daily until then.',
    zh: '新貸款開始時，此金額會記入 Kiv 信貸。在此之前，利息會每日累計。',
  },
  'loanOnCard.topUp.summary.funds': {
    en: '{amount} goes into your main account.',
    zh: '{amount} 會存入你的主要戶口。',
  },
  'loanOnCard.topUp.summary.fees': {
    en: 'Closing the loans that it replaces costs {amount}, charged once to Kiv Credit.',
    zh: '清還原有貸款須付 {amount}，一次過記入 Kiv 信貸。',
  },
  'loanOnCard.topUp.comparison.title': { en: 'Before and after', zh: '加借前後比較' },
  'loanOnCard.topUp.comparison.before': { en: 'Now', zh: '現時' },
  'loanOnCard.topUp.comparison.after': { en: 'After the top-up', zh: '加借後' },
  'loanOnCard.topUp.comparison.total': { en: 'Left to repay, with all costs', zh: '尚須償還（連所有費用）' },
  'loanOnCard.topup.subjectToChangeReminderDrawer.title': { en: 'These figures may change', zh: '金額或會改變' },
  'loanOnCard.topup.subjectToChangeReminderDrawer.description': {
    en: 'If an instalment is charged before your top-up starts, you owe less principal, and the new loan is that much smaller. You get the same amount in your main account.',
    zh: '如在加借生效前有一期還款入賬，未償還本金會減少，新貸款額亦會相應減少。存入主要戶口的金額維持不變。',
  },
  'loanOnCard.topUp.resultScreen.success.title': { en: 'Your top-up is done', zh: '加借已完成' },
  'loanOnCard.topUp.resultScreen.success.paidOut': { en: 'Paid to you', zh: '已存入戶口' },
  'loanOnCard.topUp.resultScreen.decline.title': { en: 'We can’t approve this top-up', zh: '加借申請未獲批核' },
  'loanOnCard.topUp.resultScreen.decline.description': {
    en: 'Your current loans stay as they are, and nothing has been charged.',
    zh: '你現有的貸款維持不變，亦毋須付費。',
  },
  'loanOnCard.topUp.resultScreen.decline.tooltipInformation': {
    en: 'Paying on time helps with your next application.',
    zh: '準時還款有助日後申請。',
  },
});

/**
 * Declaration merging adds the keys to Texts at type level only. They are derived from the object
 * above, so a new text needs no second entry here.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
