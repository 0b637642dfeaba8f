/*
 * Defines the English and Chinese wording of the loan menus; `loanMenus.ts` imports it without
 * taking a name from it, just so that `defineTexts` runs.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'loanOnCard.moreMenu.borrow.topup': { en: 'Top up a loan', zh: '加借貸款' },
  'loanOnCard.moreMenu.borrow.cash': { en: 'Borrow cash', zh: '借取現金' },
  'loanOnCard.moreMenu.borrow.splitPurchase': { en: 'Split a purchase', zh: '簽賬分期' },
  'loanOnCard.moreMenu.borrow.balanceTransfer': { en: 'Transfer a balance', zh: '結餘轉戶' },
  'loanOnCard.earlyRepayment.moreMenu.quit': { en: 'Quit early repayment', zh: '退出提早還款' },
  'loanOnCard.cashLoc.moreMenu.downloadLoanDocument': { en: 'Download loan document', zh: '下載貸款文件' },
});

/**
 * Merges the keys above into the shared `Texts` interface.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
