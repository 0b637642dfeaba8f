/*
 * Defines the English and Chinese wording of the purchase enablement flow and adds its keys to the
 * app's text type. Modules that show these texts import this one for its effect alone, so that
 * defineTexts has run before they ask for a key. The texts of the shared steps use the same key
 * prefix but are defined beside those steps.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Some texts have two uses. The two product names label the blocks on the start page and the
 * ticked rows on the confirmation, and the trading experience title is also the accessible label
 * of its input. The purchase failure test searches for part of the English failed text and expects
 * not to find it, so after a rewording it would pass without checking anything.
 */
const texts = defineTexts({
  'investments.cryptoDerivativesEnablement.title': { en: 'Enable a product', zh: '啟用產品' },
  'investments.cryptoDerivativesEnablement.liquidity.title': { en: 'One question', zh: '一條問題' },
  'investments.cryptoDerivativesEnablement.documents.title': { en: 'Please read', zh: '請閱讀' },
  'investments.cryptoDerivativesEnablement.declaration.title': { en: 'Your declaration', zh: '你的聲明' },
  'investments.cryptoDerivativesEnablement.start.title': { en: 'First, know what you buy', zh: '買入前，先了解產品' },
  'investments.cryptoDerivativesEnablement.start.description': {
    en: 'This product carries more risk than a share. Read how it works, and you can buy it right after.',
    zh: '此產品的風險高於一般股票。閱讀產品說明後，便可立即買入。',
  },
  'investments.cryptoDerivativesEnablement.start.crypto': { en: 'Crypto ETFs', zh: '加密貨幣 ETF' },
  'investments.cryptoDerivativesEnablement.start.crypto.description': {
    en: 'Funds that follow a virtual asset',
    zh: '追蹤虛擬資產價格的基金',
  },
  'investments.cryptoDerivativesEnablement.start.derivatives': { en: 'Derivatives ETFs', zh: '衍生產品 ETF' },
  'investments.cryptoDerivativesEnablement.start.derivatives.description': {
    en: 'Leveraged, inverse and futures funds',
    zh: '槓桿、反向及期貨產品',
  },
  'investments.cryptoDerivativesEnablement.start.cta': { en: 'Start', zh: '開始' },
  'investments.cryptoDerivativesEnablement.submitted.title': { en: 'Enabled', zh: '已啟用' },
  'investments.cryptoDerivativesEnablement.submitted.description': {
    en: 'You can buy it now. Invest only what you could afford to lose.',
    zh: '你現在可以買入。請只以可承受損失的資金投資。',
  },
  'investments.cryptoDerivativesEnablement.submitted.cta': { en: 'Continue to buy', zh: '繼續買入' },
  'investments.cryptoDerivativesEnablement.failed': {
    en: 'We couldn’t enable this product. Please try again, or check your investment profile.',
    zh: '未能啟用此產品。請再試一次，或檢查你的投資概況。',
  },
  'investments.cryptoDerivativesEnablement.tradingExperience.title': {
    en: 'Have you traded virtual assets before?',
    zh: '你曾否買賣虛擬資產？',
  },
  'investments.cryptoDerivativesEnablement.tradingExperience.description': {
    en: 'Virtual assets themselves, or products that follow them.',
    zh: '包括虛擬資產本身，或追蹤其價格的產品。',
  },
});

/**
 * Merges the keys into the shared interface, so a new entry above is typed without a second list.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
