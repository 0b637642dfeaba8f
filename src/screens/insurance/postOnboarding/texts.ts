/*
 * Holds the English and Chinese wording of the post-onboarding offer. Importing the file runs
 * defineTexts, which is why components that use these keys import it for its effect alone, and the
 * module declaration below makes the same keys known to the type checker.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Words in braces are filled in by the caller, so both languages need the same names. No template
 * adds a currency sign: the amount passed in must bring its own.
 */
const texts = defineTexts({
  'insurance.postOnboarding.feature.title': { en: 'A welcome offer for you', zh: '送你一份迎新優惠' },
  'insurance.postOnboarding.feature.subtitle': { en: 'Accident cover, {free}', zh: '意外保障，{free}' },
  'insurance.postOnboarding.feature.free': { en: 'first {freeMonths} months free', zh: '首 {freeMonths} 個月免費' },
  'insurance.postOnboarding.cta.title': { en: 'Add this cover', zh: '加入此保障' },
  'insurance.postOnboarding.cta.take': { en: 'Get covered', zh: '立即投保' },
  'insurance.postOnboarding.cta.missOut': { en: 'No, thanks', zh: '不用了' },
  'insurance.postOnboarding.drawer.open': { en: 'See details', zh: '查看詳情' },
  'insurance.postOnboarding.drawer.close': { en: 'Hide details', zh: '收起詳情' },
  'insurance.postOnboarding.drawer.amountStrikethrough': { en: '{amount}', zh: '{amount}' },
  'insurance.detailedView.offerDetails': {
    en: 'First {freeMonths} months free',
    zh: '首 {freeMonths} 個月免費',
  },
  'insurance.postOnboarding.drawer.obligationSummary': {
    en: 'Then {amount} a month. Cancel any time.',
    zh: '其後每月 {amount}，可隨時取消。',
  },
  'insurance.postOnboarding.detailedView.title': { en: 'What you get', zh: '保障內容' },
  'insurance.postOnboarding.detailedView.description': {
    en: 'Money to fall back on after an accident, from today.',
    zh: '即日起，遇上意外也有經濟後盾。',
  },
});

/**
 * Merges the keys into the shared Texts interface, so a new entry above needs no second
 * declaration.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
