/*
 * Defines the English and Chinese wording of the crypto ETF banner and screen. Importing the
 * module is enough for its users, which read the texts through the translation hooks.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'investments.cryptoEtf.title': { en: 'Crypto ETFs', zh: '加密貨幣 ETF' },
  'investments.cryptoEtf.headline': { en: 'Crypto, without a wallet', zh: '毋須錢包，投資虛擬資產' },
  'investments.cryptoEtf.bulletPoint.exposure': {
    en: 'Follow the price of bitcoin or ether through a fund on the stock exchange.',
    zh: '透過在交易所買賣的基金，跟隨比特幣或以太幣的價格。',
  },
  'investments.cryptoEtf.bulletPoint.custody': {
    en: 'Buy and sell like any share. The fund keeps the assets for you.',
    zh: '買賣方式與股票一樣，資產由基金代為保管。',
  },
  'investments.cryptoEtf.bulletPoint.risk': {
    en: 'Prices can swing sharply, and some funds use derivatives. You enable these products once before you buy.',
    zh: '價格可大幅波動，部分基金更涉及衍生產品。首次買入前，你需要先啟用此類產品。',
  },
  'investments.cryptoEtf.banner.description': {
    en: 'Funds that follow bitcoin and ether',
    zh: '跟隨比特幣及以太幣價格的基金',
  },
});

/**
 * Merges the keys defined above into the shared Texts interface. The type is derived from the
 * object, so a new text needs no second entry here.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
