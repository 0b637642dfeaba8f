/*
 * Defines the English and Chinese texts for buying and selling funds, from the forms through the
 * review to the success page, and adds their keys to the app's `Texts` type. Nothing is exported:
 * screens bring the texts in with a bare `import '../texts'` and then look them up by key through
 * `useTranslation`. The definition therefore has two halves that must stay together, the call that
 * runs when the module is loaded and the type declaration at the end.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Names in braces are filled in by the caller, so they must be spelled alike in both languages and
 * match what is passed: the buy success screen gives `{ day }` to the monthly frequency text. Some
 * keys are put together at run time. The success template inserts BUY, SELL or RECURRING_BUY, so a
 * search for the whole key will not find that use, and each of the three needs both a title and a
 * description. The endings `minSellable` and `maxSellable` equal the values of
 * `OrderQuantityValidationErrorType`; rename them together.
 */
const texts = defineTexts({
  'investments.trade.instruction.type.oneTime': { en: 'Once', zh: '一次性' },
  'investments.trade.instruction.type.recurring': { en: 'Every month', zh: '每月' },
  'mutualFunds.order.buy.title': { en: 'Buy fund', zh: '買入基金' },
  'mutualFunds.order.buy.amount': { en: 'How much do you want to invest?', zh: '你想投資多少？' },
  'mutualFunds.order.buy.amount.monthly': { en: 'How much do you want to invest each time?', zh: '你想每次投資多少？' },
  'mutualFunds.order.buy.amount.minimum': { en: 'From {amount}', zh: '最少 {amount}' },
  'mutualFunds.order.buy.amount.UnderMinAmount': {
    en: 'The smallest investment is {amount}',
    zh: '最低投資額為 {amount}',
  },
  'mutualFunds.order.buy.amount.OverMaxAmount': {
    en: 'You can invest up to {amount} at a time',
    zh: '每次最多可投資 {amount}',
  },
  'mutualFunds.order.buy.amount.aboveCash': { en: 'You have {amount} to invest', zh: '你可投資的現金為 {amount}' },
  'mutualFunds.order.buy.header.title.recurring.ruleExists': {
    en: 'You already have a monthly plan for this fund. What you change here changes that plan.',
    zh: '你已為此基金設定月供計劃。在此作出的更改會套用至該計劃。',
  },
  'mutualFunds.order.summary.buyingPower': { en: 'Cash to invest', zh: '可投資現金' },
  'mutualFunds.order.input.amount.transferMoneyDescription': {
    en: 'Move {amount} to your investment account to place this order.',
    zh: '請先將 {amount} 轉入投資戶口，以發出此指示。',
  },
  'mutualFunds.order.cashBalance.title': { en: 'Cash to invest', zh: '可投資現金' },
  'mutualFunds.order.cashBalance.available': { en: 'Ready to invest', zh: '可用現金' },
  'mutualFunds.order.cashBalance.held': { en: 'Set aside or on its way', zh: '已預留或待交收' },
  'mutualFunds.order.cashBalance.total': { en: 'In your investment account', zh: '投資現金總額' },
  'mutualFunds.order.cashBalance.description': {
    en: 'Only cash in the fund’s own currency can buy it. Money from selling a fund counts once the sale has settled.',
    zh: '只有與基金相同貨幣的現金可用於認購。賣出基金所得款項於交收後方可使用。',
  },
  'mutualFunds.order.review': { en: 'Review order', zh: '核對指示' },
  'mutualFunds.order.review.change': { en: 'Review change', zh: '核對更改' },
  'mutualFunds.order.plan.day.drawer': { en: 'When do you want to buy?', zh: '你想於何時買入？' },
  'mutualFunds.order.plan.day.footer': {
    en: 'If a day isn’t a trading day, we buy on the next one. In a shorter month, we buy on its last day.',
    zh: '如遇非交易日，我們會於下一個交易日買入；較短的月份則於最後一日買入。',
  },
  'mutualFunds.order.confirmation.title.BUY': { en: 'Check your order', zh: '核對買入指示' },
  'mutualFunds.order.confirmation.title.RECURRING_BUY': { en: 'Check your plan', zh: '核對月供計劃' },
  'mutualFunds.order.confirmation.title.SELL': { en: 'Check your sale', zh: '核對賣出指示' },
  'mutualFunds.order.confirmation.fund': { en: 'Fund', zh: '基金' },
  'mutualFunds.order.confirmation.shareClass': { en: 'Share class', zh: '股份類別' },
  'mutualFunds.order.confirmation.isin': { en: 'ISIN', zh: 'ISIN' },
  'mutualFunds.order.confirmation.amount': { en: 'You invest', zh: '投資金額' },
  'mutualFunds.order.confirmation.fee': { en: 'Of which our fee', zh: '當中收費' },
  'mutualFunds.order.confirmation.estimatedUnits': { en: 'Estimated units', zh: '預計單位數目' },
  'mutualFunds.order.confirmation.units': { en: 'Units', zh: '單位數目' },
  'mutualFunds.order.confirmation.estimatedProceeds': { en: 'You get about', zh: '預計所得' },
  'investments.order.frequency.monthly.fixedDate': { en: 'Every month on the {day}', zh: '每月 {day}' },
  'mutualFunds.order.confirmation.account': { en: 'Paid from', zh: '付款戶口' },
  'mutualFunds.order.confirmation.account.to': { en: 'Paid into', zh: '收款戶口' },
  'mutualFunds.order.confirmation.account.cash': { en: 'Investment account', zh: '投資戶口' },
  'mutualFunds.order.confirmation.estimate': {
    en: 'The price is the unit value of the execution day, which nobody knows yet.',
    zh: '成交價為執行日的單位價格，目前尚未公布。',
  },
  'mutualFunds.order.confirmation.howItWorks': { en: 'How fund orders work', zh: '基金指示如何執行' },
  'mutualFunds.order.confirmation.documents': { en: 'Read the fund’s documents', zh: '閱讀基金文件' },
  'mutualFunds.order.tnc.checkbox': {
    en: 'I’ve read and agree to the terms of this order',
    zh: '我已閱讀並同意此指示的條款',
  },
  'mutualFunds.order.tnc.title': { en: 'Terms of your order', zh: '指示條款' },
  'mutualFunds.order.tnc.content': {
    en: 'You decide on this investment yourself, and we give no advice on it.\n\nThe value of a fund can go down as well as up, and you may get back less than you put in. A fund is not a deposit, and no protection scheme covers it.\n\nYou’ve had the chance to read the fund’s Key Facts Statement, prospectus and latest report, and you know its fees and risks.\n\nYour order is executed at the unit value that the fund house works out after the cut-off. You can cancel it until the cut-off, and not afterwards.\n\nThe fund house may limit, delay or refuse orders. If it does, we’ll tell you, and money that wasn’t invested stays yours.',
    zh: '此投資由你自行決定，我們並無就此提供意見。\n\n基金價格可升可跌，你取回的款項可能少於投資金額。基金並非存款，亦不受任何保障計劃保障。\n\n你已有機會閱讀基金的產品資料概要、章程及最新報告，並了解其收費及風險。\n\n你的指示將以基金公司於截止時間後計算的單位價格執行。你可於截止時間前取消指示，其後則不能取消。\n\n基金公司可限制、延遲或拒絕指示。如有此情況，我們會通知你，而未有投資的款項仍屬於你。',
  },
  'mutualFunds.order.confirm.BUY': { en: 'Place order', zh: '發出指示' },
  'mutualFunds.order.confirm.RECURRING_BUY': { en: 'Start plan', zh: '開始計劃' },
  'mutualFunds.order.confirm.change': { en: 'Change plan', zh: '更改計劃' },
  'mutualFunds.order.confirm.SELL': { en: 'Sell', zh: '賣出' },
  'mutualFunds.order.sell.title': { en: 'Sell fund', zh: '賣出基金' },
  'mutualFunds.order.sell.units': { en: 'How many units do you want to sell?', zh: '你想賣出多少單位？' },
  'mutualFunds.order.sell.unit': { en: 'units', zh: '單位' },
  'mutualFunds.order.sell.held': { en: 'You can sell {units} units', zh: '你可賣出 {units} 單位' },
  'mutualFunds.order.sell.estimate': { en: 'About {amount}', zh: '約 {amount}' },
  'mutualFunds.order.sell.all': { en: 'Sell all', zh: '全部賣出' },
  'mutualFunds.order.sell.minSellable': { en: 'Enter {units} or more', zh: '最少須賣出 {units} 單位' },
  'mutualFunds.order.sell.maxSellable': { en: 'You can sell up to {units} units', zh: '最多可賣出 {units} 單位' },
  'mutualFunds.order.success.BUY.title': { en: 'Your order is in', zh: '已收到你的指示' },
  'mutualFunds.order.success.BUY.description': {
    en: 'Your units will show in your portfolio once the order has been executed.',
    zh: '指示執行後，你的基金單位將顯示於投資組合。',
  },
  'mutualFunds.order.success.RECURRING_BUY.title': { en: 'Your plan is set', zh: '月供計劃已設定' },
  'mutualFunds.order.success.RECURRING_BUY.description': {
    en: 'Keep enough cash in your investment account, and we’ll do the rest.',
    zh: '只要投資戶口有足夠現金，我們便會自動為你買入。',
  },
  'mutualFunds.order.success.SELL.title': { en: 'Your sale is in', zh: '已收到賣出指示' },
  'mutualFunds.order.success.SELL.description': {
    en: 'The money reaches your investment account once the sale has settled.',
    zh: '款項將於交收後存入你的投資戶口。',
  },
  'mutualFunds.order.processing.title': { en: 'The fund house is checking your order', zh: '基金公司正在處理你的指示' },
  'mutualFunds.order.unanswered.description': {
    en: 'Your order may already be in. Check your activity before you try again, or try again here: we’ll never place it twice.',
    zh: '指示可能已經發出。你可先查看交易紀錄，或在此重試，我們不會重複發出指示。',
  },
});

/**
 * Extends the existing module with these keys, so the type checker knows them throughout the
 * program, even in places that do not import this module. A key that compiles is therefore no
 * proof that its text has been loaded: that takes an import which runs, and dropping a seemingly
 * idle `import '../texts'` would go unnoticed by the compiler. The path must be the one that
 * `defineTexts` is imported from, or the declaration would apply to a different module.
 */
declare module '#/core/texts/defineTexts' {
  // The body stays empty because the members come from the constant: a text added above is typed
  // without a change here, and a removed one disappears from the type as well. It has to be an
  // interface, since declarations of the same interface merge and so let several text modules
  // contribute their keys, whereas a type alias of that name would clash. The constant is needed
  // for this type even though no other code reads it.
  interface Texts extends TextsOf<typeof texts> {}
}
