/*
 * Holds the English and Chinese wording of the balance transfer steps, from the introduction to
 * the refusals, and adds its keys to the app's text type. Screens import it for its side effect
 * and then ask useTranslation for a key. Words in braces are filled in from the values passed with
 * the key, such as date from Confirmation or from and to from RejectionAlert, so a renamed
 * placeholder has to change in both languages and at the caller.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Some keys are put together at run time, so a search for the whole key finds no use of it.
 * ChooseMerchant adds payees or merchants to the choseMerchant prefix, and AccountName adds .title
 * and .description to the invalid bill account prefix. Keep the spelling of keys, including chose,
 * as the screens use it. The prefixes also differ: a few keys belong to loanOnCard, to
 * lending.credit or to the payment holiday variant. Placeholders may stand anywhere in the
 * sentence, as the Chinese holiday text starts with its date.
 */
const texts = defineTexts({
  'lending.balanceTransfer.title': { en: 'Balance transfer', zh: '結餘轉戶' },
  'lending.balanceTransfer.application.intro.title': {
    en: 'We pay the bill, you pay by the month',
    zh: '賬單我們先付，你逐月還',
  },
  'lending.balanceTransfer.application.intro.description': {
    en: 'Clear a card balance, your tax or another large bill today, and repay in equal instalments at a fixed rate.',
    zh: '今日就清還卡數、稅款或其他大額賬單，再以固定利率每月定額還款。',
  },
  'lending.balanceTransfer.application.choseMerchant.title': { en: 'Who should we pay?', zh: '要繳付哪個商戶？' },
  'lending.balanceTransfer.application.choseMerchant.payees': { en: 'Saved bills', zh: '已儲存賬單' },
  'lending.balanceTransfer.application.choseMerchant.merchants': { en: 'All merchants', zh: '所有商戶' },
  'lending.balanceTransfer.application.choseMerchant.mainland': {
    en: 'Accounts opened with a mainland identity card can’t pay card issuers, brokers or lenders.',
    zh: '以內地身份證開立的戶口不能向發卡機構、券商或貸款機構繳費。',
  },
  'lending.balanceTransfer.application.choseMerchant.noCredit': {
    en: 'Can’t be paid on credit',
    zh: '不接受以信貸繳費',
  },
  'lending.balanceTransfer.application.choseBill.title': { en: 'Which bill is it?', zh: '是哪一類賬單？' },
  'lending.balanceTransfer.application.amount.label': { en: 'Amount to pay', zh: '繳費金額' },
  'lending.balanceTransfer.application.amount.upTo': { en: 'Up to {amount}', zh: '最多 {amount}' },
  'lending.balanceTransfer.application.amountErrors.creditLimit': {
    en: 'That’s more than your available credit. Enter up to {limit}.',
    zh: '金額超出你的可用信貸額，最多可輸入 {limit}。',
  },
  'lending.balanceTransfer.application.amountErrors.otherPartyMaximum': {
    en: 'This merchant accepts up to {limit}.',
    zh: '此商戶最多接受 {limit}。',
  },
  'lending.balanceTransfer.application.amountErrors.otherPartyMinimum': {
    en: 'This merchant accepts {limit} or more.',
    zh: '此商戶最少接受 {limit}。',
  },
  'lending.balanceTransfer.application.amountErrors.dailyLimitMaximum': {
    en: 'That’s more than you can pay today. Your daily limit leaves {remaining}.',
    zh: '金額超出今日可繳付的上限。你的每日限額尚餘 {remaining}。',
  },
  'lending.balanceTransfer.application.amountErrors.dailyLimitRemaining': {
    en: '{limit} is left of your daily limit.',
    zh: '你的每日限額尚餘 {limit}。',
  },
  'lending.balanceTransfer.application.amountErrors.insight.dailyLimitMaximum': {
    en: 'Transfers and bills can add up to {limit} a day.',
    zh: '轉賬及繳費每日合共最多 {limit}。',
  },
  'lending.balanceTransfer.application.amountErrors.insight.dailyLimitRemaining': {
    en: 'Bills count towards your daily transfer limit.',
    zh: '繳費會計入每日轉賬限額。',
  },
  'lending.balanceTransfer.application.amountErrors.insight.dailyLimitRemaining.cta': {
    en: 'Raise my limit',
    zh: '提高限額',
  },
  'lending.balanceTransfer.application.amountErrors.insight.creditLimit': {
    en: 'Need more than {limit}? You can ask for a higher credit limit.',
    zh: '需要多於 {limit}？你可申請提高信貸額。',
  },
  'lending.balanceTransfer.application.amountErrors.insight.creditLimit.cta': { en: 'Ask for more', zh: '申請提高' },
  'loanOnCard.cashLoc.calculator.error.amount': {
    en: 'Enter an amount from {min} to {limit}.',
    zh: '請輸入 {min} 至 {limit} 的金額。',
  },
  'lending.balanceTransferForPaymentHolidays.application.amountErrors.amountWithFee': {
    en: 'With the fee, that’s more than your available credit. Enter up to {limit}.',
    zh: '連同手續費，金額超出你的可用信貸額，最多可輸入 {limit}。',
  },
  'lending.balanceTransfer.application.accountName.checked': { en: 'I have checked this number', zh: '我已核對此號碼' },
  'lending.balanceTransfer.application.accountName.warning': {
    en: 'A payment to the wrong account may not be recoverable.',
    zh: '如繳付至錯誤賬戶，款項或未能追回。',
  },
  'lending.balanceTransfer.application.confirmation.holiday': {
    en: 'Nothing to repay until {date}',
    zh: '{date}才開始還款',
  },
  'lending.balanceTransfer.application.success.title': { en: 'Your bill is paid', zh: '賬單已繳付' },
  'lending.balanceTransfer.application.decline.title': { en: 'We can’t approve this transfer', zh: '結餘轉戶未獲批核' },
  'lending.balanceTransfer.application.decline.description': {
    en: 'Your bill hasn’t been paid, so please pay it another way. Nothing has been charged.',
    zh: '你的賬單尚未繳付，請以其他方式繳費。你毋須付費。',
  },
  'lending.credit.application.declined.content.learnMore': { en: 'Learn more', zh: '了解更多' },
  'lending.balanceTransfer.error.billPaymentInvalidAmount.title': {
    en: 'The merchant didn’t accept this amount',
    zh: '商戶不接受此金額',
  },
  'lending.balanceTransfer.error.billPaymentInvalidAmount.description': {
    en: 'Check it against your bill. It must be from {from} to {to}.',
    zh: '請核對賬單。金額須介乎 {from} 至 {to}。',
  },
  'lending.balanceTransfer.error.billPaymentInvalidBillAccount.title': {
    en: 'The merchant didn’t accept this account',
    zh: '商戶不接受此賬戶',
  },
  'lending.balanceTransfer.error.billPaymentInvalidBillAccount.description': {
    en: 'Check the number against your bill. Some accounts can’t be paid on credit.',
    zh: '請核對賬單上的號碼。部分賬戶不接受以信貸繳費。',
  },
});

/**
 * Merges these keys into the shared Texts interface at compile time, so that t can check them. The
 * type is derived from the object above, which means a new text needs no second entry here, and a
 * removed one turns its literal uses into type errors.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
