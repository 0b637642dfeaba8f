/*
 * Registers the English and Chinese texts for the lending errors and adds their keys to the
 * app-wide text type. Importing it for its side effect is enough to make them usable.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * The descriptions state rules, such as the 90 days, in words only, and both languages must be
 * changed together when a rule does.
 */
const texts = defineTexts({
  'lending.application.errors.cannotApply.title': { en: 'You can’t apply right now', zh: '你暫時未能申請' },
  'lending.application.errors.cannotApply.description': {
    en: 'You already have Kiv Credit or an application, or were declined in the last 90 days.',
    zh: '你已持有 Kiv 信貸、已有申請處理中，或曾於最近 90 日內未獲批核。',
  },
  'lending.application.errors.limitRefused.title': { en: 'We can’t set this limit', zh: '未能設定此信貸額' },
  'lending.application.errors.limitRefused.description': {
    en: 'It must cover what you owe, and stay within what we’ve approved.',
    zh: '信貸額須不少於你的結欠，且不高於已批核的上限。',
  },
  'lending.application.errors.cannotIncrease.title': {
    en: 'You can’t ask for more right now',
    zh: '你暫時未能申請提額',
  },
  'lending.application.errors.cannotIncrease.description': {
    en: 'You can apply once every 90 days, when no repayment is overdue.',
    zh: '每 90 日可申請一次，且不能有逾期還款。',
  },
});

/**
 * Merges these keys into the shared Texts interface, so a misspelt key fails to compile.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
