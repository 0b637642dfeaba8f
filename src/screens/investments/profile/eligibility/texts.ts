/*
 * Defines the English and Chinese texts about which investment products a customer may buy:
 * product names, reasons for refusal, words for the states, and the headings shown after the
 * investment profile has been updated. The module exports nothing. Components import it for its
 * side effect and then look the texts up by key through the translation hooks, while the
 * declaration at the end makes the same keys known to the type checker.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Many of these keys are never written out where they are used. AssetStateRow appends the
 * product's enum value to investments.assetType and a state word to
 * investments.profile.eligibility.state, and the reason drawer adds ineligibleReason.title or
 * ineligibleReason.description. A search for a full key may therefore find nothing although it is
 * in use, and a renamed product key would make the screen show its fallback. CRYPTO and CRYPTO_ETF
 * carry the same wording, and DERIVATIVES shares their description, so a change to one usually
 * concerns the others. The {product} placeholder must stay in both languages, as the translated
 * name is filled in there.
 */
const texts = defineTexts({
  'investments.assetType.STOCK_TRADING': { en: 'Stocks and ETFs', zh: '股票及 ETF' },
  'investments.assetType.YEF': { en: 'Yield funds', zh: '收益基金' },
  'investments.assetType.SINGLE_FUNDS': { en: 'Funds', zh: '基金' },
  'investments.assetType.DERIVATIVES': { en: 'Derivatives ETFs', zh: '衍生產品 ETF' },
  'investments.assetType.CRYPTO': { en: 'Crypto ETFs', zh: '加密貨幣 ETF' },
  'investments.assetType.CRYPTO_ETF': { en: 'Crypto ETFs', zh: '加密貨幣 ETF' },
  'investments.assetType.DIGITAL_ASSET': { en: 'Virtual assets', zh: '虛擬資產' },

  'investments.assetType.STOCK_TRADING.ineligibleReason.title': { en: 'Why no stocks?', zh: '為何不可買入股票？' },
  'investments.assetType.STOCK_TRADING.ineligibleReason.description': {
    en: 'You told us that you never want to lose any of your money. No stock or ETF can promise that.',
    zh: '你表示不接受任何虧損，但沒有股票或 ETF 可作此保證。',
  },
  'investments.assetType.YEF.ineligibleReason.title': { en: 'Why no yield funds?', zh: '為何不可買入收益基金？' },
  'investments.assetType.YEF.ineligibleReason.description': {
    en: 'You told us that you never want to lose any of your money. No fund can promise that.',
    zh: '你表示不接受任何虧損，但沒有基金可作此保證。',
  },
  'investments.assetType.SINGLE_FUNDS.ineligibleReason.title': { en: 'Why no funds?', zh: '為何不可買入基金？' },
  'investments.assetType.SINGLE_FUNDS.ineligibleReason.description': {
    en: 'Funds suit investors who can do without the money for a while, accept some ups and downs, and know how funds work. One of your answers says otherwise.',
    zh: '基金適合暫時毋須動用資金、可接受價格波動，並了解基金運作的投資者。你的其中一項答案並不符合。',
  },
  'investments.assetType.DERIVATIVES.ineligibleReason.title': {
    en: 'Why no derivatives ETFs?',
    zh: '為何不可買入衍生產品 ETF？',
  },
  'investments.assetType.DERIVATIVES.ineligibleReason.description': {
    en: 'You need a secondary education, an address in Hong Kong, a verified email address and an objective that accepts losses.',
    zh: '投資者須具中學或以上學歷、有香港住址、已驗證電郵地址，並可接受虧損。',
  },
  'investments.assetType.CRYPTO.ineligibleReason.title': {
    en: 'Why no crypto ETFs?',
    zh: '為何不可買入加密貨幣 ETF？',
  },
  'investments.assetType.CRYPTO.ineligibleReason.description': {
    en: 'You need a secondary education, an address in Hong Kong, a verified email address and an objective that accepts losses.',
    zh: '投資者須具中學或以上學歷、有香港住址、已驗證電郵地址，並可接受虧損。',
  },
  'investments.assetType.CRYPTO_ETF.ineligibleReason.title': {
    en: 'Why no crypto ETFs?',
    zh: '為何不可買入加密貨幣 ETF？',
  },
  'investments.assetType.CRYPTO_ETF.ineligibleReason.description': {
    en: 'You need a secondary education, an address in Hong Kong, a verified email address and an objective that accepts losses.',
    zh: '投資者須具中學或以上學歷、有香港住址、已驗證電郵地址，並可接受虧損。',
  },
  'investments.assetType.DIGITAL_ASSET.ineligibleReason.title': {
    en: 'Why no virtual assets?',
    zh: '為何不可買入虛擬資產？',
  },
  'investments.assetType.DIGITAL_ASSET.ineligibleReason.description': {
    en: 'You need to be 20 or over, with a secondary education, an address in Hong Kong and a verified email address. Your answers must also accept the losses that virtual assets can bring.',
    zh: '投資者須年滿 20 歲、具中學或以上學歷、有香港住址及已驗證電郵地址，並能承受虛擬資產可能帶來的虧損。',
  },

  'investments.profile.eligibility.state.ELIGIBLE': { en: 'Available', zh: '可買賣' },
  'investments.profile.eligibility.state.INELIGIBLE': { en: 'Not available', zh: '不可買入' },
  'investments.profile.eligibility.state.PENDING': { en: 'To be enabled', zh: '待啟用' },
  'investments.profile.eligibility.reason': { en: 'Why are {product} not available?', zh: '為何不可買入{product}？' },

  'investments.profile.updateFlow.success.title': { en: 'Your profile is up to date', zh: '已更新投資概況' },
  'investments.profile.updateFlow.success.unchanged': {
    en: 'Your new answers count from now on. Each product’s page shows whether it still suits you.',
    zh: '新答案即時生效。個別產品是否仍適合你，可於其產品頁面查看。',
  },
  'investments.profile.updateFlow.success.changed': {
    en: 'Your new answers change what you can invest in.',
    zh: '你的新答案影響了可買賣的產品。',
  },
  'investments.profile.updateFlow.success.newlyEligible': { en: 'Now available', zh: '現可買賣' },
  'investments.profile.updateFlow.success.newlyPending': { en: 'To be enabled before you buy', zh: '須先啟用方可買入' },
  'investments.profile.updateFlow.success.newlyIneligible': { en: 'No longer available', zh: '不可再買入' },
});

/**
 * Interface merging adds these keys to the shared Texts type, next to those that other modules
 * declare. It has no effect at run time: the texts are there only once this module has been
 * imported.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
