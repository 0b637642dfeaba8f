import '#/domain/investments/corporateActions/texts';
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'investments.order.marketPrice': { en: 'market price', zh: '市價' },
  'transactions.activityList.investmentTradeOrder.title.buy': { en: 'Buy {stock}', zh: '買入 {stock}' },
  'transactions.activityList.investmentTradeOrder.title.sell': { en: 'Sell {stock}', zh: '賣出 {stock}' },
  'transactions.activityList.investmentStockOrder.shareQuantityAndPrice': {
    en: '{numberOfShares} at {price}',
    zh: '{numberOfShares} 股，每股 {price}',
  },
  'transactions.activityList.investmentStockOrder.shareQuantityAndPrice.marketOrder': {
    en: '{numberOfShares} at market price',
    zh: '{numberOfShares} 股，市價',
  },
  'transactions.activityList.investmentDigitalAssetOrder.quantityAndPrice': {
    en: '{quantity} {asset} at {price}',
    zh: '{quantity} {asset}，{price}',
  },
  'transactions.activityList.investmentStockDividend.shareUnit': { en: 'shares', zh: '股' },
  'transactions.activityList.investmentStockTransferOut.shareUnit': { en: 'shares', zh: '股' },
  'transactions.activityList.investmentRightsIssue.subtitle': {
    en: '{numberOfShares} at {price}',
    zh: '{numberOfShares} 股，每股 {price}',
  },
  'transactions.activityList.investmentCashDividend.title': { en: '{stock} dividend', zh: '{stock} 股息' },
  'transactions.activityList.investmentCashDistribution.title': { en: '{stock} {type}', zh: '{stock} {type}' },
  'transactions.activityList.investmentDigitalAssetsDistribution.title': {
    en: '{crypto} {type}',
    zh: '{crypto} {type}',
  },
  'transactions.activityList.investmentCorporateActionFee.title.dynamicFee': {
    en: '{stock} {type}: {feeType}',
    zh: '{stock} {type}：{feeType}',
  },
  'transactions.activityList.investmentCashPatching.debit.title': { en: 'Cash correction', zh: '現金結餘調整' },
  'transactions.activityList.investmentCashPatching.credit.title': { en: 'Cash correction', zh: '現金結餘調整' },
  'transactions.activityList.investmentDelist.title': { en: '{stock} delisted', zh: '{stock} 除牌' },
  'transactions.activityList.investmentIssueChange.title': { en: '{stock} code change', zh: '{stock} 更改代號' },
  'transactions.activityList.investmentMerger.title': { en: '{stock} merger', zh: '{stock} 合併' },
  'transactions.activityList.investmentSpinOff.title': { en: '{stock} spin-off', zh: '{stock} 分拆' },
  'transactions.activityList.investmentIPOSubscription.title': {
    en: 'IPO application {stock}',
    zh: '認購新股 {stock}',
  },
  'transactions.activityList.investmentIPORefund.title': { en: 'IPO refund {stock}', zh: '新股退款 {stock}' },
  'transactions.activityList.investmentStockTransferOutGroup.title': {
    en: 'Stocks to {broker}',
    zh: '轉出股票至 {broker}',
  },
  'transactions.activityList.investmentStockTransferOutListItem.title': {
    en: 'Transfer out {stock}',
    zh: '轉出 {stock}',
  },
  'transactions.activityList.mutualFundTradeOrder.title.buy': { en: 'Buy {fund}', zh: '買入{fund}' },
  'transactions.activityList.mutualFundTradeOrder.title.recurringBuy': { en: 'Monthly: {fund}', zh: '每月買入{fund}' },
  'transactions.activityList.mutualFundTradeOrder.title.sell': { en: 'Sell {fund}', zh: '賣出{fund}' },
  'transactions.activityList.mutualFundTradeOrder.unit': { en: 'units', zh: '單位' },
  'transactions.activityList.mutualFundTradeOrder.cashDividend.title.format': {
    en: '{fund_name} dividend',
    zh: '{fund_name}派息',
  },
  'transactions.activityList.mutualFundCorePortfolio.title.buy': { en: 'Invest in core portfolio', zh: '投資核心組合' },
  'transactions.activityList.mutualFundCorePortfolio.title.sell': { en: 'Sell core portfolio', zh: '賣出核心組合' },
  'transactions.activityList.mutualFundCorePortfolio.title.rebalance': {
    en: 'Core portfolio rebalanced',
    zh: '調整核心組合',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
