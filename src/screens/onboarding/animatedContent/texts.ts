/*
 * Holds the wording of the page that announces the remaining onboarding questions, in English and
 * Chinese. Importing the module runs defineTexts, which is why the hook beside it imports it for
 * that effect alone.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * A key ending in .why explains the line of the same name in the drawer. The card and address
 * lines have none. The loan variant uses loanTitle and the income pair in place of title and the
 * work pair.
 */
const texts = defineTexts({
  'onboarding.fewMoreSteps.eyebrow': { en: 'Identity verified', zh: '身份已核實' },
  'onboarding.fewMoreSteps.title': { en: 'Just a few questions to go', zh: '只餘幾條問題' },
  'onboarding.fewMoreSteps.loanTitle': { en: 'A few questions, then your loan', zh: '答完幾條問題，即可申請貸款' },
  'onboarding.fewMoreSteps.card': { en: 'The name on your card', zh: '卡上的姓名' },
  'onboarding.fewMoreSteps.address': { en: 'Where you live', zh: '你的住址' },
  'onboarding.fewMoreSteps.tax': { en: 'Nationality and tax', zh: '國籍及稅務' },
  'onboarding.fewMoreSteps.tax.why': {
    en: 'Banks must record where each customer pays tax, under international agreements on exchanging financial information.',
    zh: '根據交換金融資料的國際協議，銀行必須記錄每位客戶的稅務居民身份。',
  },
  'onboarding.fewMoreSteps.work': { en: 'Your work and your plans', zh: '你的工作及戶口用途' },
  'onboarding.fewMoreSteps.work.why': {
    en: 'Knowing how you’ll use your account helps us notice when something looks wrong.',
    zh: '了解你如何使用戶口，有助我們及早發現異常情況。',
  },
  'onboarding.fewMoreSteps.income': { en: 'Your work and income', zh: '你的工作及收入' },
  'onboarding.fewMoreSteps.income.why': {
    en: 'We use them to check that the loan is one you can comfortably repay.',
    zh: '我們以此評估你能否輕鬆償還貸款。',
  },
  'onboarding.fewMoreSteps.location': { en: 'A check that you’re in Hong Kong', zh: '確認你身處香港' },
  'onboarding.fewMoreSteps.location.why': {
    en: 'We read your phone’s location when you submit, because you must be in Hong Kong to apply.',
    zh: '由於你須身處香港才可申請，我們會在你提交時讀取手機位置。',
  },
});

/**
 * Makes the keys above part of the shared Texts type; it has no effect at run time.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
