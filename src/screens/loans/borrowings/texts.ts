/*
 * Holds the English and Chinese wording for the borrowing lists, their items, the empty states and
 * the repayment notes. The table is passed to defineTexts when the module loads, and its type is
 * then merged into the shared Texts interface. Screens import this module for that effect and look
 * the wording up by key.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Names in braces are filled in by the caller, so they must be spelled the same in both languages
 * and match what the caller passes. With charged 3 and tenor 12, the progress text reads "3 of 12"
 * in English and "3 / 12 期" in Chinese. Some wording is repeated under two keys because the two
 * variants of a screen use different ones: "Your loans", "Closed loans" and the note about paying
 * with the statement. Change both keys together to keep the variants alike.
 */
const texts = defineTexts({
  'loanOnCard.loanOnCardListV2.borrowMore': { en: 'Borrow more', zh: '再借一筆' },
  'lending.loanAccountList.header.activeAndPending.title': { en: 'Your loans', zh: '我的貸款' },
  'lending.loanAccountList.header.closed.title': { en: 'Closed loans', zh: '已結束的貸款' },
  'lending.loanAccountList.group.Pending': { en: 'In progress', zh: '處理中' },
  'lending.loanAccountList.group.Active': { en: 'Repaying', zh: '還款中' },
  'lending.loanAccountList.empty.title': { en: 'No loans right now', zh: '暫時沒有貸款' },
  'lending.loanAccountList.empty.description': {
    en: 'Loans that you apply for or are repaying appear here.',
    zh: '你正在申請或償還的貸款會在這裏顯示。',
  },
  'lending.loanAccountList.empty.button': { en: 'See ways to borrow', zh: '查看借貸方案' },
  'lending.loanAccountList.emptyClosed.title': { en: 'No closed loans', zh: '沒有已結束的貸款' },
  'lending.loanAccountList.emptyClosed.description': {
    en: 'A loan moves here once it’s paid off.',
    zh: '貸款清還後會移到這裏。',
  },
  'lending.loanAccountList.summary.total': { en: 'Total monthly repayment', zh: '每月還款總額' },
  'lending.loanAccountList.summary.loanOnCard': { en: 'On Kiv Credit', zh: 'Kiv 信貸' },
  'lending.loanAccountList.summary.personalLoan': { en: 'Personal loans', zh: '私人貸款' },
  'lending.loanAccountList.summary.message.repayToStatementBalance': {
    en: 'Instalments on Kiv Credit are paid with your statement.',
    zh: 'Kiv 信貸的分期款項隨月結單繳付。',
  },
  'lending.loanAccountList.summary.message.repayToLoanAccount': {
    en: 'Keep enough in your repayment account for your personal loans.',
    zh: '請確保還款戶口有足夠結餘償還私人貸款。',
  },
  'lending.loanAccountListItem.pending.cash': { en: 'Application in progress', zh: '申請處理中' },
  'lending.loanAccountListItem.pending.balanceTransfer': { en: 'Transfer in progress', zh: '轉戶處理中' },
  'lending.loanAccountListItem.pending.splitPurchase': { en: 'Splitting your purchase', zh: '正在安排簽賬分期' },
  'lending.loanAccountListItem.pending.splitStatement': { en: 'Splitting your statement', zh: '正在安排月結單分期' },
  'lending.loanAccountListItem.pending.merchantInstalment': { en: 'Setting up your plan', zh: '正在設立分期計劃' },
  'lending.loanAccountListItem.pendingPill': { en: 'Pending', zh: '處理中' },
  'lending.loanAccountListItem.overduePill': { en: 'Overdue', zh: '已逾期' },
  'lending.loanAccountListItem.draftPill': { en: 'Draft', zh: '草稿' },
  'lending.loanAccountListItem.monthly': { en: 'a month', zh: '每月' },
  'lending.loanAccountListItem.progress': { en: '{charged} of {tenor}', zh: '{charged} / {tenor} 期' },
  'lending.loanAccountListItem.closing': { en: 'Closing', zh: '結束中' },
  'lending.loanAccountListItem.closedOn': { en: 'Closed {date}', zh: '{date}結束' },
  'loanOnCard.loanOnCardListV2.title': { en: 'Your loans', zh: '我的貸款' },
  'loanOnCard.closedBorrowingsScreen.title': { en: 'Closed loans', zh: '已結束的貸款' },
  'loanOnCard.loanOnCardListV2.statementInfoBox.title': {
    en: 'Instalments on Kiv Credit are paid with your statement.',
    zh: 'Kiv 信貸的分期款項隨月結單繳付。',
  },
  'loanOnCard.loanOnCardListV2.statementInfoBox.button': { en: 'View statements', zh: '查看月結單' },
  'loanOnCard.loanOnCardListV2.footer.endOfList': { en: 'That’s all of them', zh: '已顯示全部貸款' },
});

/**
 * Declaration merging adds this table's keys to those that other modules declare on the same
 * interface. It affects types alone and leaves nothing behind at run time.
 */
declare module '#/core/texts/defineTexts' {
  // The body is empty because extends brings in the keys from the table itself, so a new text
  // needs no second entry here.
  interface Texts extends TextsOf<typeof texts> {}
}
