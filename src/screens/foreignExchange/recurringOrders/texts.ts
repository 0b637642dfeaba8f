import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'accounts.fx.recurringOrder.cancelOrder.received.description': {
    en: 'No more exchanges will be made for this order.',
    zh: '此指示將不會再執行兌換。',
  },
  'accounts.fx.recurringOrder': { en: 'Recurring order', zh: '定期兌換指示' },
  'accounts.fx.recurringOrders': { en: 'Recurring orders', zh: '定期兌換指示' },
  'accounts.fx.recurringOrder.tradeType.Buy': { en: 'Buy', zh: '買入' },
  'accounts.fx.recurringOrder.tradeType.Sell': { en: 'Sell', zh: '賣出' },
  'accounts.fx.recurringOrder.counter.Buy': { en: 'Pay with', zh: '支付貨幣' },
  'accounts.fx.recurringOrder.counter.Sell': { en: 'Receive in', zh: '收取貨幣' },
  'accounts.fx.recurringOrder.orderExpiry': { en: 'Order expiry', zh: '指示到期日' },
  'accounts.fx.recurringOrder.orderExpiry.neverExpires': { en: 'Until I cancel', zh: '直至取消' },
  'accounts.fx.recurringOrder.orderExpiry.endDate': { en: 'On a date', zh: '於指定日期結束' },
  'accounts.fx.recurringOrder.orderExpiry.numberExpires.afterNum': {
    en: 'After a number of times',
    zh: '執行指定次數後結束',
  },
  'accounts.fx.recurringOrder.orderExpiry.numberExpires.afterExecutions': {
    en: 'After exchange no. {amount}',
    zh: '執行 {amount} 次後',
  },
  'accounts.fx.recurringOrder.orderExpiry.count': { en: 'Number of exchanges', zh: '執行次數' },
  'accounts.fx.recurringOrder.hint': {
    en: 'The first exchange is tomorrow. Each is made at 10:00 Hong Kong time, at the rate and any fee of that moment.',
    zh: '首次兌換於明日進行。每次均於香港時間上午 10 時，按當時的匯率及收費（如有）執行。',
  },
  'accounts.fx.recurringOrder.review.title': { en: 'Check your recurring order', zh: '核對定期兌換指示' },
  'accounts.fx.recurringOrder.placed.title': { en: 'Recurring order set up', zh: '已設立定期兌換指示' },
  'accounts.fx.recurringOrder.detail.title': { en: 'Order details', zh: '指示詳情' },
  'accounts.fx.recurringOrder.detail.fields.orderType': { en: 'Order type', zh: '指示類別' },
  'accounts.fx.recurringOrder.detail.fields.frequency': { en: 'Frequency', zh: '頻率' },
  'accounts.fx.recurringOrder.detail.fields.next': { en: 'Next exchange', zh: '下次兌換' },
  'accounts.fx.recurringOrder.detail.executions': { en: 'Exchanges', zh: '兌換紀錄' },
  'accounts.fx.recurringOrder.status.OPEN': { en: 'Active', zh: '生效中' },
  'accounts.fx.recurringOrder.status.COMPLETED': { en: 'Ended', zh: '已結束' },
  'accounts.fx.recurringOrder.status.CANCELLED': { en: 'Cancelled', zh: '已取消' },
  'accounts.fx.recurringOrder.activity.unsuccessful': { en: 'Unsuccessful', zh: '未能執行' },
  'accounts.fx.recurringOrder.cancelOrder': { en: 'Cancel order', zh: '取消指示' },
  'accounts.fx.recurringOrder.cancelOrder.title': { en: 'Cancel this order?', zh: '取消此指示？' },
  'accounts.fx.recurringOrder.cancelOrder.received': {
    en: 'We’ve received your cancellation',
    zh: '已收到你的取消指示',
  },
  'accounts.fx.recurringOrder.cancelOrder.error.title': {
    en: 'We couldn’t confirm the cancellation',
    zh: '未能確認取消指示',
  },
  'accounts.fx.recurringOrder.cancelOrder.error.description': {
    en: 'Check the order’s status, and try again if it’s still active.',
    zh: '請查看指示狀態，如仍然生效，請再試一次。',
  },
  'accounts.fx.recurringOrder.list.empty': {
    en: 'Exchange a little at a time, and even out the ups and downs of the rate.',
    zh: '分批兌換，平均匯率升跌的影響。',
  },
  'accounts.fx.recurringOrder.list.new': { en: 'New recurring order', zh: '新增定期兌換指示' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
