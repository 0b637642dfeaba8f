/*
 * Holds the hub's wording in English and Chinese and registers its keys, at run time through
 * defineTexts and for the compiler through the declaration at the end. Modules here that look up
 * these keys import this one for its effect alone, so that defineTexts has run before they ask for
 * a text. A key can be put together from a variable, so a search for the whole key may not find
 * its users: the tile inserts the product type, and the offer banner chooses between title and
 * topUpTitle.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Words in braces are placeholders that the caller fills by name: {amount} in the offer's titles,
 * and {monthly}, {tenor} and {apr} in its description. Both languages have to use the same names,
 * though the wording around them differs. The part after `products.` in a tile's keys is a product
 * type such as LOC_CASH, and has to match it letter by letter. Likewise review, upload and
 * reupload under `header` are the values that stageOf returns.
 */
const texts = defineTexts({
  'lending.hub.borrowing.title': { en: 'Borrow', zh: '借貸' },
  'lending.hub.header.button.learnMore': { en: 'Learn more', zh: '了解更多' },
  'lending.hub.header.productInfo.balanceConsolidation.message': {
    en: 'Bring your debts together into one monthly payment.',
    zh: '將多項債務合而為一，每月只需還款一次。',
  },
  'lending.hub.header.productInfo.cashLoan.message': {
    en: 'Cash in your account in minutes, with fixed monthly payments.',
    zh: '現金數分鐘內到賬，每月定額還款。',
  },
  'lending.hub.header.productInfo.cashLoan.button': { en: 'See my rate', zh: '查看我的利率' },
  'lending.hub.header.productInfo.credit.message': {
    en: 'Spend, split and borrow with Kiv Credit.',
    zh: '簽賬、分期、借貸，Kiv 信貸一應俱全。',
  },
  'lending.hub.header.offer.title': { en: '{amount} is ready for you', zh: '{amount} 已為你準備好' },
  'lending.hub.header.offer.topUpTitle': { en: 'Top up to a loan of {amount}', zh: '加借至 {amount}' },
  'lending.hub.header.offer.description': {
    en: '{monthly} a month for {tenor} months, {apr} APR',
    zh: '每月 {monthly}，共 {tenor} 個月，實際年利率 {apr}',
  },
  'lending.hub.header.offer.button': { en: 'View offer', zh: '查看方案' },
  'lending.hub.header.review.title': { en: 'We’re reviewing your application', zh: '我們正在審批你的申請' },
  'lending.hub.header.review.description': {
    en: 'We’ll let you know as soon as we’ve decided.',
    zh: '一有結果，我們會立即通知你。',
  },
  'lending.hub.header.review.button': { en: 'View progress', zh: '查看進度' },
  'lending.hub.header.upload.title': { en: 'We need your documents', zh: '請提交文件' },
  'lending.hub.header.upload.description': {
    en: 'Upload them so that we can finish your application.',
    zh: '上載文件後，我們便可繼續審批。',
  },
  'lending.hub.header.upload.button': { en: 'Upload documents', zh: '上載文件' },
  'lending.hub.header.reupload.title': { en: 'Please send a document again', zh: '請重新提交文件' },
  'lending.hub.header.reupload.description': {
    en: 'We couldn’t accept everything that you sent.',
    zh: '部分已提交的文件未能接納。',
  },
  'lending.hub.header.reupload.button': { en: 'Upload again', zh: '重新上載' },
  'lending.hub.header.approved.title': { en: 'Your loan is approved', zh: '你的貸款已獲批' },
  'lending.hub.header.approved.description': {
    en: 'Review the offer, and accept it when you’re ready.',
    zh: '請查看貸款方案，確認後即可接受。',
  },
  'lending.hub.header.approved.button': { en: 'Review offer', zh: '查看方案' },
  'lending.hub.header.draft.title': { en: 'Pick up where you left off', zh: '繼續你的申請' },
  'lending.hub.header.draft.description': { en: 'We’ve saved your answers so far.', zh: '你已填寫的資料已儲存。' },
  'lending.hub.header.draft.button': { en: 'Continue', zh: '繼續' },
  'lending.hub.products.title': { en: 'Ways to borrow', zh: '借貸方案' },
  'lending.hub.products.none': { en: 'You can’t take a new loan right now.', zh: '你暫時未能申請新貸款。' },
  'lending.hub.products.failed': { en: 'We couldn’t load all of them.', zh: '暫時未能載入所有方案。' },
  'lending.hub.products.tag.new': { en: 'New', zh: '全新' },
  'lending.hub.products.tab.all': { en: 'All', zh: '全部' },
  'lending.hub.products.tab.cash': { en: 'Get cash', zh: '借取現金' },
  'lending.hub.products.tab.spread': { en: 'Spread costs', zh: '分期還款' },
  'lending.hub.products.start': { en: 'Start', zh: '開始' },
  'lending.hub.products.LOC_CASH.title': { en: 'Cash loan', zh: '現金貸款' },
  'lending.hub.products.LOC_CASH.description': {
    en: 'From Kiv Credit straight to your account',
    zh: '由 Kiv 信貸直接存入戶口',
  },
  'lending.hub.products.LOC_TOP_UP.title': { en: 'Top up', zh: '加借貸款' },
  'lending.hub.products.LOC_TOP_UP.description': {
    en: 'Borrow more, with one monthly payment',
    zh: '借多一點，每月仍只需還款一次',
  },
  'lending.hub.products.LOC_SPLIT_PURCHASE.title': { en: 'Split a purchase', zh: '簽賬分期' },
  'lending.hub.products.LOC_SPLIT_PURCHASE.description': {
    en: 'Spread a big purchase over months',
    zh: '將大額簽賬按月攤還',
  },
  'lending.hub.products.LOC_SPLIT_STATEMENT.title': { en: 'Split your statement', zh: '月結單分期' },
  'lending.hub.products.LOC_SPLIT_STATEMENT.description': {
    en: 'Pay this statement in instalments',
    zh: '按月攤還今期結欠',
  },
  'lending.hub.products.LOC_BALANCE_TRANSFER.title': { en: 'Balance transfer', zh: '結餘轉戶' },
  'lending.hub.products.LOC_BALANCE_TRANSFER.description': {
    en: 'Clear another card, and repay us monthly',
    zh: '清還其他信用卡，再按月還款',
  },
  'lending.hub.products.PLOAN_INSTALMENT_LOAN.title': { en: 'Instalment loan', zh: '分期貸款' },
  'lending.hub.products.PLOAN_INSTALMENT_LOAN.description': {
    en: 'A personal loan for bigger plans',
    zh: '私人貸款，實現更大計劃',
  },
  'lending.hub.products.PLOAN_BALANCE_CONSOLIDATION.title': { en: 'Debt consolidation', zh: '清卡數貸款' },
  'lending.hub.products.PLOAN_BALANCE_CONSOLIDATION.description': {
    en: 'One loan to clear your other debts',
    zh: '一筆貸款，清還其他債務',
  },
});

/**
 * Merges these keys into the shared Texts interface, so that a key can be checked where it is
 * used. The types are derived from the object above, so an entry added there doesn't have to be
 * listed a second time.
 */
declare module '#/core/texts/defineTexts' {
  // The body is empty because the members come from what it extends. It has to be an interface,
  // since a type alias can't merge with an existing declaration.
  interface Texts extends TextsOf<typeof texts> {}
}
