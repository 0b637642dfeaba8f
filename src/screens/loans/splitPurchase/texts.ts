/*
 * Defines the English and Chinese wording of the split purchase flow and adds its keys to the
 * app-wide text type. Screens import this module for its effect alone, so the defineTexts call has
 * to run when the module loads. Names in braces are filled in by the caller, which must pass
 * values under exactly those names.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Both languages of an entry need the same placeholders: `list.selected` takes count and amount,
 * so 2 purchases worth 1,500 read as "2 selected" followed by the formatted amount. The link
 * sentence takes its {kfsLink} and {tncLink} wording from separate entries, which must make sense
 * inside that sentence. The 500 HKD and 60 days in the empty list's description are plain text,
 * not values passed in, so a change to those conditions means editing both languages.
 */
const texts = defineTexts({
  'loanOnCard.splitPurchase.title': { en: 'Split purchase', zh: '簽賬分期' },
  'loanOnCard.splitPurchaseIntroDrawer.content.title': { en: 'Bought it? Pay by the month', zh: '簽賬後，逐月還' },
  'loanOnCard.splitPurchaseIntroDrawer.content.description': {
    en: 'Turn one purchase, or several, into equal monthly instalments at a fixed rate.',
    zh: '將一筆或多筆簽賬轉為每月定額還款，利率固定。',
  },
  'loanOnCard.splitPurchaseIntroDrawer.content.bottom1': {
    en: 'To borrow or not to borrow? Borrow only if you can repay!',
    zh: '借定唔借？還得到先好借！',
  },
  'loanOnCard.splitPurchaseIntroDrawer.content.kfsLinkTextV2': {
    en: 'Please read the {kfsLink} and the {tncLink}.',
    zh: '請細閱{kfsLink}及{tncLink}。',
  },
  'loanOnCard.splitPurchaseIntroDrawer.content.kfsLinkV2': { en: 'Key Facts Statement', zh: '產品資料概要' },
  'loanOnCard.splitPurchaseIntroDrawer.content.tncLinkV2': { en: 'terms and conditions', zh: '條款及細則' },
  'loanOnCard.splitPurchaseIntroDrawer.content.splitPurchaseKFS': {
    en: 'split purchase Key Facts Statement',
    zh: '簽賬分期產品資料概要',
  },
  'loanOnCard.splitPurchaseIntroDrawer.content.splitPurchaseTC': { en: 'split purchase terms', zh: '簽賬分期條款' },
  'loanOnCard.splitPurchase.list.title': { en: 'What would you like to split?', zh: '想為哪些簽賬分期？' },
  'loanOnCard.splitPurchase.list.cutOff': {
    en: 'Choose one or more. Your next statement closes on {date}.',
    zh: '可選一筆或多筆。下期月結單截數日為 {date}。',
  },
  'loanOnCard.splitPurchase.list.unsettled': { en: 'Not settled yet', zh: '尚未入賬' },
  'loanOnCard.splitPurchase.list.selected': { en: '{count} selected · {amount}', zh: '已選 {count} 項 · {amount}' },
  'loanOnCard.splitPurchase.list.empty.title': { en: 'Nothing to split yet', zh: '暫時沒有可分期的簽賬' },
  'loanOnCard.splitPurchase.list.empty.description': {
    en: 'Purchases of 500 HKD or more on Kiv Credit appear here for 60 days, until you repay them. An overdue repayment has to be paid first.',
    zh: '以 Kiv 信貸簽賬滿 500 HKD 而尚未還款的交易，會在此顯示 60 日。如有逾期還款，請先繳付。',
  },
  'loanOnCard.splitPurchase.paidBack': {
    en: 'We’ll pay {amount} back into your main account.',
    zh: '我們會將 {amount} 退回你的主要戶口。',
  },
  'loanOnCard.splitPurchase.purchases': { en: '{count} purchases', zh: '{count} 筆簽賬' },
  'loanOnCard.splitPurchase.freeInstalmentPromotion.title': {
    en: 'No interest, no one-time fee',
    zh: '免利息，免一次性手續費',
  },
  'loanOnCard.splitPurchase.freeInstalmentPromotion.ended': { en: 'This offer has ended', zh: '此優惠已結束' },
  'loanOnCard.splitPurchase.freeInstalmentPromotion.free': { en: '0% interest', zh: '免息' },
  'loanOnCard.splitPurchase.unsettled.title': { en: 'Waiting for the merchant', zh: '正等待商戶入賬' },
  'loanOnCard.splitPurchase.unsettled.description': {
    en: 'Your instalments start as soon as the purchase has settled, usually within a few days, if no repayment is overdue by then.',
    zh: '簽賬入賬後，分期便會開始，通常只需數日；屆時你須沒有逾期還款。',
  },
  'lending.splitPurchaseSuccessful.title': { en: 'Split into instalments', zh: '已成功分期' },
  'lending.splitPurchaseSuccessful.prompt.description': {
    en: 'You can split another {amount} of purchases.',
    zh: '你尚有 {amount} 的簽賬可以分期。',
  },
  'lending.splitPurchaseSuccessful.prompt.explore': { en: 'Explore', zh: '查看' },
});

/**
 * Declaration merging: the keys above join the shared Texts interface without being listed twice.
 * A key added to the object is picked up through `typeof texts`; this block has no effect at run
 * time.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
