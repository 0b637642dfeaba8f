import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'mutualFunds.order.confirmation.orderPlacement': { en: 'Order cut-off', zh: '指示截止日' },
  'mutualFunds.order.confirmation.orderExecution': { en: 'Executed on', zh: '執行日' },
  'mutualFunds.order.confirmation.estOrderSettlement': { en: 'Expected settlement', zh: '預計交收日' },
  'mutualFunds.trade.rule.order.placement.title': { en: 'Order placement', zh: '發出指示' },
  'mutualFunds.trade.rule.order.placement.description': {
    en: 'Orders before 2:30 pm Hong Kong time on a trading day go to the fund house the same day. Later ones wait for the next.',
    zh: '於交易日香港時間下午 2:30 前發出的指示會於即日交予基金公司，其後的指示順延至下一交易日。',
  },
  'mutualFunds.trade.rule.order.execution.title': { en: 'Order execution', zh: '執行指示' },
  'mutualFunds.trade.rule.order.execution.description': {
    en: 'The fund house works out the day’s unit value in the evening. That’s the price you get.',
    zh: '基金公司於當晚計算即日的單位價格，你的指示將以該價格執行。',
  },
  'mutualFunds.trade.rule.order.settlement.title': { en: 'Order settlement', zh: '交收' },
  'mutualFunds.trade.rule.order.settlement.description': {
    en: 'Your purchase is complete, or the money from your sale reaches your investment account.',
    zh: '認購正式完成；如屬賣出，款項會存入你的投資戶口。',
  },
  'mutualFunds.trade.rule.keyDates.disclaimer': {
    en: 'Dates may move if a market closes or the fund house needs longer.',
    zh: '如遇市場休市或基金公司需要更多時間處理，日期或會順延。',
  },
  'mutualFunds.product.details.tradingRules.title': { en: 'If you order now', zh: '如你現在發出指示' },
  'mutualFunds.product.details.tradingRules.placement.cutOff': { en: 'By {date}', zh: '{date} 前' },
  'mutualFunds.product.details.tradingRules.execution.description': {
    en: 'Our fee is {amount} {currency} for every 1,000 you invest.',
    zh: '每投資 1,000，收費為 {amount} {currency}。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
