import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'investments.stockDetails.error.noUserBuyPermission.title': { en: 'You can’t buy this now', zh: '你暫時未能買入' },
  'investments.stockDetails.error.noUserBuyPermission.description': {
    en: 'Your investment profile doesn’t allow this purchase. You can review your answers in your investment profile.',
    zh: '根據你的投資概況，你未能買入此產品。你可在投資概況查看你的答案。',
  },
  'investments.stockDetails.error.noUserSellPermission.title': { en: 'You can’t sell this now', zh: '你暫時未能賣出' },
  'investments.stockDetails.error.noUserSellPermission.description': {
    en: 'Selling isn’t possible for you at the moment. Please chat with us, and we’ll look into it.',
    zh: '你暫時未能賣出此產品。請與我們對話，我們會盡快跟進。',
  },
  'investments.stockDetails.permissionEnablement.title': {
    en: 'A few steps before you buy',
    zh: '買入前請先完成以下步驟',
  },
  'investments.stockDetails.permissionEnablement.description': {
    en: 'This fund is riskier than an ordinary one. To buy it, you need to enable:',
    zh: '此基金的風險較一般基金高。買入前，你需要先啟用：',
  },
  'investments.stockDetails.permissionEnablement.crypto': { en: 'Crypto ETFs', zh: '加密貨幣 ETF' },
  'investments.stockDetails.permissionEnablement.derivatives': { en: 'Derivatives ETFs', zh: '衍生產品 ETF' },
  'investments.stockDetails.permissionEnablement.liquidity': {
    en: 'A question about your savings',
    zh: '有關你流動資金的問題',
  },
  'investments.stockDetails.permissionEnablement.tradingExperience': {
    en: 'A question about your experience',
    zh: '有關你投資經驗的問題',
  },
  'investments.stockDetails.permissionEnablement.cta': { en: 'Get started', zh: '立即開始' },
  'investments.onboarding.activateUsTrade.description': {
    en: 'US trading is off. Activate it to buy.',
    zh: '美股交易現未啟用，啟用後方可買入。',
  },
  'investments.onboarding.activateUsTrade.activate.label': { en: 'Activate', zh: '啟用' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
