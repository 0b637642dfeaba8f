/*
 * Wording for the W-8BEN pages; the waiting page picks `filled` or `unfilled` at run time, so
 * neither key appears there in full.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'investments.onboarding.w8BenForm.title': { en: 'Form W-8BEN', zh: 'W-8BEN 表格' },
  'investments.onboarding.w8BenFormWaiting.filled.description': {
    en: 'We’re fetching your signed tax form…',
    zh: '正在讀取你已簽署的 W-8BEN 表格…',
  },
  'investments.onboarding.w8BenFormWaiting.unfilled.description': {
    en: 'We’re preparing your tax form…',
    zh: '正在準備你的 W-8BEN 表格…',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
