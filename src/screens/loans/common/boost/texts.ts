/*
 * Defines the English and Chinese wording for the credit boost pill, drawer and banner, and adds
 * the keys to the app's text types. Components import the module for its effect, so the
 * definitions run when it loads.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Names in braces must match the values the components pass, such as amount and currency. The
 * banner joins its status and prediction with nothing between them, so the English predictions
 * begin with a space that has to stay, while the Chinese ones need none. The cashLoc and topUp
 * banners must keep the same three endings, because the component builds its keys from the type.
 */
const texts = defineTexts({
  'common.cta.details': { en: 'Details', zh: '詳情' },
  'loanOnCard.creditBoost.link': { en: 'Above {amount}, a credit boost helps', zh: '超過 {amount} 可用額外信貸' },
  'loanOnCard.creditBoost.inUse': { en: 'This loan uses a credit boost', zh: '這筆貸款會使用額外信貸' },
  'loanOnCard.creditBoost.details.title': { en: 'Credit boost', zh: '額外信貸' },
  'loanOnCard.creditBoost.details.description': {
    en: 'A credit boost lets a loan go above your credit limit. It costs nothing extra, and can be used for cash loans and top-ups only.',
    zh: '額外信貸讓你的貸款可超出信貸額，不另收費，只限用於現金貸款及加借。',
  },
  'loanOnCard.creditBoost.details.without': { en: 'Within your limit', zh: '信貸額之內' },
  'loanOnCard.creditBoost.details.with': { en: 'With a credit boost', zh: '連同額外信貸' },
  'loanOnCard.creditBoost.details.tenor': { en: 'Longest term', zh: '最長還款期' },
  'loanOnCard.cashLoc.creditBoost.activationInfoBanner.activated': {
    en: 'This loan uses your credit boost.',
    zh: '這筆貸款會使用你的額外信貸。',
  },
  'loanOnCard.cashLoc.creditBoost.activationInfoBanner.notActivatedYet': {
    en: 'This loan goes above your credit limit. By confirming, you turn on your credit boost.',
    zh: '這筆貸款超出你的信貸額。確認後，你的額外信貸即會啟用。',
  },
  'loanOnCard.cashLoc.creditBoost.activationInfoBanner.predictedCreditLimit': {
    en: ' Your available credit will then be {amount} {currency}.',
    zh: '屆時你的可用信貸額為 {amount} {currency}。',
  },
  'loanOnCard.topUp.creditBoost.activationInfoBanner.activated': {
    en: 'This top-up uses your credit boost.',
    zh: '這次加借會使用你的額外信貸。',
  },
  'loanOnCard.topUp.creditBoost.activationInfoBanner.notActivatedYet': {
    en: 'This top-up goes above your credit limit. By confirming, you turn on your credit boost.',
    zh: '這次加借超出你的信貸額。確認後，你的額外信貸即會啟用。',
  },
  'loanOnCard.topUp.creditBoost.activationInfoBanner.predictedCreditLimit': {
    en: ' Your available credit will then be {amount} {currency}.',
    zh: '屆時你的可用信貸額為 {amount} {currency}。',
  },
});

/**
 * Merging into Texts gives the translator these keys, so a key removed above shows up as a type
 * error where it is still used.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
