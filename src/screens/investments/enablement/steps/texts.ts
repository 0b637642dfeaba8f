/*
 * Defines the wording that the shared enablement steps need, in English and Chinese, and adds its
 * keys to the app's text type.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * The button label serves the document pages and the declaration alike, so it has to suit both.
 */
const texts = defineTexts({
  'investments.cryptoDerivativesEnablement.educationRiskDisclosure.ctaFooter.label': { en: 'Continue', zh: '繼續' },
  'investments.cryptoDerivativesEnablement.acknowledgement.description': {
    en: 'I have read this declaration, and it is true.',
    zh: '本人已閱讀以上聲明，並確認內容屬實。',
  },
  'investments.cryptoDerivativesEnablement.liquidity.tooLow.title': {
    en: 'These products may not suit you',
    zh: '這些產品未必適合你',
  },
  'investments.cryptoDerivativesEnablement.liquidity.tooLow.description': {
    en: 'Crypto and derivatives ETFs can lose everything. We enable them only for money that you can do without.',
    zh: '加密貨幣及衍生產品 ETF 可能令你損失全部本金，只適合以暫時毋須動用的資金投資。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
