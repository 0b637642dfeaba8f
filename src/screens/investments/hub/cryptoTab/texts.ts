import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'investments.explore.va.spot.title': { en: 'Virtual assets', zh: '虛擬資產' },
  'investments.explore.va.spot.header': { en: 'Price, 1 day', zh: '價格及單日變幅' },
  'investments.explore.va.etfs.title': { en: 'Crypto and blockchain ETFs', zh: '加密貨幣及區塊鏈 ETF' },
  'investments.explore.va.error': { en: 'We couldn’t load the virtual assets', zh: '未能載入虛擬資產' },
  'investments.explore.va.cryptoLimit.title': { en: 'Your virtual-asset limit', zh: '你的虛擬資產上限' },
  'investments.explore.va.cryptoLimit.description': {
    en: 'The most that you can hold in virtual assets with us: {amount}',
    zh: '你可在本行持有虛擬資產的最高金額：{amount}',
  },
  'investments.explore.va.cryptoLimit.increaseLimit.description': {
    en: 'Your profile allows a higher limit',
    zh: '按你的投資概況，你可調高上限',
  },
  'investments.explore.va.cryptoLimit.progressBar.description': {
    en: 'Left to buy within your limit',
    zh: '上限內可再買入的金額',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
