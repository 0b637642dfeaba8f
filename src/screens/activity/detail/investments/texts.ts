import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'investments.va.nameAndSymbol': { en: '{name} ({symbol})', zh: '{name}（{symbol}）' },
  'investments.order.label.timeInForce.gtc': { en: 'Until you cancel it', zh: '取消前有效' },

  'transactions.activityDetail.investmentTradeOrder.headerPill.buy': { en: 'Buy', zh: '買入' },
  'transactions.activityDetail.investmentTradeOrder.headerPill.sell': { en: 'Sell', zh: '賣出' },
  'transactions.activityDetail.investmentStockOrder.amountDescription.sharesPart': {
    en: '{sharesQuantity} shares',
    zh: '{sharesQuantity} 股',
  },
  'transactions.activityDetail.investmentStockOrder.amountDescription.at': { en: 'at', zh: '按' },
  'transactions.activityDetail.investmentStockDividend.hkdEquivalent': { en: 'In Hong Kong dollars', zh: '港元等值' },
  'transactions.activityDetail.investmentStockDividend.shareUnit': { en: 'shares', zh: '股' },
  'transactions.activityDetail.investmentDigitalAssetsTradeOrder.fields.crypto': {
    en: 'Virtual asset',
    zh: '虛擬資產',
  },
  'transactions.activityDetail.investmentDigitalAssetsTradeOrder.fields.stock': { en: 'Stock', zh: '股票' },
  'transactions.activityDetail.investmentTradeOrder.fields.quantity': { en: 'Quantity', zh: '數量' },
  'transactions.activityDetail.investmentTradeOrder.fields.executedQuantity': { en: 'Filled', zh: '已成交' },
  'transactions.activityDetail.investmentTradeOrder.fields.remainingQuantity': { en: 'Not filled', zh: '未成交' },
  'transactions.activityDetail.investmentTradeOrder.fields.consideration': { en: 'Order value', zh: '成交金額' },
  'transactions.activityDetail.investmentTradeOrder.fields.limitPrice': { en: 'Limit price', zh: '限價' },
  'transactions.activityDetail.investmentTradeOrder.fields.averagePrice': { en: 'Average price', zh: '平均成交價' },
  'transactions.activityDetail.investmentTradeOrder.fields.term': { en: 'Valid', zh: '有效期' },
  'transactions.activityDetail.investmentTradeOrder.fields.expiryDate': { en: 'Last day', zh: '有效至' },
  'transactions.activityDetail.investmentTradeOrder.fields.ringfenced': { en: 'Set aside', zh: '已預留款項' },
  'transactions.activityDetail.investmentTradeOrder.fields.totalCost': { en: 'You paid', zh: '你已支付' },
  'transactions.activityDetail.investmentTradeOrder.fields.totalProceeds': { en: 'You received', zh: '你已收取' },
  'transactions.activityDetail.investmentTradeOrder.cta.change': { en: 'Change order', zh: '更改指示' },
  'transactions.activityDetail.investmentTradeOrder.cta.cancel': { en: 'Cancel order', zh: '取消指示' },
  'transactions.activityDetail.investmentTradeOrder.cta.viewProduct': { en: 'View price', zh: '查看股價' },
  'transactions.activityDetail.order.cancel.title': { en: 'Cancel this order?', zh: '取消此指示？' },
  'transactions.activityDetail.order.cancel.confirm': { en: 'Yes, cancel it', zh: '確認取消' },
  'transactions.activityDetail.order.cancel.success.title': { en: 'Order cancelled', zh: '指示已取消' },
  'transactions.activityDetail.order.cancel.success.description': {
    en: 'Whatever was set aside for it is available again.',
    zh: '為此指示預留的款項或持倉已可再次使用。',
  },

  'transactions.activityDetail.investmentIPOSubscription.fields.company': { en: 'Company', zh: '公司' },
  'transactions.activityDetail.investmentIPOSubscription.fields.applied': { en: 'Applied for', zh: '申請數量' },
  'transactions.activityDetail.investmentIPOSubscription.fields.allotted': { en: 'Allotted', zh: '獲配發' },
  'transactions.activityDetail.investmentIPOSubscription.fields.maxPrice': { en: 'Highest price', zh: '最高招股價' },
  'transactions.activityDetail.investmentIPOSubscription.fields.issuePrice': { en: 'Issue price', zh: '招股價' },
  'transactions.activityDetail.investmentIPOSubscription.cta.view': { en: 'View offering', zh: '查看新股' },

  'transactions.activityDetail.corePortfolio.instruction.rebalance': { en: 'Rebalance', zh: '調整組合' },
  'transactions.activityDetail.corePortfolio.fields.executed': { en: 'Orders carried out', zh: '已執行指示' },
  'transactions.activityDetail.corePortfolio.fields.executed.value': {
    en: '{count} of {total}',
    zh: '{total} 項中的 {count} 項',
  },
  'transactions.activityDetail.mutualFundTradeOrder.fields.fund': { en: 'Fund', zh: '基金' },
  'transactions.activityDetail.mutualFundTradeOrder.fields.isin': { en: 'ISIN', zh: 'ISIN 編號' },
  'transactions.activityDetail.mutualFundTradeOrder.fields.shareClass': { en: 'Share class', zh: '股份類別' },
  'transactions.activityDetail.mutualFundTradeOrder.fields.instruction': { en: 'Instruction', zh: '指示' },
  'transactions.activityDetail.mutualFundTradeOrder.fields.units': { en: 'Units', zh: '單位數目' },
  'transactions.activityDetail.mutualFundTradeOrder.fields.unitValue': { en: 'Value of a unit', zh: '單位價格' },
  'transactions.activityDetail.mutualFundTradeOrder.fields.fee': { en: 'Fee included', zh: '已包括費用' },
  'transactions.activityDetail.mutualFundTradeOrder.fields.orderPlacement': { en: 'Order placement', zh: '發出指示' },
  'transactions.activityDetail.mutualFundTradeOrder.fields.orderExecution': { en: 'Order execution', zh: '執行指示' },
  'transactions.activityDetail.mutualFundTradeOrder.fields.orderSettlement': { en: 'Order settlement', zh: '結算' },
  'transactions.activityDetail.mutualFundTradeOrder.cta.cancel': { en: 'Cancel order', zh: '取消指示' },
  'transactions.activityDetail.mutualFundTradeOrder.cta.viewFund': { en: 'View fund', zh: '查看基金' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
