/*
 * Defines the wording of the success page in both languages and adds its type to the shared Texts
 * interface; the screen and getCreditTooltip import it for that effect.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Placeholders must match the names passed in: {nickname} by the screen, the two limits and
 * {currency} by getCreditTooltip. That function joins a prefix to the last segment of the tooltip
 * keys, so a search for a whole key misses its use, and a renamed key has to be changed there too.
 */
const texts = defineTexts({
  'postOnboarding.successScreen.welcome': { en: 'Welcome, {nickname}', zh: '{nickname}，歡迎你' },
  'postOnboarding.successScreen.title': { en: 'Your account is ready', zh: '你的戶口已開立' },
  'postOnboarding.successScreen.description': { en: 'You can receive money right away.', zh: '即時可以收款。' },
  'postOnboarding.successScreen.accountNumber': { en: 'Account number', zh: '戶口號碼' },
  'postOnboarding.successScreen.card': { en: 'Card', zh: 'Kiv 卡' },
  'postOnboarding.successScreen.cardOnItsWay': { en: 'Being made', zh: '製作中' },
  'postOnboarding.successScreen.creditLimit': { en: 'Credit limit', zh: '信貸額' },
  'postOnboarding.successScreen.info.tooltipDescription.creditDeclined': {
    en: 'We can’t offer you credit this time. Your account and card work as usual.',
    zh: '我們今次未能為你提供信貸，你的戶口及 Kiv 卡可如常使用。',
  },
  'postOnboarding.successScreen.info.tooltipDescription.creditAndCardInProgress': {
    en: 'We’re still reviewing your credit application and making your card.',
    zh: '我們正在審核你的信貸申請，並製作你的 Kiv 卡。',
  },
  'postOnboarding.successScreen.info.tooltipDescription.creditInProgress': {
    en: 'We’re still reviewing your credit application. If it needs documents, we’ll list them under Kiv Credit.',
    zh: '我們正在審核你的信貸申請。如需文件，會列於「Kiv 信貸」。',
  },
  'postOnboarding.successScreen.info.tooltipDescription.creditLimitAfterCardActivation': {
    en: 'You can use {creditLimit} {currency} of credit now, and {creditLimitAfterCardActivation} {currency} once you activate your card.',
    zh: '你現可使用 {creditLimit} {currency} 信貸額，啟動 Kiv 卡後將提升至 {creditLimitAfterCardActivation} {currency}。',
  },
});

/**
 * Merged with the interface that the signup's texts extend, so keys have to be distinct across the
 * modules.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
