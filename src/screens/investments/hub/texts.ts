import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'investments.hub.requestedDocuments.title': { en: 'We need a document from you', zh: '請補交文件' },
  'investments.hub.requestedDocuments.description': {
    en: 'Please upload it to keep your investment account up to date.',
    zh: '請上載所需文件，以更新投資戶口資料。',
  },
  'investments.hub.requestedDocuments.cta': { en: 'Upload', zh: '上載' },
  'investments.hub.title': { en: 'Invest', zh: '投資' },
  'investments.hub.tab.home': { en: 'Home', zh: '總覽' },
  'investments.hub.tab.stocks': { en: 'Stocks', zh: '股票' },
  'investments.hub.tab.etfs': { en: 'ETFs', zh: 'ETF' },
  'investments.hub.tab.funds': { en: 'Funds', zh: '基金' },
  'investments.hub.tab.cioFunds': { en: 'Expert picks', zh: '專家精選' },
  'investments.hub.tab.crypto': { en: 'Crypto', zh: '虛擬資產' },
  'investments.postOnboardHint.ineligibleForAllInvestmentProducts.title': {
    en: 'You can’t buy for now',
    zh: '你暫時未能買入',
  },
  'investments.postOnboardHint.ineligibleForAllInvestmentProducts.description': {
    en: 'Your investment profile doesn’t match any of our products. Check your answers, and update what has changed.',
    zh: '我們的產品暫時都不符合你的投資概況。請檢查你的答案，並更新有變動的資料。',
  },
  'investments.postOnboardHint.ineligibleForAllInvestmentProducts.cta': { en: 'See my profile', zh: '查看投資概況' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
