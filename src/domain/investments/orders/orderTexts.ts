/*
 * Defines the English and Chinese wording shared by investment orders: directions, order types,
 * confirmation rows, fee names, the warning about an earlier similar order and the choice of
 * buying days. Some keys end in an upper-case code, such as `direction.BUY`, `fields.total.SELL`
 * or `fee.STAMP_DUTY`, so a caller that holds the code can complete the key with it. Such an
 * ending has to match the code exactly, and a new fee code needs an entry of its own. "Monthly
 * {direction}" takes another text as its value: with the word for buying it reads "Monthly Buy",
 * and 每月定期買入 in Chinese.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/** The words of an order, for forms, confirmations and activities alike. */
const texts = defineTexts({
  'investments.order.direction.BUY': { en: 'Buy', zh: '買入' },
  'investments.order.direction.SELL': { en: 'Sell', zh: '賣出' },
  'investments.order.earlier.title': { en: 'You’ve already placed an order like this', zh: '你早前已提交類似指示' },
  'investments.order.earlier.description': {
    en: 'It’s for the same quantity or amount, but its price may differ. See the details before you place another one.',
    zh: '該指示的數量或金額相同，但價格或有不同。請先查看詳情，再決定是否另行提交。',
  },
  'investments.order.marketOrder': { en: 'Market order', zh: '市價盤' },
  'investments.order.limitOrder': { en: 'Limit order', zh: '限價盤' },
  'investments.order.instruction.buy': { en: 'Buy', zh: '買入' },
  'investments.order.instruction.sell': { en: 'Sell', zh: '賣出' },
  'investments.order.instruction.recurringBuy': { en: 'Buy every month', zh: '每月定期買入' },
  'investments.order.frequency.modal.title': { en: 'When to buy', zh: '買入日子' },
  'investments.order.frequency.modal.footerDescription': {
    en: 'Each day is a purchase with its own fees. If the market is closed or the month is too short, we buy on the next trading day or the last day of the month.',
    zh: '每個日子各為一次買入，並分別收費。如當日休市，會於下一個交易日買入；如該月沒有所選日子，則於月底買入。',
  },
  'investments.order.confirmation.fields.instruction': { en: 'Instruction', zh: '指示' },
  'investments.order.confirmation.fields.instruction.recurring': {
    en: 'Monthly {direction}',
    zh: '每月定期{direction}',
  },
  'investments.order.confirmation.fields.orderType': { en: 'Order type', zh: '指示類別' },
  'investments.order.confirmation.fields.orderName': { en: 'Basket', zh: '組合' },
  'investments.order.confirmation.fields.cryptoName': { en: 'Virtual asset', zh: '虛擬資產' },
  'investments.order.confirmation.fields.frequency': { en: 'When', zh: '買入日子' },
  'investments.order.confirmation.fields.quantity': { en: 'Quantity', zh: '數量' },
  'investments.order.confirmation.fields.price': { en: 'Price', zh: '價格' },
  'investments.order.confirmation.fields.limitPrice': { en: 'Limit price', zh: '限價' },
  'investments.order.confirmation.fields.amount': { en: 'Amount', zh: '金額' },
  'investments.order.confirmation.fields.netAmount': { en: 'Amount before fees', zh: '未計費用金額' },
  'investments.order.confirmation.fields.estimatedFees': { en: 'Estimated fees', zh: '預計費用' },
  'investments.order.confirmation.fields.total.BUY': { en: 'Estimated total', zh: '預計總額' },
  'investments.order.confirmation.fields.total.SELL': { en: 'You get about', zh: '預計所得' },
  'investments.order.confirmation.fields.totalCost': { en: 'Total with fees', zh: '連費用總額' },
  'investments.order.confirmation.fields.totalProceeds': { en: 'You receive', zh: '你將收到' },
  'investments.order.confirmation.fields.KIV_COMMISSION': { en: 'Commission', zh: '佣金' },
  'investments.order.confirmation.tnc.checkbox.drawer.cta.agree': { en: 'Agree', zh: '同意' },
  'investments.order.confirmation.tnc.checkbox.drawer.cta.scrollToContinue': {
    en: 'Scroll to continue',
    zh: '請向下捲動以繼續',
  },
  'investments.order.fee.COMMISSION': { en: 'Commission', zh: '佣金' },
  'investments.order.fee.KIV_COMMISSION': { en: 'Commission', zh: '佣金' },
  'investments.order.fee.PLATFORM_FEE': { en: 'Platform fee', zh: '平台費' },
  'investments.order.fee.STAMP_DUTY': { en: 'Stamp duty', zh: '印花稅' },
  'investments.order.fee.TRANSACTION_LEVY': { en: 'Transaction levy', zh: '交易徵費' },
  'investments.order.fee.TRADING_FEE': { en: 'Exchange trading fee', zh: '交易所交易費' },
  'investments.order.fee.SETTLEMENT_FEE': { en: 'Settlement fee', zh: '交收費' },
  'investments.order.fee.SEC_FEE': { en: 'US regulatory fee', zh: '美國監管費' },
  'investments.order.fee.TRADING_ACTIVITY_FEE': { en: 'Trading activity fee', zh: '交易活動費' },
});

/**
 * Makes the keys above part of the shared `Texts` type. The block is an augmentation because the
 * file has an import; as a plain script it would declare a module of its own instead.
 */
declare module '#/core/texts/defineTexts' {
  // `texts` is used just for its type here, while the registration happens in the call to
  // `defineTexts`. Keys are taken from that type, so adding or renaming one above needs no change
  // here, but the places that use the old key do have to follow.
  interface Texts extends TextsOf<typeof texts> {}
}
