/*
 * Holds the English and Chinese wording of the stock order form and registers it under text keys.
 * Modules of the form import it for that effect alone, with a bare `import './texts'`, and then
 * look the texts up by key. The type declaration at the end derives its keys from the same object,
 * so wording and types cannot drift apart.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Names in braces are filled in by the caller and must be the same in both languages: 'About
 * {shares} {unit}' gets `shares` and `unit` from the size field. Some keys are put together in
 * code, such as `investments.order.estimatedCost.` followed by BUY or SELL, so a search for the
 * full key does not find its use. The key `buy.error.evenLotSize` serves sales as well, so its
 * wording has to suit both directions. The limit price remarks are chosen in `orderErrors.ts`,
 * where `offGrid` is the one that brings a price along.
 */
const texts = defineTexts({
  'investments.orderType.market': { en: 'Market', zh: '市價' },
  'investments.orderType.limit': { en: 'Limit', zh: '限價' },
  'investments.orderType.marketOrder': { en: 'Market order', zh: '市價盤' },
  'investments.orderType.limitOrder': { en: 'Limit order', zh: '限價盤' },
  'investments.stockOrderMethod.shares': { en: 'Shares', zh: '股數' },
  'investments.stockOrderMethod.dollars': { en: 'Amount', zh: '金額' },
  'investments.order.label.timeInForce.until': { en: 'Until {date}', zh: '有效至 {date}' },
  'investments.order.timeInForce.title': { en: 'How long should your order stay open?', zh: '指示有效至何時？' },
  'investments.order.timeInForce.description': {
    en: 'If the market doesn’t reach your price by then, the order ends and nothing is charged.',
    zh: '如屆時市價仍未達到你的限價，指示將自動取消，不收取任何費用。',
  },
  'investments.order.title.BUY': { en: 'Buy {stock}', zh: '買入 {stock}' },
  'investments.order.title.SELL': { en: 'Sell {stock}', zh: '賣出 {stock}' },
  'investments.order.title.edit': { en: 'Change your order', zh: '更改指示' },
  'investments.order.limitPriceInput.placeholder': { en: 'Limit price ({currency})', zh: '限價（{currency}）' },
  'investments.order.limitPriceInput.error.offGrid': {
    en: 'This market trades in steps. The nearest price is {price}.',
    zh: '價格須符合市場價位，最接近的價格為 {price}。',
  },
  'investments.order.limitPriceInput.error.aggressive': {
    en: 'This is far from the market price. You may get a worse price than now.',
    zh: '此價格與市價相差較大，成交價可能較現價不利。',
  },
  'investments.order.limitPriceInput.error.maxSpread': {
    en: 'This is far from the market price. The order may never be filled.',
    zh: '此價格與市價相差甚遠，指示可能無法成交。',
  },
  'investments.order.sharesInput.placeholder': { en: 'Number of shares', zh: '股數' },
  'investments.order.totalDollarAmountInput.placeholder': { en: 'Amount ({currency})', zh: '金額（{currency}）' },
  'investments.order.totalDollarAmountInput.roundUpDescription': {
    en: 'This stock trades in whole shares, so we round your amount up to the next one.',
    zh: '此股票只可買賣完整股數，金額會向上調整至下一股。',
  },
  'investments.order.totalDollarAmountInput.shares': { en: 'About {shares} {unit}', zh: '約 {shares} {unit}' },
  'investments.order.autosuggestions.amount.25percent': { en: '25%', zh: '25%' },
  'investments.order.autosuggestions.amount.50percent': { en: '50%', zh: '50%' },
  'investments.order.autosuggestions.amount.75percent': { en: '75%', zh: '75%' },
  'investments.order.autosuggestions.amount.max': { en: 'Max', zh: '最多' },
  'investments.order.orderMethodInput.error.partTooSmall': {
    en: 'That’s less than the smallest order',
    zh: '少於最低買賣數量',
  },
  'investments.order.orderMethodInput.buy.error.edit.sharesExceedRemainingShares': {
    en: 'You can lower the number of shares, not raise it',
    zh: '只可減少股數，不可增加',
  },
  'investments.order.orderMethodInput.buy.error.edit.lotsExceedRemainingLots': {
    en: 'You can lower the number of lots, not raise it',
    zh: '只可減少手數，不可增加',
  },
  'investments.order.orderMethodInput.buy.error.edit.wholeSharesToFractionalShares': {
    en: 'Enter a whole number of shares',
    zh: '請輸入完整股數',
  },
  'investments.order.orderMethodInput.buy.error.lotSizeExceeded': {
    en: 'You don’t have enough cash for this many lots',
    zh: '現金不足以買入此手數',
  },
  'investments.order.orderMethodInput.buy.error.evenLotSize': { en: 'Enter whole lots', zh: '請輸入完整手數' },
  'investments.order.orderMethodInput.buy.error.insufficientBuyingPower': {
    en: 'You don’t have enough cash for this order',
    zh: '現金不足以完成此指示',
  },
  'investments.order.orderMethodInput.sell.error.insufficientShares': {
    en: 'You don’t have this many shares to sell',
    zh: '可賣出的股數不足',
  },
  'investments.order.oddLot.title': { en: 'Sell the odd lot', zh: '賣出碎股' },
  'investments.order.oddLot.subtitle': {
    en: 'Less than a whole lot: {shares} {unit}',
    zh: '{shares} {unit}，不足一手',
  },
  'investments.order.oddLot.description': {
    en: 'Odd lots trade apart from whole ones. They can take longer to sell, and bring a little less.',
    zh: '碎股於獨立市場買賣，成交或需較長時間，價格亦可能略低。',
  },
  'investments.order.buyingPower': { en: 'Available to buy', zh: '可用購買力' },
  'investments.order.sellingPower': { en: 'Available to sell', zh: '可賣出股數' },
  'investments.order.estimatedCost.BUY': { en: 'Estimated cost', zh: '預計成本' },
  'investments.order.estimatedCost.SELL': { en: 'Estimated proceeds', zh: '預計所得' },
  'investments.order.estimateFailed': {
    en: 'We couldn’t work out what this order comes to.',
    zh: '暫時未能計算此指示的金額。',
  },
  'investments.order.review': { en: 'Review order', zh: '核對指示' },
});

/**
 * This merges into the module's own `Texts` interface, next to what other modules add to it.
 * Because the merged interface is shared, a key that is declared elsewhere with a different type
 * would be a type error.
 */
declare module '#/core/texts/defineTexts' {
  // The body stays empty on purpose of the merge: all members come from `texts`, so a new entry
  // above needs no second edit here. It has to be an interface, since a type alias cannot be
  // merged.
  interface Texts extends TextsOf<typeof texts> {}
}
